#pragma once

#include <QString>

// How much of a food, as every list and editor says it: in the user's language and units. What is measured by
// volume stays a volume.
struct FoodAmount
{
    QString serving;          // as the food database names it: "slice", or a bare unit: "g", "ml", "oz"
    double servingAmount = 0; // grams or millilitres in one of them
    bool isVolume = false;
    double count = 1; // of servings

    QString portionText() const;  // "2 slices"; empty for what has no portion but its amount
    QString measuredText() const; // "60 g", "8 fl oz"; empty when nobody knows
    QString text() const;         // "2 slices (60 g)", "150 g"

    // "slices": the serving in the user's language, in the form that so many of them need. Words that don't
    // come from our own foods stay as they are.
    QString servingName() const;

private:
    bool isBareUnit() const;
};
