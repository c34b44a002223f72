#include "TrendMetric.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <cmath>

QString title(TrendMetric metric)
{
    switch (metric) {
    case TrendMetric::weight:
        return qtTrId("Trends.metric.weight");
    case TrendMetric::nutrition:
        return qtTrId("Trends.metric.nutrition");
    case TrendMetric::expenditure:
        return qtTrId("Trends.metric.expenditure");
    case TrendMetric::calorieBalance:
        return qtTrId("Trends.metric.calorieBalance");
    case TrendMetric::steps:
        return qtTrId("Trends.metric.steps");
    case TrendMetric::water:
        return qtTrId("Trends.metric.water");
    }
    return {};
}

QString symbol(TrendMetric metric)
{
    static constexpr const char *symbols[] = {
        "figure.stand", "fork.knife", "flame.fill", "align.vertical.bottom.fill", "figure.walk", "drop.fill"};
    return QLatin1StringView(symbols[int(metric)]);
}

const char *colorName(TrendMetric metric)
{
    static constexpr const char *names[] = {
        "Brand/500",      "Brand/500",     "Semantic/burnedCalories", "Semantic/Status/success",
        "Semantic/steps", "Semantic/water"};
    return names[int(metric)];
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
        return Format::number(displayed, {.minimumFractionDigits = 1, .maximumFractionDigits = 1});
    case TrendMetric::water:
        return Format::decimalText(displayed, MeasurementPreferences::usesMetricVolume() ? 0 : 1);
    case TrendMetric::calorieBalance:
        return Format::number(std::round(displayed), {.sign = NumberStyle::Sign::ExceptZero})
            .replace(u'-', QChar(0x2212));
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
    return unit.isEmpty() ? numberText(metric, value) : numberText(metric, value) + u' ' + unit;
}

std::optional<double> goal(TrendMetric metric, const TrendGoals &goals)
{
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
