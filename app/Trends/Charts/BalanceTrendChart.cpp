/*
 * Draws the week's energy balance as a line through the days, with an area down from it and a dot
 * for each day that has a value. Days become runs of points, finished days set the scale, and
 * points beyond it are moved to its edge before marks are made. The detailed style adds axis, bars
 * for eaten and burned, the selected day and the goal. The vertical range is widened for the bars
 * partway through, so steps that need the plain scale come before that.
 */
#include "EnergyCharts.h"

#include "BalanceScale.h"

#include "Trends/Rules/TrendStatus.h"

#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr TrendMetric balanceMetric = TrendMetric::calorieBalance;
const ChartColor good("Semantic/Status/success");
const ChartColor warning("Semantic/Status/warning");
const ChartColor neutral("Text/secondary");
const ChartColor eatenColor = good;
const ChartColor burnedColor("Semantic/burnedCalories");
const ChartColor cardColor("Background/secondary");

const char *colorName(TrendStatus::Tone tone)
{
    return tone == TrendStatus::Good      ? "Semantic/Status/success"
           : tone == TrendStatus::Warning ? "Semantic/Status/warning"
                                          : "Text/secondary";
}

// What lies below zero, and what above it
struct SideColors
{
    ChartColor deficit = good;
    ChartColor surplus = warning;
};

// When excess is judged, the defaults hold: a deficit is good and a surplus a warning. Otherwise a
// goal above 0 turns this round. A missing goal compares as less than 0 and gives neutral colours,
// as 0 and negative goals do.
SideColors sideColors(const std::optional<double> &goal, bool judgesExcess)
{
    if (judgesExcess)
        return {};
    return goal > 0 ? SideColors{warning, good} : SideColors{neutral, neutral};
}

// A day's place in the chart: x in days from the start of the week, y in the user's energy unit.
struct DayPoint
{
    QPointF at;
    // Points into the data handed to the chart, which has to outlive the points.
    const BalanceDay *day;
    int beyond = 0; // the scale, at whose end it stands: 1 above, -1 below
};

// A day without food ends a line.
std::vector<std::vector<DayPoint>> runs(const MetricWeek<BalanceDay> &data)
{
    // Starts with one empty run so that back() is valid. Values on Monday, Tuesday and Thursday
    // give two runs, Monday to Tuesday and Thursday; empty runs from several missing days in a row
    // are dropped at the end.
    std::vector<std::vector<DayPoint>> runs(1);
    for (const BalanceDay &day : data.days) {
        if (!day.hasValue())
            runs.emplace_back();
        else
            runs.back().push_back({{double(data.week.first.daysTo(day.date)) + ChartPieces::middle,
                                    displayValue(balanceMetric, day.value())},
                                   &day});
    }
    std::erase_if(runs, [](const auto &run) { return run.empty(); });
    return runs;
}

// Eaten and burned side by side at the foot of the chart, below the scale.
void addBars(Chart &chart, const std::vector<DayPoint> &points, double height)
{
    // Starting at 1 avoids a division by zero. Eaten and burned share one measure: with 1500 and
    // 2000 as the week's figures, the bars reach three quarters and the full height.
    double largest = 1;
    for (const DayPoint &point : points)
        largest = std::max({largest, point.day->eaten, point.day->burned});
    for (const DayPoint &point : points) {
        // Just the ratio to the largest counts, so kilocalories need no conversion here.
        const auto add = [&](double kcal, const ChartColor &color, double shift) {
            chart.marks.append(ChartBar{point.at.x(), chart.y.lower, chart.y.lower + height * kcal / largest,
                                        9, color.faded(0.25), -1, shift});
        };
        add(point.day->eaten, eatenColor, -5);
        add(point.day->burned, burnedColor, 5);
    }
}

void addAxis(Chart &chart, const BalanceScale &scale, const std::optional<double> &goal)
{
    for (const double tick : scale.ticks) {
        // An exact comparison is enough, because the scale puts the goal itself among its ticks.
        // With a step of 150 and a goal of -480, the tick at -450 is 30 away, less than 37.5, and
        // loses its text but stays as a tick.
        const bool isGoal = goal && tick == *goal;
        // No text where the goal's own would touch it
        const bool isHidden = goal && !isGoal && std::abs(tick - *goal) < scale.step / 4;
        const QString text = Format::number(tick, {.sign = NumberStyle::Sign::ExceptZero});
        chart.yTicks.append({tick, isHidden ? QString() : text, isGoal,
                             isGoal ? "Semantic/Status/success" : "Text/tertiary"});
    }
}

} // namespace

