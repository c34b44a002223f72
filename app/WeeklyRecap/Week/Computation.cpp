/*
 * Turns a week's input into the facts that the recap rests on: which days count, how intake
 * compares with the goals, and which pages are shown. The constructor does all of it in a fixed
 * order, since each step reads members that earlier ones filled. The day lists come first, then
 * the judgement of intake and the macronutrients, both taken from the complete days, and the page
 * rules come last because they draw on all of these.
 */
#include "Computation.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace WeeklyRecap;

// Keeps the order of the week. The condition is a plain function pointer, so a lambda passed here
// can't capture anything.
QList<IndexedDay> daysWith(const QList<IndexedDay> &days, bool (*condition)(const Day &day))
{
    QList<IndexedDay> found;
    for (const IndexedDay &day : days) {
        if (condition(day.d))
            found.append(day);
    }
    return found;
}

QString counted(qsizetype count, const char *what)
{
    return QString::number(count) + QString::fromUtf8(what);
}

// The reason describes the data alone: with 3 days or more it gives their number even when the
// recap isn't full and the page stays off.
Rule healthRule(bool isFull, bool health, qsizetype days)
{
    if (!health)
        return {false, QStringLiteral("health data refused")};
    if (days < 3)
        return {false, QStringLiteral("< 3 days of data")};
    return {isFull, counted(days, " days of data")};
}

} // namespace

bool WeeklyRecap::hasMacros(const Day &day)
{
    return day.pp + day.cp + day.fp > 0;
}

TargetWeight WeeklyRecap::targetOf(const WeightInfo &weight)
{
    const WeightGoalType goal = weight.goal == WeightGoal::loss   ? WeightGoalType::lose
                                : weight.goal == WeightGoal::gain ? WeightGoalType::gain
                                                                  : WeightGoalType::maintain;
    return {goal, weight.target, weight.body};
}

// Only weigh-ins since the day the target was chosen are passed on. The progress made before the
// history begins comes in through `before`.
WeightProgress WeeklyRecap::progress(const WeightInfo &weight, const QList<WeightPoint> &history)
{
    QList<double> weighIns;
    for (const WeightPoint &point : history) {
        if (point.t >= weight.chosen)
            weighIns.append(point.v);
    }
    return targetOf(weight).after(weighIns, weight.before);
}

// Measured from the upper end of the range, not from the goal: with a goal of 2000, a day of 2500
// kcal is 300 above. Below that end the result is negative.
double Computation::excess(const IndexedDay &day) const
{
    return day.d.kcal - goals[day.i] * 1.1;
}

bool Computation::isLight(const IndexedDay &day) const
{
    return day.d.kcal < goals[day.i] * 0.9;
}

// With a goal of 2000, this holds from 1800 to 2200 kcal.
bool Computation::isInRange(const IndexedDay &day) const
{
    return day.d.kcal >= goals[day.i] * 0.9 && day.d.kcal <= goals[day.i] * 1.1;
}

Computation::Computation(const Input &input, const QList<WeightPoint> &weighIns, bool weightHidden)
{
    // The array has no initial values of its own, so it is filled before the input's goals may
    // replace it.
    goals.fill(1800);
    if (input.goals)
        goals = *input.goals;
    // Uses the weigh-ins given separately, which include the one made in the recap, whereas
    // loggedThisWeek below looks at the input's own history.
    lessWouldHarm = progress(input.weight, weighIns).wouldLessHarm;
    isMinor = input.weight.body.isMinor();

    // Days without a value are dropped, so a position in these lists isn't a weekday. The index
    // kept with each day is what finds its goal.
    for (int i = 0; i < 7; ++i) {
        if (input.days[i])
            active.append({i, *input.days[i]});
    }
    logged = daysWith(active, [](const Day &day) { return day.meals >= 1; });
    complete = daysWith(active, [](const Day &day) { return day.meals >= 2; });
    // No logged day gives none, one or two give a starter, three or more a full recap.
    type = logged.isEmpty() ? RecapType::none : logged.size() <= 2 ? RecapType::starter : RecapType::full;
    judgeIntake();

    health = !input.noHealth;
    burnedDays = daysWith(active, [](const Day &day) { return day.burned.value_or(0) > 0; });
    stepDays = daysWith(active, [](const Day &day) { return day.steps.value_or(0) >= 100; });
    for (const IndexedDay &day : logged)
        meals += day.d.meals;
    addMacros();

    const QList<WeightPoint> &weights = input.weight.history;
    // The history is oldest first, so its last entry decides.
    loggedThisWeek = !weights.isEmpty() && weights.constLast().isOfTheWeek();
    choosePages(input, weightHidden);
}

