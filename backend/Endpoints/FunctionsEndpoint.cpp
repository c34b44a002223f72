/*
 * Runs the function that the path names and keeps two kinds of failure apart. A call that can't be
 * run gets an `error` with 400 or 404; one that yields no food gets a `result` with success false
 * and an errorKey. The data is checked before the name, so even ping needs an object, if an empty
 * one.
 */
#include "FunctionsEndpoint.h"

#include "backend/Foods/FoodJson.h"

#include <QJsonDocument>

namespace {

constexpr qsizetype longestDescription = 2'000; // letters

BackendAnswer result(const QJsonObject &object)
{
    return BackendAnswer::json({{QStringLiteral("result"), object}});
}

BackendAnswer refused(const char *errorKey)
{
    return result(
        {{QStringLiteral("success"), false}, {QStringLiteral("errorKey"), QLatin1String(errorKey)}});
}

BackendAnswer invalid(const QString &message)
{
    return BackendAnswer::json(
        {{QStringLiteral("error"), QJsonObject{{QStringLiteral("status"), QStringLiteral("INVALID_ARGUMENT")},
                                               {QStringLiteral("message"), message}}}},
        400);
}

BackendAnswer analyzeText(FoodDatabase &foods, const QJsonObject &data, const QLocale &user)
{
    const QJsonValue description = data[QLatin1String("foodDescription")];
    if (!description.isString())
        return invalid(QStringLiteral("foodDescription is missing"));
    // A longer description is cut, not refused: of 2,500 letters the first 2,000 are read.
    const auto meal = foods.meals().meal(description.toString().left(longestDescription), user);
    if (!meal)
        return refused("image_not_food");
    // writeFood writes into a JsonText, so the envelope that result() would add is written by
    // hand. The false asks for the form that isn't French, whatever the user's locale.
    JsonText json;
    json.raw("{\"result\":{\"success\":true,\"food\":");
    writeFood(json, *meal, false);
    json.raw("}}");
    return {200, json.take()};
}

} // namespace

void addFunctionsEndpoint(Router &router, const std::shared_ptr<FoodDatabase> &foods)
{
    router.add("POST", QStringLiteral("/functions/*"), [foods](const BackendRequest &request) {
        // A body that isn't JSON, or has no such member, gives an undefined value and ends in the
        // same 400.
        const QJsonValue data = QJsonDocument::fromJson(request.body)[QLatin1String("data")];
        if (!data.isObject())
            return invalid(QStringLiteral("data is missing"));
        const QString &name = request.captured.constFirst();
        if (name == QLatin1String("analyzeText"))
            return analyzeText(*foods, data.toObject(),
                               QLocale(QString::fromLatin1(request.header("Accept-Language"))));
        if (name == QLatin1String("analyzeImage"))
            return refused("food_not_identifiable");
        if (name == QLatin1String("ping"))
            return result({{QStringLiteral("message"), QStringLiteral("pong")}});
        return BackendAnswer::json(
            {{QStringLiteral("error"),
              QJsonObject{{QStringLiteral("status"), QStringLiteral("NOT_FOUND")},
                          {QStringLiteral("message"), QStringLiteral("No such function")}}}},
            404);
    });
}
