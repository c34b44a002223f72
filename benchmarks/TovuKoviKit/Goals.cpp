/*
 * Measures how goals are read and evaluated for a week, and how the health figures follow a change
 * of day, for a user with ten years of records. All benchmarks share one TenYears, which user()
 * builds at its first call and keeps until the process ends. It fills the records and a phone's
 * health store first and only then builds the managers that work on them.
 */
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"

#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "system/Health/LocalHealthStore.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <QCoreApplication>
#include <QTemporaryDir>

namespace {

// Somebody who logged everything for ten years, in files.
class TenYears
{
public:
    // The order matters: the folder and the clock are set before anything is opened, and each
    // manager is made after those it is given.
    TenYears()
    {
        qputenv("NOMIVO_HOME", folder.path().toUtf8());
        Clock::shared().set(LocalTime::at(today, QTime(20, 0)));
        records = std::make_unique<DataPersistenceManager>();
        // All days go into one write instead of one for each record.
        const auto written = records->write([&]() -> DatabaseResult<> {
            for (QDate day = today.addYears(-10); day <= today; day = day.addDays(1)) {
                const QDateTime noon(day, QTime(12, 0));
                (void)Water{LocalTime::startOf(day), 1.5}.save();
                (void)Weight{noon, 70}.save();
                (void)Workout(WorkoutActivityType::running, WorkoutOrigin::koviApp(KoviApp::fitness), noon)
                    .save();
                for (const MealType type : allCases<MealType>())
                    (void)Meal(noon, type).update();
                for (const GoalType type :
                     {GoalType::water, GoalType::steps, GoalType::mealsTracked, GoalType::caloriesBurned})
                    (void)Goal(LocalTime::startOf(day), type, 1).update();
            }
            return {};
        });
        // Figures from a half-filled history would mean nothing, so the run ends here.
        if (!written)
            qFatal("The ten years can't be written");
        LocalHealthStore phone(QStringLiteral("phone"));
        // Access is asked for and answered before any steps are saved to this store.
        phone.requestAccess({{HealthDataKind::stepCount}, {}});
        phone.answer({{HealthDataKind::stepCount}, {}});
        std::vector<HealthSample> steps;
        // One sample of 8000 steps a day, with the same moment as start and end. From 2016-06-14
        // to 2026-06-14 these are 3653 samples, saved in one call.
        for (QDate day = today.addYears(-10); day <= today; day = day.addDays(1))
            steps.push_back({HealthDataKind::stepCount,
                             LocalTime::startOf(day),
                             LocalTime::startOf(day),
                             8000,
                             {},
                             {},
                             {},
                             {}});
        (void)phone.save(steps);

        store = std::make_unique<LocalHealthStore>(QStringLiteral("app"));
        health = std::make_unique<HealthKitManager>(*records, *store);
        HealthKitAccess::shared().requestAuthorization();
        // The pending question itself serves as the answer. There has to be one by now, so this
        // can't move above the request for authorization.
        store->answer(store->question().value());
        goals = std::make_unique<GoalsManager>(*records, *health);
    }

    const QDate today{2026, 6, 14}; // a Sunday
    // Members are destroyed from the last to the first: the managers go before the store and the
    // records they were built on, and the folder goes after them all.
    QTemporaryDir folder;
    std::unique_ptr<DataPersistenceManager> records;
    std::unique_ptr<LocalHealthStore> store;
    std::unique_ptr<HealthKitManager> health;
    std::unique_ptr<GoalsManager> goals;
};

// Built once, at the first call, because filling ten years is far too slow to repeat for each
// benchmark.
TenYears &user()
{
    static TenYears years;
    return years;
}

// What a calendar reads for a week.
void WeekOfGoals(benchmark::State &state)
{
    // With six days before it, this is the week from Monday, 8 June, to Sunday, 14 June 2026.
    const QDate last = user().today;
    for (auto _ : state)
        benchmark::DoNotOptimize(user().goals->goalStatistics(last.addDays(-6), last));
}

// The same week, each goal evaluated anew.
void WeekOfGoalsEvaluated(benchmark::State &state)
{
    const QDate last = user().today;
    for (auto _ : state)
        user().goals->evaluate(last.addDays(-6), last);
}

// All figures of another day, as when the user pages through the week.
void SelectDay(benchmark::State &state)
{
    qint64 back = 0;
    // The remainder runs 1, 2, … 6, 0, 1, so the days go 13 June, 12 June, … 8 June, 14 June and
    // round again. Within a run no pass selects the day that the pass before it selected.
    for (auto _ : state)
        user().health->setSelectedDate(user().today.addDays(-(++back % 7)));
}

} // namespace

BENCHMARK(WeekOfGoals)->Unit(benchmark::kMillisecond);
BENCHMARK(WeekOfGoalsEvaluated)->Unit(benchmark::kMillisecond);
BENCHMARK(SelectDay)->Unit(benchmark::kMillisecond);

int main(int argc, char **argv)
{
    printFiguresOnly();
    const QCoreApplication application(argc, argv);
    benchmark::Initialize(&argc, argv);
    return takeFigures();
}
