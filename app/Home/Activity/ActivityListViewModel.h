#pragma once

#include "TovuKoviKit/Records/Workout.h"

#include <QColor>
#include <QObject>
#include <QQmlEngine>

class HealthKitManager;

// A workout's colour, as quiet as everything around it.
QColor softened(const QColor &color);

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
    Q_PROPERTY(QList<QColor> gradientColors MEMBER gradientColors)
    // Empty when no energy is known.
    Q_PROPERTY(QString caloriesText MEMBER caloriesText)
    Q_PROPERTY(QList<ActivityMetric> metrics MEMBER metrics)
    // The id of the record, for those that the user may change; 0 for all others.
    Q_PROPERTY(qint64 editableId MEMBER editableId)

public:
    QString activityName;
    QString activityIcon;
    QList<QColor> gradientColors;
    QString caloriesText;
    QList<ActivityMetric> metrics;
    qint64 editableId = 0;

    ActivityListItem() = default;
    explicit ActivityListItem(const Workout &workout);
    bool operator==(const ActivityListItem &) const = default;
};

// What the user did on the selected day: the steps first, then each workout.
class ActivityListViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString stepsCount READ stepsCount NOTIFY changed)
    Q_PROPERTY(QString stepsGoal READ stepsGoal NOTIFY changed)
    Q_PROPERTY(double stepsProgress READ stepsProgress NOTIFY changed)
    Q_PROPERTY(QList<ActivityMetric> stepsMetrics READ stepsMetrics NOTIFY changed)
    Q_PROPERTY(QList<ActivityListItem> items READ items NOTIFY itemsChanged)
    Q_PROPERTY(QString energyUnit READ energyUnit NOTIFY itemsChanged)

public:
    explicit ActivityListViewModel(QObject *parent = nullptr);

    // About what walking so many steps burns.
    static QString stepsEnergyText(int steps);

    QString stepsCount() const;
    QString stepsGoal() const;
    double stepsProgress() const;
    QList<ActivityMetric> stepsMetrics() const;
    QList<ActivityListItem> items() const;
    static QString energyUnit();

Q_SIGNALS:
    void changed();
    void itemsChanged();

private:
    HealthKitManager &m_health;
};
