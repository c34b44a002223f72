#pragma once

#include "MealAmounts.h"
#include "MealDishes.h"
#include "backend/Foods/FoodSearch.h"

// What it takes to understand a sentence about a meal.
struct MealKnowledge
{
    const FoodTable &table;
    const FoodSearch &search;
    MealAmounts amounts;
    MealDishes dishes;

    // The everyday food that people call so.
    const FoodTable::Food *called(const std::vector<std::string> &words, bool french) const
    {
        const auto found = search.called(words, french);
        return found && found->isEveryday && found->saysWhatItIs ? &table.foods()[found->food] : nullptr;
    }
    // The name of the dish says that this food is in it.
    static bool mentions(const FoodTable::Food &dish, const FoodTable::Food &food);
    // A "tomato sandwich" is none with mozzarella: whether the dish holds something that these words, as
    // SearchText::tellingWords() makes them, don't say.
    bool holdsMore(const FoodTable::Food &dish, const std::vector<std::string> &words) const;
};
