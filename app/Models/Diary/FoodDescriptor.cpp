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
    if (serving)
        apply(*serving, 1);
}

void FoodDescriptor::apply(const FoodServing &serving, double multiplier)
{
    static_cast<Micronutrients &>(*this) = serving;
    calories = serving.calories;
    carbs = serving.carbohydrate;
    protein = serving.protein;
    fat = serving.fat;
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
    const bool isConverted =
        countsGrams(measurementDescription, servingAmount) &&
        !countsGrams(serving.measurementDescription.value_or(QString()), serving.servingAmount);
    return isConverted ? servingMultiplier / gramsInAnOunce : servingMultiplier;
}

double FoodDescriptor::initialQuantity(const FoodServing &serving) const
{
    const double multiplier = multiplierIn(serving);
    const double quantity = serving.quantity(multiplier);
    if (multiplier == servingMultiplier)
        return quantity;
    return serving.isWeighed() ? std::round(quantity) : std::round(quantity * 100) / 100;
}

FoodServing FoodDescriptor::ownServing() const
{
    FoodServing serving;
    static_cast<Micronutrients &>(serving) = *this;
    serving.isDefault = true;
    serving.servingAmount = std::max(servingAmount, 1.0);
    serving.servingUnit = amount().isVolume ? ServingUnit::ml : servingUnit(measurementDescription);
    if (!measurementDescription.isEmpty())
        serving.measurementDescription = measurementDescription;
    serving.calories = calories;
    serving.carbohydrate = carbs;
    serving.protein = protein;
    serving.fat = fat;
    return serving;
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
    for (double *amount : {&calories, &carbs, &protein, &fat, &servingAmount}) {
        if (!isAmount(*amount))
            *amount = 0;
    }
    for (const MicronutrientField &field : micronutrientFields) {
        if (!isAmount((this->*field.amount).value_or(0)))
            (this->*field.amount).reset();
    }
    return isAmount(servingMultiplier) && isAmount(totalCalories()) && isAmount(totalCarbs()) &&
           isAmount(totalProtein()) && isAmount(totalFat());
}

DatabaseError FoodDescriptor::unsoundError()
{
    return {DatabaseError::Kind::Failed, QStringLiteral("how much was eaten is not a number")};
}

FoodAmount FoodDescriptor::amount() const
{
    return {measurementDescription, servingAmount,
            measurementDescription == QLatin1StringView("ml") || servings.areVolumes(), servingMultiplier};
}
