#pragma once

#include "Managers/Trends/TrendDays.h"

namespace TrendMetrics {
Q_NAMESPACE

// What has a trend. Values are in kilograms, kilocalories, steps or litres.
enum class TrendMetric { weight, nutrition, expenditure, calorieBalance, steps, water };
Q_ENUM_NS(TrendMetric)

} // namespace TrendMetrics

using TrendMetrics::TrendMetric;

QString title(TrendMetric metric);
QString emptyText(TrendMetric metric); // in the place of a verdict: how to get one
QString symbol(TrendMetric metric);
// In the table of colours: of bars and lines, and of what is as thin as a text.
const char *colorName(TrendMetric metric);
const char *inkName(TrendMetric metric);

// In the user's unit, as a number and as texts. The balance carries its sign.
double displayValue(TrendMetric metric, double value);
QString numberText(TrendMetric metric, double value);
QString unitText(TrendMetric metric); // none for steps
QString numberWithUnitText(TrendMetric metric, double value);

// The line that a chart shows; none where nothing is aimed at.
std::optional<double> goal(TrendMetric metric, const TrendGoals &goals);
