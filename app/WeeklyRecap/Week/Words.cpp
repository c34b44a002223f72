/*
 * Decides who is reading, how the week is judged and which set of words fits. reader() first
 * separates weeks with low intake, hungry or forgetful, from the rest, which are fragile or usual;
 * tone() builds on that answer, and words() combines both. Three readers get their words here, and
 * the usual one gets them from usualWords(). Nothing is stored: each method asks computation()
 * again. reader() and tone() must not call words(), which depends on them.
 */
#include "Sentences.h"

#include <algorithm>
#include <cmath>

// Whom a recap speaks to, and what it says to those whom the usual words could harm.
namespace WeeklyRecap {

namespace {

// Of them it would be a dangerous guess that meals were forgotten, and worse to say that they ate too much.
bool isAtRisk(const RecapContext &recap, const Computation &week)
{
    // Either reason is enough: excess isn't judged for this person, or the weight is below the
    // wanted one by more than the tolerance and the body isn't heavy at that weight.
    return !week.judgesExcess() || (recap.missingWeight() > TargetWeight::tolerance &&
                                    !recap.input.weight.body.isHeavy(recap.weightNow().current.v));
}

// Most days brought hardly any food, and another one too much.
bool isUneven(const Computation &week)
{
    const QList<IndexedDay> &days = week.complete;
    // Hungry is less than 70 % of that day's own goal: under 1,400 of 2,000 kcal. The goals are
    // found by the day's index in the week, not by its place among the complete days.
    const auto hungry = std::count_if(days.begin(), days.end(), [&](const IndexedDay &day) {
        return day.d.kcal < week.goals[size_t(day.i)] * 0.7;
    });
    const auto isOver = [&](const IndexedDay &day) { return week.excess(day) > 0; };
    // More than half must be hungry: 3 of 5 are, 2 of 4 aren't. Without complete days this is
    // false.
    return hungry * 2 > days.size() && std::any_of(days.begin(), days.end(), isOver);
}

QString verdictTitle(Tone tone)
{
    switch (tone) {
    case Tone::great:
        return qtTrId("recap.summary.great");
    case Tone::mixed:
        return qtTrId("recap.summary.mixed");
    case Tone::tough:
        return qtTrId("recap.summary.tough");
    case Tone::incomplete:
        return qtTrId("recap.summary.incomplete");
    case Tone::safety:
        return qtTrId("recap.summary.safety");
    case Tone::rapid:
        return qtTrId("recap.summary.rapid");
    }
    return {};
}

// Where it is.
QString proteinIsLow(const RecapContext &recap, const Computation &week)
{
    // Has no tolerance, unlike moreProtein(): 24 % with a target of 25 % is mentioned. An empty
    // text means that the target was met.
    const double share = std::round(week.pp);
    const double target = recap.macroTargets().p;
    return share < target ? qtTrId("recap.nutrition.low").arg(percentText(share), percentText(target))
                          : QString();
}

QString mealToBuildOn(const RecapContext &recap)
{
    // The share of protein needs a meal with energy; otherwise nothing is said of it.
    if (!recap.input.best || recap.input.best->energy().sum() <= 0)
        return {};
    const bool inKilojoules = recap.energyUnit == MeasurementPreferences::EnergyUnit::Kilojoules;
    return (inKilojoules ? qtTrId("recap.topMeal.low.energy") : qtTrId("recap.topMeal.low"))
        .arg(percentText(std::round(recap.input.best->energyShares().protein * 100)));
}

QString averageLogged(const RecapContext &recap, const Computation &week)
{
    return qtTrId("recap.report.average").arg(recap.energyText(week.avg));
}

FocusItem eatAtEachMeal(const RecapContext &recap, const Computation &week)
{
    return {qtTrId("recap.tip.everyMeal"),
            qtTrId("recap.tip.everyMeal.detail").arg(recap.energyText(week.avg))};
}

// Without praise.
QString plainWeight(const RecapContext &recap)
{
    const bool isKept = recap.input.weight.goal == WeightGoal::maintain;
    const QString news = weightNews(recap);
    // Somebody who keeps the weight gets only the news, even if that is empty. That also keeps
    // this goal away from weightChange(), which would take it for a gain.
    if (!recap.weightNow().isKnown() || isKept || !news.isEmpty())
        return news;
    // The pace is worded neutrally here, where weightInsight() calls it fast or lasting.
    const QString change = weightChange(recap, qtTrId("recap.weight.paceRegular"));
    return change.isEmpty() ? sentences({weightToGo(recap), qtTrId("recap.weight.trendMatters")})
                            : sentences({change, weightToGo(recap)});
}

// More than one.
QList<int> lightDaysOf(const Computation &week)
{
    QList<int> days;
    for (const IndexedDay &day : week.complete) {
        if (week.isLight(day))
            days.append(day.i);
    }
    // A single light day comes back as an empty list, so callers only need isEmpty() to know
    // whether to mention them.
    return days.size() > 1 ? days : QList<int>();
}

// Sets neither burned energy nor steps, and leaves out the flags for moving and for praising the
// weight that usualWords() turns on. The range only names days that weren't counted, so nobody who
// ate too little reads how many days were in range.
Words hungryWords(const RecapContext &recap, const Computation &week)
{
    return {.meals = mealsCounted(recap, week),
            .topMeal = mealToBuildOn(recap),
            .calories = qtTrId("recap.calories.eatEnough"),
            .range = notCounted(week),
            .nutrition = proteinIsLow(recap, week),
            .weight = plainWeight(recap),
            .headline = qtTrId("recap.headline.safety"),
            .focus = eatMore(recap),
            .evidence = averageLogged(recap, week),
            .tip = eatAtEachMeal(recap, week)};
}

// Meals may only be missing from the log, so this asks for logging instead of eating more. It uses
// mealsInsight(), which adds a reminder to empty days; hungryWords() and fragileWords() only tell
// what was counted.
Words forgetfulWords(const RecapContext &recap, const Computation &week)
{
    const QList<int> light = lightDaysOf(week);
    return {.meals = mealsInsight(recap, week),
            .topMeal = mealToBuildOn(recap),
            .calories = light.isEmpty() ? QString() : logLightDays(recap, light),
            .range = notCounted(week),
            .nutrition = proteinIsLow(recap, week),
            .weight = plainWeight(recap),
            .headline = qtTrId("recap.headline.incomplete"),
            .focus = {{qtTrId("recap.focus.logDinner"), qtTrId("recap.focus.logDinner.detail")},
                      recap.input.understandsPhotos ? FocusItem{qtTrId("recap.focus.eatingPhoto"),
                                                                qtTrId("recap.focus.eatingPhoto.detail")}
                                                    : logBreakfast(recap),
                      logSnacks(recap)},
            .evidence = averageLogged(recap, week),
            .tip = {qtTrId("recap.tip.logEveryMeal"),
                    qtTrId("recap.tip.logEveryMeal.detail").arg(recap.energyText(week.avg))}};
}

Words fragileWords(const RecapContext &recap, const Computation &week)
{
    // These three decide nearly every text below. Eating more comes first, for the tone of safety
    // or a loss that is too fast, and it rules out a good week. Calling the week good also needs a
    // plan that is followed, a working routine and a weight that isn't too low.
    const bool isToEat = recap.tone() == Tone::safety || recap.weightNow().isFastLoss();
    const bool isLittle = isToEat && !week.complete.isEmpty() && week.isBelowGoal();
    const bool isGood = !isToEat && recap.input.weight.isPlanFollowed && isRoutineWorking(recap, week) &&
                        !recap.weightProgress().isTooLight;
    const QList<int> light = lightDaysOf(week);
    // Without macros there is no gap to measure, so the general advice about breakfast takes its
    // place.
    const FocusItem protein = moreProtein(recap, week).value_or(breakfastProtein());
    // The order of the calories matters: too little food is said before light days, and both
    // before the praise for days in range. Evidence and tip must follow the same condition, as the
    // average belongs to the advice to eat more. routine() needs a complete day and is only used
    // for a good week.
    return {
        .meals = mealsCounted(recap, week),
        .topMeal = mealToBuildOn(recap),
        .calories = isLittle           ? qtTrId("recap.calories.eatEnough")
                    : !light.isEmpty() ? logLightDays(recap, light)
                    : isGood           ? daysInRange(week)
                                       : threeMeals().detail,
        .range = isGood ? rangeLine(week) : notCounted(week),
        .nutrition = proteinIsLow(recap, week),
        .weight = plainWeight(recap),
        .headline = isGood ? qtTrId("recap.headline.great") : qtTrId("recap.headline.safety"),
        .focus = isToEat ? eatMore(recap)
                         : QList{isGood ? routine(recap, week) : threeMeals(), protein,
                                 !light.isEmpty() ? snackOnLightDays(recap, light)
                                 : isGood         ? threeMeals()
                                                  : keepLogging()},
        .tips = {logBreakfast(recap), remindMe(), threeMeals()},
        .evidence = isLittle ? averageLogged(recap, week) : daysComplete(week),
        .tip = isLittle ? eatAtEachMeal(recap, week) : threeMeals(),
    };
}

Words wordsFor(Reader reader, const RecapContext &recap, const Computation &week)
{
    switch (reader) {
    case Reader::hungry:
        return hungryWords(recap, week);
    case Reader::forgetful:
        return forgetfulWords(recap, week);
    case Reader::fragile:
        return fragileWords(recap, week);
    case Reader::usual:
        break;
    }
    return usualWords(recap, week);
}

} // namespace

bool RecapContext::asksAboutIntake() const
{
    const Computation week = computation();
    // Heavy minors are asked, too.
    const bool isHeavyMinor = week.isMinor && !week.lessWouldHarm;
    // Asked only in a week with low intake, and never while the weight falls too fast: then eating
    // too little is the likelier reason.
    return week.low && (!isAtRisk(*this, week) || isHeavyMinor) && !weightNow().isFastLoss();
}

Reader RecapContext::reader() const
{
    const Computation week = computation();
    if (week.low) {
        // No answer yet also differs from "everything", so the reader counts as forgetful until
        // the user says that all was logged. Where the question isn't asked, the answer changes
        // nothing and the reader is hungry.
        return asksAboutIntake() && answer != IntakeAnswer::everything ? Reader::forgetful : Reader::hungry;
    }
    // Eating below the goal is a concern only while somebody still has weight to gain; once the
    // target is reached, it no longer makes the reader fragile by itself.
    const bool wantsToGain = input.weight.goal == WeightGoal::gain && !isTargetReached();
    return isAtRisk(*this, week) || (wantsToGain && week.isBelowGoal()) || isUneven(week) ? Reader::fragile
                                                                                          : Reader::usual;
}

// The first rule that fits decides, so the order is what protects the reader: low intake and
// safety come before the joy of arriving, and the week's own judgement comes last.
Tone RecapContext::tone() const
{
    const Computation week = computation();
    const Reader who = reader();
    if (who == Reader::hungry)
        return Tone::safety;
    if (who == Reader::forgetful)
        return Tone::incomplete;
    const bool isFastLoss = weightNow().isFastLoss();
    // Where excess isn't judged, a fast loss is a matter of safety. For the others it becomes
    // Tone::rapid further down, unless they have arrived.
    if (!week.judgesExcess() && (isFastLoss || (week.lessWouldHarm && week.isBelowGoal())))
        return Tone::safety;
    // The plan changes on that day, and what was eaten until then is no longer measured fairly.
    if (hasArrived())
        return Tone::great;
    if (!week.judgesExcess())
        return Tone::mixed;
    if (isFastLoss)
        return Tone::rapid;
    // Only fragile readers whose excess is judged get here, such as those who want to gain or ate
    // unevenly.
    if (who == Reader::fragile)
        return week.isBelowGoal() ? Tone::safety : Tone::mixed;
    // Nothing can be judged by a day or two.
    return week.logged.size() >= 5 && week.complete.size() < Computation::enoughDays ? Tone::mixed
                                                                                     : week.baseTone;
}

// Adjusts the chosen words to the tone. The headline has to be final before the mentor's text is
// filled from it, or the mentor would repeat one that was replaced.
Words RecapContext::words() const
{
    Words words = wordsFor(reader(), *this, computation());
    const Tone verdict = tone();
    words.title = verdictTitle(verdict);
    // Arriving can also end in Tone::safety, and then nothing is celebrated. With a target of the
    // user's own, the headline tells what that target holds instead of promising a new plan.
    if (verdict == Tone::great && hasArrived()) {
        words.title = qtTrId("recap.summary.arrived");
        if (words.mentor.isEmpty())
            words.mentor = words.title;
        words.headline =
            input.weight.isPlanFollowed ? qtTrId("recap.headline.arrived") : ownTargetHolds(*this);
    }
    if (verdict == Tone::rapid)
        words.headline = qtTrId("recap.headline.rapid");
    // Words for hungry, forgetful and fragile readers leave the mentor's text to this line, as do
    // usual ones without a pattern or with Tone::rapid.
    if (words.mentor.isEmpty())
        words.mentor = words.headline;
    words.focusTitle =
        verdict == Tone::tough ? qtTrId("recap.summary.smallSteps") : qtTrId("recap.summary.focus");
    return words;
}

} // namespace WeeklyRecap
