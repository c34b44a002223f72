/*
 * Checks the client of the recipe service, its cache on disk and the addresses it builds, with a
 * backend in this process. init() clears the cache folder and sets the clock back, then starts
 * backend and service. From there a test fetches through the service and looks at what the cache
 * kept. Moving the clock shows when an entry ends, and a disturbance on a path shows what a failed
 * answer does to it.
 */
#include "Models/Recipes/PictureAddress.h"
#include "Models/Recipes/RecipeCatalogue.h"
#include "Services/Recipes/RecipeCollectionsService.h"

#include "backend/Server/LocalBackend.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"
#include "tests/Services/Wait.h"

#include <QDir>
#include <QImage>
#include <QTest>

namespace {

// Disturbances need the path as the backend sees it, while the client is given only the part from
// "/collections" on.
const QString collectionsPath = QStringLiteral("/api/v1/collections");
const QString calendarPath = QStringLiteral("/api/v1/collections/events/advent-calendar");
// Filters that exclude nothing, used for both fetching and reading back, because the cache finds
// an answer by its address including the query.
const PublicAPIRecipeFilters everything(QStringLiteral("us"), 0, {}, {});

} // namespace

// The client of the recipe service against the local backend, as the application runs them.
class tst_RecipeCollectionsService : public QObject
{
    Q_OBJECT

    std::unique_ptr<LocalBackend> m_backend;
    std::unique_ptr<RecipeCollectionsService> m_service;

private Q_SLOTS:
    void init()
    {
        Settings::useMemory();
        Clock::shared().reset();
        // The cache is made of files that outlive a test and the process. Left in place, they
        // would make the first check of collectionsAreKeptAndRenewed() fail.
        QDir(AppPaths::applicationSupport() + QStringLiteral("/PublicAPICache")).removeRecursively();
        m_backend = LocalBackend::startForThisProcess({});
        m_service = std::make_unique<RecipeCollectionsService>();
    }

    // The service and what ships with the application speak of the same recipes.
    void aRecipeIsTheOneOfTheCatalogue()
    {
        const auto catalogue =
            RecipeCatalogue::open(QStringLiteral(":/recipes/nomivo_initial_content_db.realm"));
        QVERIFY(catalogue);
        for (const int id : {101, 301, 724}) {
            const auto found = wait(m_service->fetchRecipe(id));
            // error() may be asked only when there is no value, hence the choice in the message.
            QVERIFY2(found, found ? "" : qPrintable(found.error().message));
            RMRecipe recipe = found->makeRMRecipe();
            QVERIFY(recipe.imageURL().isValid());
            // The picture addresses come with the service's answer. They are taken off the recipe
            // and each of its ingredients before it is compared with the one in the catalogue.
            recipe.remoteImageURL.reset();
            for (RMRecipeIngredient &line : recipe.ingredients)
                line.ingredient->remoteImageURL.reset();
            QVERIFY(recipe == *catalogue->recipe(id));
        }
        QCOMPARE(wait(m_service->fetchRecipe(9999)).error().statusCode, 404);
    }

    // Whoever holds a recipe, from the service or from the catalogue, finds its pictures.
    void picturesAreThere()
    {
        const RMRecipe recipe = wait(m_service->fetchRecipe(724))->makeRMRecipe();
        const RMIngredient ingredient = *recipe.ingredients.at(0).ingredient;
        HttpClient client;
        // Some addresses come from the service, the others are made from picture names by
        // pictureAddress(). Both kinds must lead to data that decodes as an image, so a page of
        // text with a good status doesn't pass.
        for (const QString &address :
             {*recipe.remoteImageURL, pictureAddress(recipe.imagePath()),
              pictureAddress(recipe.secondaryImagePath()), *ingredient.remoteImageURL,
              pictureAddress(ingredient.groceryImageName()),
              pictureAddress(QStringLiteral("recipes/724.plate.png"))}) {
            const QFuture<HttpResult> answer = client.send({.url = QUrl(address)});
            QVERIFY(QTest::qWaitFor([&] { return answer.isFinished(); }));
            QVERIFY2(answer.result() && !QImage::fromData(answer.result()->body).isNull(),
                     qPrintable(address));
        }
    }

    void collectionsAreKeptAndRenewed()
    {
        QVERIFY(!m_service->cachedCollections(everything));
        const QDateTime first(QDate(2026, 6, 1), QTime(12, 0));
        Clock::shared().set(first);
        const auto fetched = wait(m_service->fetchCollections(everything));
        QVERIFY2(fetched, fetched ? "" : qPrintable(fetched.error().message));
        QVERIFY(fetched->collections.size() >= 10);

        // Nothing has changed: what is kept counts as new.
        PublicAPIClient client;
        // This must be the very address the service asked for, query included, or the cache has no
        // tag for it.
        const QUrl url = client.url(QStringLiteral("/collections"), everything.queryItems());
        const QByteArray tag = PublicAPIResponseCache().read(url)->etag;
        QVERIFY(!tag.isEmpty());
        const auto again = client.get(url, tag);
        QVERIFY(QTest::qWaitFor([&] { return again.isFinished(); }));
        // The request succeeds but holds no answer: the tag still fits, so the backend sends no
        // body again.
        QVERIFY(again.result() && !*again.result());
        Clock::shared().set(first.addDays(1));
        QCOMPARE(wait(m_service->fetchCollections(everything))->fetchedAt, first.addDays(1));
        // An unchanged answer renews the time of the kept one too, so its week starts again on the
        // second day.
        QCOMPARE(m_service->cachedCollections(everything)->fetchedAt, first.addDays(1));

        // Without the service it is still there, for a week.
        m_backend->disturbances().add(collectionsPath, {.instead = BackendAnswer{500, {}}});
        // A failed fetch reports the error and doesn't fall back to the cache by itself; the
        // caller asks for the kept collections separately.
        QCOMPARE(wait(m_service->fetchCollections(everything)).error().statusCode, 500);
        // Last renewed on day 1, the entry is exactly seven days old on day 8 and still counts.
        // One second later it doesn't.
        Clock::shared().set(first.addDays(8));
        QCOMPARE(m_service->cachedCollections(everything)->collections, fetched->collections);
        Clock::shared().set(first.addDays(8).addSecs(1));
        QVERIFY(!m_service->cachedCollections(everything));
    }

