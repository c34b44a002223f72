#pragma once

#include "Models/Recipes/RMMeal.h"

#include <QDate>
#include <QQmlEngine>

// A meal of the plan, as its tile shows it.
struct PlannedMeal
{
    Q_GADGET
    QML_VALUE_TYPE(plannedMeal)
    Q_PROPERTY(int mealType MEMBER mealType)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString dishes MEMBER dishes)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString placeholder MEMBER placeholder)
    Q_PROPERTY(QString calories MEMBER calories)
    Q_PROPERTY(QString duration MEMBER duration)
    Q_PROPERTY(QList<int> recipeIds MEMBER recipeIds)

public:
    int mealType = 0;
    QString name;
    QString dishes; // the names of its recipes
    QUrl imageUrl;
    QString placeholder; // the picture of a meal without recipes
    QString calories;
    QString duration;
    QList<int> recipeIds;

    PlannedMeal() = default;
    explicit PlannedMeal(const RMMeal &meal);

    bool operator==(const PlannedMeal &) const = default;

    // That of the main course: the second recipe, when there are several.
    static QUrl picture(const RMMeal &meal);
};

struct PlannedDay
{
    Q_GADGET
    QML_VALUE_TYPE(plannedDay)
    Q_PROPERTY(QDate id MEMBER id)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString weekday MEMBER weekday) // "Wed"
    Q_PROPERTY(QString energy MEMBER energy)
    Q_PROPERTY(QList<PlannedMeal> meals MEMBER meals)

public:
    QDate id;
    QString title;
    QString weekday;
    QString energy; // of all courses; beside the user's goal when that is clearly less
    QList<PlannedMeal> meals;

    PlannedDay() = default;
    PlannedDay(const RMMealSchedule &day, const RecipeCatalogue &recipes, int calorieGoal);

    bool operator==(const PlannedDay &) const = default;
};
