/*
 * Builds diary entries, turns one back into a Food and makes the condition that selects a day's
 * entries. A food id takes precedence; only without one is the recipe looked up by its number, and
 * the entry's stored values serve when that finds nothing.
 */
#include "RMTrackedFood.h"

#include "Models/Recipes/RecipeCatalogue.h"

RMTrackedFood::RMTrackedFood(const Food &food, MealType meal, const QDateTime &moment,
                             const std::optional<FoodServing> &serving)
    : FoodDescriptor(food, serving), date(moment)
{
    mealType = meal;
}

RMTrackedFood::RMTrackedFood(const RMDraftedFood &draft, const QDateTime &moment)
    : FoodDescriptor(draft), date(moment)
{
}

Food RMTrackedFood::food(const RecipeCatalogue &recipes) const
{
    Food food;
    if (!foodId) {
        bool isNumber = false;
        const int id = recipeId.value_or(QString()).toInt(&isNumber);
        if (const auto recipe = isNumber ? recipes.recipe(id) : std::nullopt)
            return recipe->food();
        // The number stays with the food even though the catalogue returned no recipe for it.
        if (isNumber)
            food.recipeId = id;
    }
    food.id = foodId;
    food.name = name;
    if (subCategoryValue)
        food.subCategories = {*subCategoryValue};
    if (!imageURL.isEmpty())
        food.images = {{imageURL.toString(QUrl::FullyEncoded), {}}};
    food.servings = offeredServings();
    return food;
}

Where RMTrackedFood::dayQuery(const QDate &day, std::optional<MealType> meal)
{
    Where condition = whereDay(day);
    if (meal) {
        condition.sql += " AND mealType = ?";
        // Pushed last, because its placeholder comes after the condition of whereDay.
        condition.values.push_back(sqlValue(int(*meal)));
    }
    return condition;
}
