/*
 * Turns the user's weight data into ready-to-show values for two recap pages: the ruler on which a
 * new weight is logged, and the trend with its animated line. Weights are held in kilograms and
 * pass through shown() on their way to numbers and texts in the user's unit, while the trend's
 * points and target stay in kilograms, because the chart needs one scale for both. The trend is
 * filled once from the context; after that, its chart is computed anew from the elapsed seconds
 * alone, with no state kept between frames.
 */
#include "RecapFigures.h"

#include "DesignSystem/Charts/ChartCurve.h"
#include "DesignSystem/Charts/ChartLayout.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Pickers/Selectors.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

using namespace WeeklyRecap;

namespace {

using WeightUnit = MeasurementPreferences::WeightUnit;

double shown(double kilograms, WeightUnit unit)
{
    return unit == WeightUnit::Pounds ? Units::kilogramsToPounds(kilograms) : kilograms;
}

// Where nothing is known about the user's weight.
constexpr double usualWeight = 70;

} // namespace

WeighInFigures RecapFigures::weighIn(const RecapContext &context)
{
    // Without an earlier weight the ruler still needs somewhere to begin, so the usual weight
    // stands in and isKnown stays false to tell the two cases apart.
    const std::optional<double> last = context.lastWeight();
    WeighInFigures figures;
    figures.inPounds = context.weightUnit == WeightUnit::Pounds;
    figures.unit = MeasurementPreferences::symbol(context.weightUnit);
    figures.isKnown = last.has_value();
    figures.lastKilograms = last.value_or(usualWeight);
    if (context.weightNow().isKnown())
        figures.last = qtTrId("recap.weightLog.last").arg(weightText(*last, context.weightUnit));
    // Rounded to the ruler's step of 0.1 after the conversion, not before: 72.4 kg become 159.61
    // lb and the ruler begins at 159.6. question() measures from this same rounded value, so an
    // untouched ruler gives a difference of exactly 0.
    figures.start = std::round(shown(figures.lastKilograms, context.weightUnit) * 10) / 10;

    SelectorConfig &ruler = figures.ruler;
    ruler.titleLabel = qtTrId("recap.weightLog.heading");
    ruler.unitText = figures.unit;
    ruler.defaultValue = figures.start;
    // The range is 20 of the shown unit to either side, so it spans less real weight in pounds
    // than in kilograms.
    ruler.minimumValue = figures.start - 20;
    ruler.maximumValue = figures.start + 20;
    ruler.stepValue = 0.1;
    ruler.valuesSpacing = 90;
    ruler.formattedValue = [](double value) { return number(value, 1, false); };
    ruler.formattedWhole = [](double value) { return number(value, 0, false); };
    Selectors::typeWeight(ruler, !figures.inPounds);
    return figures;
}

double WeighInFigures::kilograms(double value) const
{
    // The way back from shown(); value is in the ruler's unit, and only inPounds tells which one
    // that is.
    return inPounds ? Units::poundsToKilograms(value) : value;
}

QString WeighInFigures::question(double value) const
{
    const double difference = value - start;
    const QString text = RecapFigures::number(std::abs(difference), 1, false) + u' ' + unit;
    // The text carries the amount without its sign, and the choice of sentence carries the
    // direction. A difference of 0 takes the "more" sentence.
    return difference < 0 ? qtTrId("recap.weightLog.less").arg(text)
                          : qtTrId("recap.weightLog.more").arg(text);
}

