#include "FavoriteMealDetailsViewModel.h"

#include "Managers/TrackedFoodManager.h"

void FavoriteMealDetailsViewModel::show(const RMFavoriteMeal &meal)
{
    m_meal = meal;
    QList<FoodRow> rows;
    for (const RMFavoriteFood &food : meal.favoriteFoods)
        rows.append({food.id, food});
    m_rows.setRows(rows);
    Q_EMIT changed();
}

ProductDetailsMacroBreakdown FavoriteMealDetailsViewModel::graphs() const
{
    return ProductDetailsMacroBreakdown::of(m_meal.favoriteFoods);
}

QList<NutritionRow> FavoriteMealDetailsViewModel::nutrition() const
{
    std::vector<RMTrackedFood> foods;
    for (const RMFavoriteFood &food : m_meal.favoriteFoods)
        foods.push_back(food.makeTrackedFood(Clock::now(), m_meal.mealType));
    return NutritionRow::of(NutritionalInformations(foods));
}

bool FavoriteMealDetailsViewModel::rename(const QString &name)
{
    RMFavoriteMeal renamed = m_meal;
    renamed.name = name;
    if (!TrackedFoodManager::shared().upsert(renamed))
        return false;
    show(renamed);
    return true;
}

bool FavoriteMealDetailsViewModel::remove()
{
    return TrackedFoodManager::shared().deleteFavoriteMeal(m_meal).has_value();
}
