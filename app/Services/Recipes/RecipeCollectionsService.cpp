/*
 * Collections go through the disk cache, while searches and single recipes are asked from the
 * service each time. The cached calls answer at once from kept(). The fetching calls go through
 * renew(), which sends the kept etag along and writes the outcome back with a new moment. Both use
 * the same address builders, because the address decides which file is meant. An entry that is too
 * old or doesn't decode counts as absent.
 */
#include "RecipeCollectionsService.h"

#include "system/Time/Clock.h"

namespace {

// Turns a decoding failure into a network error, so that callers meet a single error type. The
// status is 0 here, and the body goes along with the error.
template<class Document>
NetworkResult<Document> decode(const QByteArray &body)
{
    return Json::decode<Document>(body).map_error([&](const JsonError &error) {
        return NetworkError{NetworkError::Kind::apiError, error.text(), 0, body};
    });
}

// Nothing is there to be used again.
const NetworkError unexpectedNotModified{NetworkError::Kind::apiError, QStringLiteral("status 304"), 304};

} // namespace

RecipeCollectionsService::RecipeCollectionsService(QObject *parent) : QObject(parent) {}

// --- What is kept

template<class Document>
std::optional<RecipeCollectionsService::Kept<Document>> RecipeCollectionsService::kept(const QUrl &url) const
{
    auto entry = m_cache.read(url);
    if (!entry || entry->fetchedAt.secsTo(Clock::now()) > PublicAPIResponseCache::longestUse)
        return std::nullopt;
    auto document = Json::decode<Document>(entry->body);
    // A body that doesn't fit the document is treated as nothing kept, so that renew() then asks
    // without a tag.
    if (!document)
        return std::nullopt;
    return Kept<Document>{std::move(*document), std::move(*entry)};
}

// What is kept, once the service has said that it still holds; else what the service says now.
template<class Document>
QFuture<NetworkResult<RecipeCollectionsService::Kept<Document>>>
RecipeCollectionsService::renew(const QUrl &url)
{
    auto *errand = new Errand<Kept<Document>>(this);
    auto before = kept<Document>(url);
    // The tag goes out only when the kept body could be decoded. Otherwise a 304 would confirm
    // something that can't be shown.
    const QByteArray tag = before ? before->entry.etag : QByteArray();
    // The answer has two layers: a failed result is an error, and a good result that holds nothing
    // means status 304. What was kept is captured by value, since the answer can come after this
    // method has returned.
    errand->step(m_client.get(url, tag), [=, this](const PublicAPIClient::Result &answer) {
        if (!answer)
            return errand->finish(tl::unexpected(answer.error()));
        if (!*answer && !before)
            return errand->finish(tl::unexpected(unexpectedNotModified));
        PublicAPIResponseCache::Entry entry =
            *answer ? PublicAPIResponseCache::Entry{(*answer)->body, (*answer)->etag, {}} : before->entry;
        // The moment is renewed after a 304 too, so an unchanged answer lasts seven days from its
        // last confirmation. Fetched on day 0 and confirmed on day 6, it can be used until day 13.
        entry.fetchedAt = Clock::now();
        // A new body is decoded before anything is written, so that one which can't be read
        // doesn't replace a good entry on disk. After a 304 the document decoded earlier is used
        // again.
        auto document = *answer ? decode<Document>(entry.body) : NetworkResult<Document>(before->document);
        if (!document)
            return errand->finish(tl::unexpected(document.error()));
        m_cache.write(entry, url);
        errand->finish(Kept<Document>{std::move(*document), std::move(entry)});
    });
    return errand->future();
}

void RecipeCollectionsService::pruneCache() const
{
    m_cache.prune(Clock::now());
}

// --- Collections

QUrl RecipeCollectionsService::listUrl(const PublicAPIRecipeFilters &filters) const
{
    // The filters are part of the address, so lists whose query items differ are kept in different
    // files.
    return m_client.url(QStringLiteral("/collections"), filters.queryItems());
}

