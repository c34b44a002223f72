#pragma once

#include "PlannedMeal.h"

// The meals that the plan has for today.
class TodaysMeals : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<PlannedMeal> meals READ meals NOTIFY changed)

public:
    explicit TodaysMeals(QObject *parent = nullptr);

    const QList<PlannedMeal> &meals() const { return m_meals; }
    // They may have to be planned first, which takes longer than a picture.
    Q_INVOKABLE void load();

Q_SIGNALS:
    void changed();

private:
    QList<PlannedMeal> m_meals;
};
