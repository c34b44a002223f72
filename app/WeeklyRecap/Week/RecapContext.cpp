#include "RecapContext.h"

#include <algorithm>
#include <cmath>

using namespace WeeklyRecap;

int WeightNow::weeks() const
{
    return std::max(int(std::lround(exactWeeks())), 1);
}

double WeightNow::exactWeeks() const
{
    return previous ? (current.t - previous->t) / 7.0 : 1;
}

bool WeightNow::isFastLoss() const
{
    if (!previous || !delta || *delta >= 0)
        return false;
    // A loss of exactly 1 % isn't fast, also where 0.8 / 80 comes out a little higher.
    return -*delta / previous->v / exactWeeks() > 0.01 + 1e-9;
}

Computation RecapContext::computation() const
{
    return {input, weightNow().history, input.weight.hidden || !showWeightInRecap};
}

Tone RecapContext::tone() const
{
    const Computation week = computation();
    if (week.low)
        return asksAboutIntake() && answer != IntakeAnswer::everything ? Tone::incomplete : Tone::safety;
    if (weightNow().isFastLoss())
        return week.judgesExcess() ? Tone::rapid : Tone::safety;
    if (week.lessWouldHarm && week.isBelowGoal())
        return Tone::safety;
    // The plan changes on that day, and what was eaten until then is no longer measured fairly.
    if (hasArrived())
        return Tone::great;
    return week.judgesExcess() ? week.baseTone : Tone::mixed;
}

bool RecapContext::asksAboutIntake() const
{
    const Computation week = computation();
    return week.low && !week.lessWouldHarm && !weightNow().isFastLoss();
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
    const bool hasTrend = weightLogged || points > (nav == RecapNav::swipe ? 1 : 0);
    QList<ScreenKind> pages = {intro};
    for (ScreenKind kind : order) {
        if (week.show[kind].on && !(kind == weightLog && archive) && !(kind == weightTrend && !hasTrend))
            pages.append(kind);
    }
    pages.append(summary);
    return pages;
}

WeightNow RecapContext::weightNow() const
{
    WeightNow now{input.weight.history, {}};
    if (weightLogged) {
        // Read anew on the day of the weigh-in, the history ends with it already.
        if (!now.history.isEmpty() && now.history.constLast().t >= 0)
            now.history.removeLast();
        const std::optional<WeightPoint> &after = input.weight.after;
        now.history.append(after && after->t >= weighedAfter ? *after
                                                             : WeightPoint{weighedAfter, *weightLogged});
    }
    if (now.history.isEmpty())
        return now;
    now.current = now.history.constLast();
    if (!now.current.isOfTheWeek())
        return now;
    const auto previous =
        std::find_if(now.history.rbegin(), now.history.rend(),
                     [&](const WeightPoint &point) { return point.t <= now.current.t - 7; });
    if (previous != now.history.rend()) {
        now.previous = *previous;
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
    QList<WeightPoint> before = weightNow().history;
    before.removeIf([](const WeightPoint &point) { return point.isOfTheWeek(); });
    return input.weight.goal != WeightGoal::maintain && !before.isEmpty() &&
           !progress(input.weight, before).isReached && isTargetReached();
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
    const KoviPlusReport report = input.koviPlus.valid() ? input.koviPlus.get() : KoviPlusReport();
    KoviPlusContent content = answer == IntakeAnswer::everything && report.whenIntakeConfirmed
                                  ? *report.whenIntakeConfirmed
                                  : report.standard;
    if (content.headline.isEmpty())
        addVerdict(content);
    return content;
}

// As it is now: what is answered and weighed in the recap changes it.
void RecapContext::addVerdict(KoviPlusContent &content) const
{
    const Computation week = computation();
    const Tone verdict = tone();
    const bool byPattern = verdict == Tone::great || verdict == Tone::mixed || verdict == Tone::tough;
    const QString pattern = byPattern ? patternHeadline() : QString();
    content.headline = pattern.isEmpty() ? summaryHeadline() : pattern;

    const FocusItem tip = koviTip();
    const QList<FocusItem> focus = nextFocus();
    const bool isSaidAlready = std::any_of(focus.begin(), focus.end(),
                                           [&](const FocusItem &item) { return item.title == tip.title; });
    if (koviTipAsksForSomething() && !isSaidAlready)
        content.whyAction = tip.title;
    const auto gaps = std::count_if(week.active.begin(), week.active.end(),
                                    [](const IndexedDay &day) { return day.d.meals <= 1; });
    const bool isLittle = week.low || (verdict == Tone::safety && !week.complete.isEmpty());
    content.evidence = {
        isLittle   ? qtTrId("recap.report.average").arg(energyText(week.avg))
        : gaps > 1 ? qtTrId("recap.report.complete", int(week.complete.size())).arg(week.active.size())
                   : caloriesRangeLine()};
}

QList<KoviReco> RecapContext::koviRecos() const
{
    const KoviPlusContent &content = koviContent();
    QList<KoviReco> recos;
    if (!content.whyAction.isEmpty())
        recos.append({{content.whyAction, content.evidence.value(0)}, AIKind::why});
    for (const AISwap &swap : content.swaps.first(std::min<qsizetype>(content.swaps.size(), 2))) {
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
