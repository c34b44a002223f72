/*
 * Logs through a CrashLogDestination and reads what the CrashReporter behind it wrote, one JSON
 * object to a line. An entry can become a breadcrumb, a report or both, each by a threshold of its
 * own. Breadcrumbs can only be seen inside a later report, so the helper ends each run with one
 * more. That private text stays out of all this is tested last.
 */
#include "TovuLogger/CrashLogDestination.h"

#include "system/Log/CrashReporter.h"

#include <QFile>
#include <QJsonDocument>
#include <QTemporaryDir>
#include <QTest>

using Level = TovuLoggerLogLevel;
using Access = TovuLog::Access;

class TestCrashLog : public QObject
{
    Q_OBJECT

    // What the reporter wrote, with a last report of its own that shows the breadcrumbs left until then.
    QList<QJsonObject> reports(const std::function<void(CrashReporter &)> &use)
    {
        const QTemporaryDir folder;
        CrashReporter reporter(folder.filePath("reports.jsonl"));
        use(reporter);
        // Adds one line to those the callback caused, so the counts in the tests are always one
        // higher than the reports they expect.
        reporter.notify({.name = "end"});
        QFile file(folder.filePath("reports.jsonl"));
        QList<QJsonObject> lines;
        if (file.open(QIODevice::ReadOnly)) {
            while (!file.atEnd())
                lines.append(QJsonDocument::fromJson(file.readLine()).object());
        }
        return lines;
    }

private Q_SLOTS:
    // The thresholds for breadcrumbs and reports come first, then the level logged. An empty
    // breadcrumb means that there is none: a missing JSON value reads as an empty string.
    void levels_data()
    {
        QTest::addColumn<Level>("breadcrumbs");
        QTest::addColumn<Level>("notifications");
        QTest::addColumn<Level>("logged");
        QTest::addColumn<bool>("isReported");
        QTest::addColumn<QString>("breadcrumb");
        QTest::newRow("below both") << Level::Info << Level::Error << Level::Debug << false << "";
        QTest::newRow("breadcrumb") << Level::Info << Level::Error << Level::Info << false << "log";
        QTest::newRow("both") << Level::Info << Level::Error << Level::Error << true << "error";
        // The thresholds are independent: a notice is reported here without reaching the one for
        // breadcrumbs.
        QTest::newRow("report alone") << Level::Fault << Level::Notice << Level::Notice << true << "";
    }
    void levels()
    {
        QFETCH(Level, breadcrumbs);
        QFETCH(Level, notifications);
        QFETCH(Level, logged);
        const auto lines = reports([&](CrashReporter &reporter) {
            const TovuLoggerFactory factory(
                {std::make_shared<CrashLogDestination>(breadcrumbs, notifications, reporter)});
            TovuLog entry = TovuLog::debug("Tea", Access::Public);
            // Overwrites the level of a debug entry, so one way of building it serves for each
            // row.
            entry.logLevel = logged;
            // The module lets everything from debug on pass, which leaves the decision to the
            // destination.
            factory.makeLogger({.moduleLogLevel = Level::Debug})->log(entry);
        });
        // Two lines are the report and the closing one; without a report only the latter is there.
        QTEST(lines.size() == 2, "isReported");
        QTEST(lines.last()["breadcrumbs"][0]["type"].toString(), "breadcrumb");
    }

    void keepsSecrets()
    {
        const auto lines = reports([](CrashReporter &reporter) {
            reporter.setUser("u1");
            const TovuLoggerFactory factory(
                {std::make_shared<CrashLogDestination>(Level::Info, Level::Error, reporter)});
            const auto logger = factory.makeLogger({.modulePrefix = "🥗", .moduleLogPrefix = "Nomivo"});
            logger->log(TovuLog::error("Ada, 61 kg", Access::Private));
            logger->log(TovuError(QStringLiteral("No space")));
        });
        QCOMPARE(lines.size(), 3);
        QCOMPARE(lines[0]["name"], "[PRIVATE] REDACTED");
        QCOMPARE(lines[0]["user"], "u1");
        // The hash is made from the message too, so it has to use the redacted one.
        QVERIFY(lines[0]["groupingHash"].toString().endsWith("-[PRIVATE] REDACTED"));
        QCOMPARE(lines[1]["name"], "No space");
        // The first error comes back as a breadcrumb of the second report, redacted there as well.
        QCOMPARE(lines[1]["breadcrumbs"][0]["text"], "🥗 ‼️ - [Nomivo] - [PRIVATE] REDACTED");
        // Searches the whole text of each report, in whatever field the name might turn up.
        for (const QJsonObject &line : lines)
            QVERIFY(!QJsonDocument(line).toJson().contains("Ada"));
    }
};

QTEST_GUILESS_MAIN(TestCrashLog)
#include "tst_CrashLog.moc"
