/*
 * Clicks and types through home in a window and compares what it then shows with the diary and the
 * health data. Each case builds its own Stage, logs foods where it needs them, opens the window
 * and finds controls by name. Much of the screen changes a little later, so texts are mostly
 * waited for, and a sheet is awaited before typing and seen off before the next click. Warnings
 * from QML are gathered over the whole run and checked at the end.
 */
#include "tests/Stage/Stage.h"

#include "DesignSystem/Capture/QmlWarnings.h"
#include "Managers/TrackedFoodManager.h"
#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Popups/ToastQueue.h"
#include "system/Application/AppLifecycle.h"

#include <QTest>

// A day with home as a person has it, with the mouse.
class TestDay : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void initTestCase() { QmlWarnings::watch(); }

    void clicksThroughADay()
    {
        Stage stage;
        QVERIFY(stage.diary().add(Stage::food("Pancakes", 400, MealType::breakfast)));
        QVERIFY(stage.diary().add(Stage::food("Soup", 150, MealType::lunch, Stage::today.addDays(1))));
        stage.open();
        QVERIFY(stage.reads("Today"));
        QVERIFY(stage.reads("Pancakes"));

        // Tomorrow, and back.
        stage.click("2026-06-18");
        QTRY_VERIFY(stage.reads("Thursday, Jun 18"));
        QTRY_VERIFY(stage.reads("Soup") && !stage.reads("Pancakes"));
        stage.click("backToToday");
        QTRY_VERIFY(stage.reads("Today") && stage.reads("Pancakes"));
        stage.awaitEnd("backToToday");

        // A glass of water, and two more.
        stage.click("water/add");
        // A glass is 0.25 litres, which is 8.45 fl oz and reads 8.5.
        QTRY_VERIFY(stage.text("water").contains("8.5"));
        stage.click("water");
        stage.click("moreWater");
        stage.click("moreWater");
        // The sheet counts what is being added, not the glass already logged. Together they are
        // 0.75 litres, hence 25.4 below.
        QCOMPARE(stage.text("glasses"), "2 glasses");
        stage.click("logWater");
        stage.awaitEnd("logWater");
        QTRY_VERIFY(stage.text("water").contains("25.4"));
        stage.click("water");
        stage.await("logWater");
        stage.type("10");
        stage.press(Qt::Key_Return);
        stage.awaitEnd("logWater");
        // The 10 typed here are fluid ounces and come on top: 25.36 and 10 make 35.36.
        QTRY_VERIFY(stage.text("water").contains("35.4"));

        // A run of half an hour, which was a whole one.
        const auto energy = [&stage] { return stage.health().dailyWorkouts().at(0).calories; };
        const auto shownEnergy = [&] { return Units::energyMeasurementText(double(energy())); };
        stage.click("activity/add");
        stage.click("running");
        stage.await("duration");
        stage.type("30");
        stage.click("add");
        stage.awaitEnd("duration");
        const qint64 halfAnHour = energy();
        QTRY_VERIFY(stage.text("activity").contains(shownEnergy()));
        stage.click("activity");
        stage.click("workout");
        stage.click("edit");
        stage.await("save");
        // The energy only doubles if the 60 takes the place of the 30 that was logged.
        stage.type("60");
        stage.click("save");
        stage.awaitEnd("save");
        // Energy is kept as a whole number, so the double may be off by one: 152.4 is kept as 152
        // and 304.8 as 305, not 304.
        QVERIFY(std::abs(energy() - 2 * halfAnHour) <= 1);
        // Back to the list, then home.
        stage.press(Qt::Key_Escape);
        stage.await("workout");
        stage.press(Qt::Key_Escape);
        stage.awaitEnd("workout");
        QTRY_VERIFY(stage.text("activity").contains(shownEnergy()));
    }

    void lookingAtAPastDayReachesNothing()
    {
        Stage stage;
        const auto logMeals = [&](const QDate &day, std::initializer_list<MealType> meals) {
            for (const MealType meal : meals)
                QVERIFY(stage.diary().add(Stage::food("Soup", 150, meal, day)));
        };
        using enum MealType;
        const QDate tuesday = Stage::today.addDays(-1);
        const QDate monday = Stage::today.addDays(-2);
        // Tuesday has its three meals before the window opens, while Monday lacks dinner. Choosing
        // Tuesday must not bring up a toast for something reached earlier; the dinner added to
        // Monday must.
        logMeals(tuesday, {breakfast, lunch, dinner});
        logMeals(monday, {breakfast, lunch});
        stage.open();
        AppLifecycle::shared().start(stage.window()); // nobody celebrates in front of a hidden one
        stage.health().setSelectedDate(tuesday);
        QVERIFY(!ToastQueue::shared().isBusy());

        // An entry that is made there may.
        stage.health().setSelectedDate(monday);
        logMeals(monday, {dinner});
        QTRY_VERIFY(ToastQueue::shared().isBusy());
    }

    void aWideWindowAlsoShowsTheWeekOfTheDay()
    {
        Stage stage;
        // Ten days back is in another week, whichever day a week starts on, so each week holds one
        // food and the two figures can't mix.
        const QDate before = Stage::today.addDays(-10);
        QVERIFY(stage.diary().add(Stage::food("Soup", 150)));
        QVERIFY(stage.diary().add(Stage::food("Pancakes", 400, MealType::breakfast, before)));
        stage.open({1400, 900});
        // The single food counts in full: spread over seven days, 150 would read about 21.
        QTRY_COMPARE(stage.text("nutritionWeek/figure"), "150");
        stage.health().setSelectedDate(before);
        QTRY_COMPARE(stage.text("nutritionWeek/figure"), "400");
        // At the width of a phone the week goes away, but the chosen day has to stay.
        stage.window()->resize(393, 852);
        stage.awaitEnd("nutritionWeek");
        QVERIFY(stage.reads("Pancakes"));
    }

    void aDayThatCantBeReadIsNotAnEmptyOne()
    {
        Stage stage;
        QVERIFY(stage.diary().add(Stage::food("Soup", 150)));
        stage.open();
        QTRY_VERIFY(stage.text("lunch").contains("Soup"));
        // With the table renamed, the next query for foods fails. Today has been read already, so
        // another day is clicked to cause a new read.
        QVERIFY(stage.data().personal().execute("ALTER TABLE RMTrackedFood RENAME TO gone"));
        stage.click("2026-06-16");
        QTRY_VERIFY(stage.text("lunch").contains("Can’t be read"));
        QVERIFY(!stage.reads("Nothing logged yet"));
        stage.click("lunch");
        stage.await("mealRecap");
        QVERIFY(stage.text("mealRecap").contains("Can’t be read"));
    }

    // Qt Test runs this after all the cases, also the one declared below it. A single QML warning
    // in any of them fails the run.
    void cleanupTestCase() { QCOMPARE(QmlWarnings::count(), 0); }

    void waterIsTypedWithDecimals()
    {
        Stage stage({.locale = "fr_FR"});
        stage.open();
        stage.click("water");
        stage.await("logWater");
        stage.type("1,5");
        stage.press(Qt::Key_Return);
        stage.awaitEnd("logWater");
        // Here a plain number is millilitres and the comma is the decimal sign: 1,5 is 1.5 mL, or
        // 0.0015 litres.
        QCOMPARE(stage.health().dailyWater(), 0.0015);
        stage.click("water");
        stage.await("logWater");
        stage.type("0,5 l");
        stage.press(Qt::Key_Return);
        stage.awaitEnd("logWater");
        // A unit that is typed wins over the preferred one, so this adds 0.5 litres to the 0.0015.
        QCOMPARE(stage.health().dailyWater(), 0.5015);
    }
};

QTEST_MAIN(TestDay)
#include "tst_Day.moc"
