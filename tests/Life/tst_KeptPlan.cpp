#include "../Stage/Stage.h"

#include "Managers/WeightPlan.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"

#include <QTest>

namespace {

struct Planner
{
    UserGender gender;
    int age;
    double height;
    double weight;
    double target;
    int weeks;
};

} // namespace
Q_DECLARE_METATYPE(Planner)

// Somebody chooses a target and follows the plan for as long as it takes.
class TestKeptPlan : public QObject
{
    Q_OBJECT

    std::unique_ptr<Stage> m_stage;

    static void choose(const Planner &who)
    {
        Clock::shared().set(QDateTime(QDate(2027, 1, 1), QTime(8, 0)));
        UserManager &user = UserManager::shared();
        QVERIFY(user.setGender(who.gender));
        QVERIFY(user.setBirthDate(who.age));
        QVERIFY(user.setHeight(who.height));
        QVERIFY(user.setActivityLevel(UserActivity::sedentary));
        QVERIFY(user.setWeight(who.weight, Clock::now()));
        QVERIFY(user.setGoal(who.target < who.weight ? SettingsGoalType::loseWeight
                                                     : SettingsGoalType::gainWeight));
        QVERIFY(user.setTargetWeight(who.target));
        QVERIFY(user.setTimeToGoal(who.weeks));
    }

    // What the body makes of a day of which so much was eaten.
    static double after(double weight, double eaten)
    {
        DailyCalorieCalculation body = HealthKitPerson::shared().dailyCalorieCalculation();
        body.weightKg = weight;
        return weight + (eaten - body.needs()) / 7700;
    }

private Q_SLOTS:
    // A body is never the same for two days; and who has passed the target is not told to come back to it.
    void aReachedTargetStaysReachedNearIt()
    {
        using enum WeightGoalType;
        const auto isReached = [](WeightGoalType goal, const QList<double> &weighIns) {
            return TargetWeight::isReached(goal, 70, weighIns);
        };
        QVERIFY(!isReached(lose, {77, 70.4}));
        QVERIFY(isReached(lose, {77, 70.4, 70.05}));
        QVERIFY(isReached(lose, {77, 70.4, 69.9, 70.3, 71}));
        QVERIFY(!isReached(lose, {77, 69.9, 71.1, 70.5}));
        QVERIFY(isReached(lose, {77, 66}));
        QVERIFY(!isReached(gain, {62, 69.9}));
        QVERIFY(isReached(gain, {62, 70.1, 69.2}));
        QVERIFY(isReached(maintain, {71}));
        QVERIFY(!isReached(maintain, {70, 71.1}));
    }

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
        while (!WeightPlan::stored().isReached) {
            const QDate day = WeightPlan::stored().day().value_or(QDate());
            QVERIFY(day.isValid() && std::abs(promised.daysTo(day)) <= 2);
            for (int i = 0; i < 7; ++i)
                weight = after(weight, HealthKitPerson::shared().dailyCalorieTarget());
            Clock::shared().set(Clock::now().addDays(7));
            QVERIFY(m_stage->user().setWeight(weight, Clock::now()));
        }
        QVERIFY(std::abs(promised.daysTo(Clock::today())) <= 7);
    }
};

QTEST_MAIN(TestKeptPlan)
#include "tst_KeptPlan.moc"
