/*
 * Builds a plan from the body, the goal and the weigh-ins, then finds its end by simulating one
 * day after another. of() sets target, progress, change and pace; stored() and in() add the energy
 * and the day to count from, which days() and what rests on it need. Each simulated day goes
 * through after(), which turns the energy of that day into a change of weight. Where a stored plan
 * is already down to the least energy, evenOut() replaces the single latest weight with an
 * average.
 */
#include "WeightPlan.h"

#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Health/WeighIn.h"
#include "TovuUtils/Dates.h"

#include <algorithm>
#include <cmath>
#include <numeric>

namespace {

DaySeries<> weighInsSinceChoice(const UserAttributes &body)
{
    const QDate today = Clock::today();
    // Without a chosen beginning, the weigh-ins of the last year count.
    const QDate first = body.startDate ? body.startDate->date() : today.addYears(-1);
    return HealthKitHistory::shared().weightPerDay(first, today);
}

QList<double> weightsBefore(const QDate &day, const UserAttributes &body)
{
    QList<double> weights;
    for (const DayValue<> &weighIn : weighInsSinceChoice(body)) {
        if (weighIn.day < day)
            weights.append(weighIn.value);
    }
    return weights;
}

WeightProgress progressOf(const TargetWeight &target, const UserAttributes &body)
{
    const double weight = body.effectiveWeight();
    // Tomorrow is passed because weightsBefore() leaves out the day itself, and today's weigh-in
    // belongs to the way. The current weight comes last in any case, so the list is never empty.
    const QList<double> way =
        target.dependsOnTheWay(weight) ? weightsBefore(Clock::today().addDays(1), body) : QList<double>();
    return target.after(way + QList<double>{weight});
}

QDate latestNews(const UserAttributes &body)
{
    const DaySeries<> weighIns = weighInsSinceChoice(body);
    return !weighIns.empty() ? weighIns.back().day : body.startDate ? body.startDate->date() : Clock::today();
}

} // namespace

WeightPlan WeightPlan::of(const UserAttributes &body, int weeks)
{
    WeightPlan plan;
    plan.target = TargetWeight::of(UserManager::shared().userSettings().goalType(), body);
    plan.weeks = weeks;
    // Negative while weight is to be lost: about -5 from 75 to 70 kg. Other methods get the
    // starting weight back as target.end() - change.
    plan.change = Pace::difference(plan.target.end(), body.effectiveWeight());
    plan.progress = progressOf(plan.target, body);
    plan.pace = plan.target.pace(weeks);
    if (body.birthDate)
        plan.m_birthday = body.birthDate->date();
    return plan;
}

WeightPlan WeightPlan::in(int weeks)
{
    const HealthKitPerson &person = HealthKitPerson::shared();
    UserAttributes body = person.userAttributes();
    body.beginWay(Clock::now());
    WeightPlan plan = of(body, weeks);
    plan.energy = person.dailyCalorieCalculation();
    // The person's calculation rests on what is stored, so the figures that depend on the weeks
    // and on the new beginning are replaced. The body is a copy, and nothing is stored.
    plan.energy.calorieDelta = plan.adjustment();
    plan.energy.wouldLessHarm = plan.progress.wouldLessHarm;
    plan.since = Clock::today();
    return plan;
}

WeightPlan WeightPlan::stored()
{
    const HealthKitPerson &person = HealthKitPerson::shared();
    const UserAttributes &body = person.userAttributes();
    const RMUserSettings settings = UserManager::shared().userSettings();
    WeightPlan plan = of(body, settings.timeToGoal);
    plan.energy = person.dailyCalorieCalculation();
    plan.ownTarget = settings.calorieTarget;
    plan.since = latestNews(body);
    // Has to come last: the check reads energy and ownTarget, and evenOut() also needs since.
    if (plan.isAtLeastEnergy())
        plan.evenOut(body);
    return plan;
}

int WeightPlan::dailyAdjustment()
{
    return of(HealthKitPerson::shared().userAttributes(), UserManager::shared().userSettings().timeToGoal)
        .adjustment();
}

bool WeightPlan::wouldLessHarm()
{
    return of(HealthKitPerson::shared().userAttributes(), 0).progress.wouldLessHarm;
}

bool WeightPlan::judgesExcess()
{
    const WeightPlan plan = of(HealthKitPerson::shared().userAttributes(), 0);
    return plan.target.judgesExcess(plan.progress);
}

WeightProgress WeightPlan::progressBefore(const QDate &day)
{
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    return TargetWeight::of(UserManager::shared().userSettings().goalType(), body)
        .after(weightsBefore(day, body));
}

int WeightPlan::adjustment() const
{
    return target.dailyAdjustment(progress, weeks);
}