void Computation::judgeIntake()
{
    // Without complete days there is nothing to divide by. The defaults stay: an average of 0, a
    // goal of 1800 and a tough tone.
    if (complete.isEmpty())
        return;
    const auto count = double(complete.size());
    // Drops the default of 1800, which would otherwise be added to the sum.
    avgGoal = 0;
    for (const IndexedDay &day : complete) {
        avg += day.d.kcal;
        avgGoal += goals[day.i];
        within += isInRange(day);
    }
    avg /= count;
    avgGoal /= count;
    // Needs the finished averages, as isBelowGoal() reads them. An average of 1150 is low against
    // a goal of 1300, being under 1200 and under 90 % (1170), but not against 1250, where 90 % is
    // 1125.
    low = complete.size() >= enoughDays && (avg < avgGoal * 0.6 || (avg < 1200 && isBelowGoal()));

    const double share = within / count;
    // Tough is tested first and so wins over great. With five complete days, one in range is
    // tough, two are mixed (0.4 isn't below the limit) and four are great.
    if (avg > avgGoal * 1.15 || share < 0.4)
        baseTone = Tone::tough;
    else if (logged.size() >= 5 && share >= 0.7)
        baseTone = Tone::great;
    else
        baseTone = Tone::mixed;
}

void Computation::addMacros()
{
    double energy = 0;
    for (const IndexedDay &day : complete) {
        // The namespace is spelled out because the member hasMacros hides the function of that
        // name in here.
        if (WeeklyRecap::hasMacros(day.d)) {
            // Shares are weighted by energy: 20 % protein on a day of 2000 kcal and 35 % on one of
            // 1000 come to 25 %, not 27.5 %.
            energy += day.d.kcal;
            pp += day.d.kcal * day.d.pp;
            cp += day.d.kcal * day.d.cp;
        }
    }
    hasMacros = energy > 0;
    if (hasMacros) {
        pp /= energy;
        cp /= energy;
    }
    // Both others can end on a half and be rounded up.
    fp = std::max(100 - std::round(pp) - std::round(cp), 0.0);
}

// Each rule pairs a condition with a reason chosen on its own, so the reason may describe the data
// while the page is off because the recap isn't full.
void Computation::choosePages(const Input &input, bool weightHidden)
{
    const bool isFull = type == RecapType::full;
    const bool hasAverages = complete.size() >= enoughDays;
    const QString tooFew = QStringLiteral("< 3 full days");

    show[ScreenKind::meals] = {meals > 0, QStringLiteral("≥ 1 meal")};
    show[ScreenKind::calories] = {
        isFull && hasAverages,
        isFull && hasAverages
            ? counted(complete.size(), low ? " full days · little was logged" : " full days")
            : tooFew};
    show[ScreenKind::nutrition] = {isFull && hasAverages && hasMacros,
                                   !isFull || !hasAverages ? tooFew
                                   : hasMacros             ? QStringLiteral("nutrients of full days")
                                                           : QStringLiteral("no nutrients logged")};

    // When little was logged, a best meal below 300 kcal isn't presented as the top meal.
    const bool isTooSmall = input.best && low && input.best->calories < 300;
    show[ScreenKind::topMeal] = {isFull && input.best && meals > 2 && !isTooSmall,
                                 !input.best  ? QStringLiteral("no meal is balanced enough")
                                 : isTooSmall ? QStringLiteral("low intake, meal < 300 kcal")
                                              : QStringLiteral("balanced meal found")};

    show[ScreenKind::burned] = healthRule(isFull, health, burnedDays.size());
    show[ScreenKind::steps] = healthRule(isFull, health, stepDays.size());

    const QString hidden = QStringLiteral("weight hidden");
    show[ScreenKind::weightLog] = {isFull && !weightHidden && !loggedThisWeek,
                                   weightHidden        ? hidden
                                   : !loggedThisWeek   ? QStringLiteral("no weigh-in for 7 days")
                                   : input.joinedIndex ? QStringLiteral("first weigh-in < 7 days ago")
                                                       : QStringLiteral("weighed in this week")};
    const qsizetype points = input.weight.history.size();
    // A single older weigh-in is enough here, since the weight page shown in that case can add the
    // second point.
    show[ScreenKind::weightTrend] = {isFull && !weightHidden && (points >= 2 || !loggedThisWeek),
                                     weightHidden      ? hidden
                                     : points >= 2     ? counted(points, " weigh-ins")
                                     : !loggedThisWeek ? QStringLiteral("depends on the weigh-in")
                                                       : QStringLiteral("a single weigh-in")};
    show[ScreenKind::kovi] = {isFull, QStringLiteral("analysis + plan")};
}
