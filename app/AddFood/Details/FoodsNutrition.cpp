/*
 * Makes each food a tracked entry in memory, so that one NutritionalInformations can list their
 * nutrients together.
 */
#include "FoodsNutrition.h"

#include "system/Time/Clock.h"

QList<NutritionRow> FoodsNutrition::rows() const
{
    std::vector<RMTrackedFood> foods;
    for (const QVariant &food : m_foods)
        foods.emplace_back(food.value<Food>(), MealType::lunch, Clock::now());
    return NutritionRow::of(NutritionalInformations(foods));
}
