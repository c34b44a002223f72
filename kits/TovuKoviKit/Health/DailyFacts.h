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

} // namespace DailyFacts
