/*
 * Turns a goal into a flow, and a flow with a weekly change into a bucket by holding it against
 * three rising limits. The aggressive limits are shared, so fastestLoss and fastestGain match the
 * last step of bucket, but for a floor under gaining. Nothing is kept between calls.
 */
#include "Pace.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace {

// Percent of the weight a week
constexpr double aggressiveGain = 0.6;
constexpr double aggressiveLoss = 1.5;

double withoutDrift(double value)
{
    return std::round(value * 1e6) / 1e6;
}

} // namespace

PaceFlow Pace::flow(std::optional<OnboardingGoalItem> goal)
{
    switch (goal.value_or(OnboardingGoalItem::undecided)) {
    case OnboardingGoalItem::maintainWeight:
        return PaceFlow::maintain;
    case OnboardingGoalItem::gainWeight:
        return PaceFlow::gain;
    case OnboardingGoalItem::gainMuscle:
        return PaceFlow::muscle;
    case OnboardingGoalItem::loseWeight:
    case OnboardingGoalItem::undecided:
        break;
    }
    return PaceFlow::lose;
}

PaceBucket Pace::bucket(PaceFlow flow, double weeklyChange, double weight)
{
    using Limits = std::array<double, 3>;
    const auto rated = [](double change, const Limits &limits) {
        // The number of limits at or below the change is the bucket's number, so PaceBucket must
        // keep its order. Losing 0.4 kg at 80 kg is 0.5 percent: one limit is met, which gives
        // recommended.
        const auto above = std::upper_bound(limits.begin(), limits.end(), withoutDrift(change));
        return PaceBucket(above - limits.begin());
    };
    if (flow == PaceFlow::muscle)
        return rated(weeklyChange, {0.15, 0.25, 0.35});
    // Written as a negation so that NaN stops here too, before the division.
    if (flow == PaceFlow::maintain || !(weight > 0))
        return PaceBucket::recommended;
    const double percent = weeklyChange / weight * 100;
    return flow == PaceFlow::lose ? rated(percent, {0.5, 0.8, aggressiveLoss})
                                  : rated(percent, {0.2, 0.4, aggressiveGain});
}

double Pace::fastestGain(double weight)
{
    // The floor counts below about 83 kg: 70 kg alone would give 0.42.
    return std::max(0.5, weight * aggressiveGain / 100);
}

double Pace::fastestLoss(double weight)
{
    return weight * aggressiveLoss / 100;
}

double Pace::difference(double weight, double from)
{
    return withoutDrift(weight - from);
}