WeightTrendFigures RecapFigures::weightTrend(const RecapContext &context)
{
    const WeightNow weight = context.weightNow();
    const WeightInfo &info = context.input.weight;
    WeightTrendFigures figures;
    figures.now = shown(weight.current.v, context.weightUnit);
    // Without a previous weight both numbers are the same, so the page shows no change rather than
    // a fall from 0.
    figures.before = shown(weight.previous ? weight.previous->v : weight.current.v, context.weightUnit);
    figures.unit = MeasurementPreferences::symbol(context.weightUnit);
    if (weight.delta) {
        figures.change = signedWeightText(*weight.delta, context.weightUnit);
        // The order of the cases matters: a gain that was aimed at counts even where the words
        // don't praise weight, but a loss or a kept weight doesn't. A delta of 0 is never wanted
        // for gain or loss.
        const bool isWanted = info.goal == WeightGoal::gain    ? *weight.delta > 0
                              : !context.words().praisesWeight ? false
                              : info.goal == WeightGoal::loss  ? *weight.delta < 0
                                                               : context.isTargetReached();
        // Even a wanted change isn't marked as good when the loss is too fast or a caution
        // applies.
        figures.isGood = isWanted && !weight.isFastLoss() && context.weightCaution().isEmpty();
    }
    figures.hasTrend = weight.history.size() > 1;
    // At most the six latest points are drawn, whereas hasTrend looks at the whole history.
    figures.points = weight.history.last(std::min<qsizetype>(weight.history.size(), 6));
    // With a caution the target stays unset, and chart() then leaves out its line, its note and
    // its share of the height.
    if (context.weightCaution().isEmpty()) {
        figures.target = info.target;
        figures.targetText = Format::decimalText(shown(info.target, context.weightUnit), 1);
    }
    // A point's t counts days from a week after weekStart, so -7 is weekStart itself. The points
    // are read through a reference and have to be set before this is called.
    const auto date = [&](qsizetype point) {
        return Dates::text(context.input.weekStart.addDays(figures.points.at(point).t + 7),
                           QStringLiteral("dMMM"));
    };
    const qsizetype count = figures.points.size();
    if (count > 1) {
        figures.dates = {date(0)};
        // First, middle and last: six points give 0, 3 and 5. With two points the middle would be
        // the last one again.
        if (count > 2)
            figures.dates.append(date(count / 2));
        figures.dates.append(date(count - 1));
    }
    figures.insight = context.words().weight;
    return figures;
}

Chart WeightTrendFigures::chart(double seconds) const
{
    Chart chart;
    if (points.size() < 2)
        return chart;
    QPolygonF line;
    QList<double> values;
    // The target takes part in the lowest and highest value, so that its line always lies inside
    // the chart.
    if (target)
        values.append(*target);
    for (const WeightPoint &point : points) {
        line.append({double(point.t), point.v});
        values.append(point.v);
    }
    const auto [lowest, highest] = std::minmax_element(values.begin(), values.end());
    // At least one day, or points that share a day would leave the axis without any width.
    const double span = std::max(line.constLast().x() - line.constFirst().x(), 1.0);
    // The last point keeps its distance from the edge, where the target is written.
    chart.x = {line.constFirst().x() - span * 0.03, line.constLast().x() + span * 0.14};
    chart.y = {*lowest - 0.4, *highest + 0.4};
    if (target) {
        chart.marks.append(ChartLine{.line = {{chart.x.lower, *target}, {chart.x.upper, *target}},
                                     .width = 1.2,
                                     .paint = "Semantic/goal",
                                     .dash = 5,
                                     .space = 4});
        chart.notes = {{*target, targetText, "Ink/goal"}};
    }

    // Slow, quick, slow: it takes a little more than a second.
    const double way = std::clamp(seconds / 1.2, 0.0, 1.0);
    const double drawn = way * way * (3 - 2 * way);
    const QPolygonF curve = ChartCurve::catmullRom(line);
    // Cut by the number of curve points, not by length. At least one is kept, and a single one
    // draws nothing yet.
    const QPolygonF part =
        curve.first(std::max<qsizetype>(qsizetype(std::lround(drawn * double(curve.size()))), 1));
    if (part.size() > 1) {
        chart.marks.append(ChartArea{
            part, QList<std::pair<double, ChartColor>>{{chart.y.lower, ChartColor("Semantic/goal", 0)},
                                                       {chart.y.upper, ChartColor("Semantic/goal", 0.3)}}});
        chart.marks.append(
            ChartLine{.line = part, .width = 3, .paint = "Semantic/goal", .hasRoundEnds = true});
    }
    // The dot grows from 1.15 s to 1.35 s, so it starts just before the line arrives. At 1.25 s it
    // has half its size.
    const double dot = std::clamp((seconds - 1.15) / 0.2, 0.0, 1.0);
    if (dot > 0) {
        chart.marks.append(
            ChartDot{line.constLast(), 13 * dot, "Background/secondary", 3 * dot, "Semantic/goal"});
    }
    return chart;
}

QPointF WeightTrendFigures::latest(double width, double height, int textSize) const
{
    if (points.isEmpty())
        return {};
    // The axes don't depend on the seconds, so the chart at 0 gives the same place as the finished
    // one.
    const ChartLayout layout(chart(0), {width, height}, false, textSize);
    return layout.at({double(points.constLast().t), points.constLast().v});
}

void WeightTrendFigures::enter() const
{
    // Timed to chart(): the ticks rise in pitch while the line is drawn, and the ding falls into
    // the growth of the dot. Changing the durations there means changing these too.
    Feel::shared().enter({{0.15, {Sound::tick, 2}},
                          {0.5, {Sound::tick, 4}},
                          {0.85, {Sound::tick, 6}},
                          {1.05, {Sound::pop, 8}},
                          {1.3, {Sound::ding, 9}}});
}
