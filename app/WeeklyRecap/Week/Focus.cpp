#include "Phrases.h"

#include <algorithm>
#include <cmath>

using namespace WeeklyRecap;

// What the week suggests for the next one.
namespace {

FocusItem vegetables()
{
    return {qtTrId("recap.focus.vegetables"), qtTrId("recap.focus.vegetables.detail")};
}

FocusItem shortWalk()
{
    return {qtTrId("recap.focus.walk").arg(10), qtTrId("recap.focus.walk.detail")};
}

FocusItem threeMeals()
{
    return {qtTrId("recap.focus.threeMeals"), qtTrId("recap.focus.threeMeals.detail")};
}

FocusItem keepLogging()
{
    return {qtTrId("recap.focus.keepLogging"), qtTrId("recap.focus.keepLogging.detail")};
}

FocusItem logBreakfast(bool withPhoto)
{
    return {qtTrId("recap.focus.logBreakfast"),
            withPhoto ? qtTrId("recap.focus.logBreakfast.detail") : qtTrId("recap.focus.logBreakfast.words")};
}

FocusItem logSnacks(const QString &energy)
{
    return {qtTrId("recap.focus.logSnacks"), qtTrId("recap.focus.logSnacks.detail").arg(energy)};
}

} // namespace

WeekPattern RecapContext::weekPattern() const
{
    const Computation week = computation();
    const QList<IndexedDay> &days = week.complete;
    if (days.size() < 2)
        return {};

    const auto excess = [&](const IndexedDay &day) { return week.excess(day); };
    QList<IndexedDay> over;
    QList<IndexedDay> under;
    QList<IndexedDay> weekend;
    QList<IndexedDay> weekdays;
    for (const IndexedDay &day : days) {
        if (excess(day) > 0)
            over.append(day);
        else if (day.d.kcal < week.goals[day.i] * 0.9)
            under.append(day);
        (isWeekend(day.i) ? weekend : weekdays).append(day);
    }
    std::stable_sort(over.begin(), over.end(), [&](const IndexedDay &one, const IndexedDay &other) {
        return excess(one) > excess(other);
    });
    const auto [lightest, heaviest] =
        std::minmax_element(days.begin(), days.end(), [](const IndexedDay &one, const IndexedDay &other) {
            return one.d.kcal < other.d.kcal;
        });
    const double spread = heaviest->d.kcal - lightest->d.kcal;
    const double share = week.within / double(days.size());
    const double gap = meanKcal(weekend) - meanKcal(weekdays);

    if (week.baseTone == Tone::tough && over.size() >= 2) {
        double extra = 0;
        for (const IndexedDay &day : days)
            extra += std::max(day.d.kcal - week.goals[day.i], 0.0);
        const double theirs = over[0].d.kcal - week.goals[over[0].i] + over[1].d.kcal - week.goals[over[1].i];
        return {week.avg > week.avgGoal && theirs > extra / 2 ? WeekPattern::overDays : WeekPattern::highDays,
                {std::min(over[0].i, over[1].i), std::max(over[0].i, over[1].i)},
                excess(over[0]) + excess(over[1])};
    }
    if (under.size() >= 2)
        return {WeekPattern::lightDays, indices(under)};
    const bool isWeekendOver =
        std::any_of(over.begin(), over.end(), [&](const IndexedDay &day) { return isWeekend(day.i); });
    if (isWeekendOver && weekdays.size() >= 2 && gap >= 250)
        return {WeekPattern::weekendGap, {}, gap};
    if (over.size() == 1 && share >= 0.6)
        return {WeekPattern::oneHeavyDay, {over[0].i}, over[0].d.kcal};
    if (spread < 450 && share >= 0.7)
        return {WeekPattern::steady, {}, spread};
    if (input.last && input.last->kcal && !input.goalChanged &&
        (week.judgesExcess() || *input.last->kcal < week.avg)) {
        const double closer = std::abs(*input.last->kcal - week.avgGoal) - std::abs(week.avg - week.avgGoal);
        if (closer >= 100)
            return {WeekPattern::closerThanLastWeek, {}, closer};
    }
    return {};
}

