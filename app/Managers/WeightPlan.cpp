#include "WeightPlan.h"

#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"

#include <algorithm>

namespace {

DaySeries<> weighInsSinceChoice(const UserAttributes &body)
{
    const QDate today = Clock::today();
    const QDate first = body.startDate ? body.startDate->date() : today.addYears(-1);
    return HealthKitHistory::shared().weightPerDay(first, today);
}

bool isTargetReached(WeightGoalType goal, const UserAttributes &body)
{
    const double weight = body.effectiveWeight();
    const double target = body.effectiveTargetWeight();
    if (const bool isThere = TargetWeight::isReached(goal, target, weight, false);
        isThere || !TargetWeight::isKept(weight, target))
        return isThere;
    // Near the target it depends on how the weight came there.
    QList<double> weighIns;
    for (const DayValue<> &weighIn : weighInsSinceChoice(body))
        weighIns.append(weighIn.value);
    return TargetWeight::isReached(goal, target, weighIns << weight);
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
    plan.goal = weightGoalType(UserManager::shared().userSettings().goalType(), body);
    plan.weeks = weeks;
    plan.change = Pace::difference(body.effectiveTargetWeight(), body.effectiveWeight());
    plan.isReached = isTargetReached(plan.goal, body);
    plan.pace = TargetWeight::pace(plan.goal, body, weeks);
    return plan;
}

WeightPlan WeightPlan::in(int weeks)
{
    const HealthKitPerson &person = HealthKitPerson::shared();
    UserAttributes body = person.userAttributes();
    body.beginWay(Clock::now());
    WeightPlan plan = of(body, weeks);
    plan.energy = person.dailyCalorieCalculation();
    plan.energy.calorieDelta = plan.adjustment();
    plan.since = Clock::today();
    return plan;
}

WeightPlan WeightPlan::stored()
{
    const HealthKitPerson &person = HealthKitPerson::shared();
    const RMUserSettings settings = UserManager::shared().userSettings();
    WeightPlan plan = of(person.userAttributes(), settings.timeToGoal);
    plan.energy = person.dailyCalorieCalculation();
    plan.ownTarget = settings.calorieTarget;
    plan.since = latestNews(person.userAttributes());
    return plan;
}

int WeightPlan::dailyAdjustment()
{
    return of(HealthKitPerson::shared().userAttributes(), UserManager::shared().userSettings().timeToGoal)
        .adjustment();
}

int WeightPlan::adjustment() const
{
    return isReached ? 0 : dailyCalorieAdjustment(pace);
}

std::optional<int> WeightPlan::days() const
{
    constexpr int tooLong = 5 * 365; // a day so far away is a guess
    if (energy.calorieDelta == 0)
        return {};
    // A lighter body needs less, so each day is another one.
    DailyCalorieCalculation day = energy;
    double left = std::abs(change);
    for (int days = 1; days <= tooLong; ++days) {
        const double share = (day.target(ownTarget) - day.needs()) / day.calorieDelta;
        if (share <= 0)
            break;
        const double step = share * pace / 7;
        day.weightKg += step;
        left -= std::abs(step);
        if (left < 0.01 * std::abs(step))
            return days;
    }
    return {};
}

std::optional<QDate> WeightPlan::day() const
{
    const std::optional<int> left = days();
    if (!left)
        return {};
    const QDate promised = since.addDays(*left);
    return promised < Clock::today() ? Clock::today().addDays(*left) : promised;
}

double WeightPlan::weeklyChange() const
{
    const std::optional<int> left = days();
    return left ? change / *left * 7 : 0;
}
