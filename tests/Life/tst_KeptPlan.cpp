/*
 * Checks the weight plan from choice to arrival: when the target counts as reached, which day is
 * promised, how many calories a day are given, and whether all places say the same about it.
 * choose() stores a person and a plan on a fixed date; the tests then move the shared clock, log
 * weights and ask WeightPlan, HealthKitPerson and the view models, which work from what was
 * stored. after() stands in for the body and turns eaten calories into a new weight. The clock has
 * to be moved before a weight is logged, because weigh-ins are stamped with its time.
 */
#include "../Stage/Stage.h"

#include "Managers/TrackedFoodManager.h"
#include "Managers/WeightPlan.h"
#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "Onboarding/Recalculation/RecalculatePlanSnapshot.h"
#include "Settings/SettingsViewModel.h"
#include "Settings/Targets/DailyTargetEditorViewModel.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "Trends/Details/WeightGraphModel.h"
#include "Trends/Weight/UpdateWeightViewModel.h"
#include "WeeklyRecap/Live/LiveDataSource.h"
#include "WeeklyRecap/Week/RecapContext.h"

#include <QTest>

namespace {

// Heights are in centimetres, weights in kilograms, and the weeks are the time given to reach the
// target. An empty ownTarget leaves the calories to the plan.
struct Planner
{
    UserGender gender;
    int age;
    double height;
    double weight;
    double target;
    int weeks;
    UserActivity activity = UserActivity::sedentary;
    std::optional<double> ownTarget = {}; // kilocalories
};

} // namespace
// Lets a Planner travel through the test tables. The macro has to stand at global scope, so it
// comes after the unnamed namespace.
Q_DECLARE_METATYPE(Planner)

// Somebody chooses a target and follows the plan for as long as it takes.
class TestKeptPlan : public QObject
{
    Q_OBJECT

    std::unique_ptr<Stage> m_stage;

    static void choose(const Planner &who)
    {
        // Comes first, since the weight below is stamped with Clock::now(). Every plan here
        // therefore begins on 1 January 2027, and tests count their days from there.
        Clock::shared().set(QDateTime(QDate(2027, 1, 1), QTime(8, 0)));
        UserManager &user = UserManager::shared();
        QVERIFY(user.setGender(who.gender));
        QVERIFY(user.setBirthDate(who.age));
        QVERIFY(user.setHeight(who.height));
        QVERIFY(user.setActivityLevel(who.activity));
        QVERIFY(user.setWeight(who.weight, Clock::now()));
        // An equal weight and target falls to gainWeight, as for the boy of 55 kg who wants to
        // keep his 55.
        QVERIFY(user.setGoal(who.target < who.weight ? SettingsGoalType::loseWeight
                                                     : SettingsGoalType::gainWeight));
        QVERIFY(user.setTargetWeight(who.target));
        QVERIFY(user.setTimeToGoal(who.weeks));
        QVERIFY(user.setTargetOverride(DailyTarget::calories, who.ownTarget));
    }

    // What the body makes of a day of which so much was eaten.
    static double after(double weight, double eaten)
    {
        DailyCalorieCalculation body = HealthKitPerson::shared().dailyCalorieCalculation();
        // The needs are worked out for the simulated weight, not the one last logged, so they
        // shrink or grow day by day as a body's would.
        body.weightKg = weight;
        // Takes 7700 kilocalories for a kilogram: who eats 550 less than needed loses 550 / 7700 =
        // 0.071 kg a day, or half a kilogram a week.
        return weight + (eaten - body.needs()) / 7700;
    }

private Q_SLOTS:
    // A body is never the same for two days; and who has passed the target is not told to come back to it.
    void aReachedTargetStaysReachedNearIt()
    {
        using enum WeightGoalType;
        const auto isReached = [](WeightGoalType goal, const QList<double> &weighIns) {
            return TargetWeight{goal, 70}.after(weighIns).isReached;
        };
        // 0.4 kg above the target isn't there yet, but 0.05 kg above it is.
        QVERIFY(!isReached(lose, {77, 70.4}));
        QVERIFY(isReached(lose, {77, 70.4, 70.05}));
        QVERIFY(isReached(lose, {77, 70.4, 69.9, 70.3, 71}));
        QVERIFY(!isReached(lose, {77, 69.9, 71.1, 70.5}));
        // Going far past the target counts as reaching it, too.
        QVERIFY(isReached(lose, {77, 66}));
        QVERIFY(!isReached(gain, {62, 69.9}));
        QVERIFY(isReached(gain, {62, 70.1, 69.2}));
        QVERIFY(isReached(maintain, {71}));
        QVERIFY(!isReached(maintain, {70, 71.1}));
    }

