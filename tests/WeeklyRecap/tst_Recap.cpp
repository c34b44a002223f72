/*
 * Follows a user's own week from the diary through the recap to the focus card on home. Some tests
 * read the input and the report straight from the diary, others work with HomeRecapModel and its
 * store, and the last ones click and type through the whole app on a Stage. Nearly all begin with
 * live(), which fills the diary from the Sunday in week onwards, and they move the shared clock to
 * reach later days. Changes in the diary, the plan or the time are made first, and the recap is
 * then asked anew.
 */
#include "tests/Stage/Stage.h"

#include "DesignSystem/Capture/QmlWarnings.h"
#include "Managers/MealsService.h"
#include "Managers/TrackedFoodManager.h"
#include "Managers/Trends/TrendDays.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitWriter.h"
#include "TovuKoviKit/Units/Units.h"
#include "WeeklyRecap/Live/LiveDataSource.h"
#include "WeeklyRecap/Live/OwnReport.h"
#include "WeeklyRecap/Store/FocusReminders.h"
#include "WeeklyRecap/Store/HomeRecapModel.h"
#include "WeeklyRecap/Week/ArchiveRecord.h"
#include "WeeklyRecap/Week/RecapContext.h"
#include "system/Notifications/NotificationCenter.h"

#include <QTest>

using namespace WeeklyRecap;

// The user's own week, from the diary to the focus card on home.
class RecapTest : public QObject
{
    Q_OBJECT

    static inline const QDate week{2026, 6, 7}; // a Sunday, the last week before Stage::today

    // Somebody who eats three meals a day and was there before.
    static void live(Stage &stage, const QDate &joined, int days = 7)
    {
        // A failing QVERIFY in here leaves this helper and not the test that called it.
        QVERIFY(stage.user().updateUser([&](RMUser &user) { user.registrationDate = joined.startOfDay(); }));
        for (int i = 0; i < days; ++i) {
            const QDate day = week.addDays(i);
            // Days before joining stay empty, so joining on day 4 of the week leaves three days
            // with food.
            if (day < joined)
                continue;
            // A day comes to 450 + 650 + 700 = 1800 kcal, but day 2 to 2200 because of its large
            // dinner.
            for (const auto &[name, kcal, meal] :
                 {std::tuple("Porridge", 450, MealType::breakfast),
                  std::tuple("Lentil soup", 650, MealType::lunch),
                  std::tuple("Chicken & rice", i == 2 ? 1100 : 700, MealType::dinner)}) {
                RMTrackedFood food = Stage::food(name, kcal, meal, day);
                // A quarter of the energy is protein, 45% carbs and 30% fat, at 4, 4 and 9 kcal
                // per gram. The porridge with 450 kcal thus has about 28 g of protein, 51 g of
                // carbs and 15 g of fat.
                food.protein = kcal * 0.25 / 4;
                food.carbs = kcal * 0.45 / 4;
                food.fat = kcal * 0.30 / 9;
                QVERIFY(stage.diary().add(food));
            }
        }
    }

private Q_SLOTS:
    void initTestCase() { QmlWarnings::watch(); }

    // Who answers the questionnaire on the last day and logs two more has a recap of three.
    void daysLoggedBeforeJoiningCount()
    {
        Stage stage;
        live(stage, week.addDays(4));
        // Moved to the last day after the food was logged. The recap still counts from day 4, the
        // first day with food, and is a full one.
        QVERIFY(stage.user().updateUser(
            [](RMUser &user) { user.registrationDate = week.addDays(6).startOfDay(); }));
        const RecapContext recap{.input = liveInput(week)};
        QCOMPARE(recap.input.joinedIndex, std::optional(4));
        QCOMPARE(recap.computation().type, RecapType::full);
    }

