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

double DailyCalorieCalculation::target() const
{
    return std::min(maximumCalories, std::max(floor(), uncapped()));
}

std::optional<int> DailyCalorieCalculation::daysToGoal(int weeks, double eaten) const
{
    constexpr double tooLong = 5 * 365; // a day so far away is a guess
    if (calorieDelta == 0)
        return {};
    const double share = (eaten - needs()) / calorieDelta;
    const double days = 7 * weeks / std::min(share, 1.0);
    return share > 0 && days <= tooLong ? std::optional(int(std::ceil(days - 0.01))) : std::nullopt;
}

int dailyCalorieAdjustment(double weightKg, double targetWeightKg, int weeks)
{
    constexpr double caloriesPerKilogram = 7700;
    if (weeks < 2)
        return 0;
    return int(std::lround((targetWeightKg - weightKg) / weeks * caloriesPerKilogram / 7));
}
