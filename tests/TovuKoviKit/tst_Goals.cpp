/*
 * Checks how GoalsManager turns water, meals, weigh-ins, steps and app use into goals of a day or
 * a week. HealthStage supplies the records, the health figures and a clock set to Wednesday
 * evening, and the manager is built on top of them. Tests mostly change data through the writer or
 * the records and then look at the goal that was stored as a result. Where the result arrives
 * later, they wait with QTRY_VERIFY.
 */
#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuUtils/UserLocale.h"
#include "tests/Stage/HealthStage.h"

#include <QSignalSpy>
#include <QTest>
#include <cmath>

using enum GoalType;

namespace {

const QDate today(2026, 6, 10); // a Wednesday
const QDate yesterday = today.addDays(-1);
const QDate monday = today.addDays(-2);

} // namespace

class TestGoals : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        UserAttributes person;
        person.creationDate = QDateTime(monday.addDays(-30), QTime(9, 0));
        // A weight of 50 gives the water target of 1.5 that the tests count on.
        person.weight = 50;
        m_stage = std::make_unique<HealthStage>(QDateTime(today, QTime(20, 0)), person);
        m_goals = std::make_unique<GoalsManager>(m_stage->records, m_stage->health);
    }

    void cleanup()
    {
        // The manager was built on the stage's records and health, so it has to go before them.
        m_goals.reset();
        m_stage.reset();
    }

    void theThirdMealLightsItsGoalAtOnce()
    {
        QSignalSpy changed(m_goals.get(), &GoalsManager::goalsChanged);
        for (const MealType type : {MealType::breakfast, MealType::lunch, MealType::dinner}) {
            // Checked before each meal is added: after none, one and two meals nothing is achieved
            // yet.
            QCOMPARE(m_goals->goalStatistics(today), (GoalsManager::Statistics{3, 0}));
            Meal meal(QDateTime(today, QTime(12, 0)), type);
            QVERIFY(meal.update()); // an emptied meal is none
            meal.calories = 400;
            QVERIFY(meal.update());
        }
        QCOMPARE(m_goals->goalStatistics(today), (GoalsManager::Statistics{3, 1}));
        QCOMPARE(changed.last()[0].toDate(), today);
        // With true as second argument, achieved goals move to the end, so mealsTracked now
        // follows caloriesBurned.
        QCOMPARE(m_goals->goalTypes(today, true), (std::vector{water, caloriesBurned, mealsTracked}));
    }

    // A change to yesterday's water is evaluated for yesterday, even though today is the day on
    // show.
    void aChangeBelongsToItsOwnDay()
    {
        QVERIFY(HealthKitWriter::shared().changeWater(today, true, 1));
        QVERIFY(HealthKitWriter::shared().changeWater(yesterday, true, 2));
        QCOMPARE(Goal::fetch(water, today).value()->value, 1.0);
        QCOMPARE(Goal::fetch(water, yesterday).value()->value, 2.0);
        QVERIFY(Goal::fetch(water, yesterday).value()->isAchieved());

        // What counts for yesterday is the target it had.
        HealthKitPerson::shared().dailyTargetOverrides = [] { return DailyTargetOverrides{{}, {}, {}, 4.0}; };
        m_stage->health.refreshTargets();
        QCOMPARE(Goal::fetch(water, today).value()->goal, 4.0);
        QVERIFY(HealthKitWriter::shared().changeWater(yesterday, true, 1));
        m_stage->health.setSelectedDate(yesterday);
        const Goal past = m_goals->goal(water, yesterday, true);
        // The new target of 4.0 applies to today only. Yesterday has 2 + 1 = 3 against its old
        // 1.5, an achievement of 2.0.
        QCOMPARE(past.goal, 1.5);
        QCOMPARE(past.achievement, 2.0);
    }

    void aDayThatIsLookedAtGetsItsGoals()
    {
        m_goals.reset(); // as if it had come from elsewhere while the application was closed
        QVERIFY(HealthKitWriter::shared().changeWater(yesterday, true, 2));
        m_goals = std::make_unique<GoalsManager>(m_stage->records, m_stage->health);
        // Starting the manager does not evaluate past days; selecting the day does, and the goal
        // may take a moment to appear.
        QVERIFY(!Goal::fetch(water, yesterday).value());
        m_stage->health.setSelectedDate(yesterday);
        QTRY_VERIFY(Goal::fetch(water, yesterday).value().has_value());
        QVERIFY(Goal::fetch(water, yesterday).value()->isAchieved());
    }

    // Permission to read steps is not enough. Once steps arrive, they are a goal from that day on,
    // today and tomorrow, but not for the day before.
    void stepsAreAGoalOnceThereWereAny()
    {
        const auto isGoal = [this](const QDate &day) {
            const std::vector<GoalType> types = m_goals->goalTypes(day);
            // Comparing with 1 also rules out that the type is listed twice.
            return std::count(types.begin(), types.end(), steps) == 1;
        };
        HealthKitAccess::shared().requestAuthorization();
        m_stage->store.answer({{}, {HealthDataKind::stepCount}});
        QVERIFY(!isGoal(today));
        // A second store plays another device: it may write steps, while the stage's own store may
        // only read them. They arrive with a delay, hence the wait.
        LocalHealthStore phone(QStringLiteral("phone"));
        const HealthAccess access{{HealthDataKind::stepCount}, {}};
        phone.requestAccess(access);
        phone.answer(access);
        const QDateTime noon(today, QTime(12, 0));
        QVERIFY(phone.save({{HealthDataKind::stepCount, noon, noon.addSecs(600), 500, {}, {}, {}, {}}}));
        QTRY_VERIFY(isGoal(today));
        QVERIFY(isGoal(today.addDays(1)) && !isGoal(yesterday));
    }

    // The goal of a week is stored under its Monday. Sunday's weigh-in therefore achieves the goal
    // of monday, leaves no row under Wednesday and doesn't reach back to the week before.
    void aWeighInCountsForItsWeek()
    {
        QCOMPARE(m_goals->goalTypes(monday).front(), weight);
        // On the week's last day, too.
        Clock::shared().set(QDateTime(monday.addDays(6), QTime(20, 0)));
        QVERIFY(HealthKitWriter::shared().saveWeight(50, QDateTime(monday.addDays(6), QTime(7, 0))));
        QVERIFY(Goal::fetch(weight, monday).value()->isAchieved());
        QVERIFY(!Goal::fetch(weight, today).value());
        QVERIFY(!m_goals->goal(weight, monday.addDays(-7), true).isAchieved());
    }

    // Monday is made the day the person was created, the day of the first use of an app and the
    // start of the week, so three extra goals join the usual three. The day before and the
    // Wednesday have only the usual ones.
    void occasionalGoals()
    {
        QVERIFY(HealthKitPerson::shared().updateUserAttributes(
            [](UserAttributes &person) { person.creationDate = QDateTime(monday, QTime(9, 0)); }));
        QVERIFY(AppUsage::record(KoviApp::mental, QDateTime(monday, QTime(22, 0)), false));
        QCOMPARE(m_goals->goalTypes(monday),
                 (std::vector{mindfulness, health, weight, water, mealsTracked, caloriesBurned}));
        QCOMPARE(m_goals->goalTypes(monday.addDays(-1)).size(), size_t(3));
        QCOMPARE(m_goals->goalTypes(today, true, true), (std::vector{water, mealsTracked, caloriesBurned}));

        HealthKitAccess::shared().requestAuthorization();
        // Having asked for access does not achieve the goal; it takes an answer.
        QVERIFY(!m_goals->goal(health, monday).isAchieved());
        m_stage->store.answer({});
        QVERIFY(m_goals->goal(health, monday).isAchieved()); // a refusal is an answer
    }

    void whatTheUserWasToldAndStepsThatAreLateStay()
    {
        Goal stored(today.startOfDay(), steps, 8000);
        stored.value = 5000;
        stored.achievement = 0.625;
        stored.push = true;
        QVERIFY(stored.update());
        // Asking for the goal evaluates it anew, but no steps are known here, so the stored 5000
        // of 8000 must not fall to 0.
        QCOMPARE(m_goals->goal(steps, today), stored);

        // The call returns whether the celebration had been shown before and, with true, marks it
        // as shown, so the same call answers false once and true afterwards.
        QVERIFY(!m_goals->inAppCelebrationShown(steps, today, true));
        QVERIFY(m_goals->inAppCelebrationShown(steps, today, true));
        QVERIFY(HealthKitWriter::shared().changeWater(today, true));
        QCOMPARE(m_goals->celebratedGoals(today).size(), size_t(1));
        // Never evaluated: nothing to celebrate.
        QVERIFY(m_goals->inAppCelebrationShown(water, yesterday, true));
    }

    void aTargetOfNothing()
    {
        HealthKitPerson::shared().dailyTargetOverrides = [] { return DailyTargetOverrides{{}, {}, {}, 0.0}; };
        m_stage->health.refreshTargets();
        // Nothing drunk against a target of 0 would be 0 / 0, not a number; it is stored as 0.0.
        // Any water then gives infinity, which has to survive storing.
        QCOMPARE(Goal::fetch(water, today).value()->achievement, 0.0);
        QVERIFY(HealthKitWriter::shared().changeWater(today, true));
        QVERIFY(std::isinf(Goal::fetch(water, today).value()->achievement));
    }

private:
    std::unique_ptr<HealthStage> m_stage;
    std::unique_ptr<GoalsManager> m_goals;
};

int main(int argc, char **argv)
{
    qputenv("TZ", "Europe/Paris");
    // A French week begins on Monday, which the weigh-in test relies on.
    UserLocale::set(QLocale(QStringLiteral("fr_FR")));
    QCoreApplication application(argc, argv);
    TestGoals test;
    return QTest::qExec(&test, argc, argv);
}

#include "tst_Goals.moc"
