/*
 * Drives the questionnaire's flow by calls alone and checks which pages it passes, what it stores
 * and what it does when storing fails. Each test that runs a flow creates its own Stage first,
 * because flows read and write the shared records behind it. An answer is stored as soon as it is
 * given, so a second flow, made after the first is gone, shows what was really kept. Failing
 * storage is played by switching SQLite to query_only and back.
 */
#include "../Stage/Stage.h"

#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"
#include "Onboarding/Plan/NutritionRecommendationsModel.h"
#include "Onboarding/Recalculation/RecalculatePlanFlow.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"

#include <QSignalSpy>
#include <QTest>

using Flow = OnboardingCoordinatorViewModel;
using Page = Flow::Page;
using GoalItem = OnboardingGoalItem;
Q_DECLARE_METATYPE(std::optional<GoalItem>)

namespace {

QString name(Page page)
{
    return QString::fromLatin1(QMetaEnum::fromType<Page>().valueToKey(page));
}

} // namespace

// The questionnaire without its screens, over a person's real records.
class TestQuestionnaire : public QObject
{
    Q_OBJECT

    static void press(Flow &flow) { flow.goToNextPage(flow.currentPage()); }
    // Which pages come after this one, up to the other.
    static QStringList pagesBetween(Flow &flow, Page from, Page to)
    {
        // Only goes forward: the page has to be the current one or still ahead, or the loop never
        // ends, since the last page stays where it is.
        while (flow.currentPage() != from)
            press(flow);
        QStringList pages;
        // The first press comes before the comparison, so neither end is in the list. The flow is
        // left on the other page, from where a later call can go on.
        for (press(flow); flow.currentPage() != to; press(flow))
            pages.append(name(flow.currentPage()));
        return pages;
    }

private Q_SLOTS:
    void leavesOutWhatDoesNotConcernThePerson()
    {
        Stage stage;
        Flow flow(Flow::Onboarding);
        QCOMPARE(flow.currentPage(), Page::Intro);
        QVERIFY(flow.answer(Page::Goal, {int(GoalItem::undecided)}));
        QVERIFY(flow.answer(Page::Cooking, {1, 2}));
        // Answer 1 skips SmartWatchModel; answer 0, given further down, brings it in.
        QVERIFY(flow.answer(Page::SmartWatch, {1}));
        QCOMPARE(pagesBetween(flow, Page::OtherGoals, Page::Food), QStringList{"CaloriesTracking"});
        QCOMPARE(pagesBetween(flow, Page::Cooking, Page::Allergies), QStringList{"Diet"});
        // WeightTarget is missing, as no target differs from the weight yet.
        QCOMPARE(pagesBetween(flow, Page::SmartWatch, Page::Processing),
                 QStringList({"AppleHealth", "IdealWeight"}));

        // Back, and another answer: another way.
        while (flow.currentPage() != Page::SmartWatch)
            flow.path()->removeLast();
        QVERIFY(flow.answer(Page::SmartWatch, {0}));
        QVERIFY(flow.setWeight(70));
        // A tenth of a kilogram from the present 70 is already enough to bring WeightTarget.
        QVERIFY(flow.setTargetWeight(70.1));
        QCOMPARE(pagesBetween(flow, Page::SmartWatch, Page::Processing),
                 QStringList({"SmartWatchModel", "AppleHealth", "IdealWeight", "WeightTarget"}));
    }

    void endsOnce()
    {
        Stage stage;
        Flow flow(Flow::Onboarding, {Page::Intro, Page::Food, Page::Plan});
        int ends = 0;
        bool canEnd = false;
        // Counts each call and returns whether the end succeeded; canEnd is captured by reference,
        // so changing it below changes the next answer.
        flow.onFinish = [&] { return ++ends, canEnd; };
        // The first of three pages already counts as progress.
        QCOMPARE(flow.progress(), 1 / 3.0);
        flow.goToNextPage(Page::Intro);
        // The call names the page it was pressed on. Food is current by now, so a press on Intro
        // does nothing.
        flow.goToNextPage(Page::Intro); // the second click of a double one
        QCOMPARE(flow.currentPage(), Page::Food);
        flow.goToNextPage(Page::Food);
        QCOMPARE(flow.progress(), 1.0);
        flow.goToNextPage(Page::Plan);
        QCOMPARE(ends, 1);
        canEnd = true; // what could not be stored is tried again
        flow.goToNextPage(Page::Plan);
        // After an end that succeeded the flow doesn't call onFinish again, which leaves the count
        // at 2.
        flow.goToNextPage(Page::Plan);
        QCOMPARE(ends, 2);
        QCOMPARE(flow.currentPage(), Page::Plan);
    }

