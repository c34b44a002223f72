/*
 * Copies what a row shows out of a food descriptor, as finished texts wherever amounts or energy
 * are concerned.
 */
#include "FoodRows.h"

#include "TovuKoviKit/Units/Units.h"

FoodRow::FoodRow(const QString &recordId, const FoodDescriptor &food)
    : id(recordId), name(food.name), quantityText(food.amount().text()),
      portionText(food.amount().portionText()), energyText(Units::energyText(food.totalCalories())),
      mealType(int(food.mealType)), imageUrl(food.imageURL)
{
    // Without a visual the emoji stays empty and the colour invalid.
    if (const auto visual = food.visual()) {
        emoji = visual->emoji;
        categoryColor = QColor(visual->colorHex());
    }
}
