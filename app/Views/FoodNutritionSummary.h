#pragma once

#include "Models/Foods/Nutrients.h"

#include <QObject>
#include <QQmlEngine>

// What a few foods add up to, as the texts of a FoodNutritionSummaryView.
struct FoodNutritionSummary
{
    Q_GADGET
    QML_VALUE_TYPE(foodNutritionSummary)
    Q_PROPERTY(QString calories MEMBER calories)
    Q_PROPERTY(QString protein MEMBER protein)
    Q_PROPERTY(QString carbs MEMBER carbs)
    Q_PROPERTY(QString fat MEMBER fat)

public:
    QString calories;
    QString protein;
    QString carbs;
    QString fat;

    FoodNutritionSummary() = default;
    explicit FoodNutritionSummary(const Nutrients &foods);

    bool operator==(const FoodNutritionSummary &) const = default;
};
