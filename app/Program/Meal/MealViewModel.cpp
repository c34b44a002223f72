#include "MealViewModel.h"

#include "Program/Plan/PlannedMeal.h"

#include "Managers/MealsService.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"

void MealViewModel::componentComplete()
{
    RMMeal planned{mealType(m_mealType), {}};
    for (const int id : std::as_const(m_recipeIds)) {
        if (auto recipe = DataManager::shared().recipes().recipe(id))
            planned.recipes.push_back(std::move(*recipe));
    }
    setDish(planned, planned.mergedIngredients());
}

QString MealViewModel::name() const
{
    return localizedName(mealType(m_mealType));
}

QUrl MealViewModel::imageUrl() const
{
    return PlannedMeal::picture(meal());
}

QVariant MealViewModel::recipe(int id) const
{
    for (const RMRecipe &recipe : meal().recipes) {
        if (recipe.id == id)
            return QVariant::fromValue(recipe);
    }
    return {};
}

bool MealViewModel::toggleFavorite()
{
    return MealsService::shared().toggleFavoriteRecipes(m_recipeIds).has_value();
}
