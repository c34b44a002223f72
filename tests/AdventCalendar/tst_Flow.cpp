/*
 * Plays the advent calendar in December 2026, from the banner over the mission to the present and
 * its recipe, and checks the arithmetic of the mosaic without a window. One private desktop with a
 * screen reader serves the whole run, and the cleanup fails if the reader heard nothing or QML
 * gave a warning. The window tests put a Stage on a chosen day and act on the shared store and
 * clock behind it. To cross midnight they set the clock and then call check().
 */
#include "tests/Desktop/PrivateDesktop.h"
#include "tests/Stage/Stage.h"

#include "AdventCalendar/Days/AdventMosaicLayout.h"
#include "AdventCalendar/Store/AdventCalendarStore.h"
#include "DesignSystem/Capture/QmlWarnings.h"
#include "Managers/TrackedFoodManager.h"
#include "system/Time/Clock.h"

#include <QSignalSpy>
#include <QTest>

// The advent calendar as somebody plays it, while a screen reader listens.
class tst_Flow : public QObject
{
    Q_OBJECT

    PrivateDesktop m_desktop;

    static StageSetting december(int day) { return {.now = QDateTime(QDate(2026, 12, day), QTime(12, 0))}; }

private Q_SLOTS:
    // Both start before the first Stage, so that no window goes unheard and no warning uncounted.
    void initTestCase()
    {
        m_desktop.startScreenReader();
        QmlWarnings::watch();
    }
    void cleanupTestCase()
    {
        // A reader that heard nothing would mean that the run had not exercised accessibility at
        // all.
        QVERIFY(m_desktop.hasHeard());
        QCOMPARE(QmlWarnings::count(), 0);
    }

    // Each row is named after its number of days and lists how many columns each day spans. From
    // 24 days on the spans fill rows of five: 2 + 23 is 25, and 3 + 23 + 2 + 5 + 2 is 35, or seven
    // rows.
    void rowsOfTheMosaicAreFull_data()
    {
        QTest::addColumn<QList<int>>("spans");
        QTest::newRow("0") << QList<int>{};
        QTest::newRow("1") << QList<int>{3};
        QTest::newRow("2") << QList<int>{3, 1};
        QTest::newRow("6") << QList<int>{3, 1, 1, 1, 1, 1};
        QTest::newRow("24") << (QList<int>{2} + QList<int>(23, 1));
        QTest::newRow("25") << QList<int>(25, 1);
        QTest::newRow("31") << (QList<int>{3} + QList<int>(23, 1) + QList<int>{2, 1, 1, 1, 1, 1, 2});
    }
    void rowsOfTheMosaicAreFull()
    {
        QFETCH(QList<int>, spans);
        // The name of the row is the input here, so it has to stay a number.
        const int days = QByteArray(QTest::currentDataTag()).toInt();
        QCOMPARE(AdventMosaicLayout::spans(days), spans);
        AdventMosaicLayout layout;
        // Properties are set by name. A misspelled one would become a dynamic property without an
        // error and leave the layout as it was.
        layout.setProperty("days", days);
        layout.setProperty("width", 361);
        layout.setProperty("spacing", 4);
        const QList<QRectF> places = layout.places();
        QCOMPARE(places.size(), days);
        // Shorter calendars may end in an open row. From 24 days on the last tile must reach the
        // right edge and the bottom. Five columns with four gaps of 4 share 361 as 69 each.
        if (days >= 24) {
            QCOMPARE(places.last().right(), 361.0);
            QCOMPARE(places.last().bottom(), layout.height());
        }
    }

