#pragma once

#include "RecipeCatalogue.h"

#include "TovuKoviKit/Records/Values.h"
#include "system/Time/Clock.h"

// A meal of a program: its recipes and what they add up to.
struct RMMeal
{
    MealType mealType = MealType::breakfast;
    std::vector<RMRecipe> recipes;

    // The shopping list: an ingredient of several recipes is one line.
    QList<RMRecipeIngredient> mergedIngredients() const;
    int calories() const { return sum(&RMRecipe::calories); }
    int prepTime() const { return sum(&RMRecipe::prepTime); }
    int cookTime() const { return sum(&RMRecipe::cookTime); }
    int prepAndCookTime() const { return sum(&RMRecipe::prepAndCookTime); }
    int waitTime() const; // the longest: dishes wait side by side

private:
    int sum(int RMRecipe::*value) const;
};

// What a program proposes for a day; it keeps the ids of the recipes alone.
struct RMMealSchedule
{
    qint64 rowId = 0;
    QDateTime date = dateOf(Clock::today());
    int foodDiet = 0;
    int foodProgram = 1; // of a FoodProgram
    QList<int> breakfastRecipes;
    QList<int> lunchRecipes;
    QList<int> dinnerRecipes;

    // A plan is for a day ahead, wherever the user will be then: kept as that day's midnight in UTC.
    static QDateTime dateOf(const QDate &day) { return day.startOfDay(Qt::UTC); }
    // Older plans hold the midnight of the place where they were made, which is never far from it.
    QDate day() const { return date.toUTC().addSecs(12 * 60 * 60).date(); }

    RMMeal breakfastMeal(const RecipeCatalogue &recipes) const;
    RMMeal lunchMeal(const RecipeCatalogue &recipes) const;
    RMMeal dinnerMeal(const RecipeCatalogue &recipes) const;
    QList<int> allRecipeIds() const { return breakfastRecipes + lunchRecipes + dinnerRecipes; }

    bool operator==(const RMMealSchedule &) const = default;
};

template<>
struct Table<RMMealSchedule>
{
    static constexpr const char *name = "RMMealSchedule";
    static constexpr auto rowId = &RMMealSchedule::rowId;
    static constexpr auto columns = together(Column("date", &RMMealSchedule::date, ColumnKind::Indexed),
                                             Column("foodDiet", &RMMealSchedule::foodDiet),
                                             Column("foodProgram", &RMMealSchedule::foodProgram),
                                             Column("breakfastRecipes", &RMMealSchedule::breakfastRecipes),
                                             Column("lunchRecipes", &RMMealSchedule::lunchRecipes),
                                             Column("dinnerRecipes", &RMMealSchedule::dinnerRecipes));
};