    void anAnswerThatCantBeReadChangesNothing()
    {
        QVERIFY(wait(m_service->fetchCollections(everything)));
        // This is proper JSON with one incomplete item. Had it replaced the kept answer, there
        // couldn't be more than one collection afterwards.
        m_backend->disturbances().add(collectionsPath,
                                      {.instead = BackendAnswer{200, "{\"items\":[{\"id\":1}]}"}});
        QCOMPARE(wait(m_service->fetchCollections(everything)).error().kind, NetworkError::Kind::apiError);
        QVERIFY(m_service->cachedCollections(everything)->collections.size() > 1);
    }

    void anEventThatIsOverIsForgotten()
    {
        const QString name = QStringLiteral("advent-calendar"), market = QStringLiteral("us");
        const auto calendar = wait(m_service->fetchCollection(name, market));
        // Two things are checked: that the request succeeded, and that it brought a collection.
        QVERIFY(calendar && *calendar);
        QCOMPARE((*calendar)->recipes.size(), 24);
        QVERIFY((*calendar)->isFeatured(QDate(QDate::currentDate().year(), 12, 24)));
        QVERIFY(!(*calendar)->isFeatured(QDate(QDate::currentDate().year(), 12, 25)));
        QVERIFY(m_service->cachedCollection(name, market));
        m_backend->disturbances().add(calendarPath, {.instead = BackendAnswer{404, {}}});
        const auto gone = wait(m_service->fetchCollection(name, market));
        // Here 404 is a success without a collection, unlike in fetchRecipe(), where it is an
        // error. It also drops the kept copy, which a 500 leaves alone.
        QVERIFY(gone && !*gone);
        QVERIFY(!m_service->cachedCollection(name, market));
    }

    void oldAndDamagedFilesAreCleared()
    {
        const PublicAPIResponseCache cache;
        const QDateTime now = QDateTime::currentDateTime();
        const QUrl good(QStringLiteral("http://a/1")), damaged(QStringLiteral("http://a/2"));
        cache.write({"{}", {}, now}, good);
        cache.write({"{}", {}, now}, damaged);
        // Half a JSON object stands for a file whose writing broke off. It is closed before
        // prune() so that the bytes are really in the file.
        QFile file(cache.filePath(damaged));
        QVERIFY(file.open(QIODevice::WriteOnly));
        file.write("{\"body\":");
        file.close();
        // Nothing has aged yet, so only the file that can't be read may go.
        cache.prune(now);
        QVERIFY(cache.read(good) && !QFile::exists(cache.filePath(damaged)));
        QVERIFY(cache.read(good)->etag.isEmpty());
        // The clock isn't moved, only the time given to prune(), so it is the clearing that
        // removes the entry and not a check of age on reading.
        cache.prune(now.addDays(8));
        QVERIFY(!cache.read(good));
    }

    void aSearchSaysHowManyThereAre()
    {
        const auto found = wait(m_service->search({{QStringLiteral("market"), QStringLiteral("us")},
                                                   {QStringLiteral("limit"), QStringLiteral("100")}}));
        QVERIFY(found);
        // The limit cuts the items, not the total, which counts every match.
        QCOMPARE(found->items.size(), 100);
        QVERIFY(found->total > 180);
        // Sent without escaping, the part after & would become a parameter of its own, and a
        // search for rice would find something.
        const auto none =
            wait(m_service->search({{QStringLiteral("q"), QStringLiteral("soup+xyz & q=rice")}}));
        QVERIFY(none && none->total == 0);
    }

    void filtersAreSentInOrder()
    {
        using enum SettingsAllergyType;
        const auto text = [](const PublicAPIRecipeFilters &filters) {
            return PublicAPIClient().url(QStringLiteral("/collections"), filters.queryItems()).query();
        };
        QCOMPARE(text({QStringLiteral("fr"), 0, {}, {}}), QStringLiteral("market=fr&diet=0"));
        // Doubles are dropped and the ids sorted: 411, 5, 411 becomes 5,411. The same choice
        // therefore gives the same address, and with it the same entry in the cache, whatever the
        // order of choosing. Empty lists, as above, leave their parameter out.
        QCOMPARE(text({QStringLiteral("us"), 3, {milk, lactose, milk}, {411, 5, 411}}),
                 QStringLiteral("market=us&diet=3&allergens=cow-milk,lactose&excludeIngredients=5,411"));
        QList<int> many;
        for (int i = 0; i < 51; ++i)
            many.append(i);
        // With 51 ids the whole list is dropped and the flag says so; it isn't cut to the first
        // 50. Exactly 50 are still sent.
        const PublicAPIRecipeFilters tooMany(QStringLiteral("us"), 0, {}, many);
        QVERIFY(tooMany.droppedExcludedIngredients && tooMany.excludedIngredients.isEmpty());
        many.removeLast();
        QCOMPARE(PublicAPIRecipeFilters(QStringLiteral("us"), 0, {}, many).excludedIngredients.size(), 50);
    }
};

QTEST_GUILESS_MAIN(tst_RecipeCollectionsService)

#include "tst_RecipeCollectionsService.moc"
