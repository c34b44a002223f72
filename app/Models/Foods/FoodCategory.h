#pragma once

#include "TovuKoviKit/Records/Values.h"

namespace FoodValues {
Q_NAMESPACE

// Stored by name: a case must never be renamed.
enum class FoodCategory {
    beansAndLegumes,
    beverages,
    breadsAndCereals,
    dairy,
    eggs,
    fastFood,
    fishAndSeafood,
    fruit,
    meat,
    nutsAndSeeds,
    pastaRiceAndNoodles,
    salads,
    saucesSpicesAndSpreads,
    snacks,
    soups,
    sweets,
    vegetables,
    other
};
Q_ENUM_NS(FoodCategory)

} // namespace FoodValues

using FoodValues::FoodCategory;
