/*
 * Replaces, day by day, each present that doesn't suit the user with the best-ranked recipe from
 * those that do. The ids of all presents are collected first and those of replacements are added
 * as they are chosen, so a recipe is repeated only when no unused one suits.
 */
#include "SuitablePresents.h"

#include "Managers/MealsService.h"

#include <QSet>
#include <algorithm>
#include <tuple>

namespace {

PublicAPIRecipeSummary summary(const RMRecipe &recipe)
{
    PublicAPIRecipeSummary summary;
    summary.id = recipe.id;
    summary.names = recipe.names;
    summary.family = recipe.family;
    summary.mealTypes = recipe.mealTypes;
    summary.diets = recipe.diets;
    summary.calories = recipe.calories;
    // The summary's times are in units sixty times as long: 1800 in the recipe becomes 30 here.
    summary.prepAndCookTime = recipe.prepAndCookTime / 60;
    summary.waitTime = recipe.waitTime / 60;
    if (const QUrl picture = recipe.imageURL(); !picture.isEmpty())
        summary.imageName = picture.toString(QUrl::FullyEncoded);
    return summary;
}

// The smallest is taken. Each day has an order of its own, which other recipes don't change: when the user
// leaves out one thing more, most days stay as they are.
auto order(const RMRecipe &recipe, int day, bool isTaken)
{
    const bool isSweet = recipe.family == int(RecipeFamily::dessert);
    // Tuples compare from the left and false sorts before true, so an unused recipe that is no
    // dessert still beats a dessert already taken. The unsigned product wraps, which scatters the
    // order between days.
    return std::tuple(isTaken, !isSweet, quint32(recipe.id * 31 + day * 7919) * 2654435761U);
}

} // namespace

bool exchangeUnsuitable(QList<PublicAPIRecipeSummary> &presents)
{
    MealsService &meals = MealsService::shared();
    QSet<int> taken;
    for (const PublicAPIRecipeSummary &present : std::as_const(presents))
        taken.insert(present.id);
    const auto &suitable = meals.filteredRecipesForUser();
    for (int day = 0; day < presents.size(); ++day) {
        if (meals.suits(presents[day].id))
            continue;
        const auto other =
            std::min_element(suitable.begin(), suitable.end(), [&](const RMRecipe &one, const RMRecipe &two) {
                return order(one, day, taken.contains(one.id)) < order(two, day, taken.contains(two.id));
            });
        // An empty list already ends the loop at the first unsuitable day, so presents is
        // unchanged when this returns false.
        if (other == suitable.end())
            return false;
        presents[day] = summary(*other);
        taken.insert(other->id);
    }
    return true;
}
