/*
 * Opens the profile and each page behind its cards, as a smoke test and, on request, to take
 * pictures. Each data row picks a profile, a window size, an appearance and a language; a click on
 * a card opens its page, which is closed again before the next. QML warnings are counted
 * throughout, and cleanup fails a test that leaves any. A second test measures the empty pages in
 * a wide window, where they must keep the same height and layout.
 */
#include "tests/Stage/Looks.h"
#include "tests/Stage/Stage.h"

#include "DesignSystem/Capture/QmlWarnings.h"
#include "DesignSystem/Layout/WindowPosture.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "system/Storage/Settings.h"

#include <QTest>

// The profile and its six pages for people with much, little and nothing to show. NOMIVO_TEST_SHOTS names a
// folder for pictures of them.
class TestEveryPage : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    // Watching has to start before the first window is loaded, or the warnings of that load would
    // be missed.
    void initTestCase() { QmlWarnings::watch(); }
    void cleanup() { QCOMPARE(QmlWarnings::count(), 0); }

    void opens_data()
    {
        QTest::addColumn<QString>("profile");
        QTest::addColumn<QSize>("size");
        QTest::addColumn<bool>("isDark");
        QTest::addColumn<bool>("isFrench");

        const QSize narrow(393, 852);
        const QSize wide(1280, 860);
        QTest::newRow("new") << QString() << narrow << false << false;
        QTest::newRow("S1") << QStringLiteral("S1") << narrow << false << false;
        // Without the variable, only the two rows above are run.
        if (!qEnvironmentVariableIsSet("NOMIVO_TEST_SHOTS"))
            return;
        QTest::newRow("new-wide") << QString() << wide << true << false;
        QTest::newRow("S1-wide") << QStringLiteral("S1") << wide << false << false;
        QTest::newRow("S1-dark") << QStringLiteral("S1") << narrow << true << false;
        QTest::newRow("S1-fr") << QStringLiteral("S1") << narrow << false << true;
        QTest::newRow("S1-small") << QStringLiteral("S1") << QSize(360, 640) << false << true;
        for (int i = 2; i <= 14; ++i) {
            // S9 is left out, and the even numbers are dark.
            if (i != 9)
                QTest::addRow("S%d", i) << QStringLiteral("S%1").arg(i) << narrow << (i % 2 == 0) << false;
        }
        QTest::newRow("tenYears") << QStringLiteral("tenYears") << narrow << false << true;
        QTest::newRow("tenYears-wide") << QStringLiteral("tenYears") << wide << true << false;
    }
    void opens()
    {
        QFETCH(QString, profile);
        QFETCH(QSize, size);
        QFETCH(bool, isDark);
        QFETCH(bool, isFrench);
        Stage stage(
            {.profile = profile, .locale = isFrench ? QStringLiteral("fr_FR") : QStringLiteral("en_US")});
        // Set before the window opens, so that its first picture already has the right colors.
        Settings::shared().set(QStringLiteral("appearance"),
                               isDark ? QStringLiteral("dark") : QStringLiteral("light"));
        // The row's name begins the name of each picture, as in "S1-dark-stepsCard", so two rows
        // of the same name would share theirs.
        const QString row = QString::fromLatin1(QTest::currentDataTag());
        stage.open(size, QStringLiteral("nomivo:/profile"));
        stage.await(QStringLiteral("weightCard"));
        Looks::draw(stage.window(), row + QStringLiteral("-0profile"));
        if (!WindowPosture::isWide(size)) {
            // High enough to show more of the scrolling page in one picture. The old size is
            // restored because the card pages are pictured next.
            stage.window()->resize(size.width(), 2000);
            Looks::draw(stage.window(), row + QStringLiteral("-0profile-all"));
            stage.window()->resize(size);
        }
        for (const char *card : {"openWeight", "nutritionCard", "expenditureCard", "calorieBalanceCard",
                                 "stepsCard", "waterCard"}) {
            stage.click(QLatin1String(card));
            stage.await(QStringLiteral("summary"));
            Looks::draw(stage.window(), row + QLatin1Char('-') + QLatin1String(card));
            stage.click(QStringLiteral("close"));
            // The closing page has to be gone before the next click, or its "summary" could be
            // taken for that of the next page.
            stage.awaitEnd(QStringLiteral("summary"));
        }
    }

    // Whoever goes from one to the next sees no sheet jump. While there is nothing, the button that begins it
    // stands in the chart.
    void areEquallyHighInAWideWindow()
    {
        // No profile is given, so nothing is logged and each page offers its "begin" button.
        Stage stage;
        stage.open({1400, 900}, QStringLiteral("nomivo:/profile"));
        QSet<double> heights;
        for (const char *card : {"openWeight", "nutritionCard", "expenditureCard", "calorieBalanceCard",
                                 "waterCard", "stepsCard"}) {
            stage.click(QLatin1String(card));
            const QQuickItem *journal = stage.await(QStringLiteral("journal"));
            heights.insert(journal->height());
            const QQuickItem *begin = stage.awaitReady(QStringLiteral("begin"));
            // The button lies left of the journal, on the side of the chart, and there is just one
            // of it.
            QVERIFY(begin->mapToScene({}).x() < journal->mapToScene({}).x());
            QCOMPARE(stage.count(QStringLiteral("begin")), 1);
            stage.click(QStringLiteral("close"));
            stage.awaitEnd(QStringLiteral("journal"));
        }
        // A set keeps equal heights once, so a single member means that all six pages agree, to
        // the last fraction of a pixel.
        QCOMPARE(heights.size(), 1);

        // The first food brings a legend, for which the chart makes room.
        stage.click(QStringLiteral("nutritionCard"));
        stage.await(QStringLiteral("begin"));
        // The lower edge of an item in window coordinates, which moves if anything above it grows.
        const auto footOf = [&](const char *name) {
            const QQuickItem *item = stage.await(QLatin1String(name));
            return item->mapToScene({0, item->height()}).y();
        };
        const double foot = footOf("week");
        QVERIFY(stage.diary().add(Stage::food(QStringLiteral("Pasta"), 400)));
        stage.await(QStringLiteral("entry"));
        // The entry can exist before the layout has settled around it; a frame later the position
        // is final enough to compare.
        stage.awaitFrame();
        QCOMPARE(footOf("week"), foot);
    }
};

QTEST_MAIN(TestEveryPage)
#include "tst_EveryPage.moc"
