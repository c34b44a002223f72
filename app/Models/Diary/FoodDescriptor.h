#pragma once

#include "FoodServings.h"

#include "Models/Foods/Food.h"
#include "system/Storage/Database.h"

// What every food has in common that the user plans, eats or keeps. Nutrients are those of one serving.
struct FoodDescriptor : NutritionFacts
{
    MealType mealType = MealType::breakfast;
    QString name;
    QUrl imageURL;
    std::optional<QString> categoryValue;    // of a FoodCategory
    std::optional<QString> subCategoryValue; // the word by which the food got its face
    std::optional<QString> foodId;           // in the food database
    std::optional<QString> recipeId;         // of a recipe, as a decimal number
    QString measurementDescription;          // "g", "ml", "oz" or something like "slice"
    double servingAmount = 0;                // grams or millilitres in one serving
    double servingMultiplier = 1;            // servings eaten
    FoodServings servings;                   // to choose from

    FoodDescriptor() = default;
    // One portion of the food in this serving, else in its default one.
    explicit FoodDescriptor(const Food &food, std::optional<FoodServing> serving = {});

    // What makes two of them the same food. One that isn't from a table has its name alone.
    QString identity() const { return foodId.value_or(recipeId.value_or(name)); }

    // Of all servings that are eaten.
    double totalCalories() const { return calories * servingMultiplier; }
    Nutrients totals() const { return static_cast<const Nutrients &>(*this) * servingMultiplier; }

    // Takes over the serving's values and how many of them are eaten.
    void apply(const FoodServing &serving, double multiplier);
    // The same, as a person says it: 150 (g), or 2 (slices).
    void setQuantity(const FoodServing &serving, double quantity)
    {
        apply(serving, serving.multiplier(quantity));
    }
    // How many of these servings are eaten, and the quantity that an editor shows for them.
    double multiplierIn(const FoodServing &serving) const;
    double initialQuantity(const FoodServing &serving) const;
    // The serving in force.
    FoodServing ownServing() const;
    // Those to choose from: at least its own.
    QList<FoodServing> offeredServings() const;

    std::optional<FoodVisual> visual() const;
    // How much of it is eaten.
    FoodAmount amount() const;

    // Makes amounts that nobody can eat (negative, endless) unknown. False when it can't be told how much was
    // eaten.
    bool makeSound();
    static DatabaseError unsoundError();

    bool operator==(const FoodDescriptor &) const = default;
};

// Of all these foods, as the diary, a draft or a favourite holds them.
template<class Foods>
Nutrients totals(const Foods &foods)
{
    Nutrients sum;
    for (const FoodDescriptor &food : foods)
        sum += food.totals();
    return sum;
}
