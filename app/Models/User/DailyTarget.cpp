/*
 * Describes each daily target to the screens that show and edit it: its title, upper limit, unit
 * and number. Targets are kept in kilocalories, steps and litres, and displayValue() and
 * storedValue() convert at the edge according to the user's measurement preferences.
 */
#include "DailyTarget.h"

#include "TovuKoviKit/Health/DailyCalorieCalculation.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"

#include <QCoreApplication>
#include <cmath>

namespace {

bool isEnergy(DailyTarget target)
{
    return target == DailyTarget::calories || target == DailyTarget::burnedCalories;
}

} // namespace

QString title(DailyTarget target)
{
    // Each energy target has a text of its own for kilojoules, since the wording and not just the
    // unit changes.
    const bool inKilojoules = MeasurementPreferences::usesKilojoules();
    switch (target) {
    case DailyTarget::calories:
        return inKilojoules ? qtTrId("energy.target") : qtTrId("settings_goal_calorie_goal_title");
    case DailyTarget::burnedCalories:
        return inKilojoules ? qtTrId("energy.toBurn") : qtTrId("settings_goal_burned_calories");
    case DailyTarget::steps:
        return qtTrId("settings_goal_steps");
    case DailyTarget::water:
        break;
    }
    return qtTrId("water.title");
}

// The limit is in the stored unit: 10 for water is litres, so it has to pass through
// displayValue() before it is compared with a number on the screen.
double maximumValue(DailyTarget target)
{
    switch (target) {
    case DailyTarget::calories:
        return DailyCalorieCalculation::maximumCalories;
    case DailyTarget::burnedCalories:
        return 5'000;
    case DailyTarget::steps:
        return 100'000;
    case DailyTarget::water:
        break;
    }
    return 10;
}

// Rounds to what is shown: whole numbers for energy, steps and millilitres (1.5 litres become
// 1500), one decimal for fluid ounces (50.72 becomes 50.7).
double displayValue(DailyTarget target, double stored)
{
    if (target != DailyTarget::water)
        return std::round(isEnergy(target) ? MeasurementPreferences::energyValue(stored) : stored);
    if (MeasurementPreferences::usesMetricVolume())
        return std::round(stored * 1000);
    return std::round(Units::litersToFluidOunces(stored) * 10) / 10.0;
}

// Undoes the conversion but not the rounding, so a value that goes out and back can differ
// slightly. What one unit converts to serves as the factor, which holds only while the conversions
// are plain multiplications.
double storedValue(DailyTarget target, double displayed)
{
    if (target != DailyTarget::water)
        return isEnergy(target) ? displayed / MeasurementPreferences::energyValue(1) : displayed;
    if (MeasurementPreferences::usesMetricVolume())
        return displayed / 1000;
    return displayed / Units::litersToFluidOunces(1);
}

QString displayUnit(DailyTarget target)
{
    if (isEnergy(target))
        return MeasurementPreferences::energyUnitSymbol();
    return target == DailyTarget::water ? MeasurementPreferences::volumeUnitSymbol() : QString();
}
