#pragma once

#include "TrendStatus.h"
#include "TrendWeek.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <numeric>
#include <optional>
#include <vector>

// A week of one metric: its days up to today, and the line that a chart shows as the goal.
template<class Day>
struct MetricWeek
{
    TrendWeek week;
    std::vector<Day> days = {};
    std::optional<double> goal = {};

    std::vector<Day> loggedDays() const
    {
        std::vector<Day> logged;
        std::copy_if(days.begin(), days.end(), std::back_inserter(logged),
                     [](const Day &day) { return day.hasValue(); });
        return logged;
    }
    const Day *find(const QDate &date) const
    {
        const auto found =
            std::find_if(days.begin(), days.end(), [&date](const Day &day) { return day.date == date; });
        return found == days.end() ? nullptr : &*found;
    }
    // Over the days on which something was recorded.
    std::optional<double> average() const
    {
        const std::vector<Day> logged = loggedDays();
        if (logged.empty())
            return {};
        return std::accumulate(logged.begin(), logged.end(), 0.0,
                               [](double sum, const Day &day) { return sum + day.value(); }) /
               double(logged.size());
    }
    // Of a day; nothing when it has none. Without one of these days it is the average.
    std::optional<double> value(const std::optional<QDate> &date) const
    {
        const Day *day = date ? find(*date) : nullptr;
        if (!day)
            return average();
        return day->hasValue() ? std::optional(day->value()) : std::nullopt;
    }
    // How that value stands to the goal. A day that isn't over judges nobody: an average is judged without
    // today, and says so. Of today alone, or where nothing was recorded before, only what is reached is said.
    TrendStatus status(TrendMetric metric, const TrendGoals &goals,
                       const std::optional<QDate> &date = {}) const
    {
        const Day *day = date ? find(*date) : nullptr;
        const bool holdsToday = day ? !Clock::isOver(day->date) : hasToday();
        if (holdsToday && !day) {
            const MetricWeek finished = finishedDays();
            if (finished.average())
                return finished.status(metric, goals).untilYesterday();
        }
        const std::optional<double> shown = value(date);
        if (!shown || !hasActivity())
            return {};
        const TrendStatus reached = ::status(metric, *shown, goals);
        const bool lacks = reached.tone == TrendStatus::Warning && *shown < goal.value_or(0);
        return holdsToday && lacks ? TrendStatus() : reached;
    }
    // Whether the average holds a day that isn't over.
    bool hasToday() const
    {
        const Day *today = find(Clock::today());
        return today && today->hasValue();
    }
    // Whether there is anything to judge: what the body spends at rest is nobody's doing.
    bool hasActivity() const
    {
        if constexpr (requires(const Day &day) { day.activeKcal(); })
            return std::any_of(days.begin(), days.end(), [](const Day &day) { return day.activeKcal() > 0; });
        return true;
    }

private:
    MetricWeek finishedDays() const
    {
        MetricWeek finished{week, {}, goal};
        std::copy_if(days.begin(), days.end(), std::back_inserter(finished.days),
                     [](const Day &day) { return Clock::isOver(day.date); });
        return finished;
    }
};
