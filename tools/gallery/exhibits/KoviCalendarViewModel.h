#pragma once

#include "TovuCalendarUI/Pager/CalendarPager.h"

// The kit's month calendar. A day chosen there is the selected day of the whole application.
class KoviCalendarViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CalendarMonthViewModel *pager READ pager CONSTANT)
    Q_PROPERTY(QDate selectedDay READ selectedDay NOTIFY selectedDayChanged)
    Q_PROPERTY(QString dayTitle READ dayTitle NOTIFY selectedDayChanged)
    // Of the month on screen
    Q_PROPERTY(QString month READ month NOTIFY monthChanged)

public:
    explicit KoviCalendarViewModel(QObject *parent = nullptr);

    CalendarMonthViewModel *pager() const { return m_pager; }
    QDate selectedDay() const;
    QString dayTitle() const; // "Today", "Tuesday, Jun 9"
    QString month() const;
    Q_INVOKABLE void selectDay(const QDate &day);

Q_SIGNALS:
    void selectedDayChanged();
    void monthChanged();

private:
    CalendarMonthViewModel *const m_pager;
};
