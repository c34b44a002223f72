#pragma once

#include "Calendar/DayCalendar.h"
#include "Views/TrendReloader.h"

// The last seven days with their goals, and how many complete days followed each other: up to now, and at
// best.
class DailyGoalsRecapCellViewModel : public DayCalendar
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<CalendarDay> days READ days NOTIFY changed)
    Q_PROPERTY(int currentDaysStreak READ currentDaysStreak NOTIFY changed)
    Q_PROPERTY(int longestDaysStreak READ longestDaysStreak NOTIFY changed)

public:
    explicit DailyGoalsRecapCellViewModel(QObject *parent = nullptr);

    QList<CalendarDay> days() const { return m_days; }
    int currentDaysStreak() const { return m_current; }
    int longestDaysStreak() const { return m_longest; }

Q_SIGNALS:
    void changed();

private:
    void reload();

    TrendReloader m_reloader;
    QList<CalendarDay> m_days;
    int m_current = 0;
    int m_longest = 0;
};
