#pragma once

#include "RMDraftedFood.h"

class RecipeCatalogue;

// A food that was eaten: an entry of the diary. It holds all that is known about the food, so that the diary
// depends on nothing outside.
struct RMTrackedFood : FoodDescriptor
{
    qint64 rowId = 0; // 0: not in the diary
    QDateTime date;   // its calendar day is the day of the diary
    // The servings that came last, where the same food was logged several times in a meal.
    std::optional<double> lastAddition;

    RMTrackedFood() = default;
    RMTrackedFood(const Food &food, MealType meal, const QDateTime &moment,
                  const std::optional<FoodServing> &serving = {});
    RMTrackedFood(const RMDraftedFood &draft, const QDateTime &moment);

    // Takes over everything but the date.
    void update(const FoodDescriptor &other)
    {
        static_cast<FoodDescriptor &>(*this) = other;
        lastAddition.reset();
    }

    // As a food to look at and to log again. The entry's own values stand in for a recipe that is gone.
    Food food(const RecipeCatalogue &recipes) const;

    static Where dayQuery(const QDate &day, std::optional<MealType> meal = {});

    bool operator==(const RMTrackedFood &) const = default;
};
