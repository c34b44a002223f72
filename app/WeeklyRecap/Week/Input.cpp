/*
 * Formats numbers and weights for the recap's texts and finds the weight change over about four
 * weeks. Weights come in as kilograms and are converted just before formatting.
 */
#include "Input.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

namespace {

using WeightUnit = MeasurementPreferences::WeightUnit;

QString oneDecimalText(double value)
{
    return Format::number(value, {.minimumFractionDigits = 1, .maximumFractionDigits = 1});
}

double converted(double kilograms, WeightUnit unit)
{
    return unit == WeightUnit::Pounds ? Units::kilogramsToPounds(kilograms) : kilograms;
}

} // namespace

QString WeeklyRecap::wholeNumberText(double value)
{
    return Format::number(std::round(value));
}

QString WeeklyRecap::signedOneDecimalText(double value)
{
    return Format::number(
        value,
        {.minimumFractionDigits = 1, .maximumFractionDigits = 1, .sign = NumberStyle::Sign::ExceptZero});
}

QString WeeklyRecap::weightText(double kilograms, WeightUnit unit)
{
    return oneDecimalText(converted(kilograms, unit)) + u' ' + MeasurementPreferences::symbol(unit);
}

// Converting a difference works as for a weight, because pounds are a plain multiple of kilograms.
// A zero gets no sign.
QString WeeklyRecap::signedWeightText(double kilograms, WeightUnit unit)
{
    return signedOneDecimalText(converted(kilograms, unit)) + u' ' + MeasurementPreferences::symbol(unit);
}

// For a current weighing on day -2, the earlier one must lie between days -37 and -23, both
// included. The first match is taken, which is the oldest in a history sorted that way, not the
// one nearest to four weeks.
std::optional<double> WeeklyRecap::fourWeekChange(const QList<WeightPoint> &history,
                                                  const WeightPoint &current)
{
    const auto earlier = std::find_if(history.begin(), history.end(), [&](const WeightPoint &point) {
        return point.t >= current.t - 35 && point.t <= current.t - 21;
    });
    if (earlier == history.end())
        return {};
    return current.v - earlier->v;
}
