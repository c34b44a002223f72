#pragma once

#include "Services/Recipes/RecipeCollectionsService.h"
#include "Views/Routes/SheetCoordinator.h"

// The one way to open a recipe by its number: it is fetched, and its sheet opens once it is there.
//
//     RecipesCoordinatorViewModel { id: coordinator }
//     RouteSheet { coordinator: coordinator }
//     …onClicked: coordinator.showRecipe(recipe.id, "search")
class RecipesCoordinatorViewModel : public SheetCoordinator
{
    Q_OBJECT
    QML_ELEMENT

public:
    using SheetCoordinator::SheetCoordinator;
    ~RecipesCoordinatorViewModel() override;

    // While one is fetched, others are not listened to. The origin is the text of an AnalyticsOrigin.
    Q_INVOKABLE void showRecipe(int id, const QString &origin);

private:
    std::optional<int> m_loadingRecipeId;
    QFuture<NetworkResult<PublicAPIRecipe>> m_fetch;
};
