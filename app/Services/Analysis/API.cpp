/*
 * Writes the data of requests as JSON and reads the answers, refusing a food whose servings don't
 * all state their calories.
 */
#include "API.h"

#include "Models/Foods/FoodFields.h"

#include <QJsonDocument>
#include <algorithm>

// Written straight down: a photo is some megabytes long.
QByteArray API::AnalyzeImage::data() const
{
    // Nothing is escaped here. Base64 needs no escaping, and the type must come without quotes or
    // backslashes.
    return R"({"imageBase64":")" + imageBase64 + R"(","mimeType":")" + mimeType + R"("})";
}

QByteArray API::AnalyzeText::data() const
{
    return QJsonDocument(QJsonObject{{QStringLiteral("foodDescription"), foodDescription}})
        .toJson(QJsonDocument::Compact);
}

void readJson(const JsonNode &node, API::AnalyzeImage::Response &response)
{
    response.success = node.required<bool>("success");
    const QJsonValue food = node.value()[QLatin1String("food")];
    // A missing or null food is a valid answer and leaves the field empty, so success alone
    // doesn't promise a food.
    if (!food.isUndefined() && !food.isNull()) {
        response.food = node.required<Food>("food");
        // Else it would be logged as a food without any energy.
        const QJsonArray servings = entriesField(JsonNode(food), "servings", "serving");
        const auto hasEnergy = [](const QJsonValue &serving) {
            return amountField(JsonNode(serving), "calories").has_value();
        };
        // An empty list needs its own check, since all_of is true for it.
        if (servings.isEmpty() || !std::ranges::all_of(servings, hasEnergy))
            node.fail(QStringLiteral("A serving without its calories"));
    }
    response.errorKey = node.optional<QString>("errorKey");
    response.errorMessage = node.optional<QString>("errorMessage");
}

void readJson(const JsonNode &node, API::Ping::Response &response)
{
    response.message = node.required<QString>("message");
}
