#pragma once

#include "Calendar/DayCalendar.h"
#include "Views/TrendReloader.h"

// How regularly somebody completes their days: all goals of the day reached. The month on screen, and the
// days in a row up to now.
class ProfileHabitsViewModel : public DayCalendar
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int streak READ streak NOTIFY streakChanged)
    Q_PROPERTY(int completedDays READ completedDays NOTIFY monthChanged) // of the month on screen
    Q_PROPERTY(QString monthTitle READ monthTitle NOTIFY monthChanged)
    Q_PROPERTY(bool canShowNextMonth READ canShowNextMonth NOTIFY monthChanged)
    // Whether somebody looks
    Q_PROPERTY(bool isActive READ isActive WRITE setActive NOTIFY isActiveChanged)

public:
    static constexpr int longestStreak = 3650;

    explicit ProfileHabitsViewModel(QObject *parent = nullptr);

    int streak() const { return m_streak; }
    int completedDays() const;
    QString monthTitle() const;
    bool canShowNextMonth() const;
    bool isActive() const { return m_reloader.isActive(); }
    void setActive(bool active);

    static bool isComplete(int goals, int achieved) { return goals > 0 && achieved == goals; }
    // An incomplete today does not end a streak, and no day before `earliest` counts.
    static int countStreak(const GoalsManager &goals, const QDate &today, const QDate &earliest);

Q_SIGNALS:
    void streakChanged();
    void monthChanged();
    void isActiveChanged();

private:
    void reload();

    TrendReloader m_reloader;
    QDate m_today;
    int m_streak = 0;
};