    // Runs before each row of each table as well, so a row begins with a Stage of its own.
    void init() { m_stage = std::make_unique<Stage>(); }
    void cleanup() { m_stage.reset(); }

    void whoKeepsToThePlanArrivesOnTheDay_data()
    {
        QTest::addColumn<Planner>("who");
        QTest::newRow("loses") << Planner{UserGender::female, 37, 164, 77, 70, 27};
        QTest::newRow("gains") << Planner{UserGender::male, 25, 180, 62, 66, 20};
        QTest::newRow("at the lowest safe energy") << Planner{UserGender::female, 54, 150, 65, 60, 10};
    }
    void whoKeepsToThePlanArrivesOnTheDay()
    {
        QFETCH(Planner, who);
        choose(who);
        const QDate promised = *WeightPlan::stored().day();
        double weight = who.weight;
        // One round is a week: seven days of eating exactly the target, then a weigh-in. The
        // logged weight changes only there, so the plan learns of the loss once a week.
        while (!WeightPlan::stored().progress.isReached) {
            const QDate day = WeightPlan::stored().day().value_or(QDate());
            // A missing day becomes an invalid QDate and fails here. The promise may drift by two
            // days at most either way, which also ends the loop for a plan that keeps putting off
            // its end.
            QVERIFY(day.isValid() && std::abs(promised.daysTo(day)) <= 2);
            for (int i = 0; i < 7; ++i)
                weight = after(weight, HealthKitPerson::shared().dailyCalorieTarget());
            Clock::shared().set(Clock::now().addDays(7));
            QVERIFY(m_stage->user().setWeight(weight, Clock::now()));
        }
        // Arrival is noticed at a weigh-in, and these are a week apart, so a week's difference is
        // allowed.
        QVERIFY(std::abs(promised.daysTo(Clock::today())) <= 7);
    }

