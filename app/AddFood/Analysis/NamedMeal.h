#pragma once

#include "TovuKoviKit/Records/Values.h"

#include <optional>

// The meal that a description says it was: "for lunch a cheese sandwich". None if it names several.
std::optional<MealType> namedMeal(const QString &description);
