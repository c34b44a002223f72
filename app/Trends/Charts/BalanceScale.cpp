#include "BalanceScale.h"

#include "Trends/Rules/TrendMetric.h"

#include <algorithm>
#include <cmath>

double BalanceScale::baseStep()
{
    constexpr double kilocalories = 150;
    const double displayed = displayValue(TrendMetric::calorieBalance, kilocalories);
    return displayed == kilocalories ? kilocalories : std::round(displayed / 100) * 100;
}

BalanceScale::BalanceScale(const QList<double> &values, const std::optional<double> &goal, double baseStep)
{
    QList<double> covered = values;
    covered.append(0);
    if (goal)
        covered.append(*goal);
    const auto [lowest, highest] = std::minmax_element(covered.begin(), covered.end());
    step = std::max(-*lowest, *highest) <= 6 * baseStep ? baseStep : 2 * baseStep;
    constexpr double mostSteps = 12; // a mistyped amount may be any number
    while (*highest - *lowest > mostSteps * step)
        step *= 2;

    // What lies exactly on a step gets another one beyond it.
    domain.lower = step * std::floor(*lowest / step);
    if (*lowest < 0 && domain.lower == *lowest)
        domain.lower -= step;
    domain.upper = step * std::ceil(*highest / step);
    if (*highest > 0 && domain.upper == *highest)
        domain.upper += step;
    // There is always some room on both sides, in whole steps: else none of them would fall on 0.
    const double least = step * std::ceil(2 * baseStep / step);
    domain = {std::min(domain.lower, -least), std::max(domain.upper, least)};

    for (int i = 0; domain.lower + i * step <= domain.upper; ++i)
        ticks.append(domain.lower + i * step);
    if (goal && !ticks.contains(*goal))
        ticks.insert(std::lower_bound(ticks.begin(), ticks.end(), *goal), *goal);
}