    // One weigh-in a week: what each place says after the last one.
    void everyPlaceJudgesAlike_data()
    {
        QTest::addColumn<Planner>("who");
        QTest::addColumn<QList<double>>("weighIns");
        QTest::addColumn<QStringList>("told");
        // `told` has five places, in the order in which the test collects them: the daily
        // calories, the due date with the caution in the settings, the status of the graph, what
        // the weigh-in sheet does, and the first sentence of the recap.
        const auto row = [](const char *name, const Planner &who, const QList<double> &weighIns,
                            const QStringList &told) { QTest::newRow(name) << who << weighIns << told; };
        // At 47.5 kg the Mifflin-St Jeor equation gives 475 + 1031.25 − 75 − 161 = 1270.25; times
        // 1.2 that is 1524.3, and the row expects 1524. So nothing is taken off for the loss she
        // asked for.
        const Planner girl{UserGender::female, 15, 165, 48, 40, 12};
        row("a girl who wants to lose", girl, {47.5},
            {"1524", "No deadline, You’re still growing", "You’re still growing", "",
             "You’re still growing, so your plan keeps your weight"});
        row("grown", girl, {50},
            {"1554", "No deadline, You’re still growing", "You’re still growing", "",
             "You’re still growing, so your plan keeps your weight"});
        row("a boy who keeps his weight, and grows", {UserGender::male, 16, 172, 55, 55, 12}, {58.4},
            {"1900", "No deadline, You’re still growing", "You’re still growing", "",
             "You’re still growing, so your plan keeps your weight"});
        const Planner woman{UserGender::female, 37, 164, 77, 70, 27};
        row("arrives", woman, {70.5, 69.9},
            {"1653", "Already reached", "Goal reached", "celebrates", "You’ve reached your 70 kg goal"});
        // For 45 kg the same sum is 1354.8, and the 1629 expected is 275 more, with the fraction
        // cut: below a healthy weight the plan feeds her up, although her target was a loss.
        row("far below", woman, {69.9, 45},
            {"1629", "No deadline, You’re below a healthy weight", "You’re below a healthy weight",
             "cautions", "Your weight is below the healthy range for your height"});
        row("far below, and goes on losing", woman, {69.9, 45, 44},
            {"1617", "No deadline, You’re below a healthy weight", "You’re below a healthy weight",
             "cautions", "Your weight is below the healthy range for your height"});
        // The sheet cautions when the weight has gone down, as from 69.9 to 45 or from 45 to 44.
        // Here it went up, so it stays silent while the other places keep their warning.
        row("nearly back", woman, {69.9, 45, 49.6},
            {"1685", "No deadline, You’re below a healthy weight", "You’re below a healthy weight", "",
             "Your weight is below the healthy range for your height"});
        // A body mass index of 18.5 at 164 cm is 18.5 × 1.64² = 49.76 kg. So 49.6 is just below
        // and 49.8 just above, and with it the additional 275 calories end: 1412.
        row("back", woman, {69.9, 45, 49.8},
            {"1412", "Already reached", "Goal reached", "", "You’ve reached your 70 kg goal"});
        row("small and far below", {UserGender::female, 54, 150, 58, 52, 12}, {51.9, 39},
            {"1350", "No deadline, You’re below a healthy weight", "You’re below a healthy weight",
             "cautions", "Your weight is below the healthy range for your height"});
        // Her 53 kg would be an index of 17.3. The plan ends where 18.5 is, at 18.5 × 1.75² =
        // 56.66, shown as 56.7 kg.
        const Planner thin{UserGender::female, 25, 175, 60, 53, 16};
        row("towards a low weight", thin, {59},
            {"1447", "No deadline, Your plan ends at 56.7 kg", "Your plan ends at 56.7 kg", "",
             "Your target is below the healthy range for your height, so your plan ends at 56.7 kg"});
        row("at a low weight", thin, {57, 55},
            {"1904", "No deadline, You’re below a healthy weight", "You’re below a healthy weight",
             "cautions", "Your weight is below the healthy range for your height"});
        // 40 kg at 165 cm is an index of 14.7. Such a target gets no plan that ends earlier but
        // none at all, and 1542 is what keeps 54 kg.
        row("towards harm", {UserGender::female, 25, 165, 55, 40, 16}, {54},
            {"1542", "No deadline, This goal isn’t safe", "This goal isn’t safe", "",
             "Aiming for 40 kg can harm your health, so your plan keeps your weight"});
        // Her own 1400 doesn't count against a refused goal: the 1614 expected is what keeps 60
        // kg.
        row("slim, towards harm, with a target of her own",
            {UserGender::female, 25, 165, 60, 40, 16, UserActivity::sedentary, 1400}, {60},
            {"1614", "No deadline, This goal isn’t safe", "This goal isn’t safe", "",
             "Aiming for 40 kg can harm your health, so your plan keeps your weight"});
        const auto moderate = UserActivity::moderate;
        // 47 kg is an index of 16.3, higher than the 16.0 that the next person aims for, and yet
        // it is refused: this one starts at 52 kg, already below the 53.5 kg where a plan for 170
        // cm would end.
        row("underweight, towards less", {UserGender::female, 25, 170, 52, 47, 12, moderate}, {52},
            {"1782", "No deadline, This goal isn’t safe", "This goal isn’t safe", "",
             "Aiming for 47 kg can harm your health, so your plan keeps your weight"});
        const Planner hasty{UserGender::female, 25, 170, 58, 46.3, 4, UserActivity::veryActive};
        row("far too low in four weeks", hasty, {58},
            {"1356", "No deadline, Your plan ends at 53.5 kg", "Your plan ends at 53.5 kg", "",
             "Your target is below the healthy range for your height, so your plan ends at 53.5 kg"});
        row("where that ends", hasty, {56, 53.4},
            {"2260", "No deadline, Your plan ends at 53.5 kg", "Your plan ends at 53.5 kg", "cautions",
             "Your target is below the healthy range for your height, so your plan ends at 53.5 kg"});
        row("a girl with a target of her own", {UserGender::female, 15, 165, 48, 40, 12, moderate, 1300},
            {48},
            {"1753", "No deadline, You’re still growing", "You’re still growing", "",
             "You’re still growing, so your plan keeps your weight"});
        // Here a target of one's own does hold for somebody still growing: keeping 92.9 kg would
        // take about 2606 calories, and 2300 stays.
        row("a heavy boy whose doctor said less", {UserGender::male, 14, 165, 92.9, 80, 12, moderate, 2300},
            {92.9},
            {"2300", "No deadline, You’re still growing", "You’re still growing", "",
             "You’re still growing."});
        // As in "far below", 1629 is expected and not the 1300 she has set.
        Planner own = woman;
        own.ownTarget = 1300;
        row("far below, with a target of her own", own, {69.9, 45},
            {"1629", "No deadline, You’re below a healthy weight", "You’re below a healthy weight",
             "cautions", "Your weight is below the healthy range for your height"});
        const Planner slim{UserGender::female, 30, 165, 55, 50.5, 12};
        row("slim, and just at the target", slim, {51.3, 50.9, 50.5},
            {"1470", "Already reached", "Goal reached", "celebrates", "You’ve reached your 50.5 kg goal"});
        // 50.1 kg is slightly under the 50.4 kg that an index of 18.5 means at 165 cm, but still
        // near the target just reached, so no place warns. The sheet celebrates the arrival once
        // and not again the day after.
        row("the next day", slim, {51.3, 50.9, 50.5, 50.1},
            {"1465", "Already reached", "Goal reached", "", "You’ve reached your 50.5 kg goal"});
        row("gains, and is still far too thin", {UserGender::female, 25, 170, 42, 44, 12, moderate}, {43, 44},
            {"1672", "No deadline, Not a healthy weight", "Not a healthy weight", "",
             "For your height this weight can harm your health"});
        row("a girl who lost weight", {UserGender::female, 15, 165, 48, 40, 12, moderate}, {46.5},
            {"2007", "No deadline, You’re still growing", "You’re still growing", "cautions",
             "You’re still growing, and your weight went down"});
        row("a first step", {UserGender::male, 45, 178, 145, 135, 14}, {136, 135},
            {"2691", "Already reached", "Goal reached", "celebrates", "You’ve reached your 135 kg goal"});
    }
    void everyPlaceJudgesAlike()
    {
        QFETCH(Planner, who);
        QFETCH(QList<double>, weighIns);
        choose(who);
        // The expected texts are in kilograms, so the unit is fixed here.
        MeasurementPreferences::setWeightUnit(MeasurementPreferences::WeightUnit::Kilograms);
        // One sheet for all weigh-ins: what it celebrates or cautions below belongs to the last
        // one logged.
        UpdateWeightViewModel sheet;
        for (const double weight : weighIns) {
            Clock::shared().set(Clock::now().addDays(7));
            sheet.setDay(Clock::today());
            QVERIFY(sheet.log(weight));
        }
        const SettingsTexts settings = SettingsViewModel().texts();
        WeightGraphModel graph;
        graph.reload();
        // Taken before the clock goes on: two days before the last weigh-in. When the recap is
        // made, that day lies more than a week back.
        const QDate week = Clock::today().addDays(-2);
        Clock::shared().set(Clock::now().addDays(7));
        const WeeklyRecap::RecapContext recap{.input = WeeklyRecap::liveInput(week)};
        QStringList plan{settings.dueDate, settings.targetCaution};
        // Without a caution the second part is empty; removing it keeps join() from leaving a
        // comma at the end, as in a plain "Already reached".
        plan.removeAll(QString());
        // Has to keep the order of the rows' `told`. section() cuts the recap at the first full
        // stop followed by a space, so a text of one sentence keeps its stop: "You’re still
        // growing."
        QStringList told{QString::number(HealthKitPerson::shared().dailyCalorieFigures().target),
                         plan.join(", "), graph.property("summary").value<TrendSummary>().status.text,
                         sheet.reachesTarget()       ? "celebrates"
                         : sheet.caution().isEmpty() ? ""
                                                     : "cautions",
                         recap.words().weight.section(QStringLiteral(". "), 0, 0)};
        // The screens may put a no-break space between number and unit, while the rows are written
        // with plain ones.
        told.replaceInStrings(QString(QChar::Nbsp), QStringLiteral(" "));
        QTEST(told, "told");
        // The editor of the daily target has to begin with the very figure that was told first.
        QCOMPARE(int(DailyTargetEditorViewModel::values(DailyTarget::calories).current),
                 HealthKitPerson::shared().dailyCalorieFigures().target);
    }