    void tellsTheUsersOwnWeek()
    {
        Stage stage;
        live(stage, week.addDays(2));
        // Targets are noted for day 0 and day 4 alone. Each holds until the next one, so the week
        // has 2400 four times and then 2000 three times.
        for (const auto &[day, calories] : {std::pair(0, 2400), std::pair(4, 2000)})
            QVERIFY((DayTargets{.date = week.addDays(day).startOfDay(), .calories = calories}.note()));
        const Input input = liveInput(week);
        QCOMPARE(*input.goals, (std::array<double, 7>{2400, 2400, 2400, 2400, 2000, 2000, 2000}));
        QCOMPARE(input.joinedIndex, std::optional(2));
        // Day 1 lies before joining and is empty; day 2 is the first with food.
        QVERIFY(!input.days[1] && input.days[2]);
        QCOMPARE(input.days[3]->meals, 3);
        QCOMPARE(std::round(input.days[3]->kcal), 1800.0);
        QCOMPARE(std::round(input.days[3]->pp), 25.0);
        QVERIFY(!input.days[3]->steps && input.noHealth);
        QVERIFY(!input.last);
        QVERIFY(input.best && input.best->calories >= 300 && input.best->calories <= 900);

        // Nothing in the report that the diary doesn't hold.
        const KoviPlusContent &report = input.koviPlus.get().standard;
        QCOMPARE(report.foods.size(), 3);
        QCOMPARE(report.foods.first().name, "Chicken & rice");
        // Once a day from day 2 to day 6.
        QCOMPARE(report.foods.first().times, 5);
        QVERIFY(report.swaps.isEmpty());
        QCOMPARE(report.bestFood.name, "Lentil soup"); // the chicken was too much once
        QCOMPARE(RecapContext{.input = input}.screens().first(), ScreenKind::intro);

        // The week before has no food, so its report must not borrow from this one.
        QVERIFY(liveInput(week.addDays(-7)).koviPlus.get().standard.foods.isEmpty());
    }

    // What it names is to be eaten again.
    void recommendsWhatIsGoodTwice_data()
    {
        QTest::addColumn<std::vector<RMTrackedFood>>("dinner");
        QTest::addColumn<bool>("isMeal"); // the most balanced one
        QTest::addColumn<QString>("pick");
        const auto food = [](const char *name, double kcal, double protein, double carbs, double fat) {
            RMTrackedFood made = Stage::food(name, kcal, MealType::dinner, week);
            made.protein = protein;
            made.carbs = carbs;
            made.fat = fat;
            return made;
        };
        using Foods = std::vector<RMTrackedFood>;
        // 45, 60 and 20 g are 180, 240 and 180 of 600 kcal, exactly the split of 30, 40 and 30
        // that bestMeal is asked for. Beside other food in the same dinner, it shows what the
        // addition alone does.
        const RMTrackedFood chicken = food("Chicken and rice", 600, 45, 60, 20);
        QTest::newRow("a meal") << Foods{chicken} << true << "Chicken and rice";
        QTest::newRow("black coffee")
            << Foods{chicken, food("Coffee", 2, 0.2, 0, 0)} << true << "Chicken and rice";
        QTest::newRow("wine") << Foods{chicken, food("Wine", 125, 0, 4, 0)} << false << "Chicken and rice";
        QTest::newRow("wine in it") << Foods{food("Chicken, rice, glass of wine", 725, 45, 64, 20)} << false
                                    << "";
        // The day has 1800 kcal, so 900 is just half of it and still recommended, while the 910 of
        // the next row is too much.
        QTest::newRow("half of the day") << Foods{food("Steak", 900, 80, 60, 37)} << true << "Steak";
        QTest::newRow("more") << Foods{food("Steak", 910, 81, 60, 37)} << false << "";
        QTest::newRow("in two helpings") << Foods{chicken, chicken} << false << "";
        // 20 g of protein are 80 of 700 kcal, about 11%.
        QTest::newRow("little protein") << Foods{food("Fish and chips", 700, 20, 80, 33)} << false << "";
    }
    void recommendsWhatIsGoodTwice()
    {
        QFETCH(std::vector<RMTrackedFood>, dinner);
        const std::vector<FoodJournalDay> journal{{week, dinner}};
        // The meal and the single food are judged apart: wine spoils the dinner as a whole, but
        // the chicken in it may still be named.
        QTEST(bestMeal(journal, {30, 40, 30}).has_value(), "isMeal");
        QTEST(ownReport(journal, 1800).standard.bestFood.name, "pick");
    }

