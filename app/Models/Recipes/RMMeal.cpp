/*
 * Adds up the recipes of a meal and makes such meals from the ids that a schedule keeps. The three
 * schedule methods share meal(), which looks up each id in the catalogue. The meal holds the
 * recipes themselves, so its sums ask the catalogue nothing.
 */
#include "RMMeal.h"

#include <algorithm>
#include <numeric>

int RMMeal::sum(int RMRecipe::*value) const
{
    return std::accumulate(recipes.begin(), recipes.end(), 0,
                           [value](int total, const RMRecipe &recipe) { return total + recipe.*value; });
}

int RMMeal::waitTime() const
{
    // Waits of 600 and 1800 give 1800, not 2400; a meal without recipes gives 0.
    int longest = 0;
    for (const RMRecipe &recipe : recipes)
        longest = std::max(longest, recipe.waitTime);
    return longest;
}

QList<RMRecipeIngredient> RMMeal::mergedIngredients() const
{
    // Two empty optionals are equal, so lines without an ingredient also merge into one.
    const auto idOf = [](const RMRecipeIngredient &line) {
        return line.ingredient ? std::optional(line.ingredient->id) : std::nullopt;
    };
    QList<RMRecipeIngredient> merged;
    for (const RMRecipe &recipe : recipes) {
        for (const RMRecipeIngredient &line : recipe.ingredients) {
            const auto same = std::find_if(merged.begin(), merged.end(), [&](const RMRecipeIngredient &one) {
                return idOf(one) == idOf(line);
            });
            // The first line is copied and later ones add to it: 200 and 100 of the same id become
            // 300. Lines keep the order in which they first appear, and the recipes stay
            // unchanged.
            if (same == merged.end())
                merged.append(line);
            else
                same->weightOrVolume += line.weightOrVolume;
        }
    }
    return merged;
}

namespace {

RMMeal meal(const QList<int> &recipeIds, MealType type, const RecipeCatalogue &catalogue)
{
    RMMeal result{type, {}};
    for (const int id : recipeIds) {
        // An id that the catalogue doesn't find is skipped, so a meal can have fewer recipes than
        // ids. An id listed twice counts twice.
        if (auto recipe = catalogue.recipe(id))
            result.recipes.push_back(std::move(*recipe));
    }
    return result;
}

} // namespace

RMMeal RMMealSchedule::breakfastMeal(const RecipeCatalogue &recipes) const
{
    return meal(breakfastRecipes, MealType::breakfast, recipes);
}

RMMeal RMMealSchedule::lunchMeal(const RecipeCatalogue &recipes) const
{
    return meal(lunchRecipes, MealType::lunch, recipes);
}

RMMeal RMMealSchedule::dinnerMeal(const RecipeCatalogue &recipes) const
{
    return meal(dinnerRecipes, MealType::dinner, recipes);
}
