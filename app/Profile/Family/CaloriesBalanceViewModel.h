#pragma once

#include "ActivitySummary.h"

#include "TovuCalendarUI/Pager/CalendarPager.h"
#include "Views/Rows.h"
#include "Views/TrendReloader.h"

// What was eaten and done in a week, day by day, and the strip of days that leads to other weeks: from a year
// ago, or the first use, to a year ahead.
class CaloriesBalanceViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CalendarPager *pager READ pager CONSTANT)
    Q_PROPERTY(QDate selectedDate READ selectedDate NOTIFY selectedDateChanged)
    Q_PROPERTY(QString title READ title NOTIFY selectedDateChanged) // "Mar 3–9"
    Q_PROPERTY(RowsModel *summaries READ summaries CONSTANT)

public:
    explicit CaloriesBalanceViewModel(QObject *parent = nullptr);

    CalendarPager *pager() { return &m_pager; }
    QDate selectedDate() const { return m_selectedDate; }
    QString title() const;
    RowsModel *summaries() { return &m_summaries; }

    // Another week is read and shown from its top.
    Q_INVOKABLE void select(const QDate &day);

Q_SIGNALS:
    void selectedDateChanged();
    void weekChanged();
    // The list's row from which the chosen day goes on.
    void rowWanted(int row);

private:
    void load();
    void turnTo(const QDate &week);

    CalendarWeekViewModel m_pager;
    TrendReloader m_reloader;
    Rows<ActivitySummary> m_summaries{"summary"};
    QDate m_selectedDate;
};
