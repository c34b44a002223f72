/*
 * Finds round steps for an axis and the ends of a scale that suit given values. Small tolerances
 * keep rounding errors from losing a tick or adding a step.
 */
#include "ChartScale.h"

#include <algorithm>
#include <cmath>

namespace {

// 1, 2 or 5 times a power of ten, so that at most `count` of them fill the length.
double roundStep(double length, int count)
{
    // A length of 42 with count 5 needs at least 8.4; 1, 2 and 5 are too small, so the step is 10.
    const double least = length / std::max(1, count);
    const double power = std::pow(10, std::floor(std::log10(least)));
    for (const double factor : {1, 2, 5}) {
        if (factor * power >= least * (1 - 1e-9))
            return factor * power;
    }
    return 10 * power;
}

} // namespace

QList<double> ChartScale::ticks(int count) const
{
    // Written as a negation so that NaN is turned away too; a length of zero has no logarithm.
    if (!(length() > 0) || !std::isfinite(length()))
        return {};
    const double step = roundStep(length(), count);
    const double tolerance = step * 1e-6;
    QList<double> values;
    for (double i = std::ceil((lower - tolerance) / step); i * step <= upper + tolerance; ++i)
        values.append(i * step);
    return values;
}

ChartScale ChartScale::fromZero(const QList<double> &values)
{
    const double highest = values.isEmpty() ? 0 : *std::max_element(values.begin(), values.end());
    if (!(highest > 0) || !std::isfinite(highest))
        return {};
    const double step = roundStep(highest, 5);
    // A highest value of 42 gives 50, while 30 stays 30.
    return {0, step * std::ceil(highest / step - 1e-9)};
}

ChartScale ChartScale::padded(const QList<double> &values, double margin, double leastSpan)
{
    if (values.isEmpty())
        return {0, leastSpan};
    const auto [lowest, highest] = std::minmax_element(values.begin(), values.end());
    // For equal values leastSpan sets the margin: 70 alone with margin 0.1 and leastSpan 10 gives
    // 69 to 71.
    const double room = margin * std::max(*highest - *lowest, leastSpan);
    return {*lowest - room, *highest + room};
}
