/*
 * Turns a week's context into the values, texts and chart bars that the recap's pages show.
 * Calories, burned energy, steps and nutrition each get seven bars, one for each day, with a
 * missing day marked as absent instead of left out; the best meal gets its macros as stretches of
 * a whole. Burned energy and steps share barsToTarget(), where the target appears only if the
 * context's words recommend moving. Last week's figure is filled in only where there is one, and
 * for calories and nutrition only if the goal is unchanged.
 */
#include "RecapFigures.h"

#include "Models/Foods/FoodVisual.h"
#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <set>

using namespace WeeklyRecap;

namespace {

QString lastWeek(const QString &value)
{
    return qtTrId("recap.lastWeek").arg(value);
}

template<class Value>
double mean(const QList<IndexedDay> &days, Value value)
{
    double sum = 0;
    for (const IndexedDay &day : days)
        sum += value(day.d);
    // No days give 0 rather than a division by zero.
    return days.isEmpty() ? 0 : sum / double(days.size());
}

QString spokenDay(const RecapContext &context, int day, const QString &figure)
{
    return Format::capitalizingFirstLetter(context.dayName(day)) + QStringLiteral(": ") + figure;
}

// A figure beside what is recommended to most people.
RecapBars barsToTarget(const RecapContext &context, std::optional<double> Day::*value, double target,
                       double least, const char *color, const std::function<QString(double)> &text)
{
    // Decides about the goal line, the marks for reached days and the height of the tracks
    // together.
    const bool isRecommended = context.words().recommendsMoving;
    RecapBars bars;
    bars.color = color;
    if (isRecommended)
        bars.goal = target;
    // Leaves 12 percent above the target: 10000 steps give a chart of at least 11200.
    bars.highest = target * 1.12;
    for (int i = 0; i < 7; ++i) {
        const std::optional<Day> &day = context.input.days[size_t(i)];
        // A missing day and a day without this figure both count as 0, but only the former is
        // marked absent.
        const double all = day ? ((*day).*value).value_or(0) : 0;
        // Tiny amounts are shown as nothing: with a least of 100, 60 steps give no bar and no
        // spoken text.
        const double shown = all < least ? 0 : all;
        bars.highest = std::max(bars.highest, all);
        bars.bars.append({.parts = {{shown, color}}, .track = target, .isAbsent = !day});
        bars.labels.append({RecapFigures::letter(context, i), isRecommended && shown >= target,
                            shown > 0 ? spokenDay(context, i, text(shown)) : QString()});
    }
    // Without a target the tracks fill the chart. That takes a second pass, as the highest value
    // is known only after all seven days.
    for (RecapBars::Bar &bar : bars.bars) {
        if (!isRecommended)
            bar.track = bars.highest;
    }
    return bars;
}

// "1.8k", "7.5k"
QString thousands(double value)
{
    return Format::decimalText(value / 1000, 1) + u'k';
}

} // namespace

MetricFigures RecapFigures::calories(const RecapContext &context)
{
    const Computation week = context.computation();
    // Relies on at least one goal, since max_element of an empty range can't be read.
    const double largest = *std::max_element(week.goals.begin(), week.goals.end());
    // Equal goals collapse into one entry of the set. One goal gets a band across the whole chart,
    // several get one for each day.
    const bool isOneGoal = std::set<double>(week.goals.begin(), week.goals.end()).size() == 1;

    MetricFigures figures;
    figures.value = context.energyValue(week.avg);
    figures.unit = MeasurementPreferences::energyUnitSymbol(context.energyUnit);
    // With another goal, last week's average would be no fair comparison.
    if (context.input.last && context.input.last->kcal && !context.input.goalChanged)
        figures.lastWeek = lastWeek(context.energyText(*context.input.last->kcal));
    RecapBars &bars = figures.bars;
    // The tracks end at 1.1 times the goal, with 12 percent of room above: a goal of 2000 gives
    // 2200 and 2464.
    bars.highest = largest * 1.1 * 1.12;
    for (int i = 0; i < 7; ++i) {
        const std::optional<Day> &day = context.input.days[size_t(i)];
        const double goal = week.goals[size_t(i)];
        // A day with a single meal is taken as incompletely logged: it is hatched, and its label
        // can't be marked as in range.
        const bool isPartial = day && day->meals == 1;
        figures.hasPartialDays = figures.hasPartialDays || isPartial;
        RecapBars::Bar bar{.parts = {{day && day->meals > 0 ? day->kcal : 0, "Semantic/goal"}},
                           .track = goal * 1.1,
                           .isHatched = isPartial,
                           .isAbsent = !day};
        // A very large day raises the chart to twice the largest goal at most, or the other bars
        // would shrink to stubs. With a goal of 2000, a day of 6000 counts as 4000 here.
        if (day)
            bars.highest = std::max(bars.highest, std::min(day->kcal, 2 * largest));
        if (day && !isOneGoal)
            bar.band = ChartScale{goal * 0.9, goal * 1.1};
        bars.bars.append(bar);
        // The text reads day->kcal only if the bar has a value, and that takes a day.
        bars.labels.append(
            {letter(context, i), day && day->meals >= 2 && week.isInRange({i, *day}),
             bar.value() > 0 ? spokenDay(context, i, context.energyText(day->kcal)) : QString()});
    }
    if (isOneGoal) {
        // For 2000 the band runs from 1800 to 2200. The text uses the chosen energy unit, while
        // the band stays in that of the data.
        bars.band = ChartScale{largest * 0.9, largest * 1.1};
        bars.goalText = thousands(context.energyValue(largest));
    }
    figures.isLow = context.asksAboutIntake();
    figures.insight = context.words().calories;
    figures.note = context.words().range;
    return figures;
}

