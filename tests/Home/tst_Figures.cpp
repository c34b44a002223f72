/*
 * Checks the figures and texts of home on its view models, without opening a window. A fresh Stage
 * is made for each case and each data row; log() puts foods into its diary and preview values set
 * the health figures directly. The view models take no arguments and find the shared managers
 * themselves, so the Stage has to exist before them. Some models are created before a change, to
 * see that they follow it, others after it, to read a settled state.
 */
#include "tests/Stage/Stage.h"

#include "Home/Activity/ActivityListViewModel.h"
#include "Home/Dashboard/HomeDashboardViewModel.h"
#include "Home/HomeCoordinator.h"
#include "Home/HomeViewModel.h"
#include "Home/Meals/HomeTrackMealsViewModel.h"
#include "Home/Water/AddWaterViewModel.h"
#include "TovuKoviKit/Health/HealthMocks.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "system/Health/LocalHealthStore.h"

#include <QSignalSpy>
#include <QTest>

using Mode = HomeDashboardViewModel::CaloriesMode;

// What home shows, read from its view models.
class TestFigures : public QObject
{
    Q_OBJECT

    std::unique_ptr<Stage> m_stage;

    void log(const QString &name, double calories, MealType meal = MealType::lunch,
             const QDate &day = Stage::today) const
    {
        QVERIFY(m_stage->diary().add(m_stage->food(name, calories, meal, day)));
    }
    void setTarget(int calories) const
    {
        // Preview values carry the calories eaten as well as the target. What the diary has
        // counted is passed along, or the default of the struct would be applied in its place.
        HomeDashboardPreviewValues values;
        values.calorieTarget = calories;
        values.caloriesEaten = m_stage->diary().dailyCaloriesEaten();
        m_stage->health().applyPreviewValues(values);
    }

private Q_SLOTS:
    void init() { m_stage = std::make_unique<Stage>(); }
    // The Stage goes before init() makes the next one, so two of them don't stand on the shared
    // objects at once.
    void cleanup() { m_stage.reset(); }

    void calories_data()
    {
        QTest::addColumn<int>("eaten");
        QTest::addColumn<int>("target");
        QTest::addColumn<QString>("title");
        QTest::addColumn<QString>("left");
        QTest::addColumn<double>("progress");
        QTest::addColumn<bool>("isOverTarget");
        QTest::addColumn<double>("weight");
        QTest::newRow("some left") << 1500 << 2000 << "Calories left"
                                   << "500" << 0.75 << false << 70.0;
        QTest::newRow("exactly") << 2000 << 2000 << "Calories left"
                                 << "0" << 1.0 << false << 70.0;
        // Title and flag change at different points: the title says "over" from the first calorie
        // above the target, while isOverTarget is still false at 99 above and true at 100.
        QTest::newRow("still on it") << 2099 << 2000 << "Calories over"
                                     << "99" << 1.0 << false << 70.0;
        QTest::newRow("over") << 2100 << 2000 << "Calories over"
                              << "100" << 1.0 << true << 70.0;
        // At 170 cm, 45 kg is a body mass index of 15.6, which is underweight; 70 kg is 24.2. An
        // underweight person is shown what was eaten and isn't told of an excess, though the same
        // 2,100 would be flagged otherwise.
        QTest::newRow("over, underweight") << 2100 << 2000 << "Calories eaten"
                                           << "2,100" << 1.0 << false << 45.0;
        // With a target of 0 there is nothing to divide by, so progress stays 0 while all 500
        // count as over.
        QTest::newRow("without a target") << 500 << 0 << "Calories over"
                                          << "500" << 0.0 << true << 70.0;
    }
    void calories()
    {
        QFETCH(int, eaten);
        QFETCH(int, target);
        QFETCH(double, weight);
        QVERIFY(m_stage->user().setHeight(170));
        QVERIFY(m_stage->user().setWeight(weight, Clock::now()));
        log(QStringLiteral("Stew"), eaten);
        setTarget(target);
        HomeDashboardViewModel home;
        QTEST(home.calories().title, "title");
        QTEST(home.calories().value, "left");
        QTEST(home.calories().progress, "progress");
        QTEST(home.calories().isOverTarget, "isOverTarget");
        // The mode changes title and value, but the progress is still measured against the target.
        home.setCaloriesMode(Mode::Eaten);
        QCOMPARE(home.calories().title, "Calories eaten");
        QCOMPARE(home.calories().value, QLocale(QLocale::English).toString(eaten));
        QTEST(home.calories().progress, "progress");
    }

