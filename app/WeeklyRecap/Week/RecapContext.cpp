/*
 * Works out what the recap says about the week: its pages, the pattern in the days' calories, the
 * state of the weight and the advice. The methods keep no results. They build the computation or
 * the weight history again from the input and from what was answered or weighed in the recap, so a
 * new weigh-in counts at once. weightNow() is the base of the weight questions, and its history
 * also goes into computation(), from which the pages, the pattern and the steps start.
 */
#include "Phrases.h"

#include <algorithm>
#include <cmath>

using namespace WeeklyRecap;

int WeightNow::weeks() const
{
    return std::max(int(std::lround(exactWeeks())), 1);
}

double WeightNow::exactWeeks() const
{
    // Here t counts days, so 10 days make about 1.43 weeks. Without an earlier weight the result
    // is 1.
    return previous ? (current.t - previous->t) / 7.0 : 1;
}

double WeightNow::weeklyPercent() const
{
    // The size of the change without its sign, which isFastLoss() checks itself. From 80 to 79.2
    // in 14 days is 1 % in two weeks, so 0.5.
    return previous && delta ? std::abs(*delta) / previous->v * 100 / exactWeeks() : 0;
}

bool WeightNow::isFastLoss() const
{
    // A loss of exactly 1 % isn't fast, also where 0.8 / 80 comes out a little higher.
    return delta && *delta < 0 && weeklyPercent() > 1 + 1e-7;
}

Computation RecapContext::computation() const
{
    return {input, weightNow().history, input.weight.hidden || !showWeightInRecap};
}

QList<ScreenKind> RecapContext::screens(bool archive) const
{
    using enum ScreenKind;
    const Computation week = computation();
    if (week.type == RecapType::none)
        return {};
    if (week.type == RecapType::starter)
        return {starterIntro, starterTip};

    const QList<ScreenKind> order =
        nav == RecapNav::story
            ? QList{meals, calories, nutrition, topMeal, burned, steps, weightLog, weightTrend, kovi}
            : QList{meals, topMeal, calories, nutrition, burned, steps, weightLog, weightTrend, kovi};
    const qsizetype points = input.weight.history.size();
    // Only stored points are counted here; a weight logged in the recap is enough by itself.
    // Swiping needs two points, otherwise one will do.
    const bool hasTrend = weightLogged || points > (nav == RecapNav::swipe ? 1 : 0);
    QList<ScreenKind> pages = {intro};
    for (ScreenKind kind : order) {
        if (week.show[kind].on && !(kind == weightLog && archive) && !(kind == weightTrend && !hasTrend))
            pages.append(kind);
    }
    pages.append(summary);
    return pages;
}

WeekPattern RecapContext::weekPattern() const
{
    // The rules below are tried from top to bottom and the first that fits wins, so their order
    // decides between patterns that hold together. No fit, or fewer than two complete days, gives
    // an empty pattern.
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
        else if (week.isLight(day))
            under.append(day);
        (isWeekend(day.i) ? weekend : weekdays).append(day);
    }
    // Stable, so that days equally far over keep their order from the list.
    std::stable_sort(over.begin(), over.end(), [&](const IndexedDay &one, const IndexedDay &other) {
        return excess(one) > excess(other);
    });
    const auto [lightest, heaviest] =
        std::minmax_element(days.begin(), days.end(), [](const IndexedDay &one, const IndexedDay &other) {
            return one.d.kcal < other.d.kcal;
        });
    const double spread = heaviest->d.kcal - lightest->d.kcal;
    const double share = week.within / double(days.size());
    // An empty side has a mean of 0, which makes the gap meaningless. The weekend rule below
    // therefore also asks for two weekdays and a weekend day that is over.
    const double gap = meanKcal(weekend) - meanKcal(weekdays);

    if (week.baseTone == Tone::tough && over.size() >= 2) {
        double extra = 0;
        for (const IndexedDay &day : days)
            extra += std::max(day.d.kcal - week.goals[day.i], 0.0);
        // Two days explain the week if they make up more than half of all that was eaten above the
        // daily goals: with 600, 400, 300 and 200 kcal over, 1,000 is more than 750. If not, or if
        // the average is within its goal, they are just high days.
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
    if (input.last && input.last->kcal && !input.goalChanged) {
        // Both averages are held against this week's goal, so a changed goal rules the comparison
        // out. With a goal of 2,000, an average of 2,400 last week and 2,150 now is 250 closer.
        const double closer = std::abs(*input.last->kcal - week.avgGoal) - std::abs(week.avg - week.avgGoal);
        if (closer >= 100)
            return {WeekPattern::closerThanLastWeek, {}, closer};
    }
    return {};
}

double RecapContext::averageSteps() const
{
    const Computation week = computation();
    double sum = 0;
    for (const IndexedDay &day : week.stepDays)
        sum += stepsOf(day.d);
    // Divided by the days in stepDays alone, so the other days don't pull the average down.
    return week.stepDays.isEmpty() ? 0 : sum / double(week.stepDays.size());
}

