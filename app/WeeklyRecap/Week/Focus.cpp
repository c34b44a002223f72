/*
 * Picks focus items for the coming week from the week's pattern, activity and protein.
 * usualFocus() is the way in: fast weight loss is handled first, then a tough week gets small
 * steps and other weeks get items computed from their numbers. The helpers build single items, and
 * the lists compare them by their texts to keep the same advice from appearing twice.
 */
#include "Sentences.h"

#include <algorithm>

// What a usual week suggests for the next one.
namespace WeeklyRecap {

namespace {

FocusItem vegetables()
{
    return {qtTrId("recap.focus.vegetables"), qtTrId("recap.focus.vegetables.detail")};
}

FocusItem shortWalk()
{
    return {qtTrId("recap.focus.walk").arg(10), qtTrId("recap.focus.walk.detail")};
}

// Turns the week's pattern into one item. Patterns that call for no change end in the user's
// routine if it works, or else in the advice to keep logging.
FocusItem patternItem(const RecapContext &recap, const Computation &week)
{
    const WeekPattern pattern = recap.weekPattern();
    switch (pattern.kind) {
    case WeekPattern::overDays:
    case WeekPattern::highDays: {
        QList<IndexedDay> days;
        // The pattern names days by their index in the week, so they are looked up among the
        // complete days before the one with the most energy is chosen.
        std::copy_if(week.complete.begin(), week.complete.end(), std::back_inserter(days),
                     [&](const IndexedDay &day) { return pattern.days.contains(day.i); });
        return {qtTrId("recap.focus.planDay").arg(recap.dayName(highest(days, kcalOf).i)),
                qtTrId("recap.focus.planDay.highest")};
    }
    case WeekPattern::weekendGap:
        return {qtTrId("recap.focus.weekendDinner"),
                qtTrId("recap.focus.weekendDinner.detail").arg(recap.energyText(pattern.kcal, 50))};
    case WeekPattern::oneHeavyDay:
        return {qtTrId("recap.focus.planDay").arg(recap.dayName(pattern.days.constFirst())),
                qtTrId("recap.focus.planDay.heavy")};
    case WeekPattern::lightDays:
        return snackOnLightDays(recap, pattern.days);
    case WeekPattern::steady:
    case WeekPattern::closerThanLastWeek:
    case WeekPattern::none:
        break;
    }
    return isRoutineWorking(recap, week) ? routine(recap, week) : keepLogging();
}

// Empty only when health data is refused; the caller then puts another item in its place.
std::optional<FocusItem> activityItem(const RecapContext &recap, const Computation &week)
{
    if (!week.health)
        return {};
    // Has to come before the average and before lowest(), which needs a day to choose from.
    if (week.stepDays.isEmpty())
        return shortWalk();
    const double steps = recap.averageSteps();
    if (steps >= 10000)
        return FocusItem{qtTrId("recap.focus.dailyWalks"), qtTrId("recap.focus.dailyWalks.detail")};
    // If the computed walk would take more than 30 minutes, the 10-minute one is suggested
    // instead.
    if (walkMinutes(steps) > 30)
        return shortWalk();
    return FocusItem{qtTrId("recap.focus.walk").arg(walkMinutes(steps)),
                     qtTrId("recap.focus.walk.gap").arg(recap.dayName(lowest(week.stepDays, stepsOf).i))};
}

QList<FocusItem> smallSteps(const RecapContext &recap, const Computation &week)
{
    QList<FocusItem> items = {patternItem(recap, week)};
    // A first step for who logs now and then. Who logs most days is past it.
    if (week.logged.size() < std::min<qsizetype>(week.active.size(), 5)) {
        // Advice to keep logging would clash with the first step added here. Another pattern item
        // stays and moves to second place.
        items.removeOne(keepLogging());
        items.prepend({qtTrId("recap.focus.logOneMeal"), qtTrId("recap.focus.logOneMeal.detail")});
    }
    if (week.health)
        items.append(shortWalk());
    items.append({vegetables(), logSnacks(recap)});
    // There are always three to take: the first item and the last two make three even without the
    // walk. What is cut off is the end of the list, so the order above is the priority.
    return items.first(3);
}

QList<FocusItem> computedFocus(const RecapContext &recap, const Computation &week)
{
    const FocusItem pattern = patternItem(recap, week);
    // Without health data vegetables stand in for activity. The last line checks for that and
    // offers logging snacks, so that vegetables aren't listed twice.
    const FocusItem activity = activityItem(recap, week).value_or(vegetables());
    if (const std::optional<FocusItem> protein = moreProtein(recap, week))
        return {pattern, *protein, activity};
    return {pattern, activity, activity == vegetables() ? logSnacks(recap) : vegetables()};
}

QList<FocusItem> slowDown()
{
    return {{qtTrId("recap.focus.steadyMeals"), qtTrId("recap.focus.steadyMeals.detail")},
            {qtTrId("recap.focus.weighIn"), qtTrId("recap.focus.weighIn.detail")},
            {qtTrId("recap.focus.breakfastProtein"), qtTrId("recap.focus.breakfastProtein.muscle")}};
}

} // namespace

QList<FocusItem> usualFocus(const RecapContext &recap, const Computation &week)
{
    // Comes before the tone, so even a tough week gets advice against losing too fast. Those who
    // want to lose are told to slow down, the others to eat more.
    if (recap.weightNow().isFastLoss())
        return recap.wantsToLose() ? slowDown() : eatMore(recap);
    return recap.tone() == Tone::tough ? smallSteps(recap, week) : computedFocus(recap, week);
}

} // namespace WeeklyRecap
