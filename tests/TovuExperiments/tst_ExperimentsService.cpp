/*
 * Checks how the service turns fetched variants into flags and tests, and whom it tells about
 * changes. One client answers only when a test says so, which lets answers come late, in the wrong
 * order or as errors; the other reads files. The service asks its client on construction, on a
 * change of user and on each refresh, and the number of a request is its place in that order. What
 * was known stays in force until a newer answer replaces it.
 */
#include "TovuExperiments/ExperimentsService.h"
#include "TovuExperiments/FileExperimentClient.h"

#include <QPromise>
#include <QRegularExpression>
#include <QSaveFile>
#include <QTemporaryDir>
#include <QTest>

namespace {

constexpr TovuExperimentsFlag recap{"weekly-recap"};

// Answers when the test says so.
class SlowClient : public ExperimentClient
{
public:
    QFuture<Result> fetch(const TovuExperimentsUserConfiguration &) override
    {
        // A promise can't be copied and has to outlive this call, so it is shared with the test.
        // It must be started before it can take a result.
        auto promise = std::make_shared<QPromise<Result>>();
        promise->start();
        requests.push_back(promise);
        return promise->future();
    }
    void exposure(const QString &key) override { exposures.append(key); }

    void answer(size_t request, const QString &value)
    {
        // The same value for the flag and for the test, so that either can be asked for.
        answer(request, ExperimentVariants{{"weekly-recap", {value}}, {"color", {value}}});
    }
    void answer(size_t request, const Result &result)
    {
        // The result has to be added before finish(), after which a promise takes no more; so each
        // request can be answered once.
        requests[request]->addResult(result);
        requests[request]->finish();
        // Lets the event loop run, so that the service has handled the answer before the test goes
        // on.
        QTest::qWait(1);
    }

    std::vector<std::shared_ptr<QPromise<Result>>> requests;
    QStringList exposures;
};

struct Fixture
{
    // The service owns the client and deletes it; this pointer is only for looking in. It is
    // declared first because the service is built from it.
    SlowClient *client = new SlowClient;
    ExperimentsService service{std::unique_ptr<ExperimentClient>(client),
                               {.userId = "old"},
                               {.fallbackTimeoutInterval = std::chrono::milliseconds(30)}};
};

enum class Color { red, blue };
// The text by which a variant is recognised in an answer. It is matched exactly: "blue" is found,
// "Blue" isn't.
QString rawText(Color color)
{
    return color == Color::red ? QStringLiteral("red") : QStringLiteral("blue");
}

} // namespace

class tst_ExperimentsService : public QObject
{
    Q_OBJECT
private Q_SLOTS:
    void aLateAnswerForTheOldUserIsDropped()
    {
        Fixture f;
        f.service.setUser({.userId = "new"});
        // Request 0 is from the construction for the old user, request 1 for the new one.
        QCOMPARE(f.client->requests.size(), 2u);
        f.client->answer(1, "on");
        QVERIFY(f.service.isFlagOn(recap));
        // The old user's answer comes last and says the opposite, so taking the latest arrival
        // would switch the flag off.
        f.client->answer(0, "off");
        QVERIFY(f.service.isFlagOn(recap));

        f.service.setUser({.userId = "new"}); // nobody else: nothing to fetch
        QCOMPARE(f.client->requests.size(), 2u);
    }

    void onlyOnIsOn_data()
    {
        QTest::addColumn<QString>("value");
        QTest::addColumn<bool>("on");
        QTest::newRow("on") << "on" << true;
        QTest::newRow("any case") << "On" << true;
        QTest::newRow("off") << "off" << false;
        QTest::newRow("true") << "true" << false;
        QTest::newRow("empty") << "" << false;
    }
    void onlyOnIsOn()
    {
        QFETCH(QString, value);
        Fixture f;
        f.client->answer(0, value);
        QTEST(f.service.isFlagOn(recap), "on");
        // A flag that the answer doesn't name keeps the default given with it, here true.
        QVERIFY(f.service.isFlagOn({"unknown", true}));
    }

    // Within the time-out there is an answer, and a second one only when the variants bring another.
    void readersFollowTheFlag()
    {
        Fixture f;
        QList<bool> heard, late;
        auto reader = std::make_unique<QObject>();
        f.service.followFlag(recap, reader.get(), [&](bool on) { heard.append(on); });
        QCOMPARE(heard, QList<bool>());
        // Nothing has been answered yet: after 30 ms the reader hears the default, false. The
        // "off" that follows is the same again and isn't told.
        QTRY_COMPARE(heard, QList{false});
        f.client->answer(0, "off");
        QCOMPARE(heard, QList{false});
        f.service.refresh();
        f.client->answer(1, "on");
        QCOMPARE(heard, QList({false, true}));

        f.service.followFlag(recap, this, [&](bool on) { late.append(on); });
        // The variants are known by now, so a new reader is answered at once, without the
        // time-out.
        QCOMPARE(late, QList{true});
        // The reader's object ends its following: the next change reaches only the other one, and
        // heard stays at two.
        reader.reset();
        f.service.refresh();
        f.client->answer(2, "off");
        QCOMPARE(heard.size(), 2);
        QCOMPARE(late, QList({true, false}));
    }

