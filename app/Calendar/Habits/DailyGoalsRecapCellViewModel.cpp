/*
 * Works out the last seven days and two streaks of complete days, once at construction and again
 * when the reloader asks. The current streak counts back from today; the longest comes from one
 * pass forward through the statistics, and both share the same earliest day.
 */
#include "DailyGoalsRecapCellViewModel.h"

#include "ProfileHabitsViewModel.h"

#include "Managers/UserManager.h"
#include "TovuUtils/Dates.h"
#include "system/Time/LocalTime.h"

#include <algorithm>

DailyGoalsRecapCellViewModel::DailyGoalsRecapCellViewModel(QObject *parent)
    : DayCalendar(new CalendarWeekViewModel, &CalendarGoalsVisibleRange::week, false, parent)
{
    connect(&m_reloader, &TrendReloader::reload, this, &DailyGoalsRecapCellViewModel::reload);
    reload();
}

void DailyGoalsRecapCellViewModel::reload()
{
    const QDate today = Clock::today();
    m_days.clear();
    for (const QDate &day : Dates::days(today.addDays(-6), today))
        m_days.append(CalendarDay(day));
    goals()->preload({today.addDays(-6), today.addDays(1)});

    const GoalsManager &manager = GoalsManager::shared();
    const auto registered = UserManager::shared().user().registrationDate;
    // Without a registration date one year is searched, and in no case more than longestStreak
    // days, today included.
    const QDate earliest = std::max(registered ? LocalTime::of(*registered).date() : today.addYears(-1),
                                    today.addDays(1 - ProfileHabitsViewModel::longestStreak));
    m_current = ProfileHabitsViewModel::countStreak(manager, today, earliest);
    m_longest = m_current;
    // Complete, complete, missed, complete, then an unfinished today: the current streak is 1, the
    // longest 2.
    int streak = 0;
    for (const GoalsManager::Statistics &day : manager.goalStatistics(earliest, today)) {
        streak = ProfileHabitsViewModel::isComplete(day.goals, day.achieved) ? streak + 1 : 0;
        m_longest = std::max(m_longest, streak);
    }
    Q_EMIT changed();
}
