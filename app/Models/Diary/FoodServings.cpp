#include "FoodServings.h"

#include <QJsonDocument>

namespace {

struct Macronutrient
{
    const char *name;
    double FoodServing::*amount;
};

constexpr std::array macronutrients{
    Macronutrient{"servingAmount", &FoodServing::servingAmount},
    Macronutrient{"calories", &FoodServing::calories},
    Macronutrient{"carbohydrate", &FoodServing::carbohydrate},
    Macronutrient{"protein", &FoodServing::protein},
    Macronutrient{"fat", &FoodServing::fat},
};

QJsonObject stored(const FoodServing &serving)
{
    QJsonObject object;
    if (serving.isDefault)
        object.insert(QStringLiteral("isDefault"), true);
    if (serving.servingUnit)
        object.insert(QStringLiteral("servingUnit"), text(*serving.servingUnit));
    if (serving.measurementDescription)
        object.insert(QStringLiteral("measurementDescription"), *serving.measurementDescription);
    for (const Macronutrient &field : macronutrients)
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
    for (const Macronutrient &field : macronutrients)
        serving.*field.amount = node.optional<double>(field.name).value_or(0);
    for (const MicronutrientField &field : micronutrientFields)
        serving.*field.amount = node.optional<double>(field.name);
    return serving;
}

} // namespace

FoodServings::FoodServings(const QList<FoodServing> &servings)
{
    if (servings.isEmpty())
        return;
    QJsonArray array;
    for (const FoodServing &serving : servings)
        array.append(stored(serving));
    m_json = QJsonDocument(array).toJson(QJsonDocument::Compact);
}

QList<FoodServing> FoodServings::list() const
{
    QList<FoodServing> servings;
    for (const QJsonValue &value : QJsonDocument::fromJson(m_json).array())
        servings.append(restored(value));
    return servings;
}
