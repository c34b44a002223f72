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
    mealType = usualMealType(Clock::now().time());
}

MealType usualMealType(const QTime &time)
{
    if (time.hour() >= 5 && time.hour() <= 10)
        return MealType::breakfast;
    return time.hour() >= 11 && time.hour() <= 15 ? MealType::lunch : MealType::dinner;
}
