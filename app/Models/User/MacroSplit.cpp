/*
 * Gives the recommended share of each macronutrient for a goal and turns a share into grams for a
 * day's calories.
 */
#include "MacroSplit.h"

#include "Models/Foods/Nutrients.h"

#include <QCoreApplication>

// The order is protein, carbs, fat, and each row adds up to 100, as in 25 + 45 + 30. Keep that
// when changing one, or the grams no longer match the calories.
MacroSplit MacroSplit::recommended(SettingsGoalType goal)
{
    switch (goal) {
    case SettingsGoalType::stayInShape:
        return {25, 45, 30};
    case SettingsGoalType::gainWeight:
        return {20, 55, 25};
    case SettingsGoalType::gainMuscle:
        return {30, 45, 25};
    case SettingsGoalType::loseWeight:
        break;
    }
    return {35, 40, 25};
}

QString MacroSplit::title(Macro macro)
{
    switch (macro) {
    case Macro::protein:
        return qtTrId("onboarding.plan.macros.proteins");
    case Macro::carbs:
        return qtTrId("onboarding.plan.macros.carbs");
    case Macro::fat:
        break;
    }
    return qtTrId("onboarding.plan.macros.fat");
}

int MacroSplit::percent(Macro macro) const
{
    return macro == Macro::protein ? protein : macro == Macro::carbs ? carbs : fat;
}

int MacroSplit::grams(Macro macro, int calories) const
{
    const double inAGram = macro == Macro::protein ? kilocaloriesInAGram.protein
                           : macro == Macro::carbs ? kilocaloriesInAGram.carbs
                                                   : kilocaloriesInAGram.fat;
    // Cut off, not rounded: 35 percent of 1999 is 699.65 kilocalories, which at 4 in a gram is
    // 174.9 and gives 174.
    return int(double(calories) * percent(macro) / 100 / inAGram);
}
