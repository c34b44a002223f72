/*
 * Puts a week into words: one text for each of several pages, a tip and a headline. The
 * RecapContext methods change no state and need no order of calls; they ask for the figures
 * through computation(), tone(), weekPattern() or weightNow() and walk down a list of tests to a
 * text. An empty string means there is nothing to say. Moving a test changes which text wins,
 * above all the early ones for Tone::safety, which keep judging sentences from being reached.
 * koviTip() and caloriesInsight() share the same week pattern, and koviTipAsksForSomething()
 * depends on a title that koviTip() returns.
 */
#include "Phrases.h"

#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

using namespace WeeklyRecap;

// What each page says about the week. Of several things that are true, the first is said.
namespace {

// Reached with >=, so a day of exactly 600 kcal already counts as active.
constexpr double activeDay = 600; // kcal burned
constexpr double manySteps = 10000;

// The range test belongs to the week, not to the list, so two parts of one week are measured
// alike.
int countInRange(const QList<IndexedDay> &days, const Computation &week)
{
    return int(
        std::count_if(days.begin(), days.end(), [&](const IndexedDay &day) { return week.isInRange(day); }));
}

// Fixes the decimals from both sides, so a whole value keeps its zero: 2 reads as 2.0 and 0.41 as
// 0.4.
QString oneDecimal(double value)
{
    return Format::number(value, {.minimumFractionDigits = 1, .maximumFractionDigits = 1});
}

} // namespace

// Tone first, then the pattern of the week, and the plain count of days in range as the last
// resort.
QString RecapContext::caloriesInsight() const
{
    const Computation week = computation();
    // Leaves before the pattern is looked at, so no heavy or high day is mentioned in this tone.
    if (tone() == Tone::safety)
        return week.isBelowGoal() ? qtTrId("recap.calories.eatEnough")
                                  : qtTrId("recap.focus.threeMeals.detail");
    const WeekPattern pattern = weekPattern();
    switch (pattern.kind) {
    case WeekPattern::overDays:
        return qtTrId("recap.calories.overDays").arg(dayList(pattern.days), energyText(pattern.kcal, 50));
    case WeekPattern::weekendGap:
        return qtTrId("recap.calories.weekendGap").arg(energyText(pattern.kcal, 50));
    // constFirst() needs a day in the list, so a pattern of this kind must come with at least one.
    case WeekPattern::oneHeavyDay:
        return sentence(qtTrId("recap.calories.oneHeavyDay")
                            .arg(dayName(pattern.days.constFirst()), energyText(pattern.kcal)));
    case WeekPattern::lightDays:
        return qtTrId("recap.calories.lightDays").arg(dayList(pattern.days));
    case WeekPattern::steady:
        return qtTrId("recap.calories.steady").arg(energyText(pattern.kcal, 50));
    case WeekPattern::closerThanLastWeek:
        return qtTrId("recap.calories.closer").arg(energyText(pattern.kcal, 10));
    // These two kinds have no sentence of their own here and go on to the count below.
    case WeekPattern::highDays:
    case WeekPattern::none:
        break;
    }
    if (!tellsRange(week))
        return qtTrId("recap.focus.threeMeals.detail");
    // The number given to qtTrId picks the plural form for the days within range; arg then adds
    // how many complete days there were.
    return qtTrId("recap.calories.none", week.within).arg(week.complete.size());
}

// Joins up to two independent remarks. With neither of them the joined list is an empty string,
// without a stray separator.
QString RecapContext::caloriesRangeLine() const
{
    const Computation week = computation();
    // Exactly one meal: a day without any meal isn't counted here.
    const auto oneMeal = int(std::count_if(week.active.begin(), week.active.end(),
                                           [](const IndexedDay &day) { return day.d.meals == 1; }));
    QStringList parts;
    if (tellsRange(week))
        parts.append(qtTrId("recap.calories.range", week.within).arg(week.active.size()));
    if (oneMeal > 0)
        parts.append(qtTrId("recap.calories.notCounted", oneMeal));
    return parts.join(QStringLiteral(" · "));
}

// Few days in range are a word about too much, too, which isn't for everybody.
bool RecapContext::tellsRange(const Computation &week) const
{
    // With 3 of 7 complete days in range the count is held back unless the week judges excess;
    // with 4 of 7 it is told either way, since 8 > 7.
    return week.judgesExcess() || isRoutineWorking();
}

