/*
 * Drives the food database client against a backend that runs in this process, so that requests,
 * tokens and errors take their real path. init() gives each test a fresh backend, reporter and
 * manager; a test then calls the manager and lets wait() run the event loop until the future ends.
 * Faults are put in by adding a disturbance for a path, and the backend's count of requests shows
 * how often the client really asked. The clock and the locale belong to the whole process, so
 * cleanup() sets them back.
 */
#include "Services/FoodDatabase/NutritionInfosManager.h"

#include "TovuUtils/UserLocale.h"
#include "backend/Server/LocalBackend.h"
#include "system/Log/CrashReporter.h"
#include "system/Time/Clock.h"
#include "tests/Services/Wait.h"

#include <QFile>
#include <QJsonDocument>
#include <QPromise>
#include <QTemporaryDir>
#include <QTest>

using namespace std::chrono_literals;

namespace {

const QString tokenPath = QStringLiteral("/fatsecret");
const QString apiPath = QStringLiteral("/rest/server.api");

// The failure is in the body alone: the row "another error" in troubles_data() expects status 200
// for such an answer. Code 13 makes the client renew its token, code 12 doesn't.
BackendAnswer apiError(int code)
{
    return BackendAnswer::json(
        {{QStringLiteral("error"),
          QJsonObject{{QStringLiteral("code"), code}, {QStringLiteral("message"), QStringLiteral("No")}}}});
}

} // namespace

// The client of the food database against the local backend, as the application runs them.
class tst_NutritionInfosManager : public QObject
{
    Q_OBJECT

    std::unique_ptr<LocalBackend> m_backend;
    // One folder serves all tests of the object, which is why cleanup() has to empty the reports
    // between them.
    QTemporaryDir m_folder;
    std::unique_ptr<CrashReporter> m_reporter;
    std::unique_ptr<NutritionInfosManager> m_manager;

    // Counts since the backend was started, not since the last call, so tests compare totals or
    // remember a value from before.
    int requests(const QString &path) { return m_backend->disturbances().requests(path); }

    // The names of what was reported since the last time.
    QStringList reports()
    {
        QFile file(m_folder.filePath(QStringLiteral("reports")));
        QStringList names;
        if (file.open(QIODevice::ReadOnly)) {
            // Each line is one JSON object. Without trimmed() the line break at the end would add
            // an empty name to the list.
            for (const QByteArray &line : file.readAll().trimmed().split('\n'))
                names.append(QJsonDocument::fromJson(line)[QLatin1String("name")].toString());
        }
        // Removing the file is what makes the next call return only newer reports; remove() closes
        // it first.
        file.remove();
        return names;
    }

private Q_SLOTS:
    void init()
    {
        // The tests compare English names such as "Apple", so the language of the machine must not
        // decide.
        UserLocale::set(QLocale(QStringLiteral("en_US")));
        m_backend = LocalBackend::startForThisProcess({});
        // A failed check in init() makes Qt Test skip the test function, so nothing runs without a
        // backend.
        QVERIFY(m_backend->port() != 0);
        m_reporter = std::make_unique<CrashReporter>(m_folder.filePath(QStringLiteral("reports")));
        m_manager = std::make_unique<NutritionInfosManager>(FoodDatabaseConfiguration::fromSettings());
    }
    void cleanup()
    {
        // The manager goes first, while its backend still answers. Tests that have already reset
        // one of the two do no harm, since reset() on an empty pointer does nothing.
        m_manager.reset();
        m_backend.reset();
        reports();
        Clock::shared().reset();
        UserLocale::reset();
    }

    void findsReadsAndScans()
    {
        const auto found = wait(m_manager->search(QStringLiteral("apple")));
        QVERIFY(found);
        QCOMPARE(found->size(), 50);
        const Food &apple = found->constFirst();
        QCOMPARE(apple.name, QStringLiteral("Apple"));
        QCOMPARE(apple.visual()->emoji, QStringLiteral("🍎"));
        QCOMPARE(apple.defaultServing()->measurementDescription, QStringLiteral("medium"));
        QCOMPARE(apple.defaultServing()->servingAmount, 165.);
        QCOMPARE(apple.defaultServing()->calories, 85.8);

        // Reading by id must give a food equal to the one in the list of results, so a caller may
        // use either.
        const auto details = wait(m_manager->food(*apple.id));
        QVERIFY(details);
        QCOMPARE(*details, apple);

        const auto scanned = wait(m_manager->foodId(QStringLiteral("3017620422003")));
        QVERIFY(scanned);
        QCOMPARE(scanned->name, QStringLiteral("Chocolate hazelnut spread"));
        // Search, reading and scan share one token: three calls, one request for it.
        QCOMPARE(requests(tokenPath), 1);
    }