WeightNow RecapContext::weightNow() const
{
    WeightNow now{input.weight.history, {}};
    if (weightLogged) {
        // Read anew on the day of the weigh-in, the history ends with it already.
        if (!now.history.isEmpty() && now.history.constLast().t >= 0)
            now.history.removeLast();
        // The stored point is taken unless it is older than the weigh-in; otherwise a point is
        // made from the weight that was entered.
        const std::optional<WeightPoint> &after = input.weight.after;
        now.history.append(after && after->t >= weighedAfter ? *after
                                                             : WeightPoint{weighedAfter, *weightLogged});
    }
    if (now.history.isEmpty())
        return now;
    now.current = now.history.constLast();
    // A last weight from outside the week stays as the current one, but gets no earlier weight and
    // no change.
    if (!now.current.isOfTheWeek())
        return now;
    // Goes from the newest point back to the nearest one at least 7 days older: with points on
    // days -9, -3 and 5, it takes -3. This needs a history in order of time.
    const auto previous =
        std::find_if(now.history.rbegin(), now.history.rend(),
                     [&](const WeightPoint &point) { return point.t <= now.current.t - 7; });
    if (previous != now.history.rend()) {
        now.previous = *previous;
        // Rounded to a tenth, so 79.24 after 80 is -0.8. weeklyPercent() goes on with the rounded
        // change.
        now.delta = std::round((now.current.v - previous->v) * 10) / 10;
    }
    return now;
}

WeightProgress RecapContext::weightProgress() const
{
    return progress(input.weight, weightNow().history);
}

bool RecapContext::isTargetReached() const
{
    return weightProgress().isGood;
}

QString RecapContext::weightCaution() const
{
    return targetOf(input.weight).explanation(weightProgress(), input.weight.isPlanFollowed);
}

bool RecapContext::wantsToLose() const
{
    return input.weight.goal == WeightGoal::loss && !weightProgress().isReached;
}

bool RecapContext::hasArrived() const
{
    // Progress without this week's weights is compared to progress with them, so the answer is yes
    // only if this week made the difference. With no weight from before, there is nothing to
    // compare.
    QList<WeightPoint> before = weightNow().history;
    before.removeIf([](const WeightPoint &point) { return point.isOfTheWeek(); });
    return input.weight.goal != WeightGoal::maintain && !before.isEmpty() &&
           !progress(input.weight, before).isReached && isTargetReached();
}

double RecapContext::missingWeight() const
{
    const WeightNow now = weightNow();
    if (!now.isKnown() || wantsToLose() || hasArrived())
        return 0;
    const WeightInfo &weight = input.weight;
    // After a gain goal the start weight is what counts, otherwise the end of the target. The sign
    // tells the direction: 70 wanted and 71.5 now gives -1.5.
    const double wanted = weight.goal == WeightGoal::gain ? weight.body.startWeight : targetOf(weight).end();
    return wanted - now.current.v;
}

bool RecapContext::ownTargetLeadsAway() const
{
    const WeightInfo &weight = input.weight;
    const bool isToStay = weight.goal == WeightGoal::maintain || weightProgress().isReached;
    if (weight.isPlanFollowed || !isToStay || !weightNow().isKnown())
        return false;
    const double back = weight.target - weightNow().current.v;
    // Holds if the weight is already within tolerance of the target, or if the energy pulls the
    // other way: at 73 with a target of 70, eating 200 more than keeps the weight gives 200 * -3,
    // which is below 0.
    return std::abs(back) <= TargetWeight::tolerance || (weight.ownEnergy - weight.energyToKeep) * back < 0;
}

std::optional<double> RecapContext::lastWeight() const
{
    if (input.weight.stored)
        return input.weight.stored;
    const WeightNow now = weightNow();
    return now.isKnown() ? std::optional(now.current.v) : std::nullopt;
}

KoviPlusContent RecapContext::koviContent() const
{
    // For a report still on its way, get() waits. If there is none to wait for, a default report
    // takes its place.
    const KoviPlusReport report = input.koviPlus.valid() ? input.koviPlus.get() : KoviPlusReport();
    KoviPlusContent content = answer == IntakeAnswer::everything && report.whenIntakeConfirmed
                                  ? *report.whenIntakeConfirmed
                                  : report.standard;
    if (content.headline.isEmpty()) {
        // As it is now: what is answered and weighed in the recap changes it.
        const Words said = words();
        content.headline = said.mentor;
        content.evidence = {said.evidence};
        // A tip whose title is already in the focus list isn't repeated as the action.
        const bool isSaidAlready =
            std::any_of(said.focus.begin(), said.focus.end(),
                        [&](const FocusItem &item) { return item.title == said.tip.title; });
        if (said.asksForSomething && !isSaidAlready)
            content.whyAction = said.tip.title;
    }
    return content;
}

QList<KoviReco> RecapContext::koviRecos() const
{
    const KoviPlusContent &content = koviContent();
    QList<KoviReco> recos;
    if (!content.whyAction.isEmpty())
        recos.append({{content.whyAction, content.evidence.value(0)}, AIKind::why});
    // At most two swaps are used. first() must not be asked for more than the list holds, hence
    // the smaller number.
    for (const AISwap &swap : content.swaps.first(std::min<qsizetype>(content.swaps.size(), 2))) {
        // If the new food has more calories, the text speaks of adding it and leaves out the old
        // one. Equal calories still read as a swap.
        const QString title = swap.fromKcal < swap.toKcal ? qtTrId("recap.reco.add").arg(swap.to)
                                                          : qtTrId("recap.reco.swap").arg(swap.from, swap.to);
        recos.append({{title, swap.gain}, AIKind::swaps});
    }
    if (!content.plan.isEmpty()) {
        QStringList titles;
        for (const AIPlanRow &row : content.plan)
            titles.append(row.title);
        recos.append(
            {{qtTrId("recap.reco.plan", int(content.plan.size())), titles.join(QStringLiteral(" · "))},
             AIKind::plan});
    }
    return recos;
}
