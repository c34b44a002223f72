#pragma once

#include "MealAmounts.h"
#include "MealDishes.h"
#include "MealJoints.h"
#include "MealWords.h"
#include "backend/Foods/FoodSearch.h"

// What it takes to understand a sentence about a meal. folder: where "amounts.tsv" and the other tables about
// meals lie.
struct MealKnowledge
{
    MealKnowledge(const FoodTable &foodTable, const FoodSearch &foodSearch, const QString &folder)
        : table(foodTable), search(foodSearch), dishes(table, folder + QStringLiteral("/fillings.tsv")),
          amounts(folder, dishes), spellings(folder), joints(folder + QStringLiteral("/joints.tsv"))
    {
    }

    Q_DISABLE_COPY_MOVE(MealKnowledge) // its parts refer to each other

    const FoodTable &table;
    const FoodSearch &search;
    MealDishes dishes;
    MealAmounts amounts;
    MealSpellings spellings;
    MealJoints joints;
};
