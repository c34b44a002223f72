/*
 * Carries the few facts that a list shows of a recipe, as a value that QML can read. The
 * constructors bring two kinds of recipe into this one form, and cards() does so for a whole list.
 */
#pragma once

#include "Models/Recipes/RMRecipe.h"
#include "Services/Recipes/PublicAPICollection.h"

#include <QQmlEngine>

// What a card tells of a recipe.
struct RecipeCard
{
    Q_GADGET
    QML_VALUE_TYPE(recipeCard)
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString calories MEMBER calories)
    Q_PROPERTY(QString duration MEMBER duration)

public:
    int id = 0;
    QString name;
    QUrl imageUrl;
    QString calories;
    QString duration; // empty when it isn't known

    RecipeCard() = default;
    explicit RecipeCard(const PublicAPIRecipeSummary &summary);
    explicit RecipeCard(const RMRecipe &recipe);

    // Takes any range whose elements one of the explicit constructors accepts; the order stays,
    // and an empty range gives an empty list.
    static QList<RecipeCard> cards(const auto &recipes)
    {
        QList<RecipeCard> cards;
        for (const auto &recipe : recipes)
            cards.append(RecipeCard(recipe));
        return cards;
    }

    bool operator==(const RecipeCard &) const = default;
};
