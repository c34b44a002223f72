#include "RecipeCard.h"

#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

RecipeCard::RecipeCard(const PublicAPIRecipeSummary &summary)
    : id(summary.id), name(RMLocalizedString::preferredName(summary.names)),
      imageUrl(webAddress(summary.imageName.value_or(QString()))),
      calories(Units::energyText(summary.calories)),
      duration(summary.prepAndCookTime > 0 ? Format::shortDurationText(60.0 * summary.prepAndCookTime)
                                           : QString())
{
}

RecipeCard::RecipeCard(const RMRecipe &recipe)
    : id(recipe.id), name(recipe.name()), imageUrl(recipe.imageURL()),
      calories(Units::energyText(recipe.calories)),
      duration(recipe.prepAndCookTime > 0 ? Format::shortDurationText(recipe.prepAndCookTime) : QString())
{
}