std::optional<RecipeCollectionsSnapshot>
RecipeCollectionsService::cachedCollections(const PublicAPIRecipeFilters &filters) const
{
    auto list = kept<PublicAPICollectionList>(listUrl(filters));
    if (!list)
        return std::nullopt;
    return RecipeCollectionsSnapshot{std::move(list->document.items), list->entry.fetchedAt};
}

QFuture<NetworkResult<RecipeCollectionsSnapshot>>
RecipeCollectionsService::fetchCollections(const PublicAPIRecipeFilters &filters)
{
    auto *errand = new Errand<RecipeCollectionsSnapshot>(this);
    errand->step(renew<PublicAPICollectionList>(listUrl(filters)), [errand](const auto &list) {
        // Only a good result is converted; an error passes through map() as it is.
        errand->finish(list.map([](const auto &one) {
            return RecipeCollectionsSnapshot{one.document.items, one.entry.fetchedAt};
        }));
    });
    return errand->future();
}

QUrl RecipeCollectionsService::eventUrl(const QString &event, const QString &market) const
{
    // The event is encoded so that a slash or question mark in it stays within its path segment:
    // "a/b" becomes "a%2Fb".
    return m_client.url(
        QStringLiteral("/collections/events/") + QString::fromLatin1(QUrl::toPercentEncoding(event)),
        {{QStringLiteral("market"), market}, {QStringLiteral("limit"), QStringLiteral("100")}});
}

std::optional<PublicAPICollection> RecipeCollectionsService::cachedCollection(const QString &event,
                                                                              const QString &market) const
{
    auto page = kept<PublicAPICollectionPage>(eventUrl(event, market));
    return page ? std::optional(std::move(page->document.collection)) : std::nullopt;
}

QFuture<NetworkResult<std::optional<PublicAPICollection>>>
RecipeCollectionsService::fetchCollection(const QString &event, const QString &market)
{
    const QUrl url = eventUrl(event, market);
    auto *errand = new Errand<std::optional<PublicAPICollection>>(this);
    errand->step(renew<PublicAPICollectionPage>(url), [this, errand, url](const auto &page) {
        if (page)
            return errand->finish(std::optional(page->document.collection));
        // Status 404 is an answer and not a failure: the service has no such event, and the result
        // is a success that holds none.
        if (page.error().statusCode != 404)
            return errand->finish(tl::unexpected(page.error()));
        // Without this, cachedCollection() could go on showing the event until its entry is too
        // old.
        m_cache.remove(url);
        errand->finish(std::optional<PublicAPICollection>());
    });
    return errand->future();
}

// --- Recipes

template<class Document>
QFuture<NetworkResult<Document>> RecipeCollectionsService::ask(const QUrl &url)
{
    auto *errand = new Errand<Document>(this);
    errand->step(m_client.get(url), [errand](const PublicAPIClient::Result &answer) {
        if (!answer)
            errand->finish(tl::unexpected(answer.error()));
        else
            errand->finish(*answer ? decode<Document>((*answer)->body)
                                   : NetworkResult<Document>(tl::unexpected(unexpectedNotModified)));
    });
    return errand->future();
}

QFuture<NetworkResult<PublicAPIRecipeSummaryList>>
RecipeCollectionsService::search(const PublicAPIClient::QueryItems &items)
{
    // This has to come before m_search is overwritten, since that is the handle to the running
    // search. Copies of a QFuture share their state, so whoever holds the earlier future sees it
    // cancelled as well.
    cancelRunning(m_search);
    m_search = ask<PublicAPIRecipeSummaryList>(m_client.url(QStringLiteral("/recipes/summaries"), items));
    return m_search;
}

QFuture<NetworkResult<PublicAPIRecipe>> RecipeCollectionsService::fetchRecipe(int id)
{
    return ask<PublicAPIRecipe>(m_client.url(QStringLiteral("/recipes/%1").arg(id)));
}
