#include "TargetWeight.h"

#include "Pace.h"

#include <algorithm>
#include <cmath>

WeightGoalType weightGoalType(SettingsGoalType goal, const UserAttributes &body)
{
    switch (goal) {
    case SettingsGoalType::loseWeight:
        break;
    case SettingsGoalType::stayInShape:
        return WeightGoalType::maintain;
    case SettingsGoalType::gainMuscle:
        if (body.aimsLower())
            break;
        [[fallthrough]];
    case SettingsGoalType::gainWeight:
        return WeightGoalType::gain;
    }
    return WeightGoalType::lose;
}

bool TargetWeight::isKept(double weight, double target)
{
    return std::abs(Pace::difference(weight, target)) <= tolerance;
}

bool TargetWeight::isReached(WeightGoalType goal, double target, double weight, bool wasReached)
{
    constexpr double sameText = 0.05; // 70.05 kg reads as 70
    const double above = Pace::difference(weight, target);
    if (goal == WeightGoalType::maintain || wasReached)
        wasReached = isKept(weight, target);
    return wasReached || (goal == WeightGoalType::lose && above <= sameText) ||
           (goal == WeightGoalType::gain && above >= -sameText);
}

bool TargetWeight::isReached(WeightGoalType goal, double target, const QList<double> &weighIns)
{
    bool reached = false;
    for (const double weight : weighIns)
        reached = isReached(goal, target, weight, reached);
    return reached;
}

double TargetWeight::pace(WeightGoalType goal, const UserAttributes &body, int weeks)
{
    if (goal == WeightGoalType::maintain || weeks < 2)
        return 0;
    const double start = body.startWeight.value_or(body.effectiveWeight());
    const double pace = std::abs(body.effectiveTargetWeight() - start) / weeks;
    // Losing is limited by the least energy of a day, gaining by nothing else.
    return goal == WeightGoalType::lose ? -pace : std::min(pace, Pace::fastestGain(start));
}
