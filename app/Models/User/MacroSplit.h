#pragma once

#include "SettingsTypes.h"

// How the calories of a day are shared between the macronutrients, in percent.
struct MacroSplit
{
    enum class Macro { protein, carbs, fat };

    int protein = 0;
    int carbs = 0;
    int fat = 0;

    static MacroSplit recommended(SettingsGoalType goal);
    static QString title(Macro macro);

    int percent(Macro macro) const;
    // Whole grams of a macronutrient in so many kilocalories.
    int grams(Macro macro, int calories) const;

    bool operator==(const MacroSplit &) const = default;
};
