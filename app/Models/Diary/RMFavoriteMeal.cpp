/*
 * Turns favourite foods into diary entries or drafts, and compares a favourite meal with a logged
 * one. The conversions copy only the shared FoodDescriptor part; an entry then gets its date and
 * meal. A meal of one unnamed food borrows that food's name and can be opened as a Food.
 */
#include "RMFavoriteMeal.h"

#include "TovuKoviKit/Units/Units.h"

#include <algorithm>

RMTrackedFood RMFavoriteFood::makeTrackedFood(const QDateTime &moment, MealType meal) const
{
    RMTrackedFood food;
    food.update(*this);
    food.date = moment;
    food.mealType = meal;
    return food;
}

RMDraftedFood RMFavoriteFood::makeDraftedFood() const
{
    RMDraftedFood draft;
    // Only the base is assigned, so the draft keeps its own new id and creation time.
    static_cast<FoodDescriptor &>(draft) = *this;
    return draft;
}

QString RMFavoriteMeal::displayName() const
{
    return isSingleUnnamedFood() ? favoriteFoods.constFirst().name : name;
}

QString RMFavoriteMeal::subtitle() const
{
    QStringList names;
    for (const RMFavoriteFood &food : favoriteFoods)
        names.append(food.name);
    return names.join(QStringLiteral(", ")) + QStringLiteral(" • ") +
           Units::energyText(totals(favoriteFoods).calories);
}

std::optional<Food> RMFavoriteMeal::singleFood(const RecipeCatalogue &recipes) const
{
    if (!isSingleUnnamedFood())
        return std::nullopt;
    // The detour through a diary entry reuses its recipe lookup and fallback.
    return favoriteFoods.constFirst().makeTrackedFood(Clock::now(), mealType).food(recipes);
}

bool RMFavoriteMeal::isLogged(const std::vector<RMTrackedFood> &meal) const
{
    // Meals of different lengths are unequal, and multipliers must match exactly.
    return std::equal(meal.begin(), meal.end(), favoriteFoods.begin(), favoriteFoods.end(),
                      [](const FoodDescriptor &logged, const FoodDescriptor &favorite) {
                          return logged.identity() == favorite.identity() &&
                                 logged.measurementDescription == favorite.measurementDescription &&
                                 logged.servingMultiplier == favorite.servingMultiplier;
                      });
}