    void keepsEachAnswerAtOnce()
    {
        Stage stage;
        {
            // The flow goes out of scope before the restart, so what is read afterwards can't come
            // from its memory.
            Flow flow(Flow::Onboarding);
            QVERIFY(flow.setName(QStringLiteral("Ada")));
            QVERIFY(flow.answer(Page::Goal, {int(GoalItem::gainMuscle)}));
            QVERIFY(flow.answer(Page::OtherGoals, {4, 1})); // clicked in this order
            QVERIFY(flow.answer(Page::Gender, {int(UserGender::female)}));
            QVERIFY(flow.answer(Page::ExerciseFrequency, {0}));
            QVERIFY(flow.answer(Page::SmartWatchModel, {7}));
            QVERIFY(flow.answer(Page::Diet, {int(UserFoodDiet::vegan)}));
            QVERIFY(flow.setAge(41));
            QVERIFY(flow.setHeight(175.26));
            QVERIFY(flow.setWeight(62.5));
            QVERIFY(flow.setTimeToGoal(12));
            QVERIFY(flow.setAllergies({{SettingsAllergyType::nuts}, {SettingsAversionType::pork}}));
            QVERIFY(
                flow.setMealTimes({{{MealType::dinner, QTime(19, 15)}, {MealType::snack, QTime(16, 0)}}}));
            QVERIFY(flow.setReminders({2}, false));
        }
        stage.restart();
        const RMUserSettings settings = stage.user().userSettings();
        QCOMPARE(settings.firstName, QStringLiteral("Ada"));
        // Stored as texts and in the order of the options, 1 before 4, not in that of the clicks.
        QCOMPARE(settings.otherGoals, QStringList({"Improve my general well-being", "Reduce stress"}));
        QCOMPARE(settings.exerciseFrequency, QStringLiteral("0 session/week"));
        QCOMPARE(settings.smartWatchModel, QStringLiteral("Google Pixel Watch"));
        QCOMPARE(settings.timeToGoal, 12);
        QCOMPARE(settings.dinnerReminderTime, QTime(19, 15));
        // Only dinner and snack were given times, so the other meals have no reminder.
        QVERIFY(!settings.breakfastReminderTime && !settings.lunchReminderTime);
        QVERIFY(!settings.morningReminderTime);
        // Has a time of its own, apart from the dinner at 19:15.
        QCOMPARE(settings.afterDinnerReminderTime, QTime(21, 0));
        QVERIFY(!stage.user().user().registrationDate); // half a profile is none

        const UserAttributes body = stage.records().fetchUserAttributes().value().value();
        // An age is stored as a birth date: the stage's today, June 17, 2026, less 41 years.
        QCOMPARE(body.birthDate->date(), QDate(1985, 6, 17));
        // Comes back unrounded, so a height converted from inches isn't shifted.
        QCOMPARE(body.height, 175.26);
        QCOMPARE(body.weight, 62.5);

        // The plan is made anew from all of this.
        const Flow again(Flow::RecalculatePlan);
        QCOMPARE(again.draft().name, QStringLiteral("Ada"));
        QCOMPARE(again.draft().answer<GoalItem>(), GoalItem::gainMuscle);
        // The stored texts are turned back into the numbers of the options.
        QCOMPARE(again.question(Page::OtherGoals).selection, QList<int>({1, 4}));
        QCOMPARE(again.draft().allergies,
                 (FoodExclusions{{SettingsAllergyType::nuts}, {SettingsAversionType::pork}}));
        // The meals follow from the times that were set; no answer of their own was given.
        QCOMPARE(again.draft().meals, QList({MealType::dinner, MealType::snack}));
    }

    void goalAndTargetAgree_data()
    {
        QTest::addColumn<std::optional<GoalItem>>("goal");
        QTest::addColumn<double>("target"); // of somebody who weighs 70 kg
        QTest::addColumn<GoalItem>("then");
        const auto row = [](const char *what, std::optional<GoalItem> goal, double target, GoalItem then) {
            QTest::newRow(what) << goal << target << then;
        };
        // From 70 kg a target of 65 turns keeping into losing; in the next row 70.6 turns losing
        // into gaining.
        row("a lower target", GoalItem::maintainWeight, 65, GoalItem::loseWeight);
        row("a higher one", GoalItem::loseWeight, 70.6, GoalItem::gainWeight);
        row("half a kilogram is none", {}, 70.5, GoalItem::maintainWeight);
        // The 0.3 kg would be too little to start a goal, as the 0.5 above is, but they agree with
        // the one already chosen. Only a target as near as 70.04 ends it.
        row("but it is for who wants to lose", GoalItem::loseWeight, 69.7, GoalItem::loseWeight);
        row("the weight itself", GoalItem::loseWeight, 70.04, GoalItem::maintainWeight);
        row("muscle can be gained with any", GoalItem::gainMuscle, 65, GoalItem::gainMuscle);
    }
    void goalAndTargetAgree()
    {
        QFETCH(std::optional<GoalItem>, goal);
        QFETCH(double, target);
        Stage stage;
        Flow flow(Flow::Onboarding);
        QVERIFY(flow.setWeight(70));
        // Without a goal the question stays unanswered, and the target alone has to supply one.
        if (goal)
            QVERIFY(flow.answer(Page::Goal, {int(*goal)}));
        QVERIFY(flow.setTargetWeight(target));
        QTEST(flow.draft().answer<GoalItem>().value(), "then");

        // A goal that contradicts the target starts at the present weight.
        QVERIFY(flow.setTargetWeight(65));
        // The other direction: 65 kg can't go with gaining, so the later answer wins and the
        // target returns to 70.
        QVERIFY(flow.answer(Page::Goal, {int(GoalItem::gainWeight)}));
        QCOMPARE(HealthKitPerson::shared().userAttributes().effectiveTargetWeight(), 70.0);
    }

