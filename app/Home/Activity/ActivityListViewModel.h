#pragma once

#include "TovuKoviKit/Records/Workout.h"

#include <QObject>
#include <QQmlEngine>

class HealthKitManager;

// A line of a card: what it is, and how much.
struct ActivityMetric
{
    Q_GADGET
    QML_VALUE_TYPE(activityMetric)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString value MEMBER value)

public:
    QString title;
    QString value;

    bool operator==(const ActivityMetric &) const = default;
};

// A workout as its card shows it.
struct ActivityListItem
{
    Q_GADGET
    QML_VALUE_TYPE(activityListItem)
    Q_PROPERTY(QString activityName MEMBER activityName)
    Q_PROPERTY(QString activityIcon MEMBER activityIcon)
    // Empty when no energy is known.
    Q_PROPERTY(QString caloriesText MEMBER caloriesText)
    Q_PROPERTY(QList<ActivityMetric> metrics MEMBER metrics)
    // The id of the record, for those that the user may change; 0 for all others.
    Q_PROPERTY(qint64 editableId MEMBER editableId)

public:
    QString activityName;
    QString activityIcon;
    QString caloriesText;
    QList<ActivityMetric> metrics;
    qint64 editableId = 0;

    ActivityListItem() = default;
    explicit ActivityListItem(const Workout &workout);
    bool operator==(const ActivityListItem &) const = default;
};

// The day's steps as their card shows them.
struct ActivitySteps
{
    Q_GADGET
    QML_VALUE_TYPE(activitySteps)
    Q_PROPERTY(QString count MEMBER count)
    Q_PROPERTY(QString goal MEMBER goal)
    Q_PROPERTY(double progress MEMBER progress)
    Q_PROPERTY(QList<ActivityMetric> metrics MEMBER metrics)

public:
    QString count;
    QString goal;
    double progress = 0;
    QList<ActivityMetric> metrics;
};

// What the user did on the selected day: the steps first, then each workout.
class ActivityListViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ActivitySteps steps READ steps NOTIFY stepsChanged)
    Q_PROPERTY(QList<ActivityListItem> items READ items NOTIFY itemsChanged)
    Q_PROPERTY(QString energyUnit READ energyUnit NOTIFY itemsChanged)

public:
    explicit ActivityListViewModel(QObject *parent = nullptr);

    // About what walking so many steps burns.
    static QString stepsEnergyText(int steps);
    // What stands in place of a day's steps that may not be read; empty where they may.
    static QString missingStepsText();

    ActivitySteps steps() const;
    QList<ActivityListItem> items() const;
    static QString energyUnit();

Q_SIGNALS:
    void stepsChanged();
    void itemsChanged();

private:
    HealthKitManager &m_health;
};
