/*
 * Turns summed nutrients into texts ready to show: energy goes through Units, and the macros
 * become whole grams with their unit.
 */
#include "FoodNutritionSummary.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

FoodNutritionSummary::FoodNutritionSummary(const Nutrients &foods)
    : calories(Units::energyText(foods.calories)),
      protein(Format::integerText(foods.protein) + QStringLiteral(" g")),
      carbs(Format::integerText(foods.carbs) + QStringLiteral(" g")),
      fat(Format::integerText(foods.fat) + QStringLiteral(" g"))
{
}
