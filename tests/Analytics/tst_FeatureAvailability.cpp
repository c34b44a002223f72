/*
 * Checks how a feature's availability follows from a flag in an experiments file and from a
 * tester's override in Settings. One test rewrites the file and sets the override while the
 * objects live; the other stores the override before they are made. The receipt and Settings are
 * shared by the process, so each test sets the receipt before it makes the service.
 */
#include "Analytics/FeatureAvailability.h"
#include "TovuExperiments/FileExperimentClient.h"
#include "system/Storage/Settings.h"

#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>

class tst_FeatureAvailability : public QObject
{
    Q_OBJECT
private:
    // Written directly by the test, so that it can also store a text which setFlagOverride()
    // wouldn't, such as "ForceOn".
    static constexpr const char *overrideKey = "DebugPreferences.weeklyRecapFlagOverride";

private Q_SLOTS:
    void initTestCase() { Settings::useMemory(); }

    // The file that ships has both features on.
    void followsTheFlagAndTheTester()
    {
        qputenv("NOMIVO_STORE_RECEIPT", "/x/sandboxReceipt");
        const QTemporaryDir folder;
        const QString path = folder.filePath("experiments.json");
        // A copy, because the test overwrites the file later.
        QVERIFY(QFile::copy("content/experiments.json", path));
        ExperimentsService experiments(std::make_unique<FileExperimentClient>(path), {});
        const AdventCalendarAvailability advent(experiments);
        WeeklyRecapAvailability recap(experiments);
        const QSignalSpy changes(&recap, &WeeklyRecapAvailability::changed);
        QVERIFY(advent.isAvailable());
        QVERIFY(recap.isAvailable());

        QFile file(path);
        QVERIFY(file.open(QFile::WriteOnly));
        file.write(R"({"weekly-recap": {"value": "off"}})");
        file.close();
        // Nobody tells the service about the new content: it notices the change by itself after a
        // while, hence the polling.
        QTRY_VERIFY(!recap.isAvailable());
        // Counted only now, so the signals caused by the file don't matter. Setting forceOn twice
        // may add just one.
        const qsizetype before = changes.size();
        recap.setFlagOverride(WeeklyRecapFlagOverride::forceOn);
        recap.setFlagOverride(WeeklyRecapFlagOverride::forceOn);
        QCOMPARE(changes.size(), before + 1);
        QVERIFY(recap.isAvailable());
        recap.setFlagOverride(WeeklyRecapFlagOverride::none);
        QVERIFY(!recap.isAvailable());
    }

    void anOverrideIsForTesters_data()
    {
        QTest::addColumn<QByteArray>("receipt");
        QTest::addColumn<QString>("stored");
        QTest::addColumn<bool>("available");
        QTest::newRow("on") << QByteArray("/x/sandboxReceipt") << "forceOn" << true;
        // Differs from the valid name in its first letter only, and has no effect.
        QTest::newRow("unknown") << QByteArray("/x/sandboxReceipt") << "ForceOn" << false;
        QTest::newRow("production") << QByteArray("/x/receipt") << "forceOn" << false;
    }
    void anOverrideIsForTesters()
    {
        QFETCH(QByteArray, receipt);
        QFETCH(QString, stored);
        qputenv("NOMIVO_STORE_RECEIPT", receipt);
        Settings::shared().set(overrideKey, stored);
        // No flag turns the feature on here, so only the override can make it available.
        ExperimentsService experiments(std::make_unique<FileExperimentClient>(":/none"), {});
        QTEST(WeeklyRecapAvailability(experiments).isAvailable(), "available");
    }
};

QTEST_GUILESS_MAIN(tst_FeatureAvailability)
#include "tst_FeatureAvailability.moc"