QString RecapContext::nutritionInsight() const
{
    const Computation week = computation();
    const MacroTargets targets = macroTargets();
    // Rounded before it is compared, so that the choice of sentence agrees with the percentage the
    // user reads.
    const double protein = std::round(week.pp);
    const bool hasDays = !week.complete.isEmpty();

    // Here only too little protein is worth a word. Everything further down, with its praise and
    // its talk of carbs and fat, is skipped.
    if (week.low || tone() == Tone::safety) {
        return protein < targets.p
                   ? qtTrId("recap.nutrition.low").arg(percentText(protein), percentText(targets.p))
                   : QString();
    }
    if (protein < 15)
        return qtTrId("recap.nutrition.veryLow");
    // For a target of 25, 21 gets this advice and 22 doesn't.
    if (protein < targets.p - 3) {
        QStringList texts = {qtTrId("recap.nutrition.lever")
                                 .arg(QString::number(breakfastProteinGrams()), percentText(targets.p))};
        // highest() picks one of the complete days, so there has to be one. The day is named only
        // if it came within 2 points of the target, 23 for a target of 25; otherwise it would be
        // no example to follow.
        if (hasDays) {
            const IndexedDay best = highest(week.complete, proteinOf);
            if (best.d.pp >= targets.p - 2)
                texts.append(qtTrId("recap.nutrition.leverDay").arg(dayName(best.i)));
        }
        return sentences(texts);
    }
    // Both weeks are compared as rounded values, so the step of 4 can be seen in the text: 18 to
    // 22 is enough, 18 to 21 isn't. After a change of goal the weeks aren't compared.
    if (input.last && input.last->pp && !input.goalChanged && protein - std::round(*input.last->pp) >= 4)
        return qtTrId("recap.nutrition.improved")
            .arg(percentText(std::round(*input.last->pp)), percentText(protein));
    // For a target of 25 this begins at 29; 28 still goes on to the other nutrients.
    if (protein > targets.p + 3)
        return qtTrId("recap.nutrition.above").arg(percentText(targets.p), percentText(protein));
    const bool hasMoreCarbs = std::round(week.cp) > targets.c + 5;
    const bool hasMoreFat = week.fp > targets.f + 5;
    if (!week.judgesExcess() && (hasMoreCarbs || hasMoreFat)) // both ask for less of it
        return {};
    // When carbs and fat are both high, only the carbs are named.
    if (hasMoreCarbs)
        return qtTrId("recap.nutrition.carbs").arg(percentText(std::round(week.cp)), percentText(targets.c));
    if (hasMoreFat)
        return qtTrId("recap.nutrition.fat").arg(percentText(week.fp), percentText(targets.f));
    QStringList texts = {qtTrId("recap.nutrition.close")};
    if (hasDays)
        texts.append(qtTrId("recap.nutrition.closeDay").arg(dayName(highest(week.complete, proteinOf).i)));
    return sentences(texts);
}

// Sorts the active days by their meals and speaks of the worst group that isn't empty: days
// without a meal come before days with one. Days with two or more are in neither list.
QString RecapContext::mealsInsight() const
{
    const Computation week = computation();
    QList<int> empty;
    QList<int> single;
    for (const IndexedDay &day : week.active) {
        if (day.d.meals == 0)
            empty.append(day.i);
        else if (day.d.meals == 1)
            single.append(day.i);
    }
    if (!empty.isEmpty()) {
        const QString days = qtTrId("recap.meals.emptyDays").arg(dayList(empty));
        // Names the days and stops, without a hint on what to do about them.
        if (tone() == Tone::safety)
            return days;
        // all_of is also true for an empty list; the test above makes sure there is a day to
        // judge.
        const bool onlyWeekend =
            std::all_of(empty.begin(), empty.end(), [&](int day) { return isWeekend(day); });
        return sentences(
            {days, onlyWeekend ? qtTrId("recap.meals.emptyWeekend") : qtTrId("recap.meals.emptyReminder")});
    }
    if (!single.isEmpty()) {
        const QString text =
            single.size() == 1 ? qtTrId("recap.meals.oneMealDay") : qtTrId("recap.meals.oneMealDays");
        return sentence(text.arg(dayList(single)));
    }
    // Fewer than seven active days means that the week was not a whole one for this user.
    return week.active.size() == 7 ? qtTrId("recap.meals.everyDay") : qtTrId("recap.meals.sinceJoined");
}

