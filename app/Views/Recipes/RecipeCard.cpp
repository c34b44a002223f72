/*
 * Fills a card from either a summary of the public API or a full recipe, with energy and time
 * already turned into text.
 */
#include "RecipeCard.h"

#include "Models/Recipes/RecipeTimes.h"
#include "TovuKoviKit/Units/Units.h"

// The times are multiplied by 60 to match those of RMRecipe, which go in unchanged below: 20
// becomes 1200.
RecipeCard::RecipeCard(const PublicAPIRecipeSummary &summary)
    : id(summary.id), name(RMLocalizedString::preferredName(summary.names)),
      imageUrl(webAddress(summary.imageName.value_or(QString()))),
      calories(Units::energyText(summary.calories)),
      duration(RecipeTimes::wholeText(60 * summary.prepAndCookTime, 60 * summary.waitTime))
{
}

RecipeCard::RecipeCard(const RMRecipe &recipe)
    : id(recipe.id), name(recipe.name()), imageUrl(recipe.imageURL()),
      calories(Units::energyText(recipe.calories)),
      duration(RecipeTimes::wholeText(recipe.prepAndCookTime, recipe.waitTime))
{
}
