/*
 * Shows one favourite meal and writes each change to it through the food manager. A change is made
 * on a copy, which store() saves and only then hands to show(), so the screen keeps the old meal
 * when saving fails. Editing a quantity spans several calls: editQuantity() opens the context,
 * whose id applyQuantity() needs to find the food, and cancelQuantity() closes it.
 */
#include "FavoriteMealDetailsViewModel.h"

#include "AddFood/Details/QuantityEditContext.h"
#include "Managers/TrackedFoodManager.h"

#include <algorithm>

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
    return totals(m_meal.favoriteFoods);
}

QList<NutritionRow> FavoriteMealDetailsViewModel::nutrition() const
{
    std::vector<RMTrackedFood> foods;
    // NutritionalInformations adds up tracked foods, so each favourite is turned into one just for
    // the sum. They aren't stored.
    for (const RMFavoriteFood &food : m_meal.favoriteFoods)
        foods.push_back(food.makeTrackedFood(Clock::now(), m_meal.mealType));
    return NutritionRow::of(NutritionalInformations(foods));
}

bool FavoriteMealDetailsViewModel::rename(const QString &name)
{
    RMFavoriteMeal renamed = m_meal;
    renamed.name = name;
    return store(renamed);
}

bool FavoriteMealDetailsViewModel::store(const RMFavoriteMeal &meal)
{
    if (!TrackedFoodManager::shared().upsert(meal))
        return false;
    show(meal);
    return true;
}

// The pointer leads into the meal that was passed in, so it holds only as long as that meal lives
// and its list of foods isn't changed. Null when no food has the id.
RMFavoriteFood *FavoriteMealDetailsViewModel::find(RMFavoriteMeal &meal, const QString &id) const
{
    const auto food = std::find_if(meal.favoriteFoods.begin(), meal.favoriteFoods.end(),
                                   [&id](const RMFavoriteFood &one) { return one.id == id; });
    return food == meal.favoriteFoods.end() ? nullptr : &*food;
}

bool FavoriteMealDetailsViewModel::removeFood(const QString &id)
{
    RMFavoriteMeal rest = m_meal;
    rest.favoriteFoods.removeIf([&id](const RMFavoriteFood &food) { return food.id == id; });
    // A meal without foods isn't kept: taking the only food out deletes the meal instead of
    // storing it empty.
    return rest.favoriteFoods.isEmpty() ? remove() : store(rest);
}

void FavoriteMealDetailsViewModel::editQuantity(const QString &id)
{
    const RMFavoriteFood *food = find(m_meal, id);
    if (!food)
        return;
    m_quantityEdit = QVariant::fromValue(QuantityEditContext(id, *food, food->offeredServings()));
    Q_EMIT quantityEditChanged();
}

bool FavoriteMealDetailsViewModel::applyQuantity(const QVariant &serving, double quantity)
{
    RMFavoriteMeal edited = m_meal;
    // If the food is gone there is nothing to store, and the edit just closes.
    if (RMFavoriteFood *food = find(edited, m_quantityEdit.value<QuantityEditContext>().id)) {
        food->setQuantity(serving.value<FoodServing>(), quantity);
        // The edit stays open when storing fails, so the chosen amount can be applied again.
        if (!store(edited))
            return false;
    }
    cancelQuantity();
    return true;
}

void FavoriteMealDetailsViewModel::cancelQuantity()
{
    m_quantityEdit = {};
    Q_EMIT quantityEditChanged();
}

bool FavoriteMealDetailsViewModel::remove()
{
    return TrackedFoodManager::shared().deleteFavoriteMeal(m_meal).has_value();
}
