#pragma once

#include "PublicAPIClient.h"
#include "PublicAPICollection.h"
#include "PublicAPIRecipe.h"
#include "PublicAPIResponseCache.h"

#include "Models/Recipes/PublicAPIRecipeFilters.h"
#include "system/Application/Shared.h"

struct RecipeCollectionsSnapshot
{
    QList<PublicAPICollection> collections;
    QDateTime fetchedAt; // when the service said last that they are so
};

// Recipes from the service: collections, those of an event, searches and whole recipes. Collections are kept
// on disk, so that they can be shown at once. When to ask again is decided by who shows them.
class RecipeCollectionsService : public QObject, public Shared<RecipeCollectionsService>
{
    Q_OBJECT
public:
    explicit RecipeCollectionsService(QObject *parent = nullptr);

    std::optional<RecipeCollectionsSnapshot> cachedCollections(const PublicAPIRecipeFilters &filters) const;
    QFuture<NetworkResult<RecipeCollectionsSnapshot>> fetchCollections(const PublicAPIRecipeFilters &filters);

    // None when the service has no such event.
    std::optional<PublicAPICollection> cachedCollection(const QString &event, const QString &market) const;
    QFuture<NetworkResult<std::optional<PublicAPICollection>>> fetchCollection(const QString &event,
                                                                               const QString &market);

    // The first hundred of what the search finds. A new search cancels the one before.
    QFuture<NetworkResult<PublicAPIRecipeSummaryList>> search(const PublicAPIClient::QueryItems &items);
    QFuture<NetworkResult<PublicAPIRecipe>> fetchRecipe(int id);

    void pruneCache() const;

private:
    template<class Document>
    struct Kept
    {
        Document document;
        PublicAPIResponseCache::Entry entry;
    };
    template<class Document>
    std::optional<Kept<Document>> kept(const QUrl &url) const;
    template<class Document>
    QFuture<NetworkResult<Kept<Document>>> renew(const QUrl &url);
    template<class Document>
    QFuture<NetworkResult<Document>> ask(const QUrl &url);

    QUrl listUrl(const PublicAPIRecipeFilters &filters) const;
    QUrl eventUrl(const QString &event, const QString &market) const;

    PublicAPIClient m_client;
    PublicAPIResponseCache m_cache;
    QFuture<NetworkResult<PublicAPIRecipeSummaryList>> m_search;
};
