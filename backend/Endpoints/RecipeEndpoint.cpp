/*
 * Answers GET requests for recipes, collections and pictures. The query is turned into a filter
 * and a page size, the book finds or puts together the body, and tagged() sends it with a digest,
 * so that an unchanged answer costs just a 304. The JSON routes share one RecipeBook through a
 * lambda that makes it at the first call; the picture routes open files in the folder without it.
 * What isn't found ends in error(), with a code and a new request id.
 */
#include "RecipeEndpoint.h"

#include <QCryptographicHash>
#include <QFile>
#include <QJsonDocument>
#include <QUuid>
#include <limits>

namespace {

constexpr int largestPage = 100;

QStringList items(const QUrlQuery &query, const char *name)
{
    const QString text = query.queryItemValue(QLatin1String(name), QUrl::FullyDecoded);
    // A missing parameter gives an empty list, and ",a,,b" gives just a and b.
    return text.split(u',', Qt::SkipEmptyParts);
}

QList<int> numbers(const QUrlQuery &query, const char *name)
{
    QList<int> numbers;
    // Text that isn't a number becomes 0 and stays in the list.
    for (const QString &text : items(query, name))
        numbers.append(text.toInt());
    return numbers;
}

// "15-30", and "45-" for all that is more.
QList<RecipeBook::Range> ranges(const QUrlQuery &query, const char *name)
{
    QList<RecipeBook::Range> ranges;
    for (const QString &text : items(query, name)) {
        // All behind the first dash: "30" of "15-30", nothing of "45-". A lone "20" has nothing
        // there either and reads like "20-".
        const QString most = text.section(u'-', 1);
        const int above = text.section(u'-', 0, 0).toInt();
        // A lower end of 0, a missing or an unreadable one becomes -1: "0-15" and "-15" both give
        // {-1, 15}.
        ranges.append(
            {above > 0 ? above : -1, most.isEmpty() ? std::numeric_limits<int>::max() : most.toInt()});
    }
    return ranges;
}

RecipeBook::Filter filterOf(const QUrlQuery &query)
{
    // The values fill the filter by position, so their order must follow its members. QUrlQuery
    // leaves "+" as it is, though forms write blanks that way.
    return {query.queryItemValue(QStringLiteral("q"), QUrl::FullyDecoded).replace(u'+', u' '),
            numbers(query, "family"),
            numbers(query, "diet"),
            ranges(query, "prepAndCookTime"),
            ranges(query, "calories"),
            items(query, "allergens"),
            numbers(query, "excludeIngredients")};
}

int limitOf(const QUrlQuery &query)
{
    const int limit = query.queryItemValue(QStringLiteral("limit")).toInt();
    // 20 stays 20 and 500 becomes 100; a missing, negative or unreadable limit gives 100 too.
    return limit > 0 ? std::min(limit, largestPage) : largestPage;
}

BackendAnswer error(int status, const QString &code)
{
    return BackendAnswer::json(
        {{QStringLiteral("code"), code},
         {QStringLiteral("requestId"), QUuid::createUuid().toString(QUuid::WithoutBraces)}},
        status);
}

// Who has it already, only hears so.
BackendAnswer tagged(const BackendRequest &request, const QByteArray &body,
                     const QByteArray &type = "application/json")
{
    // The quotes belong to the tag in HTTP, so they are there before it is compared with the
    // header.
    const QByteArray tag = '"' + QCryptographicHash::hash(body, QCryptographicHash::Sha1).toHex() + '"';
    if (request.header("If-None-Match") == tag)
        return {304, {}, type, {{"ETag", tag}}};
    return {200, body, type, {{"ETag", tag}}};
}

// "301.2.jpg" names a picture of 301: applications ask for it in several sizes, and there is one.
BackendAnswer picture(const BackendRequest &request, const QString &folder, const QString &kind)
{
    const QString name = request.captured.at(0);
    bool isNumber = false;
    // Only the number goes on into the path; size and ending are dropped: "301.2.jpg" opens
    // "recipes/301.jpg".
    const int id = name.section(u'.', 0, 0).toInt(&isNumber);
    // This ending leads to the plates on either picture route: "12.plate.png" opens
    // "plates/12.png".
    const QString lies = name.endsWith(QLatin1String(".plate.png")) ? QStringLiteral("plates") : kind;
    const bool isDish = lies == QLatin1String("recipes");
    QFile file(
        QStringLiteral("%1/%2/%3.%4")
            .arg(folder, lies, QString::number(id), isDish ? QStringLiteral("jpg") : QStringLiteral("png")));
    // toInt() gives 0 for what isn't a number; without the flag "abc.jpg" would ask for picture 0.
    if (!isNumber || !file.open(QIODevice::ReadOnly))
        return error(404, QStringLiteral("picture_not_found"));
    return tagged(request, file.readAll(), isDish ? "image/jpeg" : "image/png");
}

} // namespace

