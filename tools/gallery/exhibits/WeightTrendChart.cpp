/*
 * Builds the chart in steps that depend on each other. Weigh-ins become points in the displayed
 * unit, the line is extended to the ends of the week, its values set the scale, and only then come
 * the marks, as the area's gradient starts at the lower end of that scale. Area and line are added
 * before the goal and the dots.
 */
#include "WeightTrendChart.h"

#include "DesignSystem/Charts/ChartCurve.h"

Chart weightTrendChart(const MetricWeek<WeightDay> &data, TrendChartStyle style,
                       const std::optional<QDate> &selection, const WeightSurroundings &around)
{
    const bool isDetailed = style == TrendChartStyle::detailed;
    const std::vector<WeightDay> weighIns = data.loggedDays();
    // Days are counted from the start of the week, so a weigh-in three days before it lies at -3
    // plus ChartPieces::middle.
    const auto at = [&data](const WeightDay &day) {
        return QPointF(double(data.week.first.daysTo(day.date)) + ChartPieces::middle,
                       displayValue(TrendMetric::weight, day.kg));
    };
    // Where the line between two weigh-ins passes an end of the week.
    const auto edge = [](const QPointF &from, const QPointF &to, double x) {
        // From (-2, 80) to (2, 78), the value at x = 0 is 80 + (-2) * 2 / 4 = 79. Both points need
        // a different x, or this divides by zero; the comparisons of dates below see to that.
        return QPointF(x, from.y() + (to.y() - from.y()) * (x - from.x()) / (to.x() - from.x()));
    };

    Chart chart = ChartPieces::week(data.week, style);
    QPolygonF line;
    for (const WeightDay &day : weighIns) {
        line.append(at(day));
        ChartPieces::setValue(chart, data.week, day.date, numberWithUnitText(TrendMetric::weight, day.kg));
    }
    if (!weighIns.empty() && around.before && around.before->date != weighIns.front().date)
        line.prepend(edge(at(*around.before), line.constFirst(), chart.x.lower));
    if (!weighIns.empty() && around.after && around.after->date != weighIns.back().date)
        line.append(edge(line.constLast(), at(*around.after), chart.x.upper));

    // The ends of the line count, but not the neighbours they were worked out from, so a very
    // different weight outside the week stretches the scale only as far as the line goes.
    QList<double> values;
    for (const QPointF &point : std::as_const(line))
        values.append(point.y());
    if (values.isEmpty()) {
        for (const double kg : around.scaleReadings)
            values.append(displayValue(TrendMetric::weight, kg));
    }
    const std::optional<double> goal =
        data.goal ? std::optional(displayValue(TrendMetric::weight, *data.goal)) : std::nullopt;
    chart.y = ChartPieces::weightDomain(values, goal);
    if (isDetailed) {
        ChartPieces::addValueAxis(chart);
        ChartPieces::addSelectedDay(chart, data.week, selection);
    }
    // A single weigh-in without neighbours makes no line and is drawn as a dot alone.
    if (line.size() > 1) {
        const QPolygonF curve = ChartCurve::catmullRom(line);
        const double top = curve.boundingRect().bottom(); // the largest value
        chart.marks.append(ChartArea{curve, ChartPaint({{chart.y.lower, ChartPieces::weight.faded(0)},
                                                        {top, ChartPieces::weight.faded(0.15)}})});
        chart.marks.append(ChartLine{curve, isDetailed ? 2.5 : 2.0, ChartPieces::weight, 0, 0, true});
    }
    if (isDetailed && goal)
        ChartPieces::addGoal(chart, *goal, numberText(TrendMetric::weight, *data.goal));
    if (weighIns.empty())
        return chart;

    const WeightDay *picked = selection ? data.find(*selection) : nullptr;
    // A selected day without a weigh-in highlights the latest one of the week instead.
    const QDate highlighted = picked && picked->hasValue() ? picked->date : weighIns.back().date;
    for (const WeightDay &day : weighIns) {
        ChartPieces::addWeighIn(chart, at(day), day.date == highlighted, style);
    }
    return chart;
}
