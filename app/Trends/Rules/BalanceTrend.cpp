/*
 * Averages eaten and burned energy over complete days and says what the difference means. Both
 * weekAverage() and trends() filter the days first and then share one mean, which gives nothing
 * when too few remain. The verdict judges a balance passed in by the caller and looks at the days
 * only for the note on usual needs.
 */
#include "BalanceTrend.h"

#include "TovuKoviKit/Units/Units.h"

#include <algorithm>

namespace {

constexpr size_t enoughOfAWeek = 2;

std::optional<double> mean(const std::vector<BalanceDay> &days, size_t atLeast)
{
    if (days.empty() || days.size() < atLeast)
        return {};
    double eaten = 0;
    double burned = 0;
    for (const BalanceDay &day : days) {
        eaten += day.eaten;
        burned += day.burned;
    }
    // Both sides are averaged first, so the result is the difference of the two averages as shown,
    // not a mean of daily balances.
    return BalanceTrend::balance(eaten / double(days.size()), burned / double(days.size()));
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
    return mean(completeDays(days), enoughOfAWeek);
}

double BalanceTrend::balance(double eaten, double burned)
{
    return Units::shownEnergy(eaten) - Units::shownEnergy(burned);
}

TrendStatus BalanceTrend::verdict(double balance, std::span<const BalanceDay> days, const TrendGoals &goals,
                                  Today today)
{
    const TrendStatus status = balanceStatus(balance, goals.balance);
    // One complete day that counts usual needs settles the note, and the one about today is then
    // left out.
    if (std::any_of(days.begin(), days.end(),
                    [](const BalanceDay &day) { return day.isComplete() && day.countsUsualNeeds(); }))
        return status.againstUsualNeeds();
    return today == Today::isToSay ? status.untilYesterday() : status;
}

std::vector<BalanceTrend> BalanceTrend::trends(std::span<const BalanceDay> days, std::span<const int> periods,
                                               const QDate &today)
{
    const std::vector<BalanceDay> complete = completeDays(days);
    std::vector<BalanceTrend> trends;
    for (const int period : periods) {
        // Today is one of the days: a period of 7 begins 6 days ago.
        const QDate first = today.addDays(1 - period);
        std::vector<BalanceDay> counted;
        std::copy_if(complete.begin(), complete.end(), std::back_inserter(counted),
                     [&](const BalanceDay &day) { return day.date >= first && day.date <= today; });
        // Half is rounded up: 30 days need 31 / 2 = 15, and 31 need 16. A period with too few
        // keeps its entry, without an average.
        trends.push_back({period, mean(counted, period <= 7 ? enoughOfAWeek : size_t(period + 1) / 2)});
    }
    return trends;
}
