#pragma once

#include "system/Health/HealthStore.h"

#include <QQmlEngine>

// A kind of health data that the application asks for, and what for.
struct HealthItem
{
    Q_GADGET
    QML_VALUE_TYPE(healthItem)
    Q_PROPERTY(int kind MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString use MEMBER use)
    Q_PROPERTY(bool isAllowed MEMBER isAllowed)

public:
    int id = 0; // a HealthDataKind
    QString name;
    QString use;
    bool isAllowed = true;

    bool operator==(const HealthItem &) const = default;

    // One for each kind that is asked for.
    static QList<HealthItem> of(const HealthAccess &asked);
};
