/*
 * Draws a weight series over a range of days, converting kilograms to the displayed unit on the
 * way. The y scale must be final before any mark is added, since fills and the picked day's line
 * reach to its ends. Marks then follow from back to front: the band around a goal to maintain, the
 * segments, the goal line, the picked day and the dots. A veil over the time after the range goes
 * between the later dots and those of the range.
 */
#include "WeightGraphChart.h"

#include "DesignSystem/Charts/ChartCurve.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <cmath>

namespace {

QPolygonF displayed(const QPolygonF &line)
{
    QPolygonF points;
    for (const QPointF &point : line)
        points.append({point.x(), displayValue(TrendMetric::weight, point.y())});
    return points;
}

// One for each day that has begun, with what was weighed on it.
void addPlaces(Chart &chart, const WeightSeries &series)
{
    // Moves forward together with the days, so the points must be sorted by day and begin no
    // earlier than the range. A point left behind would hold up all that follow.
    auto weighIn = series.pointsInRange.begin();
    for (QDate day = series.range.first; day <= std::min(series.range.last, Clock::today());
         day = day.addDays(1)) {
        const double index = double(series.range.first.daysTo(day));
        const QString name = Dates::text(day, QStringLiteral("EEEEdMMMM"));
        ChartPlace place{{index, index + 1}, name, qtTrId("Trends.weight.noneOnDay"), true};
        // With several weigh-ins on one day each overwrites the one before, so the last one's
        // figure stands.
        for (; weighIn != series.pointsInRange.end() && weighIn->day == day; ++weighIn) {
            place.value = numberWithUnitText(TrendMetric::weight, weighIn->kg);
            place.isEmpty = false;
        }
        chart.places.append(place);
    }
}

void addSegment(Chart &chart, const WeightSeries::Segment &segment, double width)
{
    using Style = WeightSeries::Segment::Style;
    const QPolygonF line = displayed(segment.points);
    switch (segment.style) {
    case Style::solid: {
        const QPolygonF curve = ChartCurve::monotone(line);
        // Taken from the curve and not from the points, because the curve is what the fill lies
        // under.
        const double top = curve.boundingRect().bottom(); // the largest value
        chart.marks.append(ChartArea{curve, ChartPaint({{chart.y.lower, ChartPieces::weight.faded(0)},
                                                        {top, ChartPieces::weight.faded(0.15)}})});
        chart.marks.append(ChartLine{curve, width, ChartPieces::weight, 0, 0, true});
        break;
    }
    case Style::gap:
        chart.marks.append(ChartLine{line, width, ChartPieces::weight, 2, 5, true});
        break;
    case Style::carried:
        chart.marks.append(ChartLine{line, 1.5, "Text/tertiary", 3, 4, true});
        break;
    }
}

} // namespace

QList<double> weightTicks(const ChartScale &scale, bool isTall)
{
    const double span = scale.length();
    const double edge = span / (isTall ? 20 : 10);
    // Stays in force when no candidate is coarse enough, which is for a span above 150, or above
    // 300 in a tall chart. There are then more lines than usual.
    double step = 50;
    // Takes the finest step that divides the span into at most 3 parts, or 6 in a tall chart. From
    // 68.5 to 72.5 the span is 4: a step of 1 makes 4 parts, a step of 2 makes 2, so 2 is chosen.
    // With an edge of 0.4 the ticks are 70 and 72.
    for (const double candidate : {0.5, 1.0, 2.0, 5.0, 10.0, 20.0, 50.0}) {
        if (span / candidate <= (isTall ? 6 : 3)) {
            step = candidate;
            break;
        }
    }
    QList<double> ticks;
    // Counts whole steps and multiplies, so that no rounding error adds up from tick to tick.
    for (double i = std::ceil((scale.lower + edge) / step); i * step <= scale.upper - edge; ++i)
        ticks.append(i * step);
    return ticks;
}

