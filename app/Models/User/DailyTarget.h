#pragma once

#include "TovuKoviKit/Records/Values.h"

namespace DailyTargets {
Q_NAMESPACE

// What a user can aim at each day.
enum class DailyTarget { calories, burnedCalories, steps, water };
Q_ENUM_NS(DailyTarget)

} // namespace DailyTargets

using DailyTargets::DailyTarget;

// In the unit that is stored: kilocalories, steps, litres.
struct DailyTargetValues
{
    double current = 0;
    double recommended = 0;
    double minimum = 0;

    bool operator==(const DailyTargetValues &) const = default;
};

QString title(DailyTarget target);
double maximumValue(DailyTarget target);
// Between what is stored and the number that the user sees: kilojoules, millilitres or fluid ounces.
double displayValue(DailyTarget target, double stored);
double storedValue(DailyTarget target, double displayed);
// The unit of that number; none for steps.
QString displayUnit(DailyTarget target);