    void nothingFoundIsNoFailure()
    {
        const auto found = wait(m_manager->search(QStringLiteral("qqqqqqqq")));
        QVERIFY(found);
        QVERIFY(found->isEmpty());
        // A barcode nobody knows ends as an error, whereas a search without a match succeeds with
        // an empty list.
        QVERIFY(!wait(m_manager->foodId(QStringLiteral("4006381333931")))); // a pen
    }

    void specialCharactersArrive()
    {
        // The characters %, &, + and = have a meaning of their own in a request, and è isn't
        // ASCII. Here it is enough that the call succeeds; the next search also checks that the
        // accents reach the matching.
        const auto found = wait(m_manager->search(QStringLiteral("100% m&m's + crème=?")));
        QVERIFY(found);
        QVERIFY(wait(m_manager->search(QStringLiteral("purée de pommes de terre")))
                    ->constFirst()
                    .name.startsWith(QStringLiteral("Mashed potatoes")));
    }

    // A token that the service refuses is renewed once, and the caller sees only the result.
    void refusedToken()
    {
        // Added without a count, a disturbance is used up by one request. The totals are then two
        // tokens and two calls: refused, renewed, repeated.
        m_backend->disturbances().add(apiPath, {.instead = apiError(13)});
        QVERIFY(wait(m_manager->search(QStringLiteral("milk"))));
        QCOMPARE(requests(tokenPath), 2);
        QCOMPARE(requests(apiPath), 2);

        // A hundred refusals outlast the client's patience. The total goes from 2 to 4, one call
        // and one repetition, and then the error reaches the caller instead of another renewal.
        m_backend->disturbances().add(apiPath, {.instead = apiError(13)}, 100);
        const auto refused = wait(m_manager->search(QStringLiteral("milk")));
        QVERIFY(!refused);
        QCOMPARE(refused.error().kind, NetworkError::Kind::apiError);
        QCOMPARE(requests(apiPath), 4);
    }