Chart RecapFigures::hatched()
{
    // A single striped bar without data behind it, in the colour of the calorie bars.
    ChartBar bar{0.5, 0, 1, 14, ChartPaint("Semantic/goal", 0.25), 4};
    bar.hasRoundFoot = true;
    bar.stripes = ChartColor("Semantic/goal");
    Chart chart;
    chart.marks = {bar};
    return chart;
}

MetricFigures RecapFigures::burned(const RecapContext &context)
{
    constexpr double target = 600;
    MetricFigures figures;
    const Computation week = context.computation();
    // The average below covers burnedDays only, so the title has to say whether that is the whole
    // week.
    figures.title =
        week.isActiveEveryDay() ? qtTrId("recap.burned.average") : qtTrId("recap.burned.activeDays");
    figures.value =
        context.energyValue(mean(week.burnedDays, [](const Day &day) { return day.burned.value_or(0); }));
    figures.unit = MeasurementPreferences::energyUnitSymbol(context.energyUnit);
    if (context.input.last && context.input.last->burned)
        figures.lastWeek = lastWeek(context.energyText(*context.input.last->burned));
    // Anything under 1 counts as nothing. The bars stay in kilocalories, and only the texts are
    // converted.
    figures.bars = barsToTarget(context, &Day::burned, target, 1, "Semantic/burnedCalories",
                                [&](double kcal) { return context.energyText(kcal); });
    // Set by barsToTarget() only when moving is recommended, so the note appears together with the
    // goal line.
    if (figures.bars.goal) {
        figures.bars.goalText = context.energyNumber(target);
        figures.note = qtTrId("recap.burned.recommended").arg(context.energyText(target));
    }
    figures.insight = context.words().burned;

    int count = 0;
    for (const auto &workout : context.input.workouts) {
        // The title counts single workouts, while the list has one line for each entry: three runs
        // and two swims make two lines and a count of five.
        count += workout.count;
        figures.workouts.append(
            qtTrId("recap.burned.workout")
                .arg(workout.name, QString::number(workout.count), context.energyText(workout.kcal)));
    }
    if (count > 0)
        figures.workoutsTitle = qtTrId("recap.burned.workouts", count);
    return figures;
}

MetricFigures RecapFigures::steps(const RecapContext &context)
{
    constexpr double target = 10000;
    MetricFigures figures;
    figures.value = context.averageSteps();
    if (context.input.last && context.input.last->steps)
        figures.lastWeek = lastWeek(wholeNumberText(*context.input.last->steps));
    // Days under 100 steps count as empty.
    figures.bars = barsToTarget(context, &Day::steps, target, 100, "Semantic/steps", wholeNumberText);
    if (figures.bars.goal) {
        figures.bars.goalText = thousands(target);
        figures.note = qtTrId("recap.steps.recommended").arg(wholeNumberText(target));
    }
    figures.insight = context.words().steps;
    return figures;
}

