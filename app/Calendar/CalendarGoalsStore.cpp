/*
 * Keeps the goal progress of calendar days in one map and signals when an answer changes. Both
 * load and preload end in merge, which reads statistics from the goals manager and overwrites the
 * days it gets; days outside the request stay as they are. With live updates, load also remembers
 * the range and the tracked day, against which the manager's change signals are checked.
 */
#include "CalendarGoalsStore.h"

#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"

QString CalendarDayProgress::text() const
{
    return qtTrId("calendar.goals_reached").arg(achievedCount).arg(goalCount);
}

CalendarGoalsVisibleRange CalendarGoalsVisibleRange::week(const QDate &day)
{
    return {Dates::startOfWeek(day), Dates::endOfWeek(day).addDays(1)};
}

CalendarGoalsVisibleRange CalendarGoalsVisibleRange::month(const QDate &day)
{
    return {Dates::startOfMonth(day), Dates::endOfMonth(day).addDays(1)};
}

CalendarGoalsStore::CalendarGoalsStore(bool requiresLiveUpdate, GoalsManager &goals, QObject *parent)
    : QObject(parent), m_requiresLiveUpdate(requiresLiveUpdate), m_goals(goals)
{
    if (!requiresLiveUpdate)
        return;
    connect(&goals, &GoalsManager::goalsChanged, this, [this](const QDate &day) {
        if (day == m_trackedDate || (day >= m_range.start && day <= m_range.end))
            merge(day, day);
    });
}

void CalendarGoalsStore::load(const CalendarGoalsVisibleRange &range, const QDate &trackedDate)
{
    if (m_requiresLiveUpdate) {
        // Stored before the early return, because the tracked day can move while the range stays
        // the same.
        m_trackedDate = trackedDate;
        if (range == m_range) // whose changes arrive by themselves
            return merge(trackedDate, trackedDate);
        // Days may have got steps or workouts while the application was closed.
        m_goals.evaluate(range.start, std::min(range.end, Clock::today()));
        m_range = range;
    }
    merge(range.start, range.end);
}

void CalendarGoalsStore::merge(const QDate &first, const QDate &last)
{
    const Progress loaded = progress(m_goals, first, last);
    bool changed = false;
    for (auto day = loaded.begin(); day != loaded.end(); ++day) {
        // operator[] adds 0 of 0 for a day not yet known, which is also what progress() answers
        // for it, so a first load without goals sends no signal.
        CalendarDayProgress &known = m_progress[day.key()];
        changed = changed || known != *day;
        known = *day;
    }
    if (changed)
        Q_EMIT progressChanged();
}

CalendarGoalsStore::Progress CalendarGoalsStore::progress(const GoalsManager &goals, const QDate &first,
                                                          const QDate &last)
{
    Progress progress;
    QDate day = first;
    // The entries are matched to days by position alone: the nth one is taken for the nth day from
    // `first`.
    for (const GoalsManager::Statistics &statistics : goals.goalStatistics(first, last)) {
        progress[day] = {statistics.goals, statistics.achieved};
        day = day.addDays(1);
    }
    return progress;
}

std::pair<QDate, QDate> CalendarGoalsStore::monthGridInterval(const QDate &day)
{
    return {Dates::startOfWeek(Dates::startOfMonth(day)), Dates::endOfWeek(Dates::endOfMonth(day))};
}
