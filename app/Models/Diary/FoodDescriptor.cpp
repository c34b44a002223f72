/*
 * Holds a food's nutrients per serving beside the number of servings eaten, and moves an entry
 * from one serving to another. The constructor and setQuantity both go through apply, which
 * replaces the serving in force, while multiplierIn and initialQuantity express the present count
 * for another serving without changing anything. makeSound repairs amounts first and then judges
 * the totals.
 */
#include "FoodDescriptor.h"

#include <algorithm>

FoodDescriptor::FoodDescriptor(const Food &food, std::optional<FoodServing> serving)
    : name(food.name), imageURL(food.imageURL()), foodId(food.id), servings(food.servings)
{
    if (food.recipeId)
        recipeId = QString::number(*food.recipeId);
    if (const auto match = food.visualMatch()) {
        categoryValue = rawText(match->visual.category);
        subCategoryValue = match->key;
    }
    if (!serving)
        serving = food.defaultServing();
    // With no serving given and no default one, the nutrients keep their initial values and the
    // multiplier stays 1.
    if (serving)
        apply(*serving, 1);
}

void FoodDescriptor::apply(const FoodServing &serving, double multiplier)
{
    // Only the nutrient base is assigned: the name, the ids and the list of servings on offer stay
    // as they are.
    static_cast<NutritionFacts &>(*this) = serving;
    measurementDescription = serving.measurementDescription.value_or(QString());
    servingAmount = serving.servingAmount;
    servingMultiplier = multiplier;
}

// Entries in ounces of less than an ounce each count grams: in any other serving an ounce is one of them.
double FoodDescriptor::multiplierIn(const FoodServing &serving) const
{
    const auto countsGrams = [](const QString &description, double amount) {
        return description == QLatin1StringView("oz") && amount < gramsInAnOunce;
    };
    // With an ounce of about 28.35 g, 56.7 servings of one gram each become 56.7 / 28.35 = 2 in
    // any other serving. Between two entries that both count grams the number stays.
    const bool isConverted =
        countsGrams(measurementDescription, servingAmount) &&
        !countsGrams(serving.measurementDescription.value_or(QString()), serving.servingAmount);
    return isConverted ? servingMultiplier / gramsInAnOunce : servingMultiplier;
}

double FoodDescriptor::initialQuantity(const FoodServing &serving) const
{
    const double multiplier = multiplierIn(serving);
    const double quantity = serving.quantity(multiplier);
    // multiplierIn returns the very same number when nothing was converted, so the exact
    // comparison holds and a typed quantity isn't rounded. After a conversion, 3.527 shows as 4
    // when weighed and as 3.53 otherwise.
    if (multiplier == servingMultiplier)
        return quantity;
    return serving.isWeighed() ? std::round(quantity) : std::round(quantity * 100) / 100;
}

FoodServing FoodDescriptor::ownServing() const
{
    FoodServing serving;
    static_cast<NutritionFacts &>(serving) = *this;
    serving.isDefault = true;
    // An unknown amount of 0 becomes 1, which FoodAmount::measuredText treats as never weighed.
    serving.servingAmount = std::max(servingAmount, 1.0);
    serving.servingUnit = amount().isVolume ? ServingUnit::ml : servingUnit(measurementDescription);
    if (!measurementDescription.isEmpty())
        serving.measurementDescription = measurementDescription;
    return serving;
}

QList<FoodServing> FoodDescriptor::offeredServings() const
{
    return servings.isEmpty() ? QList{ownServing()} : servings.list();
}

std::optional<FoodVisual> FoodDescriptor::visual() const
{
    if (const auto stored = FoodVisual::stored(categoryValue, subCategoryValue))
        return stored;
    const auto match = FoodVisual::lookup(name);
    return match ? std::optional(match->visual) : std::nullopt;
}

bool FoodDescriptor::makeSound()
{
    if (!isAmount(servingAmount))
        servingAmount = 0;
    for (const NutrientField &field : nutrientFields) {
        if (!isAmount(this->*field.amount))
            this->*field.amount = 0;
    }
    for (const MicronutrientField &field : micronutrientFields) {
        // An unusable micronutrient becomes absent, not 0.
        if (!isAmount((this->*field.amount).value_or(0)))
            (this->*field.amount).reset();
    }
    // Taken after the repairs, so that a nutrient just set to 0 no longer spoils the totals. The
    // multiplier is not repaired: a bad one makes the result false.
    const Nutrients eaten = totals();
    return isAmount(servingMultiplier) && canBeEaten(servingAmount * servingMultiplier) &&
           std::all_of(nutrientFields.begin(), nutrientFields.end(),
                       [&eaten](const NutrientField &field) { return canBeEaten(eaten.*field.amount); });
}

DatabaseError FoodDescriptor::unsoundError()
{
    return {DatabaseError::Kind::Failed, QStringLiteral("nobody can have eaten that much")};
}

FoodAmount FoodDescriptor::amount() const
{
    // One millilitre serving on offer is enough to make the food a volume, whatever the serving in
    // force is called.
    return {measurementDescription, servingAmount,
            measurementDescription == QLatin1StringView("ml") || servings.areVolumes(), servingMultiplier};
}
