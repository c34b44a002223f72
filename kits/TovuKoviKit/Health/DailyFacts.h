#pragma once

#include <algorithm>

// What every screen takes for granted about a day.
namespace DailyFacts {

inline constexpr double kilocaloriesInAStep = 0.03;
inline constexpr int recommendedSteps = 8000;
inline constexpr double litersInAGlass = 0.25;

// Whole kilocalories.
constexpr int energyOfSteps(double steps)
{
    return int(steps * kilocaloriesInAStep);
}

constexpr double recommendedWaterLiters(double kilograms)
{
    return std::clamp(kilograms * 0.03, 1.0, 4.0);
}

// So large a share of the energy target above or below it is still right on it.
inline constexpr double nearTarget = 0.05;

// Kilocalories a day that are neither a gain nor a loss.
inline constexpr int aboutEven = 50;

// Whether it can be told from what was logged how much somebody ate on a day that is over.
constexpr bool isLoggedWell(double eaten, int meals, double target)
{
    return eaten > 0 && (meals >= 2 || (target > 0 && eaten >= 0.4 * target));
}

} // namespace DailyFacts
