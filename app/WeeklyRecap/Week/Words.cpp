#include "Sentences.h"

#include <algorithm>

// Whom a recap speaks to, and what it says to those whom the usual words could harm.
namespace WeeklyRecap {

namespace {

// Of them it would be a dangerous guess that meals were forgotten, and worse to say that they ate too much.
bool isAtRisk(const RecapContext &recap, const Computation &week)
{
    return !week.judgesExcess() || (recap.missingWeight() > TargetWeight::tolerance &&
                                    !recap.input.weight.body.isHeavy(recap.weightNow().current.v));
}

// Most days brought hardly any food, and others made up for it.
bool isUneven(const Computation &week)
{
    const auto hungry = std::count_if(week.complete.begin(), week.complete.end(), [&](const IndexedDay &day) {
        return day.d.kcal < week.goals[size_t(day.i)] * 0.7;
    });
    return hungry * 2 > week.complete.size() && !week.isBelowGoal();
}

FocusItem eatAtEachMeal(const RecapContext &recap, const Computation &week)
{
    return {qtTrId("recap.tip.everyMeal"),
            qtTrId("recap.tip.everyMeal.detail").arg(recap.energyText(week.avg))};
}

// Without a word on how fast it goes.
QString plainWeight(const RecapContext &recap)
{
    if (!recap.weightNow().isKnown())
        return {};
    const QString news = weightNews(recap);
    if (!news.isEmpty())
        return news;
    const QString change = weightChange(recap, qtTrId("recap.weight.paceRegular"));
    return change.isEmpty() ? sentences({weightToGo(recap), qtTrId("recap.weight.trendMatters")})
                            : sentences({change, weightToGo(recap)});
}

QList<int> lightDaysOf(const Computation &week)
{
    QList<int> days;
    for (const IndexedDay &day : week.complete) {
        if (week.isLight(day))
            days.append(day.i);
    }
    return days.size() > 1 ? days : QList<int>();
}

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

Words forgetfulWords(const RecapContext &recap, const Computation &week)
{
    const QList<int> light = lightDaysOf(week);
    return {.meals = mealsInsight(recap, week),
            .topMeal = mealToBuildOn(recap),
            .calories = light.isEmpty() ? QString() : logLightDays(recap, light),
            .range = notCounted(week),
            .nutrition = proteinIsLow(recap, week),
            .burned = burnedInsight(recap, week),
            .steps = stepsInsight(recap, week),
            .weight = plainWeight(recap),
            .recommendsMoving = true,
            .headline = qtTrId("recap.headline.incomplete"),
            .focus = {{qtTrId("recap.focus.logDinner"), qtTrId("recap.focus.logDinner.detail")},
                      recap.input.understandsPhotos ? FocusItem{qtTrId("recap.focus.eatingPhoto"),
                                                                qtTrId("recap.focus.eatingPhoto.detail")}
                                                    : logBreakfast(false),
                      logSnacks(recap)},
            .evidence = averageLogged(recap, week),
            .tip = {qtTrId("recap.tip.logEveryMeal"),
                    qtTrId("recap.tip.logEveryMeal.detail").arg(recap.energyText(week.avg))}};
}

Words fragileWords(const RecapContext &recap, const Computation &week)
{
    const Tone verdict = recap.tone();
    const FocusItem protein = moreProtein(recap, week).value_or(breakfastProtein());
    const QString counted = notCounted(week);
    Words words{.meals = mealsCounted(recap, week),
                .topMeal = mealToBuildOn(recap),
                .calories = threeMeals().detail,
                .range = counted,
                .nutrition = proteinIsLow(recap, week),
                .weight = plainWeight(recap),
                .headline = qtTrId("recap.headline.safety"),
                .focus = {threeMeals(), protein, keepLogging()},
                .evidence = counted,
                .tip = closeGaps(recap, week).value_or(threeMeals())};

    if (isMostlyInRange(week) && recap.input.weight.isPlanFollowed) {
        words.calories = daysInRange(week);
        words.range = words.evidence = rangeLine(week);
        words.headline = qtTrId("recap.headline.great");
        words.focus = {routine(recap, week), protein, threeMeals()};
    }
    if (const QList<int> light = lightDaysOf(week); !light.isEmpty()) {
        words.calories = logLightDays(recap, light);
        words.focus.last() = snackOnLightDays(recap, light);
    }
    if (verdict == Tone::safety || verdict == Tone::rapid)
        words.focus = eatMore(recap);
    if (verdict == Tone::safety) {
        words.headline = qtTrId("recap.headline.safety");
        if (!week.complete.isEmpty() && week.isBelowGoal()) {
            words.calories = qtTrId("recap.calories.eatEnough");
            words.evidence = averageLogged(recap, week);
            words.tip = eatAtEachMeal(recap, week);
        }
    }
    return words;
}

QList<FocusItem> starterTips(const RecapContext &recap)
{
    const Input &input = recap.input;
    const bool canConnect = input.noHealth && input.canConnectHealth;
    return {logBreakfast(input.understandsPhotos),
            {qtTrId("recap.focus.reminder"), qtTrId("recap.focus.reminder.detail")},
            canConnect
                ? FocusItem{qtTrId("recap.focus.connectHealth"), qtTrId("recap.focus.connectHealth.detail")}
            : input.understandsPhotos
                ? FocusItem{qtTrId("recap.focus.dinnerPhoto"), qtTrId("recap.focus.dinnerPhoto.detail")}
                : logSnacks(recap)};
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
    return week.low && (!isAtRisk(*this, week) || isHeavyMinor) && !weightNow().isFastLoss();
}

Reader RecapContext::reader() const
{
    const Computation week = computation();
    if (week.low) {
        return asksAboutIntake() && answer != IntakeAnswer::everything ? Reader::forgetful : Reader::hungry;
    }
    const bool wantsToGain = input.weight.goal == WeightGoal::gain && !isTargetReached();
    return isAtRisk(*this, week) || (wantsToGain && week.isBelowGoal()) || isUneven(week) ? Reader::fragile
                                                                                          : Reader::usual;
}

Tone RecapContext::tone() const
{
    const Computation week = computation();
    const Reader who = reader();
    if (who == Reader::hungry)
        return Tone::safety;
    if (who == Reader::forgetful)
        return Tone::incomplete;
    const bool isFastLoss = weightNow().isFastLoss();
    if (!week.judgesExcess() && (isFastLoss || (week.lessWouldHarm && week.isBelowGoal())))
        return Tone::safety;
    // The plan changes on that day, and what was eaten until then is no longer measured fairly.
    if (hasArrived())
        return Tone::great;
    if (!week.judgesExcess())
        return Tone::mixed;
    if (isFastLoss)
        return Tone::rapid;
    if (who == Reader::fragile)
        return week.isBelowGoal() ? Tone::safety : Tone::mixed;
    // Without a full day nothing can be judged.
    return week.logged.size() >= 5 && week.complete.isEmpty() ? Tone::mixed : week.baseTone;
}

Words RecapContext::words() const
{
    Words words = wordsFor(reader(), *this, computation());
    const Tone verdict = tone();
    words.title = verdictTitle(verdict);
    if (verdict == Tone::great && hasArrived()) {
        words.title = qtTrId("recap.summary.arrived");
        if (words.verdict.isEmpty())
            words.verdict = words.title;
        words.headline =
            input.weight.isPlanFollowed ? qtTrId("recap.headline.arrived") : planKeepsWeight(*this);
    }
    if (verdict == Tone::rapid)
        words.headline = qtTrId("recap.headline.rapid");
    if (words.verdict.isEmpty())
        words.verdict = words.headline;
    words.focusTitle =
        verdict == Tone::tough ? qtTrId("recap.summary.smallSteps") : qtTrId("recap.summary.focus");
    words.tips = starterTips(*this);
    return words;
}

} // namespace WeeklyRecap