    void expiredTokenIsRenewedOnceForAll()
    {
        const QDateTime start = Clock::now();
        Clock::shared().set(start);
        QVERIFY(wait(m_manager->food(QStringLiteral("09003"))));
        const int before = requests(tokenPath);
        // The token is good up to and including 72,000 seconds, which is 20 hours; one second more
        // and it is fetched again.
        Clock::shared().set(start.addSecs(72'000));
        QVERIFY(wait(m_manager->food(QStringLiteral("09003"))));
        QCOMPARE(requests(tokenPath), before);

        Clock::shared().set(start.addSecs(72'001));
        // Both calls are made before either is awaited, so both meet the expired token. A fetch
        // for each would give before + 2.
        const auto first = m_manager->food(QStringLiteral("09003"));
        const auto second = m_manager->food(QStringLiteral("09040"));
        QVERIFY(wait(first));
        QVERIFY(wait(second));
        QCOMPARE(requests(tokenPath), before + 1);
    }

    // No call waits for ever for a token that nobody fetches, and the next one tries again.
    void failingTokenFetch()
    {
        m_backend->disturbances().add(tokenPath, {.instead = BackendAnswer{500, "sorry"}}, 1);
        const auto failed = wait(m_manager->search(QStringLiteral("milk")));
        QVERIFY(!failed);
        QCOMPARE(failed.error().statusCode, 500);
        // The failed token request is reported once, under its own name, besides giving its status
        // to the search that needed it.
        QCOMPARE(reports(), QStringList{QStringLiteral("AuthorizationTokenGenerationError")});
        QVERIFY(wait(m_manager->search(QStringLiteral("milk"))));
    }

    void troubles_data()
    {
        QTest::addColumn<Disturbances::Disturbance>("trouble");
        QTest::addColumn<NetworkError::Kind>("kind");
        QTest::addColumn<int>("status");

        // Whatever came back as a whole counts as answered and keeps its status, even 200 with a
        // body that can't be read. Without a complete answer the status is 0.
        const auto answered = NetworkError::Kind::apiError;
        const auto silent = NetworkError::Kind::noNetworkError;
        QTest::newRow("garbage") << Disturbances::Disturbance{.instead = BackendAnswer{200, "<html>"}}
                                 << answered << 200;
        QTest::newRow("500") << Disturbances::Disturbance{.instead = BackendAnswer{500, {}}} << answered
                             << 500;
        QTest::newRow("another error")
            << Disturbances::Disturbance{.instead = apiError(12)} << answered << 200;
        QTest::newRow("stalls") << Disturbances::Disturbance{.silent = true} << silent << 0;
        QTest::newRow("dies in the middle") << Disturbances::Disturbance{.cutShort = true} << silent << 0;
    }
    void troubles()
    {
        QFETCH(const Disturbances::Disturbance, trouble);
        QFETCH(const NetworkError::Kind, kind);
        QFETCH(const int, status);
        // Foods and token are there, so that only the trouble takes time.
        QVERIFY(wait(m_manager->search(QStringLiteral("milk"))));
        // A stalled request ends only by the client's own timeout. One second keeps it well below
        // the ten after which wait() gives up with an error of the same kind, which would hide a
        // client that never ends.
        if (trouble.silent) {
            FoodDatabaseConfiguration impatient = FoodDatabaseConfiguration::fromSettings();
            impatient.timeout = 1s;
            m_manager.reset();
            m_manager = std::make_unique<NutritionInfosManager>(impatient);
        }
        m_backend->disturbances().add(apiPath, trouble);
        const auto result = wait(m_manager->search(QStringLiteral("milk")));
        QVERIFY(!result);
        QCOMPARE(result.error().kind, kind);
        QCOMPARE(result.error().statusCode, status);
        // One request before the trouble and one that met it: none of these errors is tried again
        // by itself. The last search shows that the client still works afterwards.
        QCOMPARE(requests(apiPath), 2);
        QVERIFY(wait(m_manager->search(QStringLiteral("milk"))));
    }

    void newerSearchCancelsTheOlderOne()
    {
        // This fetches the token and makes the first request to the API, so that the counts 2 and
        // 3 below belong to the two searches.
        QVERIFY(wait(m_manager->food(QStringLiteral("09003"))));
        QPromise<void> answers;
        // Both searches are held back until the promise is finished, so the older one is surely
        // still open when the newer one starts.
        m_backend->disturbances().add(apiPath, {.until = answers.future()}, 2);
        bool lateAnswer = false;
        auto older = m_manager->search(QStringLiteral("mil"));
        // A continuation like this isn't called for a cancelled future, so the flag stays false
        // only if the older search brings no result at all.
        older.then(this, [&](const NetworkResult<QList<Food>> &) { lateAnswer = true; });
        QTRY_COMPARE(requests(apiPath), 2);
        const auto newer = m_manager->search(QStringLiteral("milk"));
        QTRY_COMPARE(requests(apiPath), 3);
        answers.finish(); // in the order of the questions
        QVERIFY(wait(newer));
        QVERIFY(older.isCanceled());
        QVERIFY(!lateAnswer);
    }

    void endsWithTheManager()
    {
        m_backend->disturbances().add(apiPath, {.silent = true});
        const auto search = m_manager->search(QStringLiteral("milk"));
        const auto scan = m_manager->foodId(QStringLiteral("3017620422003"));
        // No event loop has run since the two calls, and none runs before the check: the
        // destructor itself must finish the futures. They end with a result of kind cancelled, so
        // whoever waits gets an answer.
        m_manager.reset();
        QVERIFY(search.isFinished() && scan.isFinished());
        QCOMPARE(search.result().error().kind, NetworkError::Kind::cancelled);
    }

    void backendGone()
    {
        QVERIFY(wait(m_manager->food(QStringLiteral("09003"))));
        // The token is already there, so it is the call to the API that fails, and the report
        // carries that name. The same manager must then work with the backend started below.
        m_backend.reset();
        const auto result = wait(m_manager->search(QStringLiteral("milk")));
        QVERIFY(!result);
        QCOMPARE(result.error().kind, NetworkError::Kind::noNetworkError);
        QCOMPARE(reports(), QStringList{QStringLiteral("FatSecretApiCallError")});
        m_backend = LocalBackend::startForThisProcess({});
        QVERIFY(wait(m_manager->search(QStringLiteral("milk"))));
    }

    void asksForTheUsersRegion()
    {
        FoodDatabaseConfiguration configuration = FoodDatabaseConfiguration::fromSettings();
        QString region = QStringLiteral("FR");
        // The region is asked for through a function, so a change takes effect without a new
        // manager. The lambda refers to the local variable, so the manager may not be asked
        // anything after this test; cleanup() only destroys it.
        configuration.userRegion = [&] { return region; };
        m_manager.reset();
        m_manager = std::make_unique<NutritionInfosManager>(configuration);
        QCOMPARE(wait(m_manager->food(QStringLiteral("09003")))->name, QStringLiteral("Pomme"));
        region = QStringLiteral("fr"); // not a region of the database
        QCOMPARE(wait(m_manager->food(QStringLiteral("09003")))->name, QStringLiteral("Apple"));
        // The region stays "fr", so it is the locale alone that now turns the answers from English
        // to French.
        UserLocale::set(QLocale(QStringLiteral("fr_CH")));
        QCOMPARE(wait(m_manager->search(QStringLiteral("pomme")))->constFirst().name,
                 QStringLiteral("Pomme"));
        // A cup is no measure for rice there.
        const auto rice = wait(m_manager->search(QStringLiteral("riz")));
        QCOMPARE(rice->constFirst().defaultServing()->measurementDescription, QStringLiteral("serving"));
    }
};

QTEST_GUILESS_MAIN(tst_NutritionInfosManager)
#include "tst_NutritionInfosManager.moc"
