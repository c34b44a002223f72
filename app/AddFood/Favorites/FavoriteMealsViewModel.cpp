/*
 * Fills the list with favourite meals, those of the given meal type or all when there is none,
 * once on creation and again whenever reload() is called.
 */
#include "FavoriteMealsViewModel.h"

#include "Managers/TrackedFoodManager.h"

FavoriteMealsViewModel::FavoriteMealsViewModel(QObject *parent, const FoodListModel *selection,
                                               std::optional<MealType> mealType)
    : FoodListModel(parent, selection), m_mealType(mealType)
{
    reload();
}

void FavoriteMealsViewModel::reload()
{
    const TrackedFoodManager &diary = TrackedFoodManager::shared();
    const QList<RMFavoriteMeal> meals =
        m_mealType ? diary.favoriteMeals(*m_mealType) : diary.allFavoriteMeals();
    setItems(QList<AnySearchFoodListItem>(meals.begin(), meals.end()));
}