// Compares the protein of the best meal with the week where that is possible, and otherwise says
// how the meal fits the goal.
QString RecapContext::topMealInsight() const
{
    if (!input.best)
        return {};
    const BestMeal &best = *input.best;
    const Computation week = computation();
    // Shares need some energy to be shares of. A meal without any goes straight to the last two
    // sentences.
    if (best.energy().sum() > 0) {
        const double share = best.energyShares().protein * 100;
        const QString shareText = percentText(std::round(share));
        // Users of kilojoules get wordings of their own, under separate ids, for the same share.
        const bool inKilojoules = energyUnit == MeasurementPreferences::EnergyUnit::Kilojoules;
        if (week.low || tone() == Tone::safety)
            return (inKilojoules ? qtTrId("recap.topMeal.low.energy") : qtTrId("recap.topMeal.low"))
                .arg(shareText);
        // The margin of 2 points is tested on unrounded values: for a week at 24, a meal at 26.4
        // is above and one at 26 isn't.
        if (week.hasMacros && share > week.pp + 2)
            return (inKilojoules ? qtTrId("recap.topMeal.above.energy") : qtTrId("recap.topMeal.above"))
                .arg(shareText, percentText(std::round(week.pp)));
    }
    // Lightness is praised only if the user wants to lose weight and isn't already losing it fast.
    // For an average goal of 1,800 kcal a third is 600, so 560 kcal is light and 610 isn't.
    const bool isForLightDays = week.judgesExcess() && wantsToLose() && !weightNow().isFastLoss();
    return isForLightDays && best.calories <= week.avgGoal / 3
               ? qtTrId("recap.topMeal.light").arg(energyText(best.calories))
               : qtTrId("recap.topMeal.main");
}

// Looks first for a link between active days and days in range, and falls back to naming the
// extremes.
QString RecapContext::burnedInsight() const
{
    const Computation week = computation();
    if (week.burnedDays.isEmpty() || tone() == Tone::safety)
        return {};

    // Split by energy burned, unlike week.active. Only complete days take part, because the range
    // is judged on them, and a day without a measurement goes to neither list.
    QList<IndexedDay> active;
    QList<IndexedDay> quiet;
    for (const IndexedDay &day : week.complete) {
        if (day.d.burned)
            (*day.d.burned >= activeDay ? active : quiet).append(day);
    }
    if (active.size() >= 2 && quiet.size() >= 2) {
        const int activeInRange = countInRange(active, week);
        const int quietInRange = countInRange(quiet, week);
        // Compares rates, since the groups differ in size; the cast to double avoids whole-number
        // division. 3 of 3 against 2 of 4 gives 1 - 0.5 = 0.5 and is told; 3 of 4 against 1 of 2
        // gives 0.25 and isn't.
        if (activeInRange / double(active.size()) - quietInRange / double(quiet.size()) >= 0.3) {
            return qtTrId("recap.burned.steadier")
                .arg(QString::number(activeInRange), QString::number(active.size()),
                     QString::number(quietInRange), QString::number(quiet.size()));
        }
    }

    // From here on all days with a measurement count, complete or not. The first test of the
    // method ensures there is one.
    const IndexedDay most = highest(week.burnedDays, burnedOf);
    const IndexedDay least = lowest(week.burnedDays, burnedOf);
    const auto activeDays = std::count_if(week.burnedDays.begin(), week.burnedDays.end(),
                                          [](const IndexedDay &day) { return burnedOf(day.d) >= activeDay; });
    // One quiet day is allowed: 2 of 3 are enough, or 6 of 7.
    if (week.burnedDays.size() >= 3 && activeDays >= week.burnedDays.size() - 1)
        return qtTrId("recap.burned.almostEveryDay").arg(dayName(most.i), energyText(burnedOf(most.d)));
    return sentence(qtTrId("recap.burned.mostAndLeast")
                        .arg(dayName(most.i), energyText(burnedOf(most.d)), dayName(least.i),
                             energyNumber(burnedOf(least.d))));
}

QString RecapContext::stepsInsight() const
{
    const Computation week = computation();
    if (week.stepDays.isEmpty() || tone() == Tone::safety)
        return {};
    const IndexedDay quiet = lowest(week.stepDays, stepsOf);
    const QString quietSteps = wholeNumberText(stepsOf(quiet.d));
    const double average = averageSteps();
    if (average < manySteps) {
        // To the nearest hundred: an average of 8,430 lacks 1,570, told as 1,600. At 9,960 the 40
        // missing steps round to 0, which the next test catches, so that nobody is told to walk 0
        // steps more.
        const double missing = std::round((manySteps - average) / 100) * 100;
        const QString minutes = QString::number(walkMinutes(average));
        if (missing < 100)
            return qtTrId("recap.steps.justBelow").arg(minutes, dayName(quiet.i), quietSteps);
        return qtTrId("recap.steps.below")
            .arg(wholeNumberText(missing), minutes, dayName(quiet.i), quietSteps);
    }
    // The average is high enough here, so the quietest day decides whether every measured day was.
    return stepsOf(quiet.d) < manySteps
               ? sentence(qtTrId("recap.steps.over").arg(dayName(quiet.i), quietSteps))
               : qtTrId("recap.steps.always");
}