    void whatIsLeftAddsUp()
    {
        log(QStringLiteral("Oats"), 189.5); // reads "190"
        setTarget(2037);
        // The rounded figure is subtracted, so that the numbers on screen add up: 2037 - 190 is
        // 1,847. From the unrounded 189.5 it would be 1847.5 and read 1,848.
        QCOMPARE(HomeDashboardViewModel().calories().value, "1,847");
    }

    // 476 Cal are 1,992 kJ, but nobody gets that from 1,280 and 711.
    void partsAddUpInKilojoules()
    {
        MeasurementPreferences::setEnergyUnit(MeasurementPreferences::EnergyUnit::Kilojoules);
        HomeDashboardPreviewValues values;
        values.caloriesBurned = 476;
        values.stepsCount = 10200;
        values.workouts.resize(1);
        // The steps get what the workout leaves of the 476: 306 Cal, which are 1,280 kJ. The 170
        // are 711 kJ, and the total has to be the sum of these two rounded parts.
        values.workouts[0].calories = 170;
        m_stage->health().applyPreviewValues(values);
        const HomeActivity activity = HomeDashboardViewModel().activity();
        QVERIFY(activity.steps.endsWith(QStringLiteral("1,280\u00a0kJ")));
        QCOMPARE(activity.trainings, "711 kJ");
        QCOMPARE(activity.value, "1,991");
    }

    void glasses_data()
    {
        QTest::addColumn<double>("goal");
        QTest::addColumn<double>("drunk");
        QTest::addColumn<int>("all");
        QTest::addColumn<int>("filled");
        // A goal of 2 litres is 8 glasses of 0.25. The 0.3 litres are 1.2 glasses, and the begun
        // one counts, which gives 2.
        QTest::newRow("a glass that was begun") << 2.0 << 0.3 << 8 << 2;
        // 8.5 fl oz are 0.2514 litres, slightly more than a glass because 8.45 was rounded up.
        // Plain rounding up would fill a second glass, so a little excess has to be let off.
        QTest::newRow("8.5 fl oz are one glass") << 2.0 << 0.2514 << 8 << 1;
        // 9 litres would be 36 glasses, but no more are filled than the ten on show.
        QTest::newRow("more than fit") << 2.6 << 9.0 << 10 << 10;
        // Without a goal one empty glass remains, so the row isn't blank.
        QTest::newRow("no goal") << 0.0 << 0.0 << 1 << 0;
    }
    void glasses()
    {
        QFETCH(double, goal);
        QFETCH(double, drunk);
        HomeDashboardPreviewValues values;
        values.waterGoalLiters = goal;
        values.waterLiters = drunk;
        m_stage->health().applyPreviewValues(values);
        const HomeDashboardViewModel home;
        QTEST(home.water().glasses, "all");
        QTEST(home.water().filledGlasses, "filled");
    }

