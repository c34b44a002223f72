#pragma once

#include "FoodAmount.h"
#include "NutritionFacts.h"

#include "TovuUtils/Json.h"

enum class ServingUnit { gram, ml };

inline constexpr double gramsInAnOunce = 28.349523125;

// One way to eat a food ("1 slice", "100 g") and what it contains.
struct FoodServing : NutritionFacts
{
    bool isDefault = false;
    double servingAmount = 1; // in servingUnit, where there is one
    std::optional<ServingUnit> servingUnit;
    std::optional<QString> measurementDescription;

    // Weighed or measured out in "g" or "ml". Its quantity is an amount, that of every other serving a count.
    bool isWeighed() const;
    // From what a person says (150 g, 2 slices) to how many servings that is, and back.
    double multiplier(double quantity) const;
    double quantity(double multiplier) const;

    // The same food in 100 g or ml, or in an ounce. For a serving whose amount is above 0.
    FoodServing referenceServing(bool imperial) const;
    // So many of this serving.
    FoodAmount amount(double count = 1) const;

    bool operator==(const FoodServing &) const = default;
};

// As the food database and the meal analysis send it. Values that can't be read are unknown.
void readJson(const JsonNode &node, FoodServing &serving);

// The one of that name; none without it.
std::optional<FoodServing> servingNamed(const QList<FoodServing> &servings, const QString &name);
// The one that says so, else the first.
std::optional<FoodServing> defaultServing(const QList<FoodServing> &servings);

std::optional<ServingUnit> servingUnit(const QString &text); // "g" or "ml"
QString text(ServingUnit unit);
