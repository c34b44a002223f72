/*
 * Turns a list of servings into compact JSON text and back. The constructor writes each serving
 * through stored, and list parses the text anew through restored on every call, so nothing parsed
 * is kept. Both helpers have to use the same keys.
 */
#include "FoodServings.h"

#include <QJsonDocument>

namespace {

// Optional fields without a value, and a false isDefault, are left out; restored reads a missing
// key as that same state.
QJsonObject stored(const FoodServing &serving)
{
    QJsonObject object;
    if (serving.isDefault)
        object.insert(QStringLiteral("isDefault"), true);
    if (serving.servingUnit)
        object.insert(QStringLiteral("servingUnit"), text(*serving.servingUnit));
    if (serving.measurementDescription)
        object.insert(QStringLiteral("measurementDescription"), *serving.measurementDescription);
    object.insert(QStringLiteral("servingAmount"), serving.servingAmount);
    for (const NutrientField &field : nutrientFields)
        object.insert(QLatin1StringView(field.name), serving.*field.amount);
    for (const MicronutrientField &field : micronutrientFields) {
        if (const auto amount = serving.*field.amount)
            object.insert(QLatin1StringView(field.name), *amount);
    }
    return object;
}

FoodServing restored(const QJsonValue &value)
{
    const JsonNode node(value);
    FoodServing serving;
    serving.isDefault = node.optional<bool>("isDefault").value_or(false);
    serving.servingUnit = servingUnit(node.optional<QString>("servingUnit").value_or(QString()));
    serving.measurementDescription = node.optional<QString>("measurementDescription");
    serving.servingAmount = node.optional<double>("servingAmount").value_or(0);
    for (const NutrientField &field : nutrientFields)
        serving.*field.amount = node.optional<double>(field.name).value_or(0);
    for (const MicronutrientField &field : micronutrientFields)
        serving.*field.amount = node.optional<double>(field.name);
    return serving;
}

} // namespace

FoodServings::FoodServings(const QList<FoodServing> &servings)
{
    // An empty list must leave no text at all, since isEmpty tests the bytes and "[]" would count
    // as filled.
    if (servings.isEmpty())
        return;
    QJsonArray array;
    for (const FoodServing &serving : servings)
        array.append(stored(serving));
    // The compact form matters: areVolumes searches for the key and its value with no space
    // between them.
    m_json = QJsonDocument(array).toJson(QJsonDocument::Compact);
}

QList<FoodServing> FoodServings::list() const
{
    QList<FoodServing> servings;
    for (const QJsonValue &value : QJsonDocument::fromJson(m_json).array())
        servings.append(restored(value));
    return servings;
}
