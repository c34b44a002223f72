#pragma once

#include "CalendarGoalsStore.h"

#include "TovuCalendarUI/Pager/CalendarPager.h"

// What the calendars of weeks and months have in common: their pages, the goals of the days on them, and the
// selected day. That one belongs to the health bridge; a calendar asks for another and follows the answer.
class DayCalendar : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("There is one for weeks and one for months.")
    Q_PROPERTY(CalendarPager *pager READ pager CONSTANT)
    Q_PROPERTY(QDate selectedDate READ selectedDate NOTIFY selectedDateChanged)
    // Sends its signal whenever progress() answers something else.
    Q_PROPERTY(CalendarGoalsStore *goals READ goals NOTIFY goalsChanged)

public:
    CalendarPager *pager() const { return m_pager; }
    QDate selectedDate() const { return m_selectedDate; }
    CalendarGoalsStore *goals() { return &m_goals; }
    const CalendarGoalsStore *goals() const { return &m_goals; }

Q_SIGNALS:
    void selectedDateChanged();
    void goalsChanged();

protected:
    using Range = CalendarGoalsVisibleRange (*)(const QDate &day);

    DayCalendar(CalendarPager *pager, Range range, bool live, QObject *parent);

    HealthKitManager &health() const { return m_health; }
    // Shows the day that the bridge has selected.
    void follow();

private:
    void loadGoals();

    HealthKitManager &m_health;
    CalendarPager *m_pager;
    const Range m_range;
    CalendarGoalsStore m_goals;
    QDate m_selectedDate;
};
