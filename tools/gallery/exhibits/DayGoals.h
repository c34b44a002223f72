#pragma once

#include "TovuKoviKit/Goals/GoalsManager.h"

#include <QtQml/qqmlregistration.h>

// How many goals a day has, and how many of them are reached. Follows what is recorded for the day.
class DayGoals : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QDate date READ date WRITE setDate NOTIFY changed)
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(int achieved READ achieved NOTIFY changed)

public:
    explicit DayGoals(QObject *parent = nullptr);

    QDate date() const { return m_date; }
    void setDate(const QDate &date);
    int count() const { return m_statistics.goals; }
    int achieved() const { return m_statistics.achieved; }

Q_SIGNALS:
    void changed();

private:
    void reload();

    QDate m_date;
    GoalsManager::Statistics m_statistics;
};
