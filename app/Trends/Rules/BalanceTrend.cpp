#include "BalanceTrend.h"

#include <algorithm>
#include <numeric>

namespace {

std::optional<double> mean(const std::vector<BalanceDay> &days, size_t atLeast)
{
    if (days.empty() || days.size() < atLeast)
        return {};
    return std::accumulate(days.begin(), days.end(), 0.0,
                           [](double sum, const BalanceDay &day) { return sum + day.value(); }) /
           double(days.size());
}

} // namespace

std::vector<BalanceDay> BalanceTrend::completeDays(std::span<const BalanceDay> days)
{
    std::vector<BalanceDay> complete;
    std::copy_if(days.begin(), days.end(), std::back_inserter(complete),
                 [](const BalanceDay &day) { return day.isComplete(); });
    return complete;
}

std::optional<double> BalanceTrend::weekAverage(std::span<const BalanceDay> days)
{
    return mean(completeDays(days), 2);
}

bool BalanceTrend::countsUsualNeeds(std::span<const BalanceDay> days)
{
    return std::any_of(days.begin(), days.end(),
                       [](const BalanceDay &day) { return day.isComplete() && day.countsUsualNeeds(); });
}

std::vector<BalanceTrend> BalanceTrend::trends(std::span<const BalanceDay> days, std::span<const int> periods,
                                               const QDate &lastDay)
{
    const std::vector<BalanceDay> complete = completeDays(days);
    std::vector<BalanceTrend> trends;
    for (const int period : periods) {
        const QDate first = lastDay.addDays(1 - period);
        std::vector<BalanceDay> counted;
        std::copy_if(complete.begin(), complete.end(), std::back_inserter(counted),
                     [&](const BalanceDay &day) { return day.date >= first && day.date <= lastDay; });
        trends.push_back({period, mean(counted, size_t(period + 1) / 2)});
    }
    return trends;
}
