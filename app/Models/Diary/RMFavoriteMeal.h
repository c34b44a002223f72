#pragma once

#include "RMTrackedFood.h"

// A food of a favourite meal.
struct RMFavoriteFood : FoodDescriptor
{
    QString id = newRecordId();
    QString favoriteMealId; // set when the meal is stored

    RMFavoriteFood() = default;
    explicit RMFavoriteFood(const RMTrackedFood &food) : FoodDescriptor(food) {}

    RMTrackedFood makeTrackedFood(const QDateTime &moment, MealType meal) const;
    RMDraftedFood makeDraftedFood() const;

    bool operator==(const RMFavoriteFood &) const = default;
};

// Foods that the user likes to log together; a single one without a name is a favourite food.
struct RMFavoriteMeal
{
    QString id = newRecordId();
    QString name;
    QDateTime createdDate = Clock::now();
    MealType mealType = MealType::breakfast;
    QList<RMFavoriteFood> favoriteFoods;

    bool isSingleUnnamedFood() const { return favoriteFoods.size() == 1 && name.isEmpty(); }
    QString displayName() const;
    QString subtitle() const;
    std::optional<Food> singleFood(const RecipeCatalogue &recipes) const;
    // Whether a meal of the diary holds exactly these foods, in this order and these amounts.
    bool isLogged(const std::vector<RMTrackedFood> &meal) const;

    bool operator==(const RMFavoriteMeal &) const = default;
};