Chart balanceTrendChart(const MetricWeek<BalanceDay> &data, TrendChartStyle style,
                        const std::optional<QDate> &selection, bool judgesExcess)
{
    const auto [deficit, surplus] = sideColors(data.goal, judgesExcess);
    const bool isDetailed = style == TrendChartStyle::detailed;
    std::vector<std::vector<DayPoint>> lines = runs(data);
    // The scale follows finished days: in the morning today's balance is all that a body spends in a day.
    QList<double> values;
    // Without a finished day the list stays empty; the scale adds 0 by itself.
    for (const auto &run : lines) {
        for (const DayPoint &point : run) {
            if (!point.day->isToday)
                values.append(point.at.y());
        }
    }
    const std::optional<double> goal =
        data.goal ? std::optional(displayValue(balanceMetric, *data.goal)) : std::nullopt;

    Chart chart = ChartPieces::week(data.week, style);
    const BalanceScale scale(values, goal, BalanceScale::baseStep());
    // The small chart has no ticks to meet, so it takes a padded range that includes 0.
    chart.y = isDetailed ? scale.domain : ChartScale::padded(values + QList<double>{0}, 0.15, 200);

    std::vector<DayPoint> points;
    for (auto &run : lines) {
        for (DayPoint &point : run) {
            // Today didn't shape the scale and may lie outside it. On a scale from -600 to 300 a
            // balance of -1900 moves to -600 and is marked -1. This has to happen before the lower
            // end is moved for the bars, or the point could land among them.
            point.beyond = point.at.y() > chart.y.upper ? 1 : point.at.y() < chart.y.lower ? -1 : 0;
            point.at.setY(std::clamp(point.at.y(), chart.y.lower, chart.y.upper));
            points.push_back(point);
        }
    }

    // It reaches below zero under each day, also one with a surplus.
    const ChartColor foot = judgesExcess ? deficit : surplus;
    // Two stops at 0 change the colour at once there. The lower stop uses the range as it is
    // before room for the bars is added.
    const ChartPaint areaPaint({{chart.y.lower, foot.faded(0)},
                                {0, foot.faded(0.14)},
                                {0, surplus.faded(0.06)},
                                {chart.y.upper, surplus.faded(0.18)}});
    if (isDetailed) {
        // A scale 1200 long gets 200 more below it, of which the bars fill up to 120.
        const double room = scale.domain.length() / 6; // for the bars alone: no dot reaches them
        // addBars stands its bars on the lower end, so the end has to be moved first.
        chart.y.lower -= room;
        addAxis(chart, scale, goal);
        addBars(chart, points, 0.6 * room);
        ChartPieces::addSelectedDay(chart, data.week, selection);
        // With a goal of 0 the goal's own line lies there already.
        if (!goal || *goal != 0)
            chart.marks.append(ChartLine{{{0, 0}, {7, 0}}, 1, "Gray/40"});
    }

    // Both change their colour where they pass zero.
    const double blend = 0.06 * chart.y.length();
    // The change is spread over 6 percent of the range on either side of zero: with a length of
    // 1400, from -84 to 84.
    const ChartPaint linePaint({{-blend, deficit}, {blend, surplus}});
    for (const auto &run : lines) {
        const double width = isDetailed ? 2.5 : 2.0;
        QPolygonF finished;
        for (const DayPoint &point : run) {
            // Today is kept out of the finished line and area. It gets a piece of its own from the
            // last finished day of its run, unless it was moved to the edge, where the slope would
            // be wrong.
            if (!point.day->isToday)
                finished.append(point.at);
            else if (!finished.isEmpty() && point.beyond == 0)
                chart.marks.append(ChartLine{{finished.constLast(), point.at}, width, linePaint, 3, 4, true});
        }
        // A run that holds nothing but today has no line; its dot follows below.
        if (finished.isEmpty())
            continue;
        chart.marks.append(ChartArea{finished, areaPaint});
        chart.marks.append(ChartLine{finished, width, linePaint});
    }
    if (isDetailed && goal)
        ChartPieces::addGoal(chart, *goal, {}, "Semantic/Status/success");

    const double more = isDetailed ? 2 : 0;
    for (const DayPoint &point : points) {
        const BalanceDay &day = *point.day;
        // Takes the day's real value, not the point, which may have been moved to the edge.
        ChartPieces::setValue(chart, data.week, day.date, numberWithUnitText(balanceMetric, day.value()));
        // Today's colour tells just the side of zero, with 0 itself counted as a deficit, and the
        // detailed chart also passes on that it lies beyond the scale. Finished days are judged
        // against the goal, but an incomplete one stays neutral.
        if (day.isToday)
            chart.marks.append(ChartDot{point.at, 11 + more, point.at.y() > 0 ? surplus : deficit, 2,
                                        cardColor, isDetailed ? point.beyond : 0});
        else
            chart.marks.append(ChartDot{point.at, 7 + more, cardColor, 1.5,
                                        day.isComplete() ? colorName(balanceTone(day.value(), data.goal))
                                                         : "Text/secondary"});
    }
    return chart;
}
