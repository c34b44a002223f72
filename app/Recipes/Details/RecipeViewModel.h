#pragma once

#include "Views/Recipes/DishViewModel.h"

// A recipe on its page: it begins with the record, or with the number of one in the catalogue.
class RecipeViewModel : public DishViewModel
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariant recipe READ recipe WRITE setRecipe NOTIFY changed)
    Q_PROPERTY(int recipeId READ recipeId WRITE setRecipeId NOTIFY changed)
    Q_PROPERTY(QStringList instructions READ instructions NOTIFY portionsChanged)

public:
    using DishViewModel::DishViewModel;

    QVariant recipe() const { return QVariant::fromValue(m_recipe); }
    void setRecipe(const QVariant &recipe);
    int recipeId() const { return m_recipe.id; }
    void setRecipeId(int id);
    void componentComplete() override;

    QStringList instructions() const;
    bool toggleFavorite() override;

private:
    RMRecipe m_recipe;
};
