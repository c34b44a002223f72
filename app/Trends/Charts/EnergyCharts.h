#pragma once

#include "ChartPieces.h"

// A line through the values of a derived series.
struct TrendPoint
{
    QDate date;
    double value = 0;

    bool operator==(const TrendPoint &) const = default;
};

// What was eaten each day, as a bar of its macronutrients. `maximum` is an energy that the chart reaches up
// to.
Chart nutritionTrendChart(const MetricWeek<NutritionDay> &data, TrendChartStyle style,
                          const std::optional<QDate> &selection = {},
                          const std::optional<double> &maximum = {});
// A round energy at or above the given one.
double nutritionChartTop(double energy);

// What was spent each day, and how its average over seven days went.
Chart expenditureTrendChart(const MetricWeek<ExpenditureDay> &data, const std::vector<TrendPoint> &trend,
                            TrendChartStyle style, const std::optional<QDate> &selection = {});

// What was eaten less what was spent: below zero in one colour, above it in another. On its page the two
// stand faintly behind it. Who isn't judged for eating much sees no surplus in the colour of a warning.
Chart balanceTrendChart(const MetricWeek<BalanceDay> &data, TrendChartStyle style,
                        const std::optional<QDate> &selection = {}, bool judgesExcess = true);
