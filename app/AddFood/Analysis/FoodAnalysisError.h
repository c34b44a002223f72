#pragma once

#include <QString>
#include <optional>

// Why a service that answered found no food.
enum class FoodAnalysisError { notFood, unreadableImage, notIdentifiable, unknown };

// From the key in its answer.
inline FoodAnalysisError foodAnalysisError(const std::optional<QString> &errorKey)
{
    if (errorKey == QStringLiteral("image_not_food"))
        return FoodAnalysisError::notFood;
    if (errorKey == QStringLiteral("image_blurry_or_unreadable"))
        return FoodAnalysisError::unreadableImage;
    if (errorKey == QStringLiteral("food_not_identifiable"))
        return FoodAnalysisError::notIdentifiable;
    return FoodAnalysisError::unknown;
}
