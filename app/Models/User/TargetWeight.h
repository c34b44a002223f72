#pragma once

#include "SettingsTypes.h"

#include "TovuKoviKit/Records/UserAttributes.h"

#include <QList>

// Where somebody's weight is to go.
enum class WeightGoalType { lose, gain, maintain };

// Muscle can be gained on the way down, too, where that was chosen.
WeightGoalType weightGoalType(SettingsGoalType goal, const UserAttributes &body);

namespace TargetWeight {

// Kilograms. So far from the target the weight still counts as kept.
inline constexpr double tolerance = 1;

bool isKept(double weight, double target);
// Once reached, a target stays so for as long as the weight is kept: a body is never the same for two days.
bool isReached(WeightGoalType goal, double target, double weight, bool wasReached);
// By all weigh-ins since the target was chosen, oldest first.
bool isReached(WeightGoalType goal, double target, const QList<double> &weighIns);
// Kilograms a week to get from where it began to the target in so many weeks; negative to lose weight, and
// no faster than a body gains well. None while the weight is to stay, and without a plan of at least two
// weeks.
double pace(WeightGoalType goal, const UserAttributes &body, int weeks);

} // namespace TargetWeight
