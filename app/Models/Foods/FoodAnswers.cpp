/*
 * Turns the answers of the food database and its token endpoint into structs, one readJson
 * overload for each kind of answer. What concerns foods is looked up through the helpers of
 * FoodFields, which accept both spellings of a key, while the token and the error are read under
 * fixed names. Reading a search answer goes on to read each of its foods in turn.
 */
#include "FoodAnswers.h"

#include "FoodFields.h"

#include "system/Time/Clock.h"

void readJson(const JsonNode &node, BarcodeResult &answer)
{
    const auto foodId = requiredField<QJsonObject>(node, "foodId");
    answer.foodId = node.child(QStringLiteral("foodId"), foodId).required<QString>("value");
}

void readJson(const JsonNode &node, FoodGetResponse &answer)
{
    answer.food = requiredField<Food>(node, "food");
}

void readJson(const JsonNode &node, FoodsSearchResponse &answer)
{
    const auto search = requiredField<QJsonObject>(node, "foodsSearch");
    // Without hits entriesField gives an empty array and foods stays empty; a single hit comes as
    // an array of one. A food that fails costs only itself: it is logged and the loop goes on.
    for (const QJsonValue &value : entriesField(JsonNode(search), "results", "food")) {
        if (auto food = Json::read<Food>(value))
            answer.foods.append(std::move(*food));
        else
            qWarning("A food of the search can't be read: %ls", qUtf16Printable(food.error().text()));
    }
}

void readJson(const JsonNode &node, AuthorizationToken &answer)
{
    constexpr qint64 lifetime = 72'000; // seconds, whatever the answer says about it
    answer.token = node.required<QString>("token");
    // Counted from the moment of reading, not of issuing: 72,000 seconds are 20 hours, so a token
    // read at 10:00 expires at 6:00 the next day.
    answer.expiration = Clock::now().addSecs(lifetime);
}

void readJson(const JsonNode &node, ErrorResponse &answer)
{
    const JsonNode error = node.child(QStringLiteral("error"), node.required<QJsonObject>("error"));
    // Only code 13 passes. The code isn't copied into the answer, because its default is already
    // that value.
    if (error.required<int>("code") != int(ErrorResponse::Code::invalidToken))
        error.fail(QStringLiteral("Not an error that is acted upon"));
    answer.message = error.required<QString>("message");
}
