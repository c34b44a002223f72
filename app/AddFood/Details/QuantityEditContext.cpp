/*
 * Gathers what a quantity editor starts from, with the servings wrapped as QVariant for QML.
 */
#include "QuantityEditContext.h"

QuantityEditContext::QuantityEditContext(const QString &foodId, const QList<FoodServing> &offered,
                                         const std::optional<FoodServing> &selected, double selectedQuantity)
    : id(foodId), serving(selected ? QVariant::fromValue(*selected) : QVariant()), quantity(selectedQuantity)
{
    for (const FoodServing &one : offered)
        servings.append(QVariant::fromValue(one));
}

QuantityEditContext::QuantityEditContext(const QString &foodId, const FoodDescriptor &food,
                                         const QList<FoodServing> &offered)
    : QuantityEditContext(foodId, offered, servingNamed(offered, food.measurementDescription),
                          food.servingMultiplier)
{
    // The serving is invalid here if the one the food is described with isn't offered. The default
    // is read only from a list that isn't empty.
    if (!serving.isValid() && !offered.isEmpty())
        serving = QVariant::fromValue(*defaultServing(offered));
    // Replaces the multiplier passed on above, which stands as the quantity only if no serving is
    // offered.
    if (serving.isValid())
        quantity = food.initialQuantity(serving.value<FoodServing>());
}
