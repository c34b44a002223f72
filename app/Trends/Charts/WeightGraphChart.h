#pragma once

#include "ChartPieces.h"

#include "Trends/Rules/WeightSeries.h"

// The weight over a range. The marked weigh-in is the one whose figure is shown; a picked day may have none.
// A tall chart has room for small changes, and for more lines.
Chart weightGraphChart(const WeightSeries &series, TrendChartStyle style,
                       const std::optional<WeightSeries::Point> &marked = {},
                       const std::optional<QDate> &picked = {}, bool isTall = false);
// Even values for the lines of a weight chart, away from its ends.
QList<double> weightTicks(const ChartScale &scale, bool isTall = false);