// Cautions replace everything else; then come the goal of keeping the weight, a reached target,
// the latest change, and the trend over four weeks.
QString RecapContext::weightInsight() const
{
    const WeightNow weight = weightNow();
    if (!weight.isKnown())
        return {};
    const Computation week = computation();
    QStringList warnings = {weightCaution()};
    if (weight.isFastLoss())
        warnings.append(qtTrId("recap.weight.fast"));
    // weightCaution() may have nothing to say. An empty string left in the list would count as a
    // warning and hide the rest.
    warnings.removeAll(QString());
    if (!warnings.isEmpty())
        return sentences(warnings);

    // Drops the sign, so the sentence around it has to tell the direction.
    const auto text = [&](double kilograms) { return weightText(std::abs(kilograms), weightUnit); };
    const std::optional<double> fourWeeks = fourWeekChange(weight.history, weight.current);
    if (input.weight.goal == WeightGoal::maintain) {
        const double distance = weight.current.v - input.weight.target;
        if (!isTargetReached())
            return qtTrId("recap.weight.drift").arg(signedWeightText(distance, weightUnit));
        // Compares the texts, not the numbers: a distance too small to show counts as none.
        return text(distance) == text(0) ? qtTrId("recap.weight.holdingExactly")
                                         : qtTrId("recap.weight.holding").arg(text(distance));
    }

    const bool isLoss = input.weight.goal == WeightGoal::loss;
    const double target = input.weight.target;
    const double now = weight.current.v;
    if (isTargetReached()) {
        return sentences(
            {qtTrId("recap.weight.reached").arg(goalWeightText(target)), qtTrId("recap.weight.maintenance")});
    }
    const QString toGo = qtTrId("recap.weight.toGo").arg(text(now - target), goalWeightText(target));
    // Whether a change goes towards the goal: -0.3 does for a loss, +0.3 for any other goal that
    // gets here. No change at all never helps.
    const auto helps = [&](double change) { return isLoss ? change < 0 : change > 0; };
    const int weeks = weight.weeks();

    if (weight.delta && helps(*weight.delta)) {
        // Percent of the earlier weight per week: 0.6 kg from 75 kg is 0.8 %, and over 2 weeks 0.4
        // %. It reads previous unchecked, so a delta must come with a previous weigh-in.
        const double percent = std::abs(*weight.delta) / weight.previous->v * 100 / weight.exactWeeks();
        const QString pace = week.low || tone() == Tone::safety ? qtTrId("recap.weight.paceRegular")
                             : percent > 1                      ? qtTrId("recap.weight.paceFast")
                                                                : qtTrId("recap.weight.paceLasts");
        const QString change = weeks == 1 ? (isLoss ? qtTrId("recap.weight.down") : qtTrId("recap.weight.up"))
                                          : (isLoss ? qtTrId("recap.weight.downOver", weeks)
                                                    : qtTrId("recap.weight.upOver", weeks));
        return sentences({change.arg(text(*weight.delta), oneDecimal(percent), pace), toGo});
    }
    // The latest change didn't help, but four weeks did, by enough to show as 0.1.
    if (weight.delta && fourWeeks && helps(*fourWeeks) && std::abs(*fourWeeks) >= 0.05) {
        const bool isStable = std::abs(*weight.delta) < 0.05;
        // Only changes against the goal, or none, get this far, hence "up" for somebody who wants
        // to lose.
        const QString lately = isStable ? qtTrId("recap.weight.stable", weeks)
                               : isLoss ? qtTrId("recap.weight.upLately", weeks).arg(text(*weight.delta))
                                        : qtTrId("recap.weight.downLately", weeks).arg(text(*weight.delta));
        const QString trend = isLoss ? qtTrId("recap.weight.butDown") : qtTrId("recap.weight.butUp");
        return sentences({trend.arg(lately, text(*fourWeeks)), qtTrId("recap.weight.trendExplained")});
    }
    return sentences({toGo, qtTrId("recap.weight.trendMatters")});
}

