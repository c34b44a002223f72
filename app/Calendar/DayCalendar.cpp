/*
 * Ties a pager, a function that gives the range of a date's page, and a goals store to the
 * selected day of the health manager. Turning a page loads its goals and those of both neighbours;
 * follow takes over a new selected day and moves the pager to it.
 */
#include "DayCalendar.h"

#include "TovuKoviKit/Health/HealthKitManager.h"

DayCalendar::DayCalendar(CalendarPager *pager, Range range, bool live, QObject *parent)
    : QObject(parent), m_health(HealthKitManager::shared()), m_pager(pager), m_range(range), m_goals(live),
      m_selectedDate(m_health.selectedDate())
{
    m_pager->setParent(this);
    m_pager->show(m_selectedDate);
    loadGoals();
    connect(m_pager, &CalendarPager::pageChanged, this, &DayCalendar::loadGoals);
    connect(&m_goals, &CalendarGoalsStore::progressChanged, this, &DayCalendar::goalsChanged);
}

void DayCalendar::follow()
{
    if (m_selectedDate == m_health.selectedDate())
        return;
    // Set before the pager moves, since a page change runs loadGoals, which reads it.
    m_selectedDate = m_health.selectedDate();
    Q_EMIT selectedDateChanged();
    m_pager->show(m_selectedDate); // and the goals of another page
    m_goals.load(m_range(m_pager->visibleDate()), m_selectedDate);
}

void DayCalendar::loadGoals()
{
    const CalendarGoalsVisibleRange page = m_range(m_pager->visibleDate());
    m_goals.load(page, m_selectedDate);
    // A hand may pull in the pages beside it at any time.
    m_goals.preload(m_range(page.start.addDays(-1)));
    m_goals.preload(m_range(page.end));
}
