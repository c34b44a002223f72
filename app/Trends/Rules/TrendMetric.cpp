/*
 * Turns a metric and a stored value into what is put before the user: names, colours, numbers with
 * units, and the goal line. The fixed looks come from one table indexed by the enum, while numbers
 * follow the unit preferences at the time of the call. Values must come in the stored units, as
 * one converted beforehand would be converted twice.
 */
#include "TrendMetric.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Enums.h"
#include "TovuUtils/Format.h"

#include <cmath>

namespace {

struct Looks
{
    const char *title;
    const char *emptyText;
    const char *symbol;
    const char *color;
    // Falls back to the colour, so a row of four strings, such as that of weight, has the same one
    // for both.
    const char *ink = color;
};

const Looks &looks(TrendMetric metric)
{
    // In the order of the cases
    static constexpr Looks all[] = {
        {"Trends.metric.weight", "Trends.noData", "figure.stand", "Brand/500"},
        {"Trends.metric.nutrition", "Trends.empty.nutrition", "fork.knife", "Brand/500"},
        {"Trends.metric.expenditure", "Trends.empty.expenditure", "flame.fill", "Semantic/burnedCalories",
         "Ink/burnedCalories"},
        {"Trends.metric.calorieBalance", "Trends.empty.calorieBalance", "align.vertical.bottom.fill",
         "Semantic/Status/success"},
        {"Trends.metric.steps", "Trends.empty.steps", "figure.walk", "Semantic/steps", "Ink/steps"},
        {"Trends.metric.water", "Trends.empty.water", "drop.fill", "Semantic/water", "Ink/water"},
    };
    // Counts the rows but can't check their order: a new case needs its row at the same place as
    // in the enum, or metrics would swap their looks.
    static_assert(std::size(all) == caseCount<TrendMetric>());
    return all[int(metric)];
}

} // namespace

QString title(TrendMetric metric)
{
    // The table holds only ids; the text is looked up on each call, so it follows the translation
    // installed at that time.
    return qtTrId(looks(metric).title);
}

QString emptyText(TrendMetric metric)
{
    return qtTrId(looks(metric).emptyText);
}

QString symbol(TrendMetric metric)
{
    return QLatin1StringView(looks(metric).symbol);
}

const char *colorName(TrendMetric metric)
{
    return looks(metric).color;
}

const char *inkName(TrendMetric metric)
{
    return looks(metric).ink;
}

double displayValue(TrendMetric metric, double value)
{
    switch (metric) {
    case TrendMetric::weight:
        return MeasurementPreferences::usesMetricWeight() ? value : Units::kilogramsToPounds(value);
    case TrendMetric::nutrition:
    case TrendMetric::expenditure:
    case TrendMetric::calorieBalance:
        return MeasurementPreferences::energyValue(value);
    case TrendMetric::water:
        // Litres become millilitres: 0.25 gives 250.
        return MeasurementPreferences::usesMetricVolume() ? value * 1000 : Units::litersToFluidOunces(value);
    case TrendMetric::steps:
        break;
    }
    return value;
}

QString numberText(TrendMetric metric, double value)
{
    const double displayed = displayValue(metric, value);
    switch (metric) {
    case TrendMetric::weight:
        // Takes the kilograms as stored, while the other metrics are formatted from the displayed
        // value.
        return Units::bodyWeightText(value, false);
    case TrendMetric::water:
        // A fluid ounce is about 30 ml, so it gets a decimal where millilitres need none.
        return Format::decimalText(displayed, MeasurementPreferences::usesMetricVolume() ? 0 : 1);
    case TrendMetric::calorieBalance:
        // Rounded before the sign is chosen: 0.4 is passed on as 0 and so counts as zero, not as a
        // small surplus.
        return Format::number(std::round(displayed), {.sign = NumberStyle::Sign::ExceptZero});
    case TrendMetric::nutrition:
    case TrendMetric::expenditure:
    case TrendMetric::steps:
        break;
    }
    return Format::integerText(displayed);
}

QString unitText(TrendMetric metric)
{
    switch (metric) {
    case TrendMetric::weight:
        return MeasurementPreferences::symbol(MeasurementPreferences::weightUnit());
    case TrendMetric::nutrition:
    case TrendMetric::expenditure:
    case TrendMetric::calorieBalance:
        return MeasurementPreferences::energyUnitSymbol();
    case TrendMetric::water:
        return MeasurementPreferences::volumeUnitSymbol();
    case TrendMetric::steps:
        break;
    }
    return {};
}

QString numberWithUnitText(TrendMetric metric, double value)
{
    const QString unit = unitText(metric);
    // Steps have no unit, and this keeps a trailing space off their number.
    return unit.isEmpty() ? numberText(metric, value) : numberText(metric, value) + u' ' + unit;
}

std::optional<double> goal(TrendMetric metric, const TrendGoals &goals)
{
    // A target of 0 or less counts as none, so the chart gets no line for it.
    const auto ifPositive = [](double value) { return value > 0 ? std::optional(value) : std::nullopt; };
    switch (metric) {
    case TrendMetric::weight:
        return goals.targetWeightKg;
    case TrendMetric::nutrition:
        return ifPositive(goals.calorieTarget);
    case TrendMetric::expenditure:
        return ifPositive(goals.expenditure);
    case TrendMetric::calorieBalance:
        return goals.balance; // to eat as much as one burns is a goal, too
    case TrendMetric::steps:
        return ifPositive(goals.steps);
    case TrendMetric::water:
        return ifPositive(goals.waterLiters);
    }
    return {};
}
