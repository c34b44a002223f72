/*
 * Turns a short series of numbers into a Chart of bars or of one smooth line, with labels below
 * and an optional goal. Nothing is kept between calls: the ranges are worked out first, then the
 * marks and labels are laid into them. Bars have their heights in points, so that barHeight can
 * read one back from a finished chart, while the line stays in the unit of its values.
 */
#include "KitCharts.h"

#include "DesignSystem/Painting/Outline.h"

#include <QTransform>
#include <algorithm>
#include <cmath>

namespace {

// Infinity and NaN count as no number, so that no goal can spoil a range.
std::optional<double> number(const QVariant &value)
{
    bool isNumber = false;
    const double found = value.toDouble(&isNumber);
    return isNumber && std::isfinite(found) ? std::optional(found) : std::nullopt;
}

// Each below its value.
void addLabels(Chart &chart, const QStringList &labels, int count, double first)
{
    // A repeated text stands at its first index: "Jan", "Jan", "Feb" gets ticks at first + 0 and
    // first + 2.
    for (const QString &text : KitCharts::axisLabels(labels, count))
        chart.xTicks.append({first + double(labels.indexOf(text)), text});
}

} // namespace

QStringList KitCharts::axisLabels(const QStringList &labels, int count)
{
    QStringList texts = labels;
    texts.removeDuplicates();
    if (texts.isEmpty())
        return {};
    QStringList picked{texts.constFirst()};
    // Whole steps: 30 texts and a count of 6 give the indices 0, 5, 10, 15, 20 and 29. With 3
    // texts the step is 0, so the first is picked repeatedly and unique leaves just the first and
    // the last.
    for (int i = 1; i < count - 1; ++i)
        picked.append(texts.value(texts.size() / count * i));
    picked.append(texts.constLast());
    picked.removeAll({});
    picked.erase(std::unique(picked.begin(), picked.end()), picked.end());
    return picked;
}

Chart KitCharts::bars(const QList<double> &values, const QStringList &labels, const QVariant &goalValue,
                      qreal height, int selected, const QColor &color, const QColor &pale)
{
    constexpr double least = 10;   // points that every bar has
    constexpr double above = 32;   // free for the value of a selected bar
    constexpr double caption = 16; // free above the goal's line
    Chart chart;
    if (values.isEmpty() || height <= least + above)
        return chart;
    const std::optional<double> goal = number(goalValue);
    const double floor = std::min(*std::min_element(values.begin(), values.end()), 0.0);
    // Without a goal, 0.1 keeps the range above zero when all values are zero; their bars then get
    // the least height.
    const double range =
        std::max(*std::max_element(values.begin(), values.end()), goal.value_or(0.1)) - floor;
    double room = height - least - above;
    const auto heightOf = [&](double value) {
        return !std::isfinite(value) ? least : range > 0 ? room * (value - floor) / range + least : room;
    };
    // At height 142 room is 100. A goal equal to the highest value would stand at 110, the very
    // top, so room shrinks by 16 to 84 and the line to 94. heightOf captures by reference and uses
    // the new room from here on.
    if (goal)
        room += std::min(0.0, room + least - heightOf(*goal) - caption);

    // Heights are points here.
    chart.x = {0, double(values.size())};
    chart.y = {0, height};
    for (qsizetype i = 0; i < values.size(); ++i) {
        const double left = double(i);
        chart.places.append({{left, left + 1}, labels.value(i), {}});
        // Up to 8 bars are 22 wide; more share 180, so 30 bars are 6 wide.
        chart.marks.append(ChartBar{left + 0.5, 0, heightOf(values.at(i)),
                                    std::min(22.0, 180.0 / double(values.size())),
                                    (selected < 0 || selected == i) && values.at(i) > 0 ? color : pale});
    }
    if (goal)
        chart.marks.append(
            ChartLine{{{0, heightOf(*goal)}, {chart.x.upper, heightOf(*goal)}}, 1, "gray6", 2, 3});
    addLabels(chart, labels, labels.size() == 7 ? 7 : 6, 0.5); // a week has a label for each day
    return chart;
}

qreal KitCharts::barHeight(const Chart &bars, int index)
{
    const QList<ChartBar> all = bars.all<ChartBar>();
    return index >= 0 && index < all.size() ? all.at(index).to : 0;
}

Chart KitCharts::line(const QList<double> &values, const QStringList &labels, const QVariant &goalValue,
                      const QVariant &lowest, int mostLabels, const QColor &color, const QColor &fill)
{
    Chart chart;
    if (values.isEmpty())
        return chart;
    const std::optional<double> goal = number(goalValue);
    QList<double> all = values;
    if (values.size() == 1)
        all.append(values);
    // Taken before the goal joins the list: the goal widens both ranges but is no point of the
    // curve. With 7 values x runs from 0 to 7, and the goal stands at 7.
    const qsizetype last = all.size() - 1;
    if (goal)
        all.append(*goal);
    const auto [least, most] = std::minmax_element(all.begin(), all.end());
    chart.x = {0, double(all.size() - 1)};
    chart.y = {number(lowest).value_or(*least), *most};
    // A steady value runs through the middle.
    if (!(chart.y.length() > 0))
        chart.y = {*most - 1, *most + 1};

    // A single value with a goal leaves most of the way to the goal.
    const double step = values.size() == 1 && goal ? chart.x.upper / 10 : 1;
    QPolygonF points;
    for (qsizetype i = 0; i <= last; ++i)
        points.append({double(i) * step, all.at(i)});
    // Curves are made of pieces as fine as a drawing of this size asks for.
    const QTransform inPoints =
        QTransform::fromScale(300 / std::max(chart.x.length(), 1.0), 150 / chart.y.length());
    // The y range has to be settled by now, as a length of zero would leave no scale to map back
    // with.
    const auto smooth = [&](const QPolygonF &line) {
        return inPoints.inverted().map(Outline(Outline::smooth(inPoints.map(line))).points());
    };
    if (fill.alpha() > 0) {
        QColor clear = fill;
        clear.setAlpha(0);
        chart.marks.append(
            ChartArea{smooth(points), ChartPaint({{chart.y.lower, clear}, {chart.y.upper, fill}})});
    }
    chart.marks.append(ChartLine{smooth(points), 2, color});
    if (goal) {
        const QPointF end(chart.x.upper, *goal);
        chart.marks.append(ChartLine{smooth({points.constLast(), end}), 2, "gray3"});
        chart.marks.append(ChartDot{points.constLast(), 6, "Background/secondary", 2, color});
        chart.marks.append(ChartDot{end, 6, "Background/secondary", 2, "gray3"});
    }
    addLabels(chart, labels, mostLabels, 0);
    return chart;
}
