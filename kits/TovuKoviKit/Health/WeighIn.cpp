#include "WeighIn.h"

#include <algorithm>
#include <cmath>

bool WeighIn::isDoubtful(double kilograms, double before, qint64 days)
{
    const double percent = std::min(3 + 3 * double(days), 8.0);
    return std::abs(kilograms - before) * 100 > before * percent + 1e-6;
}

bool WeighIn::isUnusual(double kilograms, double heightCm)
{
    const double bodyMassIndex = kilograms / std::pow(heightCm / 100, 2);
    return bodyMassIndex < 16 || bodyMassIndex > 45;
}

std::optional<double> WeighIn::weightOn(const QDate &day, const DaySeries<> &weighIns)
{
    auto next = std::find_if(weighIns.begin(), weighIns.end(),
                             [&](const DayValue<> &weighIn) { return weighIn.day > day; });
    if (next == weighIns.begin())
        return {};
    const double told = std::prev(next)->value;
    // In a week a body really changes no more than from one day to the next: the rest is water.
    if (next == weighIns.end() || next->day > day.addDays(7) || !isDoubtful(next->value, told, 1))
        return told;
    // Either can be the slip. The weigh-ins around them know, unless they are slips, too.
    const double corrected = next->value;
    int votes = 0;
    const auto ask = [&](const DayValue<> &other) {
        votes += std::abs(other.value - told) < std::abs(other.value - corrected) ? 1 : -1;
    };
    std::for_each(next - std::min<qsizetype>(next - weighIns.begin(), 4), next - 1, ask);
    std::for_each(next + 1, next + std::min<qsizetype>(weighIns.end() - next, 4), ask);
    return votes > 0 ? told : corrected;
}