    void saysWhatCouldNotBeKept()
    {
        Stage stage;
        Flow flow(Flow::Onboarding);
        int complaints = 0;
        connect(&flow, &Flow::answerNotStored, this, [&] { ++complaints; });
        // SQLite now refuses writes on this connection while reading still works.
        QVERIFY(stage.data().personal().execute("PRAGMA query_only = ON"));
        QVERIFY(!flow.setName(QStringLiteral("Ada")));
        QVERIFY(!flow.answer(Page::Goal, {0}));
        QVERIFY(!flow.setMealTimes({{{MealType::lunch, QTime(12, 0)}}}));
        QCOMPARE(complaints, 3);
        // A refused answer must not stay in the draft either, or the pages would show what the
        // records lack.
        QVERIFY(!flow.draft().name && !flow.draft().answer<GoalItem>() &&
                flow.draft().mealTimes.times.isEmpty());
        QVERIFY(stage.data().personal().execute("PRAGMA query_only = OFF"));
        QVERIFY(flow.setName(QStringLiteral("Ada")));
        // The count stays at 3, as an answer that is stored gives no signal.
        QCOMPARE(complaints, 3);
    }

    // Where the disk is full, the old plan is given up only once the new one is sure to stay.
    void aNewPlanHoldsOnceItIsKept()
    {
        Stage stage;
        RecalculatePlanFlow plan;
        Flow &flow = *plan.questionnaire();
        QVERIFY(flow.answer(Page::Goal, {int(GoalItem::gainMuscle)}));
        // Walks to the end while storing still works, so that only the last step meets the
        // refusal.
        while (flow.currentPage() != Page::Plan)
            press(flow);
        QSignalSpy complaints(&flow, &Flow::answerNotStored);
        QVERIFY(stage.data().personal().execute("PRAGMA query_only = ON"));
        // The end can't be stored: one complaint, and the flow stays on Plan, where the press
        // below tries again.
        press(flow);
        QCOMPARE(complaints.size(), 1);
        QVERIFY(stage.data().personal().execute("PRAGMA query_only = OFF"));
        press(flow);
        // Once the end is stored, no snapshot is left and the new goal is in the settings.
        QVERIFY(!RecalculatePlanSnapshot::kept());
        QCOMPARE(stage.user().userSettings().goalType(), SettingsGoalType::gainMuscle);
    }

    void aFirstStartGoesOnWithItsAnswers()
    {
        Stage stage;
        {
            Flow flow(Flow::Onboarding);
            QVERIFY(flow.setName(QStringLiteral("Ada")));
            QVERIFY(flow.answer(Page::Cooking, {1, 2}));
        }
        // Cooking is its only page, so one press ends it. What Name begins with is known all the
        // same, as it comes from the stored answers.
        Flow again(Flow::Onboarding, {Page::Cooking});
        QCOMPARE(again.beginning(Page::Name)[QStringLiteral("typed")].toString(), QStringLiteral("Ada"));
        const QString selection = QStringLiteral("selection");
        QCOMPARE(again.beginning(Page::Cooking)[selection].value<QList<int>>(), QList<int>({1, 2}));
        press(again); // the end
        // Ending the flow also ends the prefilling: the page begins with nothing.
        QVERIFY(again.beginning(Page::Cooking).isEmpty());
    }

    // The plan shows what home will show, also to somebody who had set another target by hand.
    void newPlanForgetsTargetsSetByHand()
    {
        Stage stage;
        QVERIFY(stage.user().setGoal(SettingsGoalType::gainWeight));
        stage.health().refreshAll();
        // Read before the override, as this is the value the new plan has to return to.
        const int recommended = stage.health().dailyCalorieTarget();
        QVERIFY(stage.user().setTargetOverride(DailyTarget::calories, recommended + 350));
        // Makes sure that the override counted, or the test would prove nothing about forgetting
        // it.
        QCOMPARE(stage.health().dailyCalorieTarget(), recommended + 350);

        Flow flow(Flow::RecalculatePlan);
        const QStringList pages = pagesBetween(flow, flow.root(), Page::Plan);
        QVERIFY(pages.contains("IdealWeight") && !pages.contains("WeightTarget")); // they are the same
        // Made only after the walk to Plan, and given no arguments: it has to find the
        // recommendation without the added 350.
        const NutritionRecommendationsModel plan;
        QCOMPARE(plan.caloriesNeeds(), recommended);
        QCOMPARE(plan.carbsPercent, 55);
        // Carbohydrates have 4 kcal a gram, and the fraction is cut off: 2,010 kcal would give
        // 276.375 and so 276 g.
        QCOMPARE(plan.carbsGrams(), int(recommended * 0.55 / 4));
    }
};

QTEST_MAIN(TestQuestionnaire)
#include "tst_Questionnaire.moc"
