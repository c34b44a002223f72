#pragma once

#include "Models/Recipes/RMMeal.h"

#include <QQmlEngine>

// A line of the shopping list, for as many portions as are cooked.
struct IngredientRow
{
    Q_GADGET
    QML_VALUE_TYPE(ingredientRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString quantity MEMBER quantity)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)

public:
    QString name;
    QString quantity;
    QUrl imageUrl;

    IngredientRow() = default;
    IngredientRow(const RMRecipeIngredient &line, int portions);

    bool operator==(const IngredientRow &) const = default;
};

// An ingredient, and what is good in it.
struct BoosterRow
{
    Q_GADGET
    QML_VALUE_TYPE(boosterRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QStringList boosters MEMBER boosters)

public:
    QString name;
    QUrl imageUrl;
    QStringList boosters; // each once

    bool operator==(const BoosterRow &) const = default;

    // Of the ingredients that have any.
    static QList<BoosterRow> of(const QList<RMRecipeIngredient> &lines);
};

// Energy gives the share of a day; these say what it is made of.
struct MacroFigure
{
    Q_GADGET
    QML_VALUE_TYPE(macroFigure)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString amount MEMBER amount)
    Q_PROPERTY(QString token MEMBER token) // of its colour: Theme.semantic[token]

public:
    QString name;
    QString amount;
    QString token;

    bool operator==(const MacroFigure &) const = default;

    static QList<MacroFigure> of(const std::vector<RMRecipe> &recipes);
};

// What the page of a dish says of it.
struct DishFigures
{
    Q_GADGET
    QML_VALUE_TYPE(dishFigures)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString calories MEMBER calories)
    Q_PROPERTY(QString prepTime MEMBER prepTime)
    Q_PROPERTY(QString cookTime MEMBER cookTime)
    Q_PROPERTY(QString waitTime MEMBER waitTime)
    Q_PROPERTY(QString trackText MEMBER trackText)
    Q_PROPERTY(QList<MacroFigure> macros MEMBER macros)
    Q_PROPERTY(QList<BoosterRow> boosters MEMBER boosters)
    Q_PROPERTY(QString boostersTitle MEMBER boostersTitle)
    Q_PROPERTY(QString boostersText MEMBER boostersText)

public:
    QString name;
    QUrl imageUrl;
    QString calories;
    QString prepTime; // these are empty when there is nothing to do
    QString cookTime;
    QString waitTime;
    QString trackText; // "520 kcal • 1 serving"
    QList<MacroFigure> macros;
    QList<BoosterRow> boosters;
    QString boostersTitle;
    QString boostersText;

    DishFigures() = default;
    DishFigures(const QString &title, const QUrl &picture, const RMMeal &meal,
                const QList<RMRecipeIngredient> &ingredients);

    bool operator==(const DishFigures &) const = default;
};
