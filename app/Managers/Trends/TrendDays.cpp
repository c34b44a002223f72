/*
 * Derives the figures of a single day from its parts: sums over meals and workouts, and how far
 * its food log can be relied on.
 */
#include "TrendDays.h"

#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Units/Units.h"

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

// Converts each part before adding, as a total converted at the end could differ from the parts on
// screen.
double ExpenditureDay::value() const
{
    return std::accumulate(workouts.begin(), workouts.end(),
                           Units::shownEnergy(bmr) + Units::shownEnergy(stepsKcal),
                           [](double sum, const Workout &workout) {
                               return sum + Units::shownEnergy(double(workout.calories));
                           });
}

BalanceDay::LoggingState BalanceDay::loggingState() const
{
    if (eaten <= 0)
        return LoggingState::nothingEaten;
    // Comes before the judgement, since today's meals may still be missing; a day with nothing
    // eaten is caught even earlier.
    if (isToday)
        return LoggingState::today;
    return DailyFacts::isLoggedWell(eaten, mealsLogged, intakeTarget) ? LoggingState::complete
                                                                      : LoggingState::partial;
}