    void thePlanIsADaysMeals()
    {
        Stage stage;
        const RMMealSchedule today = MealsService::shared().mealsSchedule().front();
        QCOMPARE(today.lunchRecipes.size(), 3);
        QStringList dishes;
        // The places of the chosen recipes differ: the first for breakfast, the second for lunch
        // and dinner. The plan lists them in this order, even for a journal without any food.
        for (const int id :
             {today.breakfastRecipes.at(0), today.lunchRecipes.at(1), today.dinnerRecipes.at(1)})
            dishes.append(stage.data().recipes().recipe(id)->name());
        QStringList told;
        for (const AIPlanRow &row : ownReport({}, 1800).standard.plan)
            told.append(row.title);
        QCOMPARE(told, dishes);
    }

    void anEarlierRecapGoesWithItsFood()
    {
        Stage stage;
        live(stage, week.addDays(-30));
        const QDate before = week.addDays(-7);
        // A single banana is enough for a recap of the week before.
        QVERIFY(stage.diary().add(Stage::food("Banana", 100, MealType::snack, before)));
        HomeRecapModel model;
        QCOMPARE(model.earlier()->count(), 1);
        QVERIFY(model.openEarlier(before)->isShown());
        const auto banana = stage.diary().foods(before);
        QVERIFY(stage.diary().remove(banana->front()));
        // Asked directly, the recap is gone at once; the list of earlier ones follows a little
        // later, so that is waited for.
        QVERIFY(!model.openEarlier(before)->isShown());
        QTRY_COMPARE(model.earlier()->count(), 0);
    }

    void aNewPlanLeavesThePastAsItWas()
    {
        Stage stage;
        live(stage, week.addDays(-30));
        QVERIFY(HealthKitWriter::shared().saveWeight(70, Clock::now())); // without a weight there is no plan
        const QDate nextWeek = Stage::today.addDays(7);
        // Moves the clock into the following week, so the one asked for below is over before the
        // plan changes.
        Clock::shared().set(QDateTime(nextWeek, QTime(12, 0)));
        Clock::shared().check();
        const int target = stage.health().targets().calories;
        // Taken before the plan is changed, to be compared with the same week afterwards.
        const Input before = liveInput(week.addDays(7));
        QVERIFY(stage.user().setTargetOverride(DailyTarget::calories, target + 900));
        QVERIFY(stage.user().setMacroOverrides(MacroSplit{40, 30, 30}));
        QCOMPARE(stage.health().targets().calories, target + 900);

        const Input after = liveInput(week.addDays(7));
        QCOMPARE(after.goals, before.goals);
        QCOMPARE(after.macros->p, before.macros->p);
        QVERIFY(!after.goalChanged);
        stage.health().setSelectedDate(nextWeek.addDays(-1));
        // A past day keeps the target it had, although the new one is already in force.
        QCOMPARE(stage.health().targets().calories, target);
        QCOMPARE(stage.health().dailyCalorieTarget(), target + 900); // the plan of today

        Clock::shared().set(QDateTime(nextWeek.addDays(7), QTime(12, 0)));
        Clock::shared().check();
        // One week on, the week in which the plan was changed is over, and its recap does tell of
        // the change.
        QVERIFY(liveInput(week.addDays(14)).goalChanged);
    }

