#pragma once

#include "MealAmounts.h"
#include "MealDishes.h"
#include "MealRules.h"
#include "MealWords.h"
#include "backend/Foods/FoodSearch.h"

// What it takes to understand a sentence about a meal. folder: where "amounts.tsv" and the other tables about
// meals lie.
struct MealKnowledge
{
    MealKnowledge(const FoodTable &foodTable, const FoodSearch &foodSearch, const QString &folder)
        : table(foodTable), search(foodSearch), amounts(folder),
          dishes(table, folder + QStringLiteral("/fillings.tsv")), spellings(folder),
          choose(MealRules(folder + QStringLiteral("/joints.tsv")))
    {
    }

    const FoodTable &table;
    const FoodSearch &search;
    MealAmounts amounts;
    MealDishes dishes;
    MealSpellings spellings;
    std::function<QByteArray(const MealFacts &)> choose; // what becomes of a food
};
