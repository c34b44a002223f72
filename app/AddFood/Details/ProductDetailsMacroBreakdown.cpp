/*
 * Turns the nutrients of one amount of food into texts and ring parts. Each is worked out from
 * m_food when it is read, so no derived value can go stale.
 */
#include "ProductDetailsMacroBreakdown.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

QString ProductDetailsMacroBreakdown::caloriesText() const
{
    return Units::energyMeasurementText(m_food.calories, false); // the same as in all lists
}

QString ProductDetailsMacroBreakdown::energyUnit()
{
    return MeasurementPreferences::energyUnitSymbol();
}

QString ProductDetailsMacroBreakdown::proteinText() const
{
    return Format::decimalText(m_food.protein, 1);
}

QString ProductDetailsMacroBreakdown::carbsText() const
{
    return Format::decimalText(m_food.carbs, 1);
}

QString ProductDetailsMacroBreakdown::fatText() const
{
    return Format::decimalText(m_food.fat, 1);
}

double ProductDetailsMacroBreakdown::part(double Macros::*macro) const
{
    // A negative share is held at 0, as a ring can't have a part below nothing.
    return isEmpty() ? 1.0 / 3 : std::max(0.0, m_food.energyShares().*macro);
}

int ProductDetailsMacroBreakdown::percent(double Macros::*macro) const
{
    // Each is rounded by itself, so three equal shares give 33, 33 and 33, not 100 together.
    return int(std::round(m_food.energyShares().*macro * 100));
}