    void followsWhatHappensElsewhere()
    {
        // All three models exist before anything is logged, so what they show later can only come
        // from their following the changes.
        HomeDashboardViewModel home;
        HomeTrackMealsViewModel meals;
        HomeViewModel title;
        const QString before = home.calories().value;

        log(QStringLiteral("Tomorrow's soup"), 300, MealType::dinner, Stage::today.addDays(1));
        // An update may be queued, so the events run first; otherwise the unchanged value would
        // prove nothing.
        QCoreApplication::processEvents();
        QCOMPARE(home.calories().value, before);

        log(QStringLiteral("Rice"), 400);
        home.setCaloriesMode(Mode::Eaten);
        QTRY_COMPARE(home.calories().value, "400");
        // The entry is 100 g, which is 3.5 oz. Index 1 is lunch, and index 2, further down, is
        // dinner.
        QTRY_COMPARE(meals.meals()[1]->rows().value(0).description, "3.5 oz • 400 Cal");

        MeasurementPreferences::setEnergyUnit(MeasurementPreferences::EnergyUnit::Kilojoules);
        MeasurementPreferences::setWeightUnit(MeasurementPreferences::WeightUnit::Kilograms);
        // 400 Cal times 4.184 are 1673.6 kJ, which reads 1,674.
        QTRY_COMPARE(home.calories().value, "1,674");
        QVERIFY(home.calories().goal.endsWith(QStringLiteral(" kJ")));
        QTRY_COMPARE(meals.meals()[1]->rows().value(0).description, "100 g • 1,674 kJ");

        QCOMPARE(title.dateTitle(), "Today");
        m_stage->health().setSelectedDate(Stage::today.addDays(-1));
        QCOMPARE(title.dateTitle(), "Tuesday, Jun 16");
        m_stage->health().setSelectedDate(Stage::today.addYears(-1));
        // The year is added once the day lies in another one, and the weekday is shortened.
        QCOMPARE(title.dateTitle(), "Tue, Jun 17, 2025");
        QVERIFY(title.showBackToTodayButton());
        QTRY_COMPARE(home.calories().value, "0");

        // One second past midnight on the 18th. The chosen day was a year back, yet the new date
        // brings the title to "Today", and the soup logged ahead is now the food of the day: 300
        // Cal, or 1,255 kJ.
        Clock::shared().set(QDateTime(Stage::today.addDays(1), QTime(0, 0, 1)));
        Clock::shared().check();
        QCOMPARE(title.dateTitle(), "Today");
        QTRY_COMPARE(home.calories().value, "1,255");
        QTRY_COMPARE(meals.meals()[2]->rows().value(0).title, "Tomorrow's soup");
    }

    void aPastDayIsMeasuredByItsOwnTargets()
    {
        const HealthAccess steps = {{}, {HealthDataKind::stepCount}};
        // The cast is unchecked: it relies on the shared store being a LocalHealthStore while a
        // Stage is up.
        QVERIFY(static_cast<LocalHealthStore &>(HealthStore::shared()).decide(steps, steps));
        QVERIFY(m_stage->user().setWeight(70, Clock::now()));
        // Sets 9,000 on the 17th, 10,000 on the 18th and 11,000 on the 19th, moving the clock on
        // after each. It ends on the 20th, so the days read below are all past. If a past day took
        // the latest goal, each would read 11,000.
        for (const int goal : {9000, 10'000, 11'000}) { // one a day
            QVERIFY(m_stage->user().setTargetOverride(DailyTarget::steps, goal));
            Clock::shared().set(Clock::now().addDays(1), true);
        }
        const ActivityListViewModel activity;
        QStringList goals;
        for (int day = 0; day < 3; ++day) {
            m_stage->health().setSelectedDate(Stage::today.addDays(day));
            goals.append(activity.steps().goal);
        }
        QCOMPARE(goals, (QStringList{"/ 9,000", "/ 10,000", "/ 11,000"}));
    }

    // Two clicks are faster than any list.
    void aRowThatIsGoneDoesNothing()
    {
        log(QStringLiteral("Egg"), 80, MealType::breakfast);
        log(QStringLiteral("Bread"), 200, MealType::breakfast);
        log(QStringLiteral("Jam"), 50, MealType::breakfast);
        HomeTrackMealsViewModel meals;
        // The reference is used again after the list has been refreshed, so the item of a meal has
        // to stay the same object while its rows change.
        HomeTrackMealItem &breakfast = *meals.meals()[0];
        const qint64 bread = breakfast.rows()[1].id;
        QVERIFY(meals.remove(bread));
        // The list may still show the row at this point. A second removal has to succeed without
        // taking another food along.
        QVERIFY(meals.remove(bread));
        QTRY_COMPARE(breakfast.count(), 2);
        QVERIFY(meals.remove(bread));
        // These act on an id that no longer exists. They report success, but the checks below find
        // two foods and no favourite.
        QVERIFY(meals.changeMealType(bread, int(MealType::dinner)));
        QVERIFY(meals.saveAsFavorite(bread));
        QCOMPARE(m_stage->diary().foods(Stage::today)->size(), size_t(2));
        QCOMPARE(m_stage->diary().favoriteMealsCount(), 0);
        // Egg and Jam are left, 80 and 50 Cal.
        QTRY_COMPARE(breakfast.totals().calories, "130 Cal");
    }

