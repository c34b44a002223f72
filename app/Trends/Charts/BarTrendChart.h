/*
 * Draws a week of daily values as bars. The week's frame comes first, then the y scale from bars
 * and goal together, then the marks. Marks are appended from back to front, so the selected day's
 * band lies behind the bars and the goal line over them.
 */
#pragma once

#include "ChartPieces.h"

// One bar for each day that has a value, and the goal as a line: for steps and water.
template<class Day>
Chart barTrendChart(TrendMetric metric, const MetricWeek<Day> &data, TrendChartStyle style,
                    const std::optional<QDate> &selection = {})
{
    const bool isDetailed = style == TrendChartStyle::detailed;
    const double width = isDetailed ? 22 : 10;
    const std::vector<Day> days = data.loggedDays();

    Chart chart = ChartPieces::week(data.week, style);
    QList<double> values;
    for (const Day &day : days)
        values.append(displayValue(metric, day.value()));
    if (data.goal)
        values.append(displayValue(metric, *data.goal));
    chart.y = ChartScale::fromZero(values);
    if (isDetailed) {
        ChartPieces::addValueAxis(chart);
        ChartPieces::addSelectedDay(chart, data.week, selection);
    }
    for (const Day &day : days) {
        // A bar is centred in its day: three days after the week's first gives 3 + 0.5 = 3.5.
        chart.marks.append(ChartBar{double(data.week.first.daysTo(day.date)) + ChartPieces::middle, 0,
                                    displayValue(metric, day.value()), width, colorName(metric)});
        ChartPieces::setValue(chart, data.week, day.date, numberWithUnitText(metric, day.value()));
    }
    if (data.goal)
        ChartPieces::addGoal(chart, displayValue(metric, *data.goal),
                             isDetailed ? numberText(metric, *data.goal) : QString());
    return chart;
}