double WeightPlan::after(DailyCalorieCalculation &body, const QDate &day) const
{
    if (m_birthday.isValid())
        body.age = Dates::age(m_birthday, day);
    // The part of the planned difference that the day really brings. With needs of 2000, a delta
    // of -500 and a target held at 1700, it is 0.6; a pace of -0.5 kg a week then gives -0.3, or
    // about -0.04 kg a day. calorieDelta must not be 0, which callers check first.
    const double share = (body.target(ownTarget) - body.needs()) / body.calorieDelta;
    // Who eats far more or less than the plan says is promised nothing that would do harm.
    const double fastest = std::max(std::abs(pace), pace < 0 ? Pace::fastestLoss(body.weightKg)
                                                             : Pace::fastestGain(body.weightKg));
    return body.weightKg += std::clamp(share * pace, -fastest, fastest) / 7;
}

std::optional<int> WeightPlan::daysFrom(double weight) const
{
    constexpr int tooLong = 5 * 365; // a day so far away is a guess
    DailyCalorieCalculation body = energy;
    body.weightKg = weight;
    // A lighter body needs less, so each day is another one.
    for (int days = 1; days <= tooLong; ++days) {
        const double before = body.weightKg;
        const double step = after(body, since.addDays(days)) - before;
        // Ends the search once the body stands still or moves away from the target, for example
        // when its falling needs have met the energy it gets.
        if (step * pace <= 0)
            break;
        // Counted in days at the current step, so the signs cancel for loss and gain alike. With
        // 0.0004 kg left and a step of -0.05, it is 0.008 and counts as arrived; past the target
        // it is negative.
        const double left = (target.end() - body.weightKg) / step;
        if (left < 0.01)
            return days;
    }
    return {};
}

std::optional<int> WeightPlan::days() const
{
    if (energy.calorieDelta == 0 || pace == 0 || progress.isTooLight)
        return {};
    return daysFrom(target.end() - change);
}

std::optional<QDate> WeightPlan::day() const
{
    const std::optional<int> left = days();
    if (!left)
        return {};
    const QDate promised = since.addDays(*left);
    // The promised day holds until it has passed, then the same number of days counts from today:
    // 20 days from 1 March promise 21 March, but on 25 March the answer is 14 April.
    return promised < Clock::today() ? Clock::today().addDays(*left) : promised;
}

bool WeightPlan::isAtLeastEnergy() const
{
    return energy.calorieDelta < 0 && energy.target(ownTarget) <= energy.floor();
}

// So little is lost there that a single weigh-in would move the day by months: all of the last eight weeks
// tell the weight of today, each carried on as the plan goes.
void WeightPlan::evenOut(const UserAttributes &person)
{
    std::vector<double> weights;
    for (const DayValue<> &weighIn : weighInsSinceChoice(person)) {
        if (weighIn.day.daysTo(since) > 8 * 7)
            continue;
        DailyCalorieCalculation body = energy;
        body.weightKg = weighIn.value;
        // The day moves on before each step: a weigh-in three days before since gets three steps,
        // one on that day none.
        for (QDate day = weighIn.day; day < since;)
            after(body, day = day.addDays(1));
        weights.push_back(body.weightKg);
    }
    std::sort(weights.begin(), weights.end());
    // The median needs the sorted order and is copied before anything is erased, so all weights
    // are judged against the same one.
    std::erase_if(weights, [median = weights.empty() ? 0 : weights[weights.size() / 2]](double weight) {
        return WeighIn::isDoubtful(weight, median, 0);
    });
    if (weights.size() < 2)
        return;
    m_weighIns = int(weights.size());
    const double mean = std::accumulate(weights.begin(), weights.end(), 0.0) / m_weighIns;
    // The way isn't over before the scale says so.
    change = std::min(target.end() - mean, -0.1);
}

bool WeightPlan::isDayKnown() const
{
    constexpr double noise = 0.4; // kilograms
    if (!isAtLeastEnergy())
        return true;
    const std::optional<int> left = days();
    // The error of an average shrinks with the root of its count: 16 weigh-ins leave 0.1 kg. If
    // starting that much heavier delays the end by more than a week, the day isn't known.
    const std::optional<int> heavier = daysFrom(target.end() - change + noise / std::sqrt(m_weighIns));
    return left && heavier && *heavier - *left <= 7;
}

bool WeightPlan::isFollowed() const
{
    return std::abs(energy.target(ownTarget) - energy.target()) <= DailyFacts::aboutEven;
}

double WeightPlan::weeklyChange() const
{
    const std::optional<int> left = days();
    return left ? change / *left * 7 : 0;
}

PaceBucket WeightPlan::bucket(PaceFlow flow) const
{
    const double asked = std::abs(change) / std::max(weeks, 1);
    // Zero when no end was found, and then the pace that was asked for decides. Otherwise the
    // slower one does: 1 kg a week asked and 0.5 kept gives 0.5.
    const double kept = std::abs(weeklyChange());
    return Pace::bucket(flow, kept > 0 ? std::min(asked, kept) : asked, target.end() - change);
}
