#include "WeightPlan.h"

#include "Models/User/Pace.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"

#include <algorithm>

WeightPlan WeightPlan::in(int weeks)
{
    const HealthKitPerson &person = HealthKitPerson::shared();
    const UserAttributes &body = person.userAttributes();
    WeightPlan plan{.weeks = weeks,
                    .change = Pace::difference(body.effectiveTargetWeight(), body.effectiveWeight()),
                    .energy = person.dailyCalorieCalculation()};
    plan.energy.calorieDelta = dailyAdjustment(UserManager::shared().userSettings().goalType(), body, weeks);
    plan.eaten = plan.energy.target();
    return plan;
}

WeightPlan WeightPlan::stored()
{
    WeightPlan plan = in(UserManager::shared().userSettings().timeToGoal);
    plan.eaten = HealthKitPerson::shared().dailyCalorieTarget();
    return plan;
}

int WeightPlan::dailyAdjustment(SettingsGoalType goal, const UserAttributes &body, int weeks)
{
    const int adjustment =
        dailyCalorieAdjustment(body.effectiveWeight(), body.effectiveTargetWeight(), weeks);
    switch (goal) {
    case SettingsGoalType::loseWeight:
        return std::min(adjustment, 0);
    case SettingsGoalType::gainMuscle:
        if (body.aimsLower())
            return adjustment;
        [[fallthrough]];
    case SettingsGoalType::gainWeight:
        return std::max(adjustment, 0);
    case SettingsGoalType::stayInShape:
        break;
    }
    return 0;
}

std::optional<QDate> WeightPlan::day() const
{
    const std::optional<int> left = days();
    return left ? std::optional(Clock::today().addDays(*left)) : std::nullopt;
}

double WeightPlan::weeklyChange() const
{
    const std::optional<int> left = days();
    return left ? change / *left * 7 : 0;
}