QString RecapContext::patternHeadline() const
{
    const WeekPattern pattern = weekPattern();
    switch (pattern.kind) {
    case WeekPattern::overDays:
        return sentence(qtTrId("recap.headline.overDays").arg(dayList(pattern.days)));
    case WeekPattern::weekendGap:
        return qtTrId("recap.headline.weekendGap");
    case WeekPattern::oneHeavyDay:
        return qtTrId("recap.headline.oneHeavyDay").arg(dayName(pattern.days.constFirst()));
    case WeekPattern::lightDays: {
        const Computation week = computation();
        const bool mayBeUnlogged = !week.lessWouldHarm && pattern.days.size() * 2 <= week.complete.size();
        return mayBeUnlogged ? qtTrId("recap.headline.lightDays") : qtTrId("recap.focus.lightDays");
    }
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

int RecapContext::breakfastProteinGrams() const
{
    const Computation week = computation();
    const double missing = macroTargets().p - std::round(week.pp);
    return std::max(int(std::round(week.avg * missing / 100 / kilocaloriesInAGram.protein / 5)) * 5, 5);
}

double RecapContext::averageSteps() const
{
    const Computation week = computation();
    double sum = 0;
    for (const IndexedDay &day : week.stepDays)
        sum += stepsOf(day.d);
    return week.stepDays.isEmpty() ? 0 : sum / double(week.stepDays.size());
}

QList<FocusItem> RecapContext::nextFocus() const
{
    const Computation week = computation();
    const Tone weekTone = tone();
    if (weekTone == Tone::safety || (weekTone != Tone::incomplete && isToldToEat(week)))
        return eatMore();
    switch (weekTone) {
    case Tone::great:
    case Tone::mixed: {
        const std::array<FocusItem, 3> items = computedFocus();
        return {items.begin(), items.end()};
    }
    case Tone::tough:
        return smallSteps(week);
    case Tone::incomplete:
        return {{qtTrId("recap.focus.logDinner"), qtTrId("recap.focus.logDinner.detail")},
                input.understandsPhotos
                    ? FocusItem{qtTrId("recap.focus.eatingPhoto"), qtTrId("recap.focus.eatingPhoto.detail")}
                    : logBreakfast(false),
                logSnacks(energyText(300, 50))};
    case Tone::safety:
        break;
    case Tone::rapid:
        return {wantsToLose()
                    ? FocusItem{qtTrId("recap.focus.steadyMeals"), qtTrId("recap.focus.steadyMeals.detail")}
                    : threeMeals(),
                {qtTrId("recap.focus.weighIn"), qtTrId("recap.focus.weighIn.detail")},
                {qtTrId("recap.focus.breakfastProtein"), qtTrId("recap.focus.breakfastProtein.muscle")}};
    }
    return {};
}

bool RecapContext::isToldToEat(const Computation &week) const
{
    const WeightNow now = weightNow();
    if (wantsToLose())
        return false;
    const double below = now.isKnown() ? targetOf(input.weight).end() - now.current.v : 0;
    if (now.isFastLoss())
        return below > 0;
    if (!week.isBelowGoal())
        return false;
    if (input.weight.goal == WeightGoal::gain)
        return !isTargetReached();
    return below > TargetWeight::tolerance && !input.weight.body.isHeavy(now.current.v);
}

QList<FocusItem> RecapContext::eatMore() const
{
    return {{qtTrId("recap.focus.snack"), qtTrId("recap.focus.snack.detail").arg(energyText(250, 50))},
            threeMeals(),
            {qtTrId("recap.focus.breakfastProtein"), qtTrId("recap.focus.breakfastProtein.target")}};
}

QList<FocusItem> RecapContext::smallSteps(const Computation &week) const
{
    QList<FocusItem> items = {patternItem(week)};
    // A first step for who logs now and then. Who logs most days is past it.
    if (week.logged.size() < std::min<qsizetype>(week.active.size(), 5)) {
        items.removeOne(keepLogging());
        items.prepend({qtTrId("recap.focus.logOneMeal"), qtTrId("recap.focus.logOneMeal.detail")});
    }
    if (week.health)
        items.append(shortWalk());
    items.append({vegetables(), logSnacks(energyText(300, 50))});
    return items.first(3);
}

QList<FocusItem> RecapContext::starterTips() const
{
    const bool canConnect = input.noHealth && input.canConnectHealth;
    return {logBreakfast(input.understandsPhotos),
            {qtTrId("recap.focus.reminder"), qtTrId("recap.focus.reminder.detail")},
            canConnect
                ? FocusItem{qtTrId("recap.focus.connectHealth"), qtTrId("recap.focus.connectHealth.detail")}
            : input.understandsPhotos
                ? FocusItem{qtTrId("recap.focus.dinnerPhoto"), qtTrId("recap.focus.dinnerPhoto.detail")}
                : logSnacks(energyText(300, 50))};
}

std::array<FocusItem, 3> RecapContext::computedFocus() const
{
    const Computation week = computation();
    const FocusItem pattern = patternItem(week);
    // A lighter dinner isn't for everybody.
    const FocusItem dinner = week.lessWouldHarm ? threeMeals() : vegetables();
    const FocusItem activity = activityItem(week).value_or(dinner);
    if (const std::optional<FocusItem> protein = proteinItem(week))
        return {pattern, *protein, activity};
    return {pattern, activity, activity == dinner ? logSnacks(energyText(300, 50)) : dinner};
}

FocusItem RecapContext::patternItem(const Computation &week) const
{
    const WeekPattern pattern = weekPattern();
    switch (pattern.kind) {
    case WeekPattern::overDays:
    case WeekPattern::highDays: {
        QList<IndexedDay> days;
        std::copy_if(week.complete.begin(), week.complete.end(), std::back_inserter(days),
                     [&](const IndexedDay &day) { return pattern.days.contains(day.i); });
        return {qtTrId("recap.focus.planDay").arg(dayName(highest(days, kcalOf).i)),
                qtTrId("recap.focus.planDay.highest")};
    }
    case WeekPattern::weekendGap:
        return {qtTrId("recap.focus.weekendDinner"),
                qtTrId("recap.focus.weekendDinner.detail").arg(energyText(pattern.kcal, 50))};
    case WeekPattern::oneHeavyDay:
        return {qtTrId("recap.focus.planDay").arg(dayName(pattern.days.constFirst())),
                qtTrId("recap.focus.planDay.heavy")};
    case WeekPattern::lightDays:
        return {
            qtTrId("recap.focus.lightDays"),
            sentence(qtTrId("recap.focus.lightDays.detail").arg(dayList(pattern.days), energyText(250, 50)))};
    case WeekPattern::steady:
    case WeekPattern::closerThanLastWeek:
    case WeekPattern::none:
        break;
    }
    if (!isRoutineWorking())
        return keepLogging();
    return {qtTrId("recap.focus.routine"),
            qtTrId("recap.focus.routine.detail").arg(dayName(lowest(week.complete, kcalOf).i))};
}

std::optional<FocusItem> RecapContext::proteinItem(const Computation &week) const
{
    if (!week.hasMacros)
        return {};
    const double share = std::round(week.pp);
    const double target = macroTargets().p;
    if (share < target - 3) {
        const QString detail = breakfastProteinGrams() > breakfastBrings
                                   ? qtTrId("recap.focus.addProtein.closer")
                                   : qtTrId("recap.focus.addProtein.detail");
        return FocusItem{
            qtTrId("recap.focus.addProtein").arg(std::min(breakfastProteinGrams(), breakfastBrings)),
            detail.arg(percentText(target))};
    }
    return FocusItem{
        qtTrId("recap.focus.repeatProtein"),
        sentence(
            qtTrId("recap.focus.repeatProtein.detail").arg(dayName(highest(week.complete, proteinOf).i)))};
}

std::optional<FocusItem> RecapContext::activityItem(const Computation &week) const
{
    if (!week.health)
        return {};
    if (week.stepDays.isEmpty())
        return shortWalk();
    const double steps = averageSteps();
    if (steps >= 10000)
        return FocusItem{qtTrId("recap.focus.dailyWalks"), qtTrId("recap.focus.dailyWalks.detail")};
    if (walkMinutes(steps) > 30)
        return shortWalk();
    return FocusItem{qtTrId("recap.focus.walk").arg(walkMinutes(steps)),
                     qtTrId("recap.focus.walk.gap").arg(dayName(lowest(week.stepDays, stepsOf).i))};
}