NutritionFigures RecapFigures::nutrition(const RecapContext &context)
{
    const Computation week = context.computation();
    const MacroTargets targets = context.macroTargets();
    NutritionFigures figures;
    figures.value = std::round(week.pp);
    if (context.input.last && context.input.last->pp && !context.input.goalChanged)
        figures.lastWeek = lastWeek(Format::percentText(std::round(*context.input.last->pp) / 100));

    // Formatting 0 and removing the digit leaves the percent sign as the formatter writes it, with
    // a space if it uses one.
    const QString unit = Format::percentText(0).remove(QLatin1Char('0'));
    const auto add = [&](const QString &name, const char *key, double value, double target) {
        const QString targetText = Format::percentText(std::trunc(target) / 100);
        // Three points either way still count as on target: for 30, a value of 27 or 33 gives 0,
        // 26 gives -1 and 34 gives 1.
        figures.macros.append({name, QString::fromLatin1(key), value, target,
                               value < target - 3   ? -1
                               : value > target + 3 ? 1
                                                    : 0,
                               qtTrId("recap.nutrition.target").arg(targetText),
                               qtTrId("recap.nutrition.spoken")
                                   .arg(name, Format::percentText(std::round(value) / 100), targetText),
                               unit});
    };
    add(qtTrId("Pellixscore.protein"), "protein", std::round(week.pp), targets.p);
    add(qtTrId("Pellixscore.carbs"), "carbs", std::round(week.cp), targets.c);
    add(qtTrId("Pellixscore.fat"), "fat", week.fp, targets.f);

    figures.bars.highest = 100;
    figures.bars.step = 0.08;
    for (int i = 0; i < 7; ++i) {
        const std::optional<Day> &day = context.input.days[size_t(i)];
        RecapBars::Bar bar{.parts = {}, .track = 100, .isAbsent = !day};
        QString spoken;
        // One meal says too little about a day's balance, so the split takes at least two.
        if (day && day->meals >= 2 && hasMacros(*day)) {
            // The shares needn't add up to 100, but the bar has to be full. 30, 45 and 23 make 98
            // and become about 30.6, 45.9 and 23.5.
            const double whole = (day->pp + day->cp + day->fp) / 100;
            bar.parts = {{day->cp / whole, "Semantic/carbs"},
                         {day->fp / whole, "Semantic/fat"},
                         {day->pp / whole, "Semantic/protein"}};
            const QString protein = Format::percentText(std::round(day->pp / whole) / 100);
            spoken = spokenDay(context, i, qtTrId("Pellixscore.protein") + u' ' + protein);
        }
        if (day && day->meals == 1) {
            // A single meal gets a full grey bar instead of a split, hatched and without spoken
            // text.
            bar.parts = {{100, "gray4"}};
            bar.isHatched = true;
        }
        figures.bars.bars.append(bar);
        figures.bars.labels.append({letter(context, i), false, spoken});
    }
    figures.insight = context.words().nutrition;
    return figures;
}

void NutritionFigures::enter() const
{
    QList<Cue> cues = {{0.15, {Sound::tick, 0}}, {0.25, {Sound::tick, 2}}, {0.35, {Sound::tick, 4}},
                       {0.9, {Sound::ding, 4}},  {1.0, {Sound::ding, 5}},  {1.1, {Sound::ding, 6}}};
    for (int i = 0; i < bars.bars.size(); ++i) {
        // Only days with a real split sound. The pitch and the time follow the day's place in the
        // week, so a skipped day leaves a gap: the third day comes at 0.51 with 3.
        if (!bars.bars.at(i).parts.isEmpty() && !bars.bars.at(i).isHatched)
            cues.append(Cue{0.35 + 0.08 * i, {Sound::pop, i + 1}});
    }
    Feel::shared().enter(cues);
}

TopMealFigures RecapFigures::topMeal(const RecapContext &context)
{
    TopMealFigures figures;
    // Without a best meal the figures stay at their defaults.
    if (!context.input.best)
        return figures;
    const BestMeal &meal = *context.input.best;
    figures.name = meal.name;
    figures.picture = meal.image.asset;
    figures.address = meal.image.url;
    const auto visual = FoodVisual::lookup(meal.name);
    // A name that the lookup doesn't know gets a plain plate.
    figures.emoji = visual ? visual->visual.emoji : QStringLiteral("🍽️");
    figures.energy = context.energyValue(meal.calories);
    figures.unit = MeasurementPreferences::energyUnitSymbol(context.energyUnit);

    // Shares of the energy, not of the weight; the grams are shown beside them as they are.
    const Macros shares = meal.energyShares();
    // Each macro starts where the one before ended, so the order of the calls is the order of the
    // stretches. Shares of 0.5, 0.3 and 0.2 run from 0 to 0.5, to 0.8 and to 1.
    double from = 0;
    const auto add = [&](const QString &name, const char *key, double grams, double share) {
        figures.macros.append({name, QString::fromLatin1(key), qtTrId("recap.grams").arg(grams),
                               Format::percentText(share), from, from + share});
        from += share;
    };
    add(qtTrId("Pellixscore.carbs"), "carbs", meal.carbs, shares.carbs);
    add(qtTrId("Pellixscore.fat"), "fat", meal.fat, shares.fat);
    add(qtTrId("Pellixscore.protein"), "protein", meal.protein, shares.protein);
    figures.insight = context.words().topMeal;
    return figures;
}
