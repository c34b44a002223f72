#include "API.h"

#include <QJsonDocument>

// Written straight down: a photo is some megabytes long.
QByteArray API::AnalyzeImage::data() const
{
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
    if (!food.isUndefined() && !food.isNull())
        response.food = node.required<Food>("food");
    response.errorKey = node.optional<QString>("errorKey");
    response.errorMessage = node.optional<QString>("errorMessage");
}

void readJson(const JsonNode &node, API::Ping::Response &response)
{
    response.message = node.required<QString>("message");
}
