#pragma once

#include "DailyActivityDebugSnapshot.h"

#include <variant>

// What was burned on a day, by steps and by workouts; never half of it.
class DailyActivityBurnedFetcher
{
public:
    struct Loading
    {
    };
    struct Failed
    {
    };
    struct Ready
    {
        int steps = 0;
        int stepsCalories = 0;
        std::vector<DailyActivityDebugSnapshot::WorkoutRow> workouts;
        int workoutsCalories = 0;
        int total = 0;
    };
    using State = std::variant<Loading, Failed, Ready>;

    const State &state() const { return m_state; }
    void fetch(const QDate &day);

private:
    State m_state;
};
