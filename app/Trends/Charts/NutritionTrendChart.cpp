/*
 * Draws each logged day as one bar whose colours show how its energy divides into macronutrients,
 * and gives the day a text with the same shares. The scale comes either from the week's values and
 * goal or from a maximum that the caller sets. Colour stops are heights in the displayed unit,
 * just like the bars, so the two fit together.
 */
#include "EnergyCharts.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/Format.h"

#include <cmath>

namespace {

// From the foot of the bar up: each macronutrient's part of the energy that was logged.
ChartPaint macroPaint(const Nutrients &eaten)
{
    const Macros shares = eaten.energyShares();
    const std::pair<double, const char *> pieces[] = {
        {shares.carbs, "Semantic/carbs"}, {shares.protein, "Semantic/protein"}, {shares.fat, "Semantic/fat"}};
    QList<std::pair<double, ChartColor>> stops;
    double height = 0;
    for (const auto &[share, color] : pieces) {
        // A missing macronutrient leaves no stops. If all three are missing the paint stays empty,
        // which the chart takes as a sign to draw no bar.
        if (share <= 0)
            continue;
        // Two stops of one colour, at the foot and the head of a piece, keep the colours from
        // blending. For 2,000 kcal with shares of 50%, 20% and 30% the pieces span 0 to 1,000,
        // 1,000 to 1,400 and 1,400 to 2,000.
        stops.append({height, color});
        height += displayValue(TrendMetric::nutrition, share * eaten.calories);
        stops.append({height, color});
    }
    return stops;
}

// "1,595 kcal, Carbs 45%, Protein 30%, Fat 25%": who sees the bar sees its colours.
QString spokenText(const NutritionDay &day)
{
    QStringList texts{numberWithUnitText(TrendMetric::nutrition, day.value())};
    const Macros shares = day.totals().energyShares();
    for (const auto &[title, share] : {std::pair(qtTrId("Trends.macro.carbs"), shares.carbs),
                                       std::pair(qtTrId("Trends.macro.protein"), shares.protein),
                                       std::pair(qtTrId("Trends.macro.fat"), shares.fat)}) {
        if (share > 0)
            texts.append(title + u' ' + Format::percentText(share));
    }
    return texts.join(QStringLiteral(", "));
}

} // namespace

double nutritionChartTop(double energy)
{
    // Written as a negation so that NaN is caught too. The logarithm below needs a finite number
    // above zero.
    if (!(energy > 0) || !std::isfinite(energy))
        return 1;
    // The step is half the power of ten within the energy: 2,300 gives 1,000 / 2 = 500, and 4.6
    // steps round up to 5, so the top is 2,500.
    const double step = std::pow(10, std::floor(std::log10(energy))) / 2;
    return step * std::ceil(energy / step);
}

Chart nutritionTrendChart(const MetricWeek<NutritionDay> &data, TrendChartStyle style,
                          const std::optional<QDate> &selection, const std::optional<double> &maximum)
{
    constexpr TrendMetric metric = TrendMetric::nutrition;
    const bool isDetailed = style == TrendChartStyle::detailed;
    const std::vector<NutritionDay> days = data.loggedDays();

    Chart chart = ChartPieces::week(data.week, style);
    QList<double> values;
    for (const NutritionDay &day : days)
        values.append(displayValue(metric, day.value()));
    if (data.goal)
        values.append(displayValue(metric, *data.goal));
    // A maximum replaces the week's own values and goal, so weeks drawn with the same one share a
    // scale. It is converted before rounding, which makes the top round in the unit shown.
    chart.y = maximum ? ChartScale{0, nutritionChartTop(displayValue(metric, *maximum))}
                      : ChartScale::fromZero(values);
    if (isDetailed) {
        ChartPieces::addValueAxis(chart);
        ChartPieces::addSelectedDay(chart, data.week, selection);
    }
    for (const NutritionDay &day : days) {
        const ChartPaint paint = macroPaint(day.totals());
        // Set before the check below, so that a day without a bar still has its text.
        ChartPieces::setValue(chart, data.week, day.date, spokenText(day));
        // Energy without any macronutrient has nothing to be drawn with.
        if (paint.stops.isEmpty())
            continue;
        chart.marks.append(ChartBar{double(data.week.first.daysTo(day.date)) + ChartPieces::middle, 0,
                                    displayValue(metric, day.value()), isDetailed ? 22.0 : 10.0, paint});
    }
    if (data.goal)
        ChartPieces::addGoal(chart, displayValue(metric, *data.goal),
                             isDetailed ? numberText(metric, *data.goal) : QString());
    return chart;
}
