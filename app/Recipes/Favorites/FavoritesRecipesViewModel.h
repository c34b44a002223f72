#pragma once

#include "Services/Recipes/RecipeCollectionsService.h"
#include "Views/Recipes/RecipeCard.h"
#include "Views/Rows.h"

// The recipes that the user likes, in the order in which they were added. Those that the catalogue lacks come
// from the service.
class FavoritesRecipesViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel *recipes READ recipes CONSTANT)

public:
    explicit FavoritesRecipesViewModel(QObject *parent = nullptr);

    RowsModel *recipes() { return &m_rows; }
    // The record behind a card
    Q_INVOKABLE QVariant recipe(int id) const { return QVariant::fromValue(m_recipes.value(id)); }

private:
    void load();
    void show();

    QHash<int, RMRecipe> m_recipes;
    QSet<int> m_asked;
    Rows<RecipeCard> m_rows{"recipe"};
};