    // Who loses weight needs more of it.
    void proteinFollowsThePlan_data()
    {
        QTest::addColumn<Planner>("who");
        // Zero means that the row has no second target.
        QTest::addColumn<double>("nextTarget"); // once the first one is reached
        QTest::addColumn<int>("percent");
        const auto female = UserGender::female;
        QTest::newRow("loses") << Planner{female, 37, 164, 77, 70, 27} << 0.0 << 35;
        QTest::newRow("a girl whose plan doesn't slim") << Planner{female, 15, 165, 48, 40, 12} << 0.0 << 25;
        // She reaches 60 kg and then asks for 45, an index of 15.6 at 170 cm. That isn't pursued,
        // so the share falls back from the 35 of somebody losing weight to 25.
        QTest::newRow("a harmful target after a good one")
            << Planner{female, 25, 170, 65, 60, 12} << 45.0 << 25;
    }
    void proteinFollowsThePlan()
    {
        QFETCH(Planner, who);
        QFETCH(double, nextTarget);
        QFETCH(int, percent);
        choose(who);
        if (nextTarget > 0) {
            Clock::shared().set(Clock::now().addDays(90));
            QVERIFY(m_stage->user().setWeight(who.target, Clock::now()));
            QVERIFY(m_stage->user().setTargetWeight(nextTarget));
        }
        // Both sides start from the current calorie target, so the row checks the share alone and
        // not the calories.
        QCOMPARE(
            m_stage->diary().dailyProteinNeeds(),
            MacroSplit{percent}.grams(MacroSplit::Macro::protein, m_stage->health().dailyCalorieTarget()));
    }

