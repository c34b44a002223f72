#pragma once

#include "TovuKoviKit/Goals/GoalsManager.h"

#include <QMap>
#include <QtQml/qqmlregistration.h>

// How many goals a day has, and how many of them are reached.
struct CalendarDayProgress
{
    Q_GADGET
    QML_VALUE_TYPE(calendarDayProgress)
    Q_PROPERTY(int goalCount MEMBER goalCount)
    Q_PROPERTY(int achievedCount MEMBER achievedCount)
    Q_PROPERTY(QString text READ text)

public:
    int goalCount = 0;
    int achievedCount = 0;

    QString text() const; // "Goals reached: 3 of 4", for those who hear it

    bool operator==(const CalendarDayProgress &) const = default;
};

// The week or month that a calendar shows.
struct CalendarGoalsVisibleRange
{
    QDate start;
    QDate end; // the first day after it

    static CalendarGoalsVisibleRange week(const QDate &day);
    static CalendarGoalsVisibleRange month(const QDate &day);
    bool operator==(const CalendarGoalsVisibleRange &) const = default;
};

// The goal progress behind a calendar's rings. With live updates it follows the visible days and the tracked
// one.
class CalendarGoalsStore : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
public:
    using Progress = QMap<QDate, CalendarDayProgress>;

    explicit CalendarGoalsStore(bool requiresLiveUpdate, GoalsManager &goals = GoalsManager::shared(),
                                QObject *parent = nullptr);

    // Nothing of nothing for a day that was not loaded.
    Q_INVOKABLE CalendarDayProgress progress(const QDate &day) const { return m_progress.value(day); }
    void load(const CalendarGoalsVisibleRange &range, const QDate &trackedDate);
    // Reads what is stored about days that may be shown next.
    void preload(const CalendarGoalsVisibleRange &range) { merge(range.start, range.end); }

    // From the stored goals. Like a loaded range, it has the day that `last` names too.
    static Progress progress(const GoalsManager &goals, const QDate &first, const QDate &last);
    // The whole weeks that show the month of this day, the last day included.
    static std::pair<QDate, QDate> monthGridInterval(const QDate &day);

Q_SIGNALS:
    void progressChanged();

private:
    void merge(const QDate &first, const QDate &last);

    const bool m_requiresLiveUpdate;
    GoalsManager &m_goals;
    Progress m_progress;
    CalendarGoalsVisibleRange m_range;
    QDate m_trackedDate;
};
