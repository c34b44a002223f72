#include "TrendDays.h"

#include <numeric>

Nutrients NutritionDay::totals(std::optional<MealType> meal) const
{
    Nutrients sum;
    for (const auto &[type, totals] : meals) {
        if (!meal || type == *meal)
            sum += totals;
    }
    return sum;
}

int ExpenditureDay::activeKcal() const
{
    return std::accumulate(workouts.begin(), workouts.end(), stepsKcal,
                           [](int sum, const Workout &workout) { return sum + int(workout.calories); });
}

BalanceDay::LoggingState BalanceDay::loggingState() const
{
    constexpr double enough = 0.4; // of the day's target
    if (eaten <= 0)
        return LoggingState::nothingEaten;
    if (isToday)
        return LoggingState::today;
    const bool isMuch = intakeTarget > 0 && eaten >= enough * intakeTarget;
    return isMuch || mealsLogged >= 2 ? LoggingState::complete : LoggingState::partial;
}
