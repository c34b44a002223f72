#include "FoodNutritionSummary.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

FoodNutritionSummary::FoodNutritionSummary(double energy, double proteinGrams, double carbsGrams,
                                           double fatGrams)
    : calories(Units::energyText(energy)), protein(Format::integerText(proteinGrams) + QStringLiteral(" g")),
      carbs(Format::integerText(carbsGrams) + QStringLiteral(" g")),
      fat(Format::integerText(fatGrams) + QStringLiteral(" g"))
{
}
