/*
 * Makes record keys and fills drafts, where the given multiplier replaces the single serving that
 * FoodDescriptor's constructor applies.
 */
#include "RMDraftedFood.h"

#include <QUuid>

QString newRecordId()
{
    return QUuid::createUuid().toString(QUuid::WithoutBraces).toUpper();
}

RMDraftedFood::RMDraftedFood(const Food &food, const std::optional<FoodServing> &serving, double multiplier)
    : FoodDescriptor(food, serving)
{
    servingMultiplier = multiplier;
    mealType = mealAt(Clock::now().time());
}
