#pragma once

#include "MealAmounts.h"
#include "MealDishes.h"
#include "backend/Foods/FoodSearch.h"

// What it takes to understand a sentence about a meal.
struct MealKnowledge
{
    const FoodTable &table;
    const FoodSearch &search;
    const AmountWords &phrases;
    MealAmounts amounts;
    MealDishes dishes;

    // A "tomato sandwich" is none with mozzarella: whether the dish holds something that these words, as
    // SearchText::tellingWords() makes them, don't say.
    bool holdsMore(const FoodTable::Food &dish, const std::vector<std::string> &words) const;
};