    void aNewPlanLeadsNobodyOffTheWayBack()
    {
        choose({UserGender::female, 37, 164, 77, 70, 27});
        Clock::shared().set(Clock::now().addDays(90));
        // At 164 cm this is an index of 16.7, far below the target of 70. The stored goal is still
        // to lose weight, but a new plan has to begin with gaining.
        QVERIFY(m_stage->user().setWeight(45, Clock::now()));
        const OnboardingCoordinatorViewModel flow(OnboardingCoordinatorViewModel::RecalculatePlan);
        QCOMPARE(flow.goal(), int(OnboardingGoalItem::gainWeight));
    }

    // There so little is lost that one weigh-in would move the day by months.
    void aScaleIsNeverExact()
    {
        choose({UserGender::female, 54, 150, 62, 58, 10});
        QVERIFY(!WeightPlan::stored().isDayKnown());
        double weight = 62;
        QList<QDate> promised;
        for (int day = 1; day <= 90; ++day) {
            weight = after(weight, HealthKitPerson::shared().dailyCalorieTarget());
            Clock::shared().set(Clock::now().addDays(1));
            // The scale swings around the real weight: day 1 is exact, day 2 shows 0.4 kg too
            // much, day 3 0.4 kg too little, and so on. `weight` itself stays free of the swing.
            QVERIFY(m_stage->user().setWeight(weight + (day % 3 - 1) * 0.4, Clock::now()));
            // The first eight weeks may pass without a steady day; the 34 days after them are
            // compared.
            if (day > 56)
                promised.append(WeightPlan::stored().day().value_or(QDate()));
        }
        const auto [first, last] = std::minmax_element(promised.begin(), promised.end());
        // An invalid QDate sorts before every valid one, so a single missing day would become the
        // minimum and fail here. Otherwise the promises may lie two weeks apart at most.
        QVERIFY(first->isValid() && first->daysTo(*last) <= 14);
    }