    void aFailureKeepsWhatWasKnown()
    {
        Fixture f;
        f.client->answer(0, "on");
        f.service.refresh();
        QCOMPARE(f.service.status(), TovuExperimentsServiceStatus::loading);
        // The failed refresh changes the status but not the variants, so the "on" of request 0
        // still counts.
        f.client->answer(1, tl::unexpected(ExperimentError{-1009, "offline"}));
        QCOMPARE(f.service.status(), TovuExperimentsServiceStatus::error);
        QVERIFY(f.service.isFlagOn(recap));
    }

    void aTestFallsBackToItsOwnVariant()
    {
        const TovuExperimentsABTest<Color> test{"color", Color::red, {Color::red, Color::blue}};
        Fixture f;
        // The second member is the payload that comes with the variant.
        f.client->answer(0, ExperimentVariants{{"color", {"blue", 5}}});
        QCOMPARE(f.service.variant(test).value, Color::blue);
        QCOMPARE(f.service.variant(test).payload, 5);
        f.service.refresh();
        f.client->answer(1, ExperimentVariants{{"color", {"Blue", 5}}});
        // "Blue" is none of the test's variants, so its own red is used, and the payload of the
        // unknown one is dropped with it.
        QCOMPARE(f.service.variant(test).value, Color::red);
        QVERIFY(f.service.variant(test).payload.isUndefined());
        QCOMPARE(f.client->exposures, QStringList()); // looking is not showing
    }

    void aChangedFileCountsAtOnce()
    {
        const QTemporaryDir folder;
        const QString path = folder.filePath("experiments.json");
        const auto write = [&](const QByteArray &text) {
            // Puts a new file in the place of the old one on commit, rather than writing into it.
            // Whatever watches the path has to notice that and go on watching the new file.
            QSaveFile file(path);
            QVERIFY(file.open(QFile::WriteOnly));
            file.write(text);
            QVERIFY(file.commit());
        };
        write(R"({"weekly-recap": {"value": "on"}})");
        ExperimentsService service(std::make_unique<FileExperimentClient>(path), {});
        QVERIFY(service.isFlagOn(recap));
        for (const char *value : {"off", "on", "off"}) { // every replacement is seen, not only the first
            write(R"({"weekly-recap": {"value": ")" + QByteArray(value) + R"("}})");
            // The change arrives through the event loop, so it has to be waited for; no refresh is
            // called.
            QTRY_COMPARE(service.isFlagOn(recap), value == QByteArray("on"));
        }
    }

    // What it doesn't name, and all while it can't be read, is as it ships.
    void aFileIsLaidOverTheOneThatShips()
    {
        const QTemporaryDir folder;
        const QString shipped = folder.filePath("shipped.json"), own = folder.filePath("own.json");
        const auto write = [](const QString &path, const QByteArray &text) {
            QFile file(path);
            QVERIFY(file.open(QFile::WriteOnly) && file.write(text) == text.size());
        };
        const auto isRecapOn = [&] {
            // A new service for each question, so the files are read afresh and no watching is
            // involved.
            return ExperimentsService(std::make_unique<FileExperimentClient>(own, shipped), {})
                .isFlagOn(recap);
        };
        write(shipped, R"({"weekly-recap": {"value": "on"}})");
        const QRegularExpression report("can't be read: ");
        // The test fails if this warning doesn't come, so a file that can't be read has to be
        // reported. The own file doesn't exist yet.
        QTest::ignoreMessage(QtWarningMsg, report);
        QVERIFY(isRecapOn());
        // The file can be read now but names another flag, so the recap is still on as shipped,
        // and no warning is expected.
        write(own, R"({"advent-calendar": {"value": "off"}})");
        QVERIFY(isRecapOn());
        write(own, R"({"weekly-recap": {"value": "off"}})");
        QVERIFY(!isRecapOn());
        // Cut off in the middle: the file counts as unreadable as a whole, and the flag goes back
        // from off to the shipped on.
        write(own, R"({"weekly-recap": )");
        QTest::ignoreMessage(QtWarningMsg, report);
        QVERIFY(isRecapOn());
    }
};

QTEST_GUILESS_MAIN(tst_ExperimentsService)
#include "tst_ExperimentsService.moc"
