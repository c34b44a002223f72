/*
 * Reads servings from JSON, picks one from a list and converts between what a person enters and
 * multiples of a serving. The conversions hinge on isWeighed: a serving described as "g" or "ml"
 * is entered as an amount, any other as a count. referenceServing scales the nutrients to a common
 * size, and amount hands a serving over to FoodAmount for display.
 */
#include "FoodServing.h"

#include "FoodFields.h"

#include <algorithm>

// A serving without a description compares as an empty name. The first match wins when several
// servings share a name.
std::optional<FoodServing> servingNamed(const QList<FoodServing> &servings, const QString &name)
{
    const auto found = std::find_if(servings.begin(), servings.end(), [&name](const FoodServing &serving) {
        return serving.measurementDescription.value_or(QString()) == name;
    });
    return found == servings.end() ? std::nullopt : std::optional(*found);
}

std::optional<FoodServing> defaultServing(const QList<FoodServing> &servings)
{
    for (const FoodServing &serving : servings) {
        if (serving.isDefault)
            return serving;
    }
    // Without a marked serving the order of the list decides; an empty list gives nullopt.
    return servings.isEmpty() ? std::nullopt : std::optional(servings.constFirst());
}

std::optional<ServingUnit> servingUnit(const QString &text)
{
    if (text == QLatin1StringView("g"))
        return ServingUnit::gram;
    if (text == QLatin1StringView("ml"))
        return ServingUnit::ml;
    return std::nullopt;
}

QString text(ServingUnit unit)
{
    return unit == ServingUnit::ml ? QStringLiteral("ml") : QStringLiteral("g");
}

void readJson(const JsonNode &node, FoodServing &serving)
{
    if (!node.value().isObject()) {
        node.fail(QStringLiteral("Not a JSON object"));
        return;
    }
    // The flag comes as a number or its text, 1 or "1". A missing or unreadable one is nullopt,
    // which never equals 1, so the serving isn't the default.
    serving.isDefault = amountField(node, "isDefault") == 1;
    serving.measurementDescription = optionalField<QString>(node, "measurementDescription");
    const auto measured = amountField(node, "metricServingAmount");
    // The metric amount comes first, then the number of units, then 1. A metric amount of 0 counts
    // as known and is kept, which is why isWeighed tests for it before anything divides.
    serving.servingAmount = measured ? *measured : amountField(node, "numberOfUnits").value_or(1);
    // A description of "ml" outweighs the metric unit, so such a serving is a volume even when the
    // metric unit says "g" or is missing.
    serving.servingUnit =
        serving.measurementDescription == QStringLiteral("ml")
            ? ServingUnit::ml
            : servingUnit(optionalField<QString>(node, "metricServingUnit").value_or(QString()));
    // The main nutrients have no state for unknown, so a missing one counts as 0. The
    // micronutrients below keep nullopt, which tells "not stated" from "none".
    for (const NutrientField &field : nutrientFields)
        serving.*field.amount = amountField(node, field.name).value_or(0);
    for (const MicronutrientField &field : micronutrientFields)
        serving.*field.amount = amountField(node, field.name);
}

bool FoodServing::isWeighed() const
{
    // Goes by the description, not by the member servingUnit: a slice of 30 g has a unit but is
    // still counted in slices. The leading :: is needed because that member hides the free
    // function.
    return servingAmount > 0 && ::servingUnit(measurementDescription.value_or(QString())).has_value();
}

double FoodServing::multiplier(double quantity) const
{
    // For a serving of 100 "g", 150 gives 1.5; for a "slice", 2 stays 2. quantity() is the exact
    // inverse and has to change along with this.
    return isWeighed() ? quantity / servingAmount : quantity;
}

double FoodServing::quantity(double multiplier) const
{
    return isWeighed() ? multiplier * servingAmount : multiplier;
}

FoodServing FoodServing::referenceServing(bool imperial) const
{
    FoodServing reference = *this;
    // A copy of the default serving must not carry the mark too, or defaultServing could pick it
    // from a list that holds both.
    reference.isDefault = false;
    reference.servingAmount = imperial && servingUnit == ServingUnit::gram ? gramsInAnOunce : 100;
    reference.measurementDescription = servingUnit == ServingUnit::ml ? QStringLiteral("ml")
                                       : imperial                     ? QStringLiteral("oz")
                                                                      : QStringLiteral("g");
    // Only the NutritionFacts part is assigned, so the amount and description set above survive.
    // The new amount must be set before this: a 50 g slice against 100 g gives a factor of 2, so 4
    // g of protein become 8. An amount of 0 would divide by zero.
    static_cast<NutritionFacts &>(reference) = *this * (reference.servingAmount / servingAmount);
    return reference;
}

FoodAmount FoodServing::amount(double count) const
{
    // The values follow the order of FoodAmount's fields: serving, amount of one serving, whether
    // it is a volume, count.
    return {measurementDescription.value_or(QString()), servingAmount, servingUnit == ServingUnit::ml, count};
}