void addRecipeEndpoint(Router &router, const QString &folder, std::function<QDate()> today)
{
    // Each handler gets a copy of this lambda, but the copies share the one slot behind the
    // shared_ptr. So the book is made once, whichever route is asked first.
    const auto book = [folder,
                       kept = std::make_shared<std::unique_ptr<RecipeBook>>()]() -> const RecipeBook & {
        if (!*kept)
            *kept = std::make_unique<RecipeBook>(folder);
        return **kept;
    };
    const QString api = QStringLiteral("/api/v1");
    router.add("GET", api + QStringLiteral("/recipes/summaries"), [book](const BackendRequest &request) {
        const std::vector<const RecipeBook::Recipe *> found = book().find(filterOf(request.query));
        const size_t limit = size_t(limitOf(request.query));
        // Pages count from 1, and a missing or unreadable page is the first.
        const size_t page = size_t(std::max(1, request.query.queryItemValue(QStringLiteral("page")).toInt()));
        QByteArray body = "{\"items\":[";
        // Page 2 with a limit of 20 and 33 found runs from 20 to 32. Behind the last page nothing
        // is written, but the total still is. Each summary goes in as it stands, so it must be
        // finished JSON.
        for (size_t i = (page - 1) * limit; i < std::min(found.size(), page * limit); ++i) {
            if (i > (page - 1) * limit)
                body += ',';
            body += found[i]->summary;
        }
        body += "],\"page\":" + QByteArray::number(qulonglong(page)) +
                ",\"limit\":" + QByteArray::number(qulonglong(limit)) +
                ",\"total\":" + QByteArray::number(qulonglong(found.size())) + '}';
        return tagged(request, body);
    });
    router.add("GET", api + QStringLiteral("/recipes/*"), [book](const BackendRequest &request) {
        // An id that isn't a number is looked up as 0. An empty object is the book's sign for an
        // unknown recipe.
        const QJsonObject recipe = book().whole(request.captured.at(0).toInt());
        if (recipe.isEmpty())
            return error(404, QStringLiteral("recipe_not_found"));
        return tagged(request, QJsonDocument(recipe).toJson(QJsonDocument::Compact));
    });
    router.add("GET", api + QStringLiteral("/collections"), [book, today](const BackendRequest &request) {
        // The date is asked for at each request, so a service that runs for days keeps up with it.
        return tagged(request, book().collections(filterOf(request.query), today()));
    });
    router.add("GET", api + QStringLiteral("/collections/events/*"),
               [book, today](const BackendRequest &request) {
                   if (request.captured.at(0) != QLatin1String("advent-calendar"))
                       return error(404, QStringLiteral("event_not_found"));
                   return tagged(request, book().adventCalendar(today(), limitOf(request.query)));
               });
    for (const QString &kind : {QStringLiteral("recipes"), QStringLiteral("ingredients")}) {
        router.add("GET", QStringLiteral("/pictures/%1/*").arg(kind),
                   [folder, kind](const BackendRequest &request) { return picture(request, folder, kind); });
    }
}
