#pragma once

#include "Managers/Trends/TrendDays.h"

#include <span>

// The average balance over some days, for which at least half of them must tell enough.
struct BalanceTrend
{
    int days = 0;
    std::optional<double> average;

    static std::vector<BalanceDay> completeDays(std::span<const BalanceDay> days);
    // Two complete days are enough.
    static std::optional<double> weekAverage(std::span<const BalanceDay> days);
    // Whether that average takes the usual needs for any day.
    static bool countsUsualNeeds(std::span<const BalanceDay> days);
    // One for each number of days that end with `lastDay`.
    static std::vector<BalanceTrend> trends(std::span<const BalanceDay> days, std::span<const int> periods,
                                            const QDate &lastDay);

    bool operator==(const BalanceTrend &) const = default;
};
