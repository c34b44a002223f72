/*
 * Builds the energy of a day in steps: basal rate, times activity, plus the plan's change, held
 * between floor and maximum. A man of 30 with 80 kg and 180 cm has a bmr of 1780 and, sedentary,
 * needs of 2136.
 */
#include "DailyCalorieCalculation.h"

#include "CalorieConstants.h"

#include <algorithm>
#include <cmath>

double mifflinConstant(UserGender gender)
{
    switch (gender) {
    case UserGender::male:
        return 5;
    case UserGender::female:
        return -161;
    case UserGender::nonBinary:
        break;
    }
    // Halfway between the other two: (5 - 161) / 2.
    return -78;
}

double activityCoefficient(UserActivity activity)
{
    switch (activity) {
    case UserActivity::sedentary:
        return 1.2;
    case UserActivity::moderate:
        return 1.375;
    case UserActivity::active:
        return 1.55;
    case UserActivity::veryActive:
        return 1.725;
    }
    return 1.2;
}

double DailyCalorieCalculation::bmr() const
{
    return 10 * weightKg + 6.25 * heightCm - 5.0 * age + mifflinConstant(gender);
}

double DailyCalorieCalculation::floor() const
{
    return std::max(minimumCalories, bmr());
}

double DailyCalorieCalculation::needs() const
{
    return bmr() * activityCoefficient(activity);
}

double DailyCalorieCalculation::uncapped() const
{
    return needs() + calorieDelta;
}

double DailyCalorieCalculation::least() const
{
    // target() without an argument doesn't come back here, so the two don't call each other
    // forever.
    return wouldLessHarm ? target() : floor();
}

double DailyCalorieCalculation::target(std::optional<int> own) const
{
    // Only the plan is capped at the maximum. With needs of 2136 and a delta of -550 it says 1586,
    // but a floor of 1780 wins.
    return own ? std::max(least(), double(*own)) : std::min(maximumCalories, std::max(floor(), uncapped()));
}

int dailyCalorieAdjustment(double weeklyChangeKg)
{
    constexpr double caloriesPerKilogram = 7700;
    // Half a kilogram less a week gives -0.5 * 7700 / 7 = -550 a day.
    return int(std::lround(weeklyChangeKg * caloriesPerKilogram / 7));
}
