/*
 * Builds one dish out of the planned recipes' ids, once QML has set the properties, and looks up
 * single recipes in the result.
 */
#include "MealViewModel.h"

#include "Program/Plan/PlannedMeal.h"

#include "Managers/MealsService.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"

void MealViewModel::componentComplete()
{
    RMMeal planned{mealType(m_mealType), {}};
    // Ids that the catalogue doesn't know are skipped, so the meal can hold fewer recipes than
    // ids.
    for (const int id : std::as_const(m_recipeIds)) {
        if (auto recipe = DataManager::shared().recipes().recipe(id))
            planned.recipes.push_back(std::move(*recipe));
    }
    setDish(localizedName(planned.mealType), PlannedMeal::picture(planned), planned,
            planned.mergedIngredients());
}

QVariant MealViewModel::recipe(int id) const
{
    for (const RMRecipe &recipe : meal().recipes) {
        if (recipe.id == id)
            return QVariant::fromValue(recipe);
    }
    // An invalid QVariant reaches QML as undefined.
    return {};
}

bool MealViewModel::toggleFavorite()
{
    return MealsService::shared().toggleFavoriteRecipes(m_recipeIds).has_value();
}
