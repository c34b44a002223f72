#pragma once

#include "Trends/Charts/ChartPieces.h"

// The weigh-ins around a week, and what its scale holds when it has none.
struct WeightSurroundings
{
    std::optional<WeightDay> before = {};
    std::optional<WeightDay> after = {};
    QList<double> scaleReadings = {};
};

// The weigh-ins of one week as a smooth line, which comes from the one before and goes on to the one after.
Chart weightTrendChart(const MetricWeek<WeightDay> &data, TrendChartStyle style,
                       const std::optional<QDate> &selection = {}, const WeightSurroundings &around = {});