    void goesOnAtThePageOnWhichItWasClosed()
    {
        // On the day of its release a weigh-in tells of the week: its page is gone when the recap comes back.
        Stage stage({.now = QDateTime(week.addDays(7), QTime(9, 0))});
        live(stage, week.addDays(-30));
        HomeRecapModel model;
        RecapStore &store = *model.store();
        store.openRecap();
        while (store.currentPage() != QLatin1String("weightLog"))
            store.next();
        store.draftWeight(72);
        QVERIFY(store.submitWeight());
        while (store.currentPage() != QLatin1String("kovi"))
            store.next();
        store.close();
        // After leaving, the store is asked from the model again and not from the reference above,
        // as it may be another one by then.
        store.hasLeft();
        QVERIFY(model.store()->isInProgress());
        model.store()->openRecap();
        QCOMPARE(model.store()->currentPage(), "kovi");
        QVERIFY(model.store()->isInProgress());

        // What is weighed elsewhere since then is the last weight, here too.
        model.store()->close();
        model.store()->hasLeft();
        Clock::shared().set(QDateTime(week.addDays(9), QTime(9, 0)));
        QVERIFY(HealthKitWriter::shared().saveWeight(71.2, Clock::now()));
        QTRY_COMPARE(model.store()->context().lastWeight(), 71.2);
        // The weight stands at day 2, since it was weighed on day 9 and the week after the recap
        // begins on day 7.
        QCOMPARE(model.store()->context().weightNow().current, (WeightPoint{2, 71.2}));
    }

    void aBellEndsWithItsWeek()
    {
        Stage stage;
        // Two weeks of food, so the week in which the focus holds, days 7 to 13, isn't empty
        // either.
        live(stage, week.addDays(-30), 14);
        HomeRecapModel model;
        model.store()->openRecap();
        model.store()->toggleFocus(0);
        QVERIFY(model.store()->addToWeek());
        model.store()->hasLeft();
        // Belongs to the first focus by its identifier, focus_0. It is dated after the end of the
        // week, so it would still be waiting when the focus is gone.
        NotificationCenter::shared().add(
            {.identifier = "focus_0", .title = "Focus", .date = week.addDays(15).startOfDay()});
        QVERIFY(model.store()->focus().constFirst().hasReminder);

        // On the last evening there is none left to be reminded on.
        Clock::shared().set(QDateTime(week.addDays(13), QTime(19, 59)));
        // Eight in the evening is the limit: one minute before it on day 13 a reminder is still
        // offered, one minute after it no longer.
        QVERIFY(model.store()->focus().constFirst().canRemind);
        Clock::shared().set(QDateTime(week.addDays(13), QTime(20, 1)));
        QVERIFY(!model.store()->focus().constFirst().canRemind);
        Clock::shared().set(QDateTime(week.addDays(14), QTime(6, 1)));
        // With the new week the focus disappears and takes its waiting reminder along.
        QVERIFY(model.store()->focus().isEmpty());
        QVERIFY(!FocusReminders::isSet(0));
    }

    void anotherWeekBeginsWhileItIsRead()
    {
        Stage stage;
        live(stage, week.addDays(-30), 14);
        stage.open();
        stage.click("recapCard");
        stage.click("startRecap");
        stage.await("nextPage");
        // The next recap comes out while the old one is open. Turning the page must go on in the
        // old one, and its progress is kept under the old week.
        Clock::shared().set(QDateTime(week.addDays(14), QTime(6, 1)));
        Clock::shared().check();
        stage.click("nextPage");
        stage.click("closeRecap");
        stage.awaitEnd("nextPage");
        QTRY_COMPARE(ArchiveRecord::load(week)->index, 2);
        stage.click("recapCard");
        stage.await("startRecap");
        // The card now opens the week that begins seven days later, on June 14.
        QVERIFY(stage.reads("Jun 14–20"));
        QCOMPARE(QmlWarnings::count(), 0);
    }