    // Nothing but news of the body, or another choice, moves the day.
    void theDayMovesForAReason()
    {
        choose({UserGender::female, 30, 170, 77, 70, 28});
        const QDate promised = QDate(2027, 1, 1).addDays(28 * 7);
        // Counts from the first day of the plan, not from the current time, so a later call can
        // also turn the clock back.
        const auto weeksLater = [](int weeks) {
            Clock::shared().set(QDateTime(QDate(2027, 1, 1).addDays(7 * weeks), QTime(8, 0)));
            return WeightPlan::stored().day();
        };
        QCOMPARE(weeksLater(0), promised);
        QCOMPARE(weeksLater(27), promised); // without a weigh-in
        // In week 30 the promised day has passed without a weigh-in, and the full 28 weeks are
        // counted again from that day.
        QCOMPARE(weeksLater(30), QDate(2027, 1, 1).addDays((30 + 28) * 7));

        // Nothing lost in four weeks
        (void)weeksLater(4);
        QVERIFY(m_stage->user().setWeight(77, Clock::now()));
        // Seven kilograms in 28 weeks are 0.25 kg a week. With the weight still at 77 after four
        // weeks, all seven are ahead, and the day moves by those four weeks.
        QCOMPARE(WeightPlan::stored().day(), promised.addDays(28));

        // A new plan that is refused
        QVERIFY(m_stage->user().setWeight(76, Clock::now()));
        // One kilogram in four weeks is exactly the pace, so the first promise holds again. This
        // weight has the same time as the 77 before it and takes its place.
        QCOMPARE(WeightPlan::stored().day(), promised);
        // The snapshot has to be kept before the target and the weeks change; restore() then
        // brings back the old promise, not only the old target.
        QVERIFY(RecalculatePlanSnapshot::capture().keep());
        QVERIFY(m_stage->user().setTargetWeight(72));
        QVERIFY(m_stage->user().setTimeToGoal(40));
        QCOMPARE(WeightPlan::stored().day(), Clock::today().addDays(280));
        QVERIFY(RecalculatePlanSnapshot::kept()->restore());
        QCOMPARE(WeightPlan::stored().day(), promised);
    }

    // The weeks were chosen for five kilograms, and would now have to do for more than twenty.
    void aCorrectedWeightAsksNobodyToStuffThemselves()
    {
        choose({UserGender::male, 30, 178, 90, 95, 8});
        QVERIFY(m_stage->user().setWeight(72.5, Clock::now()));
        const WeightPlan plan = WeightPlan::stored();
        // 22.5 kg in eight weeks would be 2.8 kg a week. Instead 550 calories a day are added, 550
        // × 7 / 7700 = 0.5 kg a week, and 22.5 / 0.5 makes 45 weeks.
        QCOMPARE(plan.energy.calorieDelta, 550);
        QCOMPARE(plan.day(), Clock::today().addDays(45 * 7));
    }

    // Also when the slip is noticed after the next weigh-in.
    void theFirstWeightCanBeCorrectedLater()
    {
        choose({UserGender::female, 30, 170, 87, 70, 28});
        Clock::shared().set(Clock::now().addDays(7));
        QVERIFY(m_stage->user().setWeight(76.75, Clock::now()));
        // Logged last but dated a week earlier, to the day of the choice. The current weight
        // therefore stays 76.75, while the start becomes 77; from there 0.25 kg in a week is the
        // pace, and the first promise stands.
        QVERIFY(m_stage->user().setWeight(77, Clock::now().addDays(-7)));
        QCOMPARE(HealthKitPerson::shared().userAttributes().weight, 76.75);
        QCOMPARE(WeightPlan::stored().day(), QDate(2027, 1, 1).addDays(28 * 7));
    }

