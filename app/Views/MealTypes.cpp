#include "MealTypes.h"

#include "TovuKoviUIKit/Kit/ValueLooks.h"

QList<MealTypeEntry> MealTypes::all()
{
    QList<MealTypeEntry> meals;
    for (const MealType meal : allCases<MealType>())
        meals.append({rawText(meal), KoviKit::localizedName(meal)});
    return meals;
}
