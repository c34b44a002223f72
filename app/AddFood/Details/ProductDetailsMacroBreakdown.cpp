#include "ProductDetailsMacroBreakdown.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

QString ProductDetailsMacroBreakdown::caloriesText() const
{
    return Units::energyMeasurementText(calories, false); // the same as in all lists
}

QString ProductDetailsMacroBreakdown::energyUnit()
{
    return MeasurementPreferences::energyUnitSymbol();
}

QString ProductDetailsMacroBreakdown::proteinText() const
{
    return Format::decimalText(proteinGrams, 1);
}

QString ProductDetailsMacroBreakdown::carbsText() const
{
    return Format::decimalText(carbsGrams, 1);
}

QString ProductDetailsMacroBreakdown::fatText() const
{
    return Format::decimalText(fatGrams, 1);
}

double ProductDetailsMacroBreakdown::share(double energy) const
{
    return total() > 0 ? std::max(0.0, energy / total()) : 1.0 / 3;
}

int ProductDetailsMacroBreakdown::percent(double energy) const
{
    return total() > 0 ? int(std::round(energy / total() * 100)) : 0;
}