    void returnReadsItAndEndsNothing()
    {
        Stage stage;
        live(stage, week.addDays(-30));
        stage.open();
        stage.click("recapCard");
        stage.await("startRecap");
        const auto readUntil = [&](const char *name) {
            // Looks before each press, so none goes to the page that is searched for. After 20
            // presses it gives up, and await() reports what is missing.
            for (int i = 0; i < 20 && !stage.find(name); ++i)
                stage.press(Qt::Key_Return);
            stage.await(name);
        };
        readUntil("logWeight");
        // Typing gives 155 pounds and the left arrow takes a tenth off. The weight is kept in
        // kilograms, so 154.9 is compared in rounded tenths, as 1549.
        stage.type("155");
        stage.press(Qt::Key_Left);
        stage.press(Qt::Key_Return);
        stage.awaitEnd("logWeight");
        const auto weighed = HealthKitHistory::shared().weightPerDay(Stage::today, Stage::today);
        QCOMPARE(std::round(Units::kilogramsToPounds(weighed.back().value) * 10), 1549.0);

        readUntil("addToWeek");
        // As long as nothing is picked, Return doesn't leave this page, however often it is
        // pressed. Tab and Space then pick a focus without leaving it either.
        stage.press(Qt::Key_Return, 5);
        stage.press(Qt::Key_Tab);
        stage.press(Qt::Key_Space);
        QTRY_VERIFY(stage.find("focusPick")->property("picked").toBool());
        QVERIFY(stage.sees("addToWeek"));
    }

    void isPlayedToItsEnd()
    {
        Stage stage;
        live(stage, week.addDays(-30));
        stage.open();
        stage.click("recapCard");
        stage.await("startRecap");
        stage.press(Qt::Key_Return);
        stage.await("nextPage");

        // Closed in the middle, it goes on there; also when nobody had the time to close it.
        stage.click("nextPage");
        // Checked before the recap is closed, so the page is stored as it is turned and not on
        // leaving.
        QTRY_COMPARE(ArchiveRecord::load(week)->index, 2);
        stage.click("closeRecap");
        stage.awaitEnd("nextPage");
        stage.click("recapCard");
        stage.await("nextPage");
        QVERIFY(stage.text("nextPage").contains("2/"));

        const auto goTo = [&](const char *name) {
            for (int i = 0; i < 12 && !stage.find(name); ++i)
                stage.click("nextPage");
            stage.await(name);
        };
        goTo("logWeight");
        const size_t weighed = HealthKitHistory::shared().weightPerDay(Stage::today, Stage::today).size();
        stage.find("weightRuler")->forceActiveFocus();
        stage.type("725");
        // 725 is refused: the limits appear, the button stays, and the number of weights is the
        // same as before.
        stage.click(Stage::middle(stage.find("logWeight"))); // a weight that nobody has
        QVERIFY(stage.sees("limits") && stage.sees("logWeight"));
        QCOMPARE(HealthKitHistory::shared().weightPerDay(Stage::today, Stage::today).size(), weighed);
        stage.drag({200, 365}, {-60, 0}); // the ruler: nothing is known yet
        stage.click("logWeight");
        stage.awaitEnd("logWeight");
        // There is one weight per day, so a day without one gets its first, and a day that has one
        // keeps its count.
        QCOMPARE(HealthKitHistory::shared().weightPerDay(Stage::today, Stage::today).size(),
                 std::max<size_t>(weighed, 1));

        goTo("addToWeek");
        stage.click("focusPick[0]");
        stage.click("focusPick[1]");
        stage.click("addToWeek");
        stage.awaitEnd("addToWeek");
        QTRY_COMPARE(stage.text("focusCount"), "0 of 2");

        // What the card shows from here on has to come from what was stored.
        stage.restart();
        stage.click("focusDone[0]");
        QTRY_COMPARE(stage.text("focusCount"), "1 of 2");
        stage.await("recapProgress"); // it was seen to its end
        QVERIFY(stage.diary().add(Stage::food("Apple", 50)));
        // Gives pending events a turn before the card is read.
        QTest::qWait(0);
        QTRY_VERIFY(stage.text("recapProgress").contains("1/3"));
        // Logging food moves the progress towards the next recap, but not the focus ticked off by
        // hand.
        QCOMPARE(stage.text("focusCount"), "1 of 2");

        // Read again, it takes no choices.
        stage.click("profileTab");
        stage.click("allRecaps");
        stage.click("latestRecap");
        stage.click("startRecap");
        for (int i = 0; i < 12 && !stage.find("done"); ++i)
            stage.click("nextPage");
        QVERIFY(!stage.await("focusPick")->isEnabled());
    }
};

QTEST_MAIN(RecapTest)
#include "tst_Recap.moc"
