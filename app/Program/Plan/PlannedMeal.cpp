/*
 * Turns scheduled meals into finished texts for tiles. A day resolves its three meals against the
 * catalogue, adds up their calories and makes a tile of each, in the order breakfast, lunch,
 * dinner.
 */
#include "PlannedMeal.h"

#include "Models/Recipes/RecipeTimes.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"

PlannedMeal::PlannedMeal(const RMMeal &meal)
    : mealType(int(meal.mealType)), name(localizedName(meal.mealType)), imageUrl(picture(meal)),
      placeholder(QStringLiteral("Meals/Placeholder/") + rawText(meal.mealType)),
      calories(Units::energyText(meal.calories())),
      duration(RecipeTimes::wholeText(meal.prepAndCookTime(), meal.waitTime()))
{
    QStringList names;
    for (const RMRecipe &recipe : meal.recipes) {
        recipeIds.append(recipe.id);
        names.append(recipe.name());
    }
    dishes = names.join(QStringLiteral(", "));
}

QUrl PlannedMeal::picture(const RMMeal &meal)
{
    if (meal.recipes.empty())
        return {};
    // One recipe gives its own picture; of two or three, the one at index 1 is taken.
    return meal.recipes[meal.recipes.size() > 1 ? 1 : 0].imageURL();
}

// The texts are made from id, which works because id is declared before them and so is initialised
// first.
PlannedDay::PlannedDay(const RMMealSchedule &day, const RecipeCatalogue &recipes, int calorieGoal)
    : id(day.day()), title(Format::capitalizingFirstLetter(Dates::text(id, QStringLiteral("EEEEdMMM")))),
      weekday(Format::capitalizingFirstLetter(Dates::text(id, QStringLiteral("EEE"))))
{
    int calories = 0;
    for (const RMMeal &meal : {day.breakfastMeal(recipes), day.lunchMeal(recipes), day.dinnerMeal(recipes)}) {
        calories += meal.calories();
        meals.append(PlannedMeal(meal));
    }
    // Not in thousands: it is compared with the goal.
    energy = Units::energyMeasurementText(calories);
    // The goal is named only from more than a tenth above it: with a goal of 2000, 2150 stays
    // alone and 2300 is shown beside it. A goal of 0 turns this off.
    if (calorieGoal > 0 && calories > calorieGoal * 1.1)
        energy = qtTrId("Program.day.aboveGoal").arg(energy, Units::energyMeasurementText(calorieGoal));
}
