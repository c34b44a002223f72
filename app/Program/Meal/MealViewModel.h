/*
 * Presents several recipes as one dish: the ids come from QML, componentComplete makes a meal of
 * them, and the cards are drawn from that meal.
 */
#pragma once

#include "Views/Recipes/DishViewModel.h"

// A planned meal of several recipes.
class MealViewModel : public DishViewModel
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<int> recipeIds MEMBER m_recipeIds)
    Q_PROPERTY(QList<RecipeCard> recipes READ recipes NOTIFY changed)

public:
    using DishViewModel::DishViewModel;

    void componentComplete() override;

    QList<RecipeCard> recipes() const { return RecipeCard::cards(meal().recipes); }
    Q_INVOKABLE QVariant recipe(int id) const;
    // All its recipes together
    bool toggleFavorite() override;

private:
    // Setting these later doesn't rebuild the meal.
    QList<int> m_recipeIds;
};
