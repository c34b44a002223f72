// The favourite meals and recent foods of TrackedFoodManager.
#include "TrackedFoodManager.h"

#include "Analytics/Event.h"
#include "Analytics/UserProperty.h"
#include "Models/Diary/FoodTables.h"

#include <QSet>
#include <algorithm>

// Takes one query for the meals, newest first, and one more for the foods of each. The order is
// appended to the condition, which therefore can't bring its own ORDER BY or LIMIT. If the meals
// can't be read the list is empty; if the foods of one can't, that meal comes without foods.
QList<RMFavoriteMeal> TrackedFoodManager::favoriteMeals(const Where &condition) const
{
    auto meals = Records::select<RMFavoriteMeal>(
                     m_diary, {condition.sql + " ORDER BY createdDate DESC, rowid DESC", condition.values})
                     .value_or(std::vector<RMFavoriteMeal>());
    for (RMFavoriteMeal &meal : meals) {
        const auto foods =
            Records::select<RMFavoriteFood>(m_diary, where("favoriteMealId = ? ORDER BY rowid", meal.id))
                .value_or(std::vector<RMFavoriteFood>());
        meal.favoriteFoods = QList<RMFavoriteFood>(foods.begin(), foods.end());
    }
    return QList<RMFavoriteMeal>(meals.begin(), meals.end());
}

QList<RMFavoriteMeal> TrackedFoodManager::allFavoriteMeals() const
{
    return favoriteMeals(where("TRUE"));
}

QList<RMFavoriteMeal> TrackedFoodManager::favoriteMeals(MealType meal) const
{
    // Lunch and dinner share their favourites: asking for either finds both, while breakfast finds
    // only its own.
    if (meal == MealType::lunch || meal == MealType::dinner)
        return favoriteMeals(where("mealType IN (?, ?)", int(MealType::lunch), int(MealType::dinner)));
    return favoriteMeals(where("mealType = ?", int(meal)));
}

std::optional<RMFavoriteMeal> TrackedFoodManager::favoriteMeal(const QString &foodId) const
{
    for (const RMFavoriteMeal &meal : allFavoriteMeals()) {
        // A meal of two foods isn't the favourite of either. If several meals hold just this food,
        // the newest wins, because allFavoriteMeals() puts it first.
        if (meal.favoriteFoods.size() == 1 && meal.favoriteFoods.constFirst().foodId == foodId)
            return meal;
    }
    return std::nullopt;
}

qint64 TrackedFoodManager::favoriteMealsCount() const
{
    return Records::count<RMFavoriteMeal>(m_diary).value_or(0);
}

DatabaseResult<> TrackedFoodManager::upsert(RMFavoriteMeal meal)
{
    return m_data.write([&]() -> DatabaseResult<> {
        // The stored foods are removed and the whole list is inserted again, so a food that was
        // taken out of the meal doesn't stay behind.
        auto result = Records::upsert(m_diary, meal).and_then([&] {
            return Records::remove<RMFavoriteFood>(m_diary, where("favoriteMealId = ?", meal.id));
        });
        for (RMFavoriteFood &food : meal.favoriteFoods) {
            food.favoriteMealId = meal.id;
            food.makeSound();
            if (result)
                result = Records::insert(m_diary, food).map([](qint64) {});
        }
        return result;
    });
}

DatabaseResult<> TrackedFoodManager::saveAsFavoriteMeal(const RMTrackedFood &food, AnalyticsOrigin origin)
{
    const QList<RMFavoriteMeal> known = allFavoriteMeals();
    const auto same = std::find_if(known.begin(), known.end(), [&food](const RMFavoriteMeal &meal) {
        return meal.favoriteFoods.size() == 1 &&
               meal.favoriteFoods.constFirst().identity() == food.identity();
    });
    // One that is known takes the new amount.
    RMFavoriteMeal meal = same == known.end() ? RMFavoriteMeal() : *same;
    // The copy of a known meal keeps its id, so upsert() overwrites that meal instead of adding a
    // second one.
    meal.mealType = food.mealType;
    meal.favoriteFoods = {RMFavoriteFood(food)};
    return upsert(meal).map([&] {
        // Runs after the write succeeded, so the count includes the new meal. An updated one
        // changes no count and isn't reported.
        if (same != known.end())
            return;
        setUserProperty(UserProperty::favoriteMealsCount, favoriteMealsCount());
        track(Event::SaveToSavedMeals{.origin = origin, .nbIngredientsAdded = 1});
    });
}

DatabaseResult<> TrackedFoodManager::deleteFavoriteMeal(const RMFavoriteMeal &meal)
{
    // Both removals share a transaction, or a failure between them could leave a meal without its
    // foods.
    return m_data.write([&] {
        return Records::remove<RMFavoriteFood>(m_diary, where("favoriteMealId = ?", meal.id)).and_then([&] {
            return Records::remove<RMFavoriteMeal>(m_diary, where("id = ?", meal.id));
        });
    });
}

QList<RMTrackedFood> TrackedFoodManager::recentFoods(int limit) const
{
    // A few pages are enough, however long the diary is.
    constexpr int pageSize = 50;
    QList<RMTrackedFood> recent;
    QSet<QString> seen;
    for (int offset = 0;; offset += pageSize) {
        const auto page = Records::select<RMTrackedFood>(
            m_diary, where("TRUE ORDER BY date DESC, rowid DESC LIMIT ? OFFSET ?", pageSize, offset));
        for (const RMTrackedFood &entry : page.value_or(std::vector<RMTrackedFood>())) {
            const QString key = entry.identity();
            // The newest entry of each identity wins, as the pages run backwards in time. Entries
            // with neither a food nor a recipe id are left out.
            if (seen.contains(key) || (!entry.foodId && !entry.recipeId))
                continue;
            seen.insert(key);
            recent.append(entry);
            // Offers the amount that was added last, not the sum: an entry of 3 servings whose
            // last addition was 1 comes back with 1.
            recent.last().servingMultiplier = entry.lastAddition.value_or(entry.servingMultiplier);
            // Looked at only after an append, so `limit` has to be at least 1.
            if (recent.size() >= limit)
                return recent;
        }
        // A page that isn't full is the last: 120 entries come as 50, 50 and 20. A failed query
        // also ends the search, with what was found so far.
        if (!page || page->size() < pageSize)
            return recent;
    }
}
