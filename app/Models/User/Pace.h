#pragma once

#include "OnboardingItems.h"

// How fast somebody's weight is to change, and whether that is good for them.
namespace Pace {
Q_NAMESPACE

enum class PaceFlow { lose, gain, muscle, maintain };
Q_ENUM_NS(PaceFlow)
enum class PaceBucket { gentle, recommended, ambitious, aggressive };
Q_ENUM_NS(PaceBucket)

// Who has not decided yet reads about losing weight.
PaceFlow flow(std::optional<OnboardingGoalItem> goal);

// A limit belongs to the faster pace. Kilograms a week, never negative; muscle counts as it is, everything
// else by the body's weight.
PaceBucket bucket(PaceFlow flow, double weeklyChange, double weight);
// Kilograms a week. No plan makes somebody of this weight gain faster, whatever was chosen.
double fastestGain(double weight);
double fastestLoss(double weight); // from here on it isn't healthy

// 70.1 less 70 is 0.0999999999999943: the limits that weights are compared with mean what people read.
double difference(double weight, double from);

} // namespace Pace

using Pace::PaceBucket;
using Pace::PaceFlow;
