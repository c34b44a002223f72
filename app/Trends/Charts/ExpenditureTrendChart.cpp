/*
 * Draws the week's spent energy as a filled line with dots, and in the detailed style its average
 * as a dashed curve. Both series are turned into chart coordinates first, because the scale has to
 * take in both and the fill starts at the scale's lower end.
 */
#include "EnergyCharts.h"

#include "DesignSystem/Charts/ChartCurve.h"

Chart expenditureTrendChart(const MetricWeek<ExpenditureDay> &data, const std::vector<TrendPoint> &trend,
                            TrendChartStyle style, const std::optional<QDate> &selection)
{
    constexpr TrendMetric metric = TrendMetric::expenditure;
    const bool isDetailed = style == TrendChartStyle::detailed;
    const ChartColor color(colorName(metric));
    const auto at = [&data](const QDate &day, double value) {
        return QPointF(double(data.week.first.daysTo(day)) + ChartPieces::middle,
                       displayValue(metric, value));
    };

    Chart chart = ChartPieces::week(data.week, style);
    QPolygonF line;
    for (const ExpenditureDay &day : data.loggedDays()) {
        line.append(at(day.date, day.value()));
        ChartPieces::setValue(chart, data.week, day.date, numberWithUnitText(metric, day.value()));
    }
    QPolygonF average;
    for (const TrendPoint &point : trend)
        average.append(at(point.date, point.value));

    QList<double> values;
    // The average counts towards the scale in both styles, though only the detailed one draws it.
    for (const QPointF &point : line + average)
        values.append(point.y());
    if (data.goal)
        values.append(displayValue(metric, *data.goal));
    chart.y = ChartScale::padded(values, 0.15, 200);
    if (isDetailed) {
        ChartPieces::addValueAxis(chart);
        ChartPieces::addSelectedDay(chart, data.week, selection);
    }

    if (!line.isEmpty()) {
        // QRectF counts y downwards, so its bottom is the greater end: 2,600 for values from 2,000
        // to 2,600.
        const double top = line.boundingRect().bottom(); // the largest value
        chart.marks.append(
            ChartArea{line, ChartPaint({{chart.y.lower, color.faded(0)}, {top, color.faded(0.2)}})});
        chart.marks.append(ChartLine{line, isDetailed ? 2.5 : 2.0, color});
    }
    if (isDetailed && !average.isEmpty())
        chart.marks.append(ChartLine{ChartCurve::monotone(average), 1.5, color.faded(0.6), 2, 3});
    if (data.goal)
        ChartPieces::addGoal(chart, displayValue(metric, *data.goal),
                             isDetailed ? numberText(metric, *data.goal) : QString());
    // Comes last, so that the dots cover the lines that meet in them. An empty line adds none.
    ChartPieces::addPoints(chart, line, color, style);
    return chart;
}
