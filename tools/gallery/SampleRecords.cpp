/*
 * Fills a temporary home with seventy days of made-up records, counted back from a fixed day.
 * ownHome() initializes the first member, so the home folder and the clock are set before the
 * stores declared after it are built. The goals are evaluated last, when records, steps and health
 * data are in place.
 */
#include "SampleRecords.h"

#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

namespace {

const QDate today(2026, 6, 10);
constexpr int days = 70;

// Before anything opens a file
QTemporaryDir ownHome()
{
    QTemporaryDir home;
    qputenv("NOMIVO_HOME", home.path().toUtf8());
    Clock::shared().set(LocalTime::at(today, QTime(18, 30)), true);
    return home;
}

} // namespace

SampleRecords::SampleRecords()
    : m_home(ownHome()), m_records(true), m_store(QStringLiteral("nomivo-gallery")),
      m_health(m_records, m_store), m_goals(m_records, m_health)
{
    MockKoviDatabaseSeed seed;
    seed.userAttributes.creationDate = LocalTime::startOf(today.addDays(-days));
    seed.userAttributes.weight = 72;
    for (int i = 0; i < days; ++i) {
        const QDateTime noon(today.addDays(-i), QTime(12, 0));
        // Of every three days one falls short: today has 2.4, yesterday 1.2, the two days before
        // 2.4 again.
        seed.waters.push_back({noon, i % 3 == 1 ? 1.2 : 2.4});
        // i counts into the past, so the weight falls over time, from 72 + 69 * 0.03 = 74.07 to 72
        // today.
        seed.weights.push_back({noon, 72 + i * 0.03});
        for (const MealType type : {MealType::breakfast, MealType::lunch, MealType::dinner}) {
            Meal meal(noon, type);
            // Every fourth day, today included, has a dinner without calories and comes to 1120
            // instead of 1680.
            meal.calories = type == MealType::dinner && i % 4 == 0 ? 0 : 560;
            meal.items = 3;
            seed.meals.push_back(meal);
        }
        if (i % 2 == 1) {
            Workout run(WorkoutActivityType::running, WorkoutOrigin::koviApp(KoviApp::fitness), noon);
            run.duration = 45 * 60;
            run.distance = 8200;
            run.calories = 510;
            seed.workouts.push_back(run);
        }
    }
    (void)m_records.seed(seed);
    for (int i = 0; i < days; ++i) {
        Goal steps(LocalTime::startOf(today.addDays(-i)), GoalType::steps, 8000);
        steps.value = i % 5 == 0 ? 5200 : 9100;
        // 5200 of 8000 steps gives 0.65, and 9100 gives about 1.14, above the goal.
        steps.achievement = steps.value / steps.goal;
        (void)steps.update();
    }
    m_health.refreshAll();
    m_goals.evaluate(today.addDays(-days), today);
}