// Goes from missing records through too little food to habits, and gives advice on excess only
// after these.
FocusItem RecapContext::koviTip() const
{
    const Computation week = computation();
    const Tone verdict = tone();
    const FocusItem threeMeals = {qtTrId("recap.focus.threeMeals"), qtTrId("recap.focus.threeMeals.detail")};
    if (verdict == Tone::incomplete)
        return {qtTrId("recap.tip.logEveryMeal"),
                qtTrId("recap.tip.logEveryMeal.detail").arg(energyText(week.avg))};
    if (verdict == Tone::safety) {
        return week.isBelowGoal() && !week.complete.isEmpty()
                   ? FocusItem{qtTrId("recap.tip.everyMeal"),
                               qtTrId("recap.tip.everyMeal.detail").arg(energyText(week.avg))}
                   : threeMeals;
    }
    // Days with no meal and with one are put together here, unlike in mealsInsight(). A single
    // such day isn't enough for a tip.
    QList<int> gaps;
    for (const IndexedDay &day : week.active) {
        if (day.d.meals <= 1)
            gaps.append(day.i);
    }
    if (gaps.size() >= 2) {
        return {qtTrId("recap.tip.gaps"), qtTrId("recap.tip.gaps.detail", int(week.complete.size()))
                                              .arg(QString::number(week.active.size()), dayList(gaps))};
    }
    // Losing fast without wanting to calls for regular meals; losing fast on purpose gets the
    // calmer advice below.
    if (!week.judgesExcess() || (verdict == Tone::rapid && !wantsToLose()))
        return threeMeals;
    if (verdict == Tone::rapid)
        return {qtTrId("recap.tip.rhythm"), qtTrId("recap.tip.rhythm.detail")};

    const WeekPattern pattern = weekPattern();
    const QString days = dayList(pattern.days);
    switch (pattern.kind) {
    case WeekPattern::overDays:
        return {qtTrId("recap.tip.overDays").arg(days), qtTrId("recap.tip.overDays.detail")};
    case WeekPattern::weekendGap:
        return {qtTrId("recap.tip.weekends"), qtTrId("recap.tip.weekends.detail")};
    case WeekPattern::oneHeavyDay:
        return {qtTrId("recap.tip.heavyDay").arg(days), qtTrId("recap.tip.heavyDay.detail").arg(days)};
    case WeekPattern::lightDays:
        return {qtTrId("recap.tip.lightDays"), sentence(qtTrId("recap.tip.lightDays.detail").arg(days))};
    case WeekPattern::steady:
    case WeekPattern::closerThanLastWeek:
    case WeekPattern::highDays:
    case WeekPattern::none:
        break;
    }
    const int complete = int(week.complete.size());
    return isRoutineWorking() ? FocusItem{qtTrId("recap.tip.working"),
                                          qtTrId("recap.tip.working.detail", week.within).arg(complete)}
                              : FocusItem{qtTrId("recap.tip.keepLogging"),
                                          qtTrId("recap.tip.keepLogging.detail", week.within).arg(complete)};
}

bool RecapContext::koviTipAsksForSomething() const
{
    // Recognizes the tip by its translated title. It holds as long as no other tip has the same
    // title and koviTip() keeps this one for a routine that works.
    return koviTip().title != qtTrId("recap.tip.working");
}

bool RecapContext::isRoutineWorking() const
{
    const Computation week = computation();
    // Strictly more than half, without a division: 3 of 5 is enough, 2 of 4 isn't, and a week
    // without complete days is false.
    return week.within * 2 > week.complete.size();
}

QString RecapContext::summaryHeadline() const
{
    const QString pattern = patternHeadline();
    // The pattern's headline wins over the general one, but only for the tones that call this.
    const auto otherwise = [&](const QString &text) { return pattern.isEmpty() ? text : pattern; };
    switch (tone()) {
    case Tone::great:
        if (hasArrived())
            return qtTrId("recap.headline.arrived");
        return otherwise(qtTrId("recap.headline.great"));
    case Tone::mixed: {
        const Computation week = computation();
        // With unlogged days the pattern is passed over.
        return week.logged.size() < week.active.size() ? qtTrId("recap.headline.consistent")
                                                       : otherwise(qtTrId("recap.headline.mixed"));
    }
    case Tone::tough:
        return qtTrId("recap.headline.tough");
    case Tone::incomplete:
        return qtTrId("recap.headline.incomplete");
    case Tone::safety:
        return qtTrId("recap.headline.safety");
    case Tone::rapid:
        return qtTrId("recap.headline.rapid");
    }
    // Every case above returns, so only a tone without a case would end here, with no headline.
    return {};
}
