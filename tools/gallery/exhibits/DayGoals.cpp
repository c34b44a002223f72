/*
 * Fetches a day's goal statistics anew when another date is set or when the goals manager reports
 * a change for that day.
 */
#include "DayGoals.h"

DayGoals::DayGoals(QObject *parent) : QObject(parent)
{
    connect(&GoalsManager::shared(), &GoalsManager::goalsChanged, this, [this](const QDate &day) {
        if (day == m_date)
            reload();
    });
}

void DayGoals::setDate(const QDate &date)
{
    if (m_date == date)
        return;
    m_date = date;
    reload();
}

void DayGoals::reload()
{
    m_statistics = GoalsManager::shared().goalStatistics(m_date);
    Q_EMIT changed();
}
