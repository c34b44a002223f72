/*
 * Writes the whole set of texts for the usual reader, who may be told of days with too much, of
 * movement and of success. usualWords() is the way in: it finds the headline of the week's pattern
 * and the tip first, then has one function for each subject fill its part. These functions only
 * read the context and the computation, and their checks run from the most important to the
 * fallback, so moving one changes what is said. Title and focus title aren't set here;
 * RecapContext::words() adds them and may replace the headline.
 */
#include "Sentences.h"

#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

// What a recap says to everybody whom nothing of it could harm. Of several things that are true, the first is
// said.
namespace WeeklyRecap {

namespace {

constexpr double activeDay = 600; // kcal burned
constexpr double manySteps = 10000;

int countInRange(const QList<IndexedDay> &days, const Computation &week)
{
    return int(
        std::count_if(days.begin(), days.end(), [&](const IndexedDay &day) { return week.isInRange(day); }));
}

// What the pattern's energy means depends on its kind, and so does its rounding: extras, gaps and
// spreads go in steps of 50, getting closer in steps of 10, and the energy of one day is exact.
// Kinds without a sentence of their own fall back to the days in range.
QString caloriesInsight(const RecapContext &recap, const Computation &week)
{
    const WeekPattern pattern = recap.weekPattern();
    switch (pattern.kind) {
    case WeekPattern::overDays:
        return qtTrId("recap.calories.overDays")
            .arg(recap.dayList(pattern.days), recap.energyText(pattern.kcal, 50));
    case WeekPattern::weekendGap:
        return qtTrId("recap.calories.weekendGap").arg(recap.energyText(pattern.kcal, 50));
    case WeekPattern::oneHeavyDay:
        // constFirst() needs a list that isn't empty, so weekPattern() must always name the day
        // along with this kind. patternHeadline() depends on that, too.
        return sentence(qtTrId("recap.calories.oneHeavyDay")
                            .arg(recap.dayName(pattern.days.constFirst()), recap.energyText(pattern.kcal)));
    case WeekPattern::lightDays:
        return logLightDays(recap, pattern.days);
    case WeekPattern::steady:
        return qtTrId("recap.calories.steady").arg(recap.energyText(pattern.kcal, 50));
    case WeekPattern::closerThanLastWeek:
        return qtTrId("recap.calories.closer").arg(recap.energyText(pattern.kcal, 10));
    // Listed instead of a default, so that a compiler can warn when a new kind is missing here.
    case WeekPattern::highDays:
    case WeekPattern::none:
        break;
    }
    return daysInRange(week);
}

// Protein is judged first, and carbs and fat only once it is fine. With a protein target of 25 %,
// a rounded share below 22 asks for more, one above 28 is told as above, and what lies between can
// still be close.
QString nutritionInsight(const RecapContext &recap, const Computation &week)
{
    const MacroTargets targets = recap.macroTargets();
    const double protein = std::round(week.pp);
    const bool hasDays = !week.complete.isEmpty();

    // An absolute limit, whatever the target is. It must come before the comparison, which would
    // otherwise give such a week the usual advice about breakfast.
    if (protein < 15)
        return qtTrId("recap.nutrition.veryLow");
    if (protein < targets.p - 3) {
        QStringList texts = {
            qtTrId("recap.nutrition.lever")
                .arg(QString::number(breakfastProteinGrams(recap, week)), percentText(targets.p))};
        if (hasDays) {
            const IndexedDay best = highest(week.complete, proteinOf);
            // The best day is held up as an example only if it came within 2 points of the target:
            // at 25 %, a day with 23 % is named. If even the best one was lower, the advice stands
            // alone.
            if (best.d.pp >= targets.p - 2)
                texts.append(qtTrId("recap.nutrition.leverDay").arg(recap.dayName(best.i)));
        }
        return sentences(texts);
    }
    // A rise of at least 4 points since last week goes before "above", so going from 20 % to 30 %
    // is told as an improvement. After a change of goal the two weeks aren't compared.
    if (recap.input.last && recap.input.last->pp && !recap.input.goalChanged &&
        protein - std::round(*recap.input.last->pp) >= 4)
        return qtTrId("recap.nutrition.improved")
            .arg(percentText(std::round(*recap.input.last->pp)), percentText(protein));
    if (protein > targets.p + 3)
        return qtTrId("recap.nutrition.above").arg(percentText(targets.p), percentText(protein));
    if (std::round(week.cp) > targets.c + 5)
        return qtTrId("recap.nutrition.carbs").arg(percentText(std::round(week.cp)), percentText(targets.c));
    if (week.fp > targets.f + 5)
        return qtTrId("recap.nutrition.fat").arg(percentText(week.fp), percentText(targets.f));
    // The week can be close to its targets without a day to name, and highest() needs at least
    // one.
    QStringList texts = {qtTrId("recap.nutrition.close")};
    if (hasDays)
        texts.append(
            qtTrId("recap.nutrition.closeDay").arg(recap.dayName(highest(week.complete, proteinOf).i)));
    return sentences(texts);
}

QString topMealInsight(const RecapContext &recap, const Computation &week)
{
    if (!recap.input.best)
        return {};
    const BestMeal &best = *recap.input.best;
    // Shares mean nothing for a meal without energy; such a meal goes on to the texts below, which
    // don't mention them.
    if (best.energy().sum() > 0) {
        const double share = best.energyShares().protein * 100;
        const bool inKilojoules = recap.energyUnit == MeasurementPreferences::EnergyUnit::Kilojoules;
        // The meal must beat the week by more than 2 points: 30 % beside 24 % is worth telling, 25
        // % isn't. The shares are compared before rounding and rounded only for the text.
        if (week.hasMacros && share > week.pp + 2)
            return (inKilojoules ? qtTrId("recap.topMeal.above.energy") : qtTrId("recap.topMeal.above"))
                .arg(percentText(std::round(share)), percentText(std::round(week.pp)));
    }
    // Praise for a light meal is only for somebody who still wants to lose weight and doesn't lose
    // it too fast. Light means at most a third of the average goal: 600 kcal of 1,800.
    const bool isForLightDays = recap.wantsToLose() && !recap.weightNow().isFastLoss();
    return isForLightDays && best.calories <= week.avgGoal / 3
               ? qtTrId("recap.topMeal.light").arg(recap.energyText(best.calories))
               : qtTrId("recap.topMeal.main");
}

// Goes from cautions to keeping the weight, a reached target, the latest change, the trend of four
// weeks and at last the distance to go. The first that fits ends it.
QString weightInsight(const RecapContext &recap)
{
    const WeightNow weight = recap.weightNow();
    const WeightInfo &wanted = recap.input.weight;
    const QString news = weightNews(recap);
    // With a caution, nothing may follow that sounds like praise. Without a known weight,
    // everything below would compute with an empty one.
    if (!weight.isKnown() || !weightCautions(recap).isEmpty())
        return news;
    if (wanted.goal == WeightGoal::maintain) {
        // The hint on how to get back is left out when the user's own energy target leads away
        // from the weight, as the news already names that target.
        if (!recap.isTargetReached())
            return recap.ownTargetLeadsAway() ? news : sentences({news, qtTrId("recap.weight.drift.lever")});
        const QString distance = weightText(std::abs(weight.current.v - wanted.target), recap.weightUnit);
        // Compares the texts, not the numbers, so a distance that would be shown as zero in the
        // user's unit counts as none.
        return distance == weightText(0, recap.weightUnit) ? qtTrId("recap.weight.holdingExactly")
                                                           : qtTrId("recap.weight.holding").arg(distance);
    }
    // Cautions and keeping the weight were dealt with above, so this can only be the news of a
    // reached target.
    if (!news.isEmpty())
        return news;
    // weeklyPercent() has no sign. A loss that is too fast was already stopped by the cautions, so
    // what is called fast here is a gain.
    const QString pace =
        weight.weeklyPercent() > 1 ? qtTrId("recap.weight.paceFast") : qtTrId("recap.weight.paceLasts");
    const QString change = weightChange(recap, pace);
    if (!change.isEmpty())
        return sentences({change, weightToGo(recap)});

    const bool isLoss = wanted.goal == WeightGoal::loss;
    const std::optional<double> fourWeeks = fourWeekChange(weight.history, weight.current);
    // Reached when the latest change is zero or went the wrong way. If four weeks still moved
    // towards the goal, that is the better news: somebody losing who is up 0.4 kg lately but down
    // 1.2 kg in four weeks reads both. 0.05 kg is half of the smallest step in which changes are
    // given.
    if (weight.delta && fourWeeks && (isLoss ? *fourWeeks <= -0.05 : *fourWeeks >= 0.05)) {
        const auto text = [&](double kilograms) { return weightText(std::abs(kilograms), recap.weightUnit); };
        const int weeks = weight.weeks();
        const bool isStable = std::abs(*weight.delta) < 0.05;
        const QString lately = isStable ? qtTrId("recap.weight.stable", weeks)
                               : isLoss ? qtTrId("recap.weight.upLately", weeks).arg(text(*weight.delta))
                                        : qtTrId("recap.weight.downLately", weeks).arg(text(*weight.delta));
        const QString trend = isLoss ? qtTrId("recap.weight.butDown") : qtTrId("recap.weight.butUp");
        return sentences({trend.arg(lately, text(*fourWeeks)), qtTrId("recap.weight.trendExplained")});
    }
    return sentences({weightToGo(recap), qtTrId("recap.weight.trendMatters")});
}

// Empty for a pattern that has no headline. headline() and RecapContext::words() test for that and
// put another text in its place.
QString patternHeadline(const RecapContext &recap, const Computation &week)
{
    const WeekPattern pattern = recap.weekPattern();
    switch (pattern.kind) {
    case WeekPattern::overDays:
        return sentence(qtTrId("recap.headline.overDays").arg(recap.dayList(pattern.days)));
    case WeekPattern::weekendGap:
        return qtTrId("recap.headline.weekendGap");
    case WeekPattern::oneHeavyDay:
        return qtTrId("recap.headline.oneHeavyDay").arg(recap.dayName(pattern.days.constFirst()));
    case WeekPattern::lightDays: // a few may not have been logged
        // If at most half of the complete days were light, as 2 of 5, the headline speaks of them
        // as such. With 3 of 5 it uses the title of the suggestion instead.
        return pattern.days.size() * 2 <= week.complete.size() ? qtTrId("recap.headline.lightDays")
                                                               : qtTrId("recap.focus.lightDays");
    case WeekPattern::steady:
        return qtTrId("recap.headline.steady");
    case WeekPattern::closerThanLastWeek:
        return qtTrId("recap.headline.closer");
    case WeekPattern::highDays:
    case WeekPattern::none:
        break;
    }
    return {};
}

// Picks one tip: gaps in the log first, then a loss that is too fast, then the pattern, and last
// whether the routine works.
FocusItem koviTip(const RecapContext &recap, const Computation &week)
{
    if (const std::optional<FocusItem> gaps = closeGaps(recap, week))
        return *gaps;
    // Stands before the pattern so that nobody who loses too fast gets a tip about days with too
    // much.
    if (recap.weightNow().isFastLoss()) {
        return recap.wantsToLose() ? FocusItem{qtTrId("recap.tip.rhythm"), qtTrId("recap.tip.rhythm.detail")}
                                   : threeMeals();
    }

    const WeekPattern pattern = recap.weekPattern();
    const QString days = recap.dayList(pattern.days);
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
    // usualWords() recognizes the first of these by its title, so the id has to be the same in
    // both places.
    return isRoutineWorking(recap, week)
               ? FocusItem{qtTrId("recap.tip.working"),
                           qtTrId("recap.tip.working.detail", week.within).arg(complete)}
               : FocusItem{qtTrId("recap.tip.keepLogging"),
                           qtTrId("recap.tip.keepLogging.detail", week.within).arg(complete)};
}

// Offers to connect health data only if it is missing and can be connected; otherwise the third
// tip is about logging, by photo where photos are understood.
FocusItem connectOrLog(const RecapContext &recap)
{
    if (recap.input.noHealth && recap.input.canConnectHealth)
        return {qtTrId("recap.focus.connectHealth"), qtTrId("recap.focus.connectHealth.detail")};
    return recap.input.understandsPhotos
               ? FocusItem{qtTrId("recap.focus.dinnerPhoto"), qtTrId("recap.focus.dinnerPhoto.detail")}
               : logSnacks(recap);
}

QString headline(const RecapContext &recap, const Computation &week, const QString &pattern)
{
    switch (recap.tone()) {
    case Tone::great:
        return pattern.isEmpty() ? qtTrId("recap.headline.great") : pattern;
    case Tone::mixed:
        // Days without any log are the first thing to mention in a mixed week, even if a pattern
        // was found.
        if (week.logged.size() < week.active.size())
            return qtTrId("recap.headline.consistent");
        return pattern.isEmpty() ? qtTrId("recap.headline.mixed") : pattern;
    // Tone::rapid ends up here as well, but RecapContext::words() replaces its headline
    // afterwards.
    default:
        return qtTrId("recap.headline.tough");
    }
}

QString burnedInsight(const RecapContext &recap, const Computation &week)
{
    if (week.burnedDays.isEmpty())
        return {};

    QList<IndexedDay> active;
    QList<IndexedDay> quiet;
    // Only complete days can show whether eating was in range. Those without a value for burned
    // energy go into neither group.
    for (const IndexedDay &day : week.complete) {
        if (day.d.burned)
            (*day.d.burned >= activeDay ? active : quiet).append(day);
    }
    // Two days on each side are the least for a comparison. The shares must differ by 0.3: 3 of 3
    // active days in range against 2 of 3 quiet ones is 0.33 and is told, 4 of 5 against 3 of 4 is
    // not.
    if (active.size() >= 2 && quiet.size() >= 2) {
        const int activeInRange = countInRange(active, week);
        const int quietInRange = countInRange(quiet, week);
        if (activeInRange / double(active.size()) - quietInRange / double(quiet.size()) >= 0.3) {
            return qtTrId("recap.burned.steadier")
                .arg(QString::number(activeInRange), QString::number(active.size()),
                     QString::number(quietInRange), QString::number(quiet.size()));
        }
    }

    const IndexedDay most = highest(week.burnedDays, burnedOf);
    const IndexedDay least = lowest(week.burnedDays, burnedOf);
    const auto activeDays = std::count_if(week.burnedDays.begin(), week.burnedDays.end(),
                                          [](const IndexedDay &day) { return burnedOf(day.d) >= activeDay; });
    // One quieter day is allowed: 2 of 3 or 5 of 6 days with at least 600 kcal are enough. With
    // fewer than three days, "almost every day" would say too much.
    if (week.burnedDays.size() >= 3 && activeDays >= week.burnedDays.size() - 1)
        return qtTrId("recap.burned.almostEveryDay")
            .arg(recap.dayName(most.i), recap.energyText(burnedOf(most.d)));
    if (!week.isActiveEveryDay()) // the quietest would be any of the others
        return {};
    return sentence(qtTrId("recap.burned.mostAndLeast")
                        .arg(recap.dayName(most.i), recap.energyText(burnedOf(most.d)),
                             recap.dayName(least.i), recap.energyNumber(burnedOf(least.d))));
}

QString stepsInsight(const RecapContext &recap, const Computation &week)
{
    if (week.stepDays.isEmpty())
        return {};
    const IndexedDay quiet = lowest(week.stepDays, stepsOf);
    const QString quietSteps = wholeNumberText(stepsOf(quiet.d));
    const double average = recap.averageSteps();
    // An average of exactly 10,000 counts as reached. The quietest day is named in each case but
    // one, when even that day reached the number.
    if (average < manySteps) {
        const double missing = std::round((manySteps - average) / 100) * 100;
        const QString minutes = QString::number(walkMinutes(average));
        // What is missing was rounded to hundreds, so an average of 9,970 gives 0 and must not be
        // told as a number. 8,640 gives 1,400.
        if (missing < 100)
            return qtTrId("recap.steps.justBelow").arg(minutes, recap.dayName(quiet.i), quietSteps);
        return qtTrId("recap.steps.below")
            .arg(wholeNumberText(missing), minutes, recap.dayName(quiet.i), quietSteps);
    }
    return stepsOf(quiet.d) < manySteps
               ? sentence(qtTrId("recap.steps.over").arg(recap.dayName(quiet.i), quietSteps))
               : qtTrId("recap.steps.always");
}

} // namespace

QString mealsInsight(const RecapContext &recap, const Computation &week)
{
    const QList<int> empty = daysWithMeals(week, 0, 0);
    if (empty.isEmpty())
        return mealsCounted(recap, week);
    // The list can't be empty here; all_of() would be true for an empty one and speak of a weekend
    // without reason.
    const bool onlyWeekend =
        std::all_of(empty.begin(), empty.end(), [&](int day) { return recap.isWeekend(day); });
    return sentences({mealsCounted(recap, week), onlyWeekend ? qtTrId("recap.meals.emptyWeekend")
                                                             : qtTrId("recap.meals.emptyReminder")});
}

Words usualWords(const RecapContext &recap, const Computation &week)
{
    // Found once and used twice, as the headline and for the mentor, so that both say the same.
    const QString pattern = patternHeadline(recap, week);
    const FocusItem tip = koviTip(recap, week);
    // Gaps decide the tip in koviTip(), so the evidence asks for them as well and then counts
    // complete days instead of days in range. For Tone::rapid the mentor's text stays empty, and
    // RecapContext::words() fills it with the headline for that tone; the pattern might speak of
    // days with too much. Designated initializers must keep the order in which Words declares its
    // members.
    return {.meals = mealsInsight(recap, week),
            .topMeal = topMealInsight(recap, week),
            .calories = caloriesInsight(recap, week),
            .range = rangeLine(week),
            .nutrition = nutritionInsight(recap, week),
            .burned = burnedInsight(recap, week),
            .steps = stepsInsight(recap, week),
            .weight = weightInsight(recap),
            .recommendsMoving = true,
            .praisesWeight = true,
            .headline = headline(recap, week, pattern),
            .focus = usualFocus(recap, week),
            .tips = {logBreakfast(recap), remindMe(), connectOrLog(recap)},
            .mentor = recap.tone() == Tone::rapid ? QString() : pattern,
            .evidence = closeGaps(recap, week) ? daysComplete(week) : rangeLine(week),
            .tip = tip,
            .asksForSomething = tip.title != qtTrId("recap.tip.working")};
}

} // namespace WeeklyRecap