    void anotherIdentityIsAnotherSheet()
    {
        HomeCoordinator home;
        home.showMealRecap(1);
        const QVariant lunch = home.sheet();
        home.showMealRecap(1);
        // The same meal on the same day has to give an equal sheet; the meal number stays 1 below,
        // and the day alone makes it another.
        QCOMPARE(home.sheet(), lunch);
        m_stage->health().setSelectedDate(Stage::today.addDays(-2));
        home.showMealRecap(1);
        QVERIFY(home.sheet() != lunch);
        QCOMPARE(home.sheet().value<Route>().properties.value(QStringLiteral("day")),
                 Stage::today.addDays(-2));
    }

    void typedWater_data()
    {
        QTest::addColumn<bool>("metric");
        QTest::addColumn<QString>("typed");
        QTest::addColumn<double>("liters");
        QTest::newRow("mL") << true << "250" << 0.25;
        // 1.5 fl oz at 29.57 mL are 0.04436 litres; the comma is taken as a decimal sign under
        // American settings too.
        QTest::newRow("comma") << false << "1,5" << 0.04436;
        QTest::newRow("another unit") << false << "500 mL" << 0.5;
        QTest::newRow("nothing") << true << "" << 0.0;
        QTest::newRow("only a point") << true << "." << 0.0;
        // The number is too large for a double and would become infinite, so it counts as nothing,
        // like the word in the next row.
        QTest::newRow("endless") << true << "1e999" << 0.0;
        QTest::newRow("inf") << true << "inf" << 0.0;
        // No water has been logged in this case, so there is nothing to take back.
        QTest::newRow("negative") << true << "-200" << 0.0;
    }
    void typedWater()
    {
        QFETCH(bool, metric);
        QFETCH(QString, typed);
        QFETCH(double, liters);
        MeasurementPreferences::setVolumeUnit(metric ? MeasurementPreferences::VolumeUnit::Milliliters
                                                     : MeasurementPreferences::VolumeUnit::FluidOunces);
        AddWaterViewModel water;
        water.updateInput(typed);
        QCOMPARE(water.input(), typed);
        QVERIFY(std::abs(water.amount() - liters) < 1e-4);
    }

    void waterByTheGlass()
    {
        AddWaterViewModel water;
        QCOMPARE(water.glassesText(), "0 glasses");
        water.increment();
        QCOMPARE(water.input(), "8.5");
        QCOMPARE(water.glassesText(), "1 glass");
        water.increment();
        water.beginInput();
        // The amount must not be read back from the rounded text: 16.9 fl oz would be 0.4998
        // litres.
        QCOMPARE(water.amount(), 0.5);
        water.updateInput(QStringLiteral("3"));
        // 3 fl oz are less than a glass, so taking one away stops at 0 and empties the field
        // instead of leaving a negative amount.
        water.decrement();
        QCOMPARE(water.amount(), 0.0);
        QCOMPARE(water.input(), "");

        // The button is still there while the sheet closes.
        water.increment();
        QVERIFY(water.log());
        // The second call also returns true but adds nothing: the day stays at 0.25 litres.
        QVERIFY(water.log());
        QCOMPARE(m_stage->health().dailyWater(), 0.25);

        // Too much by mistake can be typed back, but no more than that.
        AddWaterViewModel back;
        back.updateInput(QStringLiteral("-3"));
        QVERIFY(std::abs(back.amount() + 0.0887) < 1e-4);
        back.updateInput(QStringLiteral("-300"));
        // 300 fl oz are far more than the 0.25 litres logged, so the amount stops at what can be
        // taken back.
        QCOMPARE(back.amount(), -0.25);
        QCOMPARE(back.amountText(), QStringLiteral("−8.5"));
        back.updateInput(QStringLiteral("200")); // 6 litres
        // The first call holds back and the second, with the same input, agrees. The order
        // matters, as asking changes the answer. New input starts afresh: 20 fl oz pass at once
        // and leave no question.
        QVERIFY(!back.isMeant());
        QVERIFY(back.isMeant());
        back.updateInput(QStringLiteral("20"));
        QVERIFY(back.isMeant() && back.property("question").toString().isEmpty());
    }
};

QTEST_MAIN(TestFigures)
#include "tst_Figures.moc"