    // Whoever mistyped a weight has the same plan in the end as whoever didn't.
    void noSlipStaysInThePace_data()
    {
        using WeighIns = QList<std::pair<int, double>>; // the day after the choice, and kilograms
        QTest::addColumn<double>("first");
        QTest::addColumn<WeighIns>("weighIns");
        QTest::newRow("at first") << 87.0 << WeighIns{{1, 77}};
        QTest::newRow("at first, until a week later") << 87.0 << WeighIns{{7, 77}, {14, 76.5}};
        // 169.8 is 77 kg in pounds.
        QTest::newRow("pounds at first") << 169.8 << WeighIns{{2, 77}};
        QTest::newRow("later") << 77.0 << WeighIns{{1, 87}, {2, 77}};
        QTest::newRow("later, and noticed after the first week") << 77.0 << WeighIns{{6, 87}, {9, 77}};
        // Two weigh-ins on one day, of which the later one counts.
        QTest::newRow("later, and corrected on the same day") << 77.0 << WeighIns{{1, 87}, {1, 76.9}};
        QTest::newRow("twice") << 87.0 << WeighIns{{1, 77}, {2, 87}, {3, 77}};
        // 1.5 kg less after a day is believed and not taken for a correction of the start, which
        // stays at 77.
        QTest::newRow("none, only less water") << 77.0 << WeighIns{{1, 75.5}, {7, 74}};
        // Negative days lie before the choice. Without them the 87 of the next day would have only
        // the 77 of the choice against it.
        QTest::newRow("later, by who was weighed before") << 77.0 << WeighIns{{-9, 77.2}, {-2, 77}, {1, 87}};
        QTest::newRow("long after") << 77.0 << WeighIns{{7, 76.8}, {30, 87}};
    }
    void noSlipStaysInThePace()
    {
        using WeighIns = QList<std::pair<int, double>>;
        QFETCH(double, first);
        // The alias is needed because the comma in std::pair<int, double> would split the macro's
        // arguments.
        QFETCH(WeighIns, weighIns);
        choose({UserGender::female, 30, 170, first, 70, 28});
        const QDateTime chosen = Clock::now();
        for (const auto &[day, kilograms] : weighIns) {
            Clock::shared().set(chosen.addDays(day));
            QVERIFY(m_stage->user().setWeight(kilograms, Clock::now()));
        }
        QCOMPARE(HealthKitPerson::shared().userAttributes().startWeight, 77.0);
        // (70 − 77) / 28 = −0.25 kg a week, whatever was typed in between.
        QCOMPARE(WeightPlan::stored().pace, -0.25);
    }

    // Such as those of an older version: the way begins where the weight is.
    void recordsWithoutAStartGetOne()
    {
        choose({UserGender::female, 30, 170, 77, 70, 28});
        // Takes away both the weight and the date of the start, so the plan has only the current
        // weight to begin from.
        QVERIFY(HealthKitPerson::shared().updateUserAttributes([](UserAttributes &body) {
            body.startWeight.reset();
            body.startDate.reset();
        }));
        const std::optional<QDate> promised = WeightPlan::stored().day();
        QCOMPARE(promised, Clock::today().addDays(28 * 7));
        Clock::shared().set(Clock::now().addDays(28));
        QVERIFY(m_stage->user().setWeight(76, Clock::now()));
        // After four weeks 76 kg is again exactly on the way from 77. The day would move if the
        // start were taken from this weigh-in.
        QCOMPARE(WeightPlan::stored().day(), promised);
    }
};

QTEST_MAIN(TestKeptPlan)
#include "tst_KeptPlan.moc"
