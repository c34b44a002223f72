/*
 * Counts complete days for the month on screen and in a row up to now. The month's count reads the
 * goals store, which is filled as the pager changes pages, while the streak is read straight from
 * the goals manager on each reload. monthChanged stands for a new page, new progress or a reload;
 * streakChanged is sent only when the number differs.
 */
#include "ProfileHabitsViewModel.h"

#include "Managers/UserManager.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/LocalTime.h"

namespace {

// With the days of the neighbours that share its weeks
CalendarGoalsVisibleRange monthGrid(const QDate &day)
{
    const auto [first, last] = CalendarGoalsStore::monthGridInterval(day);
    // The grid's last day is included, the end of a range is not.
    return {first, last.addDays(1)};
}

} // namespace

ProfileHabitsViewModel::ProfileHabitsViewModel(QObject *parent)
    : DayCalendar(new CalendarMonthViewModel, &monthGrid, false, parent), m_today(Clock::today())
{
    pager()->show(m_today);
    // The exchange stores the new day and gives back the old one, so the page is compared with the
    // month that was current until now.
    connect(&Clock::shared(), &Clock::dayChanged, this, [this](const QDate &today) {
        // Who looks at another month stays there.
        if (pager()->visibleDate() == Dates::startOfMonth(std::exchange(m_today, today)))
            pager()->show(today);
    });
    // The base connected loadGoals to this signal earlier, and Qt calls slots in that order, so
    // the new page's goals are there before its month is counted.
    connect(pager(), &CalendarPager::pageChanged, this, &ProfileHabitsViewModel::monthChanged);
    connect(this, &DayCalendar::goalsChanged, this, &ProfileHabitsViewModel::monthChanged);
    connect(&m_reloader, &TrendReloader::reload, this, &ProfileHabitsViewModel::reload);
    reload();
}

void ProfileHabitsViewModel::setActive(bool active)
{
    if (active == isActive())
        return;
    m_reloader.setActive(active);
    Q_EMIT isActiveChanged();
}

void ProfileHabitsViewModel::reload()
{
    goals()->preload(monthGrid(pager()->visibleDate()));
    const auto registered = UserManager::shared().user().registrationDate;
    const int streak = countStreak(GoalsManager::shared(), Clock::today(),
                                   registered ? LocalTime::of(*registered).date() : QDate());
    Q_EMIT monthChanged(); // today may be another day
    if (streak == std::exchange(m_streak, streak))
        return;
    Q_EMIT streakChanged();
}

int ProfileHabitsViewModel::countStreak(const GoalsManager &goals, const QDate &today, const QDate &earliest)
{
    // Reads blocks of 31 days backwards. With today at 1 of 3, then 3 of 3, 2 of 2 and 0 of 3, the
    // answer is 2. A day without goals ends the streak as well, and an invalid `earliest` sets no
    // limit.
    int streak = 0;
    for (QDate last = today;; last = last.addDays(-31)) {
        const std::vector<GoalsManager::Statistics> days = goals.goalStatistics(last.addDays(-30), last);
        QDate day = last;
        for (auto statistics = days.rbegin(); statistics != days.rend();
             ++statistics, day = day.addDays(-1)) {
            const bool complete = isComplete(statistics->goals, statistics->achieved);
            if (day != today && (!complete || (earliest.isValid() && day < earliest)))
                return streak;
            streak += complete ? 1 : 0;
            if (streak == longestStreak)
                return streak;
        }
        if (days.empty())
            return streak;
    }
}

int ProfileHabitsViewModel::completedDays() const
{
    const QDate first = pager()->visibleDate();
    // Days to come do not count; for a month after this one the loop has no days and the answer is
    // 0.
    const QDate last = std::min(Dates::endOfMonth(first), Clock::today());
    int completed = 0;
    for (QDate day = first; day <= last; day = day.addDays(1)) {
        const CalendarDayProgress progress = goals()->progress(day);
        completed += isComplete(progress.goalCount, progress.achievedCount) ? 1 : 0;
    }
    return completed;
}

QString ProfileHabitsViewModel::monthTitle() const
{
    return Format::capitalizingFirstLetter(Dates::text(pager()->visibleDate(), QStringLiteral("yMMMM")));
}

bool ProfileHabitsViewModel::canShowNextMonth() const
{
    return pager()->visibleDate() < Dates::startOfMonth(Clock::today());
}
