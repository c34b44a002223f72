/*
 * Builds the sentences and suggestions that several kinds of readers share, from a RecapContext
 * and the Computation of its week. The functions keep no state and only read what they are given.
 * Where there is nothing to say, some return an empty text or no item, and callers test for that
 * to choose something else. The texts about weight build on each other: cautions come before news,
 * and the change and the distance to go are separate pieces for callers to join.
 */
#include "Sentences.h"

#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int breakfastBrings = 25; // grams of protein at most

} // namespace

namespace WeeklyRecap {

// Both bounds are included: 0 and 0 finds days without meals, 0 and 1 also those with a single
// one. Only active days are looked at, and their order is kept.
QList<int> daysWithMeals(const Computation &week, int least, int most)
{
    QList<int> days;
    for (const IndexedDay &day : week.active) {
        if (day.d.meals >= least && day.d.meals <= most)
            days.append(day.i);
    }
    return days;
}

// The more serious gap wins: days with a single meal are mentioned only if no active day was
// empty. "Every day" needs all seven days to be active; a shorter week gets its own text.
QString mealsCounted(const RecapContext &recap, const Computation &week)
{
    const QList<int> empty = daysWithMeals(week, 0, 0);
    if (!empty.isEmpty())
        return qtTrId("recap.meals.emptyDays").arg(recap.dayList(empty));
    const QList<int> single = daysWithMeals(week, 1, 1);
    if (!single.isEmpty()) {
        const QString text =
            single.size() == 1 ? qtTrId("recap.meals.oneMealDay") : qtTrId("recap.meals.oneMealDays");
        return sentence(text.arg(recap.dayList(single)));
    }
    return week.active.size() == 7 ? qtTrId("recap.meals.everyDay") : qtTrId("recap.meals.sinceJoined");
}

QString notCounted(const Computation &week)
{
    // Logged days that aren't complete: 6 logged and 4 complete leave 2. With none left the text
    // is empty, which rangeLine() relies on.
    const qsizetype days = week.logged.size() - week.complete.size();
    return days > 0 ? qtTrId("recap.calories.notCounted", int(days)) : QString();
}

QString daysComplete(const Computation &week)
{
    // The number passed to qtTrId() also picks the plural form, so it has to be the count that the
    // noun in the text belongs to. The other one is filled in by arg().
    return qtTrId("recap.report.complete", int(week.complete.size())).arg(week.active.size());
}

QString daysInRange(const Computation &week)
{
    return qtTrId("recap.calories.none", week.within).arg(week.complete.size());
}

QString rangeLine(const Computation &week)
{
    QStringList parts = {qtTrId("recap.calories.range", week.within).arg(week.complete.size()),
                         notCounted(week)};
    // Without this, a week in which all logged days are complete would end in a dangling
    // separator.
    parts.removeAll(QString());
    return parts.join(QStringLiteral(" · "));
}

QString logLightDays(const RecapContext &recap, const QList<int> &days)
{
    return qtTrId("recap.calories.lightDays").arg(recap.dayList(days));
}

QString ownTargetHolds(const RecapContext &recap)
{
    const WeightInfo &weight = recap.input.weight;
    return qtTrId("Trends.targetReached.ownEnergy")
        .arg(recap.energyText(weight.ownEnergy), recap.energyText(weight.energyToKeep));
}

// Has to stay empty when neither caution applies: weightNews() and weightInsight() take any text
// from here as a reason to say nothing else about the weight.
QString weightCautions(const RecapContext &recap)
{
    // Who is too light is sent to a doctor already.
    const bool isFast = recap.weightNow().isFastLoss() && !recap.weightProgress().isTooLight;
    return sentences({recap.weightCaution(), isFast ? qtTrId("recap.weight.fast") : QString()});
}

QString weightNews(const RecapContext &recap)
{
    const WeightInfo &wanted = recap.input.weight;
    const QString cautions = weightCautions(recap);
    // Cautions silence reached targets and drifts. The check for a known weight must also stay
    // above the code below, which reads the current weight.
    if (!cautions.isEmpty() || !recap.weightNow().isKnown())
        return cautions;
    const QString own = recap.ownTargetLeadsAway() ? ownTargetHolds(recap) : QString();
    if (wanted.goal == WeightGoal::maintain) {
        // Keeps its sign, as the text tells the direction: 70.4 kg with a target of 69 kg is +1.4
        // kg, so above it.
        const double distance = recap.weightNow().current.v - wanted.target;
        return recap.isTargetReached()
                   ? QString()
                   : sentences(
                         {qtTrId("recap.weight.drift").arg(signedWeightText(distance, recap.weightUnit)),
                          own});
    }
    return recap.isTargetReached()
               ? sentences({qtTrId("recap.weight.reached").arg(recap.goalWeightText(wanted.target)),
                            wanted.isPlanFollowed ? qtTrId("recap.weight.maintenance") : own})
               : QString();
}

QString weightToGo(const RecapContext &recap)
{
    // The distance has no sign and so fits losing and gaining alike. Callers must make sure that a
    // weight is known.
    const double target = recap.input.weight.target;
    return qtTrId("recap.weight.toGo")
        .arg(weightText(std::abs(recap.weightNow().current.v - target), recap.weightUnit),
             recap.goalWeightText(target));
}

QString weightChange(const RecapContext &recap, const QString &pace)
{
    const WeightNow weight = recap.weightNow();
    const bool isLoss = recap.input.weight.goal == WeightGoal::loss;
    // A change of zero or in the wrong direction gives an empty text, and callers then choose
    // another one. Any goal but loss is treated as a gain here, so callers deal with keeping the
    // weight before they call this.
    if (!weight.delta || (isLoss ? *weight.delta >= 0 : *weight.delta <= 0))
        return {};
    const int weeks = weight.weeks();
    // A single week has texts of its own that take no count. Longer spans pass the number of weeks
    // for the plural.
    const QString change =
        weeks == 1 ? (isLoss ? qtTrId("recap.weight.down") : qtTrId("recap.weight.up"))
                   : (isLoss ? qtTrId("recap.weight.downOver", weeks) : qtTrId("recap.weight.upOver", weeks));
    return change.arg(
        weightText(std::abs(*weight.delta), recap.weightUnit),
        Format::number(weight.weeklyPercent(), {.minimumFractionDigits = 1, .maximumFractionDigits = 1}),
        pace);
}

FocusItem threeMeals()
{
    return {qtTrId("recap.focus.threeMeals"), qtTrId("recap.focus.threeMeals.detail")};
}

FocusItem keepLogging()
{
    return {qtTrId("recap.focus.keepLogging"), qtTrId("recap.focus.keepLogging.detail")};
}

FocusItem logBreakfast(const RecapContext &recap)
{
    return {qtTrId("recap.focus.logBreakfast"), recap.input.understandsPhotos
                                                    ? qtTrId("recap.focus.logBreakfast.detail")
                                                    : qtTrId("recap.focus.logBreakfast.words")};
}

FocusItem remindMe()
{
    return {qtTrId("recap.focus.reminder"), qtTrId("recap.focus.reminder.detail")};
}

FocusItem logSnacks(const RecapContext &recap)
{
    return {qtTrId("recap.focus.logSnacks"),
            qtTrId("recap.focus.logSnacks.detail").arg(recap.energyText(300, 50))};
}

FocusItem breakfastProtein()
{
    return {qtTrId("recap.focus.breakfastProtein"), qtTrId("recap.focus.breakfastProtein.target")};
}

FocusItem snackOnLightDays(const RecapContext &recap, const QList<int> &days)
{
    return {
        qtTrId("recap.focus.lightDays"),
        sentence(qtTrId("recap.focus.lightDays.detail").arg(recap.dayList(days), recap.energyText(250, 50)))};
}

// Names the complete day with the least energy, so there has to be one. fragileWords() asks for
// this only when isRoutineWorking() holds, which needs at least one day in range.
FocusItem routine(const RecapContext &recap, const Computation &week)
{
    return {qtTrId("recap.focus.routine"),
            qtTrId("recap.focus.routine.detail").arg(recap.dayName(lowest(week.complete, kcalOf).i))};
}

std::optional<FocusItem> closeGaps(const RecapContext &recap, const Computation &week)
{
    // Days with one meal count as gaps, too. A single gap isn't worth a tip, and the empty result
    // lets koviTip() go on to the next one.
    const QList<int> gaps = daysWithMeals(week, 0, 1);
    if (gaps.size() < 2)
        return {};
    return FocusItem{qtTrId("recap.tip.gaps"),
                     qtTrId("recap.tip.gaps.detail", int(week.complete.size()))
                         .arg(QString::number(week.active.size()), recap.dayList(gaps))};
}

int breakfastProteinGrams(const RecapContext &recap, const Computation &week)
{
    // Turns missing percentage points into grams a day, in steps of 5. With a target of 25 %, a
    // share of 18 % and 2,000 kcal on average, 7 % are 140 kcal; at 4 kcal a gram that is 35 g.
    // The lower limit of 5 keeps a tiny gap from asking for 0 g.
    const double missing = recap.macroTargets().p - std::round(week.pp);
    return std::max(int(std::round(week.avg * missing / 100 / kilocaloriesInAGram.protein / 5)) * 5, 5);
}

std::optional<FocusItem> moreProtein(const RecapContext &recap, const Computation &week)
{
    // Without macros there is no share to compare. fragileWords() then falls back to
    // breakfastProtein().
    if (!week.hasMacros)
        return {};
    const double target = recap.macroTargets().p;
    // Up to 3 points below the target still count as met: with 25 %, a rounded 21 asks for more,
    // while 22 suggests repeating the best day.
    if (std::round(week.pp) < target - 3) {
        const int grams = breakfastProteinGrams(recap, week);
        // More than a breakfast can bring is cut to 25 g in the title. The detail then has to say
        // "closer": of 35 g that are missing, 25 g don't reach the target.
        const QString detail = grams > breakfastBrings ? qtTrId("recap.focus.addProtein.closer")
                                                       : qtTrId("recap.focus.addProtein.detail");
        return FocusItem{qtTrId("recap.focus.addProtein").arg(std::min(grams, breakfastBrings)),
                         detail.arg(percentText(target))};
    }
    return FocusItem{qtTrId("recap.focus.repeatProtein"),
                     sentence(qtTrId("recap.focus.repeatProtein.detail")
                                  .arg(recap.dayName(highest(week.complete, proteinOf).i)))};
}

// Depends on nothing but the unit of energy, so it also works for a week without complete days.
QList<FocusItem> eatMore(const RecapContext &recap)
{
    return {{qtTrId("recap.focus.snack"), qtTrId("recap.focus.snack.detail").arg(recap.energyText(250, 50))},
            threeMeals(),
            breakfastProtein()};
}

// Measured against all active days, so days that weren't logged count against it: 4 of 7 are
// enough (8 > 7), 3 of 6 are not (6 > 6). A routine isn't called working while the user's own
// target leads the weight away.
bool isRoutineWorking(const RecapContext &recap, const Computation &week)
{
    return week.within * 2 > week.active.size() && !recap.ownTargetLeadsAway();
}

} // namespace WeeklyRecap
