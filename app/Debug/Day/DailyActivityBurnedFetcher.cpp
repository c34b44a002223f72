/*
 * Adds up what steps and workouts burned on one day. Both are read from the health history before
 * anything is stored, and if either cannot be read the state becomes Failed without figures;
 * access without a step entry counts as 0 steps.
 */
#include "DailyActivityBurnedFetcher.h"

#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"

void DailyActivityBurnedFetcher::fetch(const QDate &day)
{
    const auto &history = HealthKitHistory::shared();
    const auto steps = history.stepsPerDay(day, day);
    const auto workouts = history.workouts(day, day);
    if (!steps.hasAccess() || !workouts) {
        m_state = Failed{};
        return;
    }
    Ready ready;
    ready.steps = steps.data.empty() ? 0 : int(steps.data.front().value);
    ready.stepsCalories = DailyFacts::energyOfSteps(ready.steps);
    for (const Workout &workout : *workouts) {
        ready.workouts.push_back({workout.activityType, int(workout.calories), int(workout.duration / 60)});
        // Each workout is cut to whole kilocalories before adding, so the rows sum to the total
        // exactly: 120.7 and 80.6 give 200.
        ready.workoutsCalories += int(workout.calories);
    }
    ready.total = ready.workoutsCalories + ready.stepsCalories;
    m_state = ready;
}