Chart weightGraphChart(const WeightSeries &series, TrendChartStyle style,
                       const std::optional<WeightSeries::Point> &marked, const std::optional<QDate> &picked,
                       bool isTall)
{
    const bool isDetailed = style == TrendChartStyle::detailed;
    const TrendRange &range = series.range;
    const auto at = [&series](const WeightSeries::Point &point) {
        return QPointF(series.position(point.day), displayValue(TrendMetric::weight, point.kg));
    };

    Chart chart;
    // The last digit holds the frequency, so ranges that begin on the same day but differ in
    // length get different pages. This needs frequency numbers below ten.
    chart.page = range.first.toJulianDay() * 10 + int(range.frequency);
    chart.x = series.x;
    QList<double> values;
    for (const double kg : series.yDomainValues())
        values.append(displayValue(TrendMetric::weight, kg));
    chart.y = ChartPieces::weightDomain(values, {}, isTall);
    if (series.message != WeightSeries::Message::none && !values.isEmpty()) {
        // A word stands above what there is to see.
        const double highest = *std::max_element(values.begin(), values.end());
        // Puts the highest value at 55% of the height or lower. With a lower end of 68 and a
        // highest value of 71.3, 3.3 / 0.55 = 6 lifts the upper end to at least 74.
        chart.y.upper = std::max(chart.y.upper, chart.y.lower + (highest - chart.y.lower) / 0.55);
    }
    chart.yTextsInside = true;
    chart.xTextsBegin = range.frequency != TrendFrequency::sevenDays;
    // Without any weight there is nothing to measure.
    for (const double tick : values.isEmpty() ? QList<double>() : weightTicks(chart.y, isTall))
        chart.yTicks.append({tick, Format::decimalText(tick, 1)});
    // Over seven days a label stands at the middle of its day; over longer ranges it starts where
    // the day starts.
    for (const QDate &day : range.axisDates())
        chart.xTicks.append({double(range.first.daysTo(day)) + (chart.xTextsBegin ? 0 : ChartPieces::middle),
                             range.axisLabel(day)});
    addPlaces(chart, series);

    // One kilogram is added and taken off before the conversion, so the band is equally wide in
    // every unit.
    if (series.goalType == WeightGoalType::maintain && series.goalKg)
        chart.marks.append(ChartBand{chart.x, ChartPieces::weight.faded(0.1),
                                     ChartScale{displayValue(TrendMetric::weight, *series.goalKg - 1),
                                                displayValue(TrendMetric::weight, *series.goalKg + 1)}});
    for (const WeightSeries::Segment &segment : series.segments)
        addSegment(chart, segment, isDetailed ? 2.5 : 2);
    if (series.isGoalReached()) {
        const double goal = displayValue(TrendMetric::weight, *series.goalKg);
        // Without a text addGoal() draws only the line and adds no tick; the detailed chart shows
        // the figure as a note instead.
        ChartPieces::addGoal(chart, goal, {});
        if (isDetailed)
            chart.notes.append({goal, numberText(TrendMetric::weight, *series.goalKg), "Ink/goal"});
    }
    if (picked) {
        const double x = series.position(*picked);
        chart.marks.append(ChartLine{{{x, chart.y.lower}, {x, chart.y.upper}}, 1, {"Text/tertiary", 0.5}});
    }

    // A marked weigh-in goes first. A picked day without one highlights nothing, and only when
    // neither is given does the series' reference step in.
    const std::optional<WeightSeries::Point> highlighted = marked   ? marked
                                                           : picked ? std::nullopt
                                                                    : series.reference;
    std::vector<WeightSeries::Point> dots;
    if (series.marksEveryPoint)
        dots = series.points;
    if (highlighted && chart.x.contains(series.position(highlighted->day)))
        dots.push_back(*highlighted); // above its neighbours
    // What comes after the range steps back, behind the weigh-ins of the range.
    const ChartBand veil{{double(range.dayCount()), chart.x.upper}, ChartPieces::card.faded(0.65)};
    const auto isAfter = [&range](const WeightSeries::Point &dot) { return dot.day > range.last; };
    // Brings the dots after the range to the front and keeps the order within both groups. The
    // result points to the first dot of the range, before which the veil has to go.
    const auto ofRange = std::stable_partition(dots.begin(), dots.end(), isAfter);
    for (auto next = dots.begin(); next != dots.end(); ++next) {
        const WeightSeries::Point &dot = *next;
        if (next == ofRange)
            chart.marks.append(veil);
        ChartPieces::addWeighIn(chart, at(dot), &dot == &dots.back() && highlighted, style);
    }
    // Without a dot in the range the loop never reaches that place, so the veil is added here.
    // Either way it is added exactly once.
    if (ofRange == dots.end())
        chart.marks.append(veil);
    return chart;
}
