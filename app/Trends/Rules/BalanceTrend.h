#pragma once

#include "TrendStatus.h"

#include <span>

// The average balance over some days that end with today, which counts once it is over. Within a week two
// days must tell enough, of more at least half.
struct BalanceTrend
{
    int days = 0;
    std::optional<double> average;

    static std::vector<BalanceDay> completeDays(std::span<const BalanceDay> days);
    // What is left when both are subtracted as they are shown.
    static double balance(double eaten, double burned);
    static std::optional<double> weekAverage(std::span<const BalanceDay> days);
    // What a balance of these days means, and that it is against the usual needs if they count for any. Else
    // it may have to say that today is missing, where nothing beside it does.
    enum class Today { isSaid, isToSay };
    static TrendStatus verdict(double balance, std::span<const BalanceDay> days, const TrendGoals &goals,
                               Today today = Today::isSaid);
    // One for each number of days.
    static std::vector<BalanceTrend> trends(std::span<const BalanceDay> days, std::span<const int> periods,
                                            const QDate &today);

    bool operator==(const BalanceTrend &) const = default;
};
