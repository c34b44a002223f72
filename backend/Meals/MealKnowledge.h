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
};
