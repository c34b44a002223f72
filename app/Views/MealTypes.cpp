/*
 * Builds the entries of the meals; the raw text of a meal is its id and also completes the
 * translation keys of its two messages.
 */
#include "MealTypes.h"

#include "TovuKoviUIKit/Kit/ValueLooks.h"

#include <QCoreApplication>

QList<MealTypeEntry> MealTypes::all()
{
    QList<MealTypeEntry> meals;
    for (const MealType meal : allCases<MealType>()) {
        const QByteArray id = rawText(meal).toLatin1();
        meals.append({rawText(meal), KoviKit::localizedName(meal), qtTrId(("meal_moved." + id).constData()),
                      qtTrId(("meal_removed." + id).constData())});
    }
    return meals;
}