    void fromTheBannerToTheRecipe()
    {
        Stage stage(december(10));
        stage.open();
        stage.click("adventBanner");
        stage.click("letsGo");
        stage.click("logMeal");
        stage.click("searchFood");
        stage.await("searchField");
        stage.type("banana");
        for (const char *name : {"searchResults/select", "confirmQuantity", "addSelected", "logToJournal"})
            stage.click(name);

        // The present comes as soon as the search has closed, and nobody leaves it wrapped.
        stage.await("gift");
        stage.press(Qt::Key_Escape);
        QVERIFY(!stage.sees("close"));
        stage.click("gift");
        const auto *recipe = AdventCalendarStore::shared().calendar()->recipe(10);
        // The present must hold the recipe of day 10 and no other.
        QTRY_VERIFY(stage.text("giftRecipe").contains(RMLocalizedString::preferredName(recipe->names)));
        stage.click("openRecipe");
        stage.await("recipe");
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("recipe");
        stage.click("done");
        stage.awaitEnd("giftRecipe");

        // The introduction is seen once.
        stage.click("adventBanner");
        stage.await("openRecipe");
        // At midnight there is something to do again.
        const QString done = stage.text("mission");
        // One second past midnight is enough for a new day, and check() is called to have it
        // noticed. The text of the finished mission must then give way.
        Clock::shared().set(QDateTime(QDate(2026, 12, 11), QTime(0, 0, 1)), true);
        Clock::shared().check();
        QTRY_VERIFY(stage.text("mission") != done);
        stage.click("allDays");
        stage.await("day10");
        // The first Escape leaves the list of days and the second the mission beneath it.
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("day10");
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("mission");
    }

    // Among the recipes an unlocked day opens its recipe, any other one the calendar. After the end the
    // recipes stay.
    void amongTheRecipes()
    {
        Stage stage(december(24));
        stage.open();
        // The banner is a sign that the calendar has arrived, so it is awaited before the store is
        // told to unlock today.
        stage.await("adventBanner");
        AdventCalendarStore::shared().unlockToday();
        stage.click("recipesTab");
        stage.click("advent24");
        stage.await("recipe");
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("recipe");
        stage.click("openAdvent");
        stage.await("letsGo");
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("letsGo");

        // The 25th lies after the last day. The way into the calendar disappears, while the recipe
        // unlocked on the 24th stays in the collection.
        Clock::shared().set(QDateTime(QDate(2026, 12, 25), QTime(0, 0, 1)), true);
        Clock::shared().check();
        stage.awaitEnd("openAdvent");
        const auto *recipe = AdventCalendarStore::shared().calendar()->recipe(24);
        QTRY_VERIFY(stage.text("collection").contains(RMLocalizedString::preferredName(recipe->names)));
    }

    void thePresentWaitsUntilNothingIsOpen()
    {
        Stage stage(december(24));
        stage.open();
        stage.await("adventBanner");
        stage.click("activity/add");
        stage.await("running");
        // Created once the other page is open, so it hears just the steps that follow the food. In
        // 1.1 seconds the store has looked twice, and the present must still be held back until
        // that page is closed.
        QSignalSpy steps(&AdventCalendarStore::shared(), &AdventCalendarStore::stepChanged);
        QVERIFY(stage.diary().add(Stage::food("Roast", 400)));
        QVERIFY(!steps.wait(1100)); // it looks twice a second
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("running");
        stage.await("gift");
        stage.press(Qt::Key_Return);
        stage.click("done");
    }

    void noBannerOutsideOfDecember_data()
    {
        QTest::addColumn<QDate>("day");
        QTest::newRow("the day before") << QDate(2026, 11, 30);
        QTest::newRow("the day after") << QDate(2026, 12, 25);
        QTest::newRow("summer") << QDate(2026, 6, 10);
    }
    void noBannerOutsideOfDecember()
    {
        QFETCH(QDate, day);
        Stage stage({.now = QDateTime(day, QTime(12, 0))});
        // Loads the calendar out of season, so that the banner is missing because of the date and
        // not for want of a calendar.
        AdventCalendarStore::shared().refresh();
        QTRY_VERIFY_WITH_TIMEOUT(AdventCalendarStore::shared().calendar(), 15'000);
        stage.open();
        // Something that does appear is awaited first; looking at once would find no banner on an
        // unfinished page either.
        stage.await("water");
        QVERIFY(!stage.sees("adventBanner"));
    }
};

// QTEST_MAIN would create the application first and the test object, with the desktop in it,
// second.
int main(int argc, char **argv)
{
    tst_Flow test; // its desktop comes first, as on a real one
    QGuiApplication application(argc, argv);
    return QTest::qExec(&test, argc, argv);
}
#include "tst_Flow.moc"
