/*
 * Builds the chart for a metric from the preview data source, each metric with the function that
 * draws it. Most branches load the days of the same week and pass them through weekOf, which adds
 * the week and the metric's goal. For an empty chart it drops the days but keeps both of these.
 */
#include "SampleCharts.h"

#include "exhibits/WeightTrendChart.h"

#include "Trends/Charts/BarTrendChart.h"
#include "Trends/Charts/EnergyCharts.h"
#include "Trends/Charts/WeightGraphChart.h"
#include "Trends/Details/ExpenditureDetailViewModel.h"

#include "Managers/Trends/PreviewTrendsDataSource.h"

Chart SampleCharts::chart(const QString &metricName, bool onCard, bool isEmpty)
{
    const PreviewTrendsDataSource source;
    // A name that matches no metric gives the water chart.
    const TrendMetric metric = fromRawText<TrendMetric>(metricName).value_or(TrendMetric::water);
    const TrendChartStyle style = onCard ? TrendChartStyle::compact : TrendChartStyle::detailed;
    const TrendWeek week(TrendPeriod::lastSevenDays, source.today);
    const QDate first = week.first;
    const QDate last = week.last();
    const QDate picked = week.day(4);
    const auto weekOf = [&]<class Day>(std::vector<Day> days) {
        return MetricWeek<Day>{week, isEmpty ? std::vector<Day>() : std::move(days),
                               goal(metric, source.goals())};
    };
    switch (metric) {
    case TrendMetric::weight: {
        if (onCard)
            return weightTrendChart(weekOf(source.weightDays(first, last)), style);
        // Away from the card, weight covers six months instead of the week. weekOf doesn't fit
        // that, so this branch handles isEmpty itself.
        const TrendRange range(TrendFrequency::sixMonths, 0, source.today);
        return weightGraphChart(
            {isEmpty ? std::vector<WeightDay>() : source.weightHistory(), range, source.goals()}, style);
    }
    case TrendMetric::nutrition:
        return nutritionTrendChart(weekOf(source.nutritionDays(first, last)), style, picked);
    case TrendMetric::expenditure: {
        // The days are needed twice. weekOf takes its list by value, so it moves from a copy and
        // leaves these whole for trendLine, whichever argument is evaluated first.
        const std::vector<ExpenditureDay> days = source.expenditureDays(first, last);
        return expenditureTrendChart(weekOf(days), ExpenditureDetailViewModel::trendLine(days, first), style,
                                     picked);
    }
    case TrendMetric::calorieBalance:
        return balanceTrendChart(weekOf(source.balanceDays(first, last)), style, picked);
    case TrendMetric::steps:
        return barTrendChart(metric, weekOf(*source.stepsDays(first, last)), style, picked);
    // Water leaves the switch for the return below, so that the function returns a chart on every
    // path.
    case TrendMetric::water:
        break;
    }
    return barTrendChart(metric, weekOf(source.waterDays(first, last)), style, picked);
}
