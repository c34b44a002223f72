/*
 * Holds the steps that the trend charts share, each of which adds to a chart that the caller
 * passes on. week() comes first, since it sets the x range that addGoal() reads and the places
 * that setValue() fills. The y scale has to be set before addValueAxis() asks it for ticks.
 */
#include "ChartPieces.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

Chart ChartPieces::week(const TrendWeek &week, TrendChartStyle style)
{
    Chart chart;
    chart.x = {0, 7};
    chart.page = week.first.toJulianDay();
    // A compact chart gets neither ticks nor places, so a later setValue() finds nothing to fill.
    if (style == TrendChartStyle::compact)
        return chart;
    for (int i = 0; i < 7; ++i) {
        const QDate day = week.day(i);
        const bool isToday = day == Clock::today();
        chart.xTicks.append({i + middle, Dates::text(day, QStringLiteral("EEE")), isToday,
                             isToday ? "Text/primary" : "Text/secondary"});
        chart.places.append({{double(i), i + 1.0}, Dates::text(day, QStringLiteral("EEEEdMMMM")), {}});
        // Up to today a day says that it has no data until setValue() replaces the text; days to
        // come stay empty.
        if (day <= Clock::today())
            chart.places.last().value = qtTrId("Trends.noData");
    }
    return chart;
}

void ChartPieces::setValue(Chart &chart, const TrendWeek &week, const QDate &day, const QString &text)
{
    const qint64 index = week.first.daysTo(day);
    // Skips a day outside the week, and every day of a compact chart, whose places are empty.
    if (index >= 0 && index < chart.places.size())
        chart.places[index].value = text;
}

void ChartPieces::addValueAxis(Chart &chart)
{
    for (const double tick : chart.y.ticks())
        chart.yTicks.append({tick, Format::decimalText(tick, 1)});
}

void ChartPieces::addSelectedDay(Chart &chart, const TrendWeek &week, const std::optional<QDate> &day)
{
    if (!day || !week.contains(*day))
        return;
    const double index = double(week.first.daysTo(*day));
    chart.marks.append(ChartBand{{index, index + 1}, {"Text/primary", 0.06}});
}

void ChartPieces::addGoal(Chart &chart, double value, const QString &text, const char *color)
{
    chart.marks.append(ChartLine{{{chart.x.lower, value}, {chart.x.upper, value}}, 1, color, 4, 3});
    if (!text.isEmpty())
        chart.yTicks.append({value, text, true, "Ink/goal", false});
}

void ChartPieces::addPoints(Chart &chart, const QPolygonF &points, const ChartColor &color,
                            TrendChartStyle style)
{
    const double more = style == TrendChartStyle::detailed ? 2 : 0;
    for (const QPointF &point : points) {
        // Compares addresses and not coordinates, so an earlier point equal to the last still gets
        // its ring.
        if (&point == &points.constLast())
            chart.marks.append(ChartDot{point, 11 + more, color, 2, card});
        else
            chart.marks.append(ChartDot{point, 7 + more, card, 1.5, color});
    }
}

void ChartPieces::addWeighIn(Chart &chart, const QPointF &point, bool isHighlighted, TrendChartStyle style)
{
    if (isHighlighted)
        chart.marks.append(ChartDot{point, 26, weight.faded(0.2)});
    const double diameter = isHighlighted ? 12 : style == TrendChartStyle::detailed ? 9 : 7;
    chart.marks.append(ChartDot{point, diameter, weight, 2, card});
}

ChartScale ChartPieces::weightDomain(const QList<double> &values, const std::optional<double> &reference,
                                     bool isTall)
{
    const double least = (MeasurementPreferences::usesMetricWeight() ? 4 : 8) / (isTall ? 2.0 : 1.0);
    if (values.isEmpty()) {
        // With neither values nor a reference the scale starts at zero: a height of 4 gives 0 to
        // 4. A reference of 70 gives 68 to 72.
        const double center = reference.value_or(least / 2);
        return {center - least / 2, center + least / 2};
    }
    const auto [lowest, highest] = std::minmax_element(values.begin(), values.end());
    const double center = (*lowest + *highest) / 2;
    const double margin = least / 10;
    // The margin only matters once the values need more than the least height. With a height of 4,
    // values 70 and 71 give 68.5 to 72.5, while 70 and 80 give 69.6 to 80.4.
    ChartScale scale{std::min(*lowest - margin, center - least / 2),
                     std::max(*highest + margin, center + least / 2)};
    if (reference)
        scale = {std::min(scale.lower, *reference - margin), std::max(scale.upper, *reference + margin)};
    return scale;
}
