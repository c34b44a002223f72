/*
 * Answers the calls of a food service, which all arrive at one path and are told apart by the
 * form's `method`. A call first needs a known token; then the method picks a search, a food by its
 * id, or the id for a barcode. All three read the shared FoodDatabase. Whole foods are written by
 * writeFood into a JsonText, small answers by BackendAnswer::json, and failures by error().
 */
#include "FoodEndpoint.h"

#include "backend/Foods/FoodJson.h"
#include "backend/Foods/SearchText.h"

#include <algorithm>

namespace {

using Form = QHash<QString, QString>;

enum ErrorCode {
    UnknownMethod = 10,
    InvalidToken = 13,
    MissingParameter = 101,
    InvalidId = 106,
    NoFoodForBarcode = 211
};

BackendAnswer error(ErrorCode code, const QString &message)
{
    return BackendAnswer::json(
        {{QStringLiteral("error"),
          QJsonObject{{QStringLiteral("code"), code}, {QStringLiteral("message"), message}}}});
}

// A search says its language, the other methods only their region.
bool isFrench(const Form &form)
{
    // A language that is given decides alone: `en` with the region `FR` is not French. The
    // comparison is exact, so `FR` as a language isn't French either.
    const QString language = form.value(QStringLiteral("language"));
    return language.isEmpty() ? form.value(QStringLiteral("region")) == QLatin1String("FR")
                              : language == QLatin1String("fr");
}

BackendAnswer search(FoodDatabase &foods, const Form &form)
{
    QString expression = form.value(QStringLiteral("search_expression"));
    if (expression.trimmed().isEmpty())
        return error(MissingParameter, QStringLiteral("Missing required parameter: search_expression"));
    // A single word outside French is replaced by what it means in the region before the search
    // starts; several words, or a French search, stay as they were typed. A region that Qt doesn't
    // know becomes AnyTerritory.
    const std::vector<std::string> words = SearchText::words(expression);
    if (words.size() == 1 && !isFrench(form)) {
        const auto territory = QLocale::codeToTerritory(form.value(QStringLiteral("region")));
        if (const std::string meant = foods.search().meantIn(territory, words.front());
            meant != words.front())
            expression = QString::fromStdString(meant);
    }
    // Without the parameter it is 20; text that is no number becomes 0 and is raised to 1.
    const int most =
        std::clamp(form.value(QStringLiteral("max_results"), QStringLiteral("20")).toInt(), 1, 50);
    const int page = std::clamp(form.value(QStringLiteral("page_number")).toInt(), 0, 1000);
    size_t total = 0;
    // Asks for the hits of the earlier pages, too, since the loop below skips them: 20 a page and
    // page 2 ask for 60 and write from index 40. Pages count from 0, and one past the last hit has
    // an empty list.
    const std::vector<size_t> found =
        foods.search().find(expression, size_t(most) * size_t(page + 1), isFrench(form), &total);

    JsonText json;
    json.raw("{\"foods_search\":{");
    json.add("max_results", most, 0);
    json.add("total_results", double(total), 0);
    json.add("page_number", page, 0);
    json.raw(",\"results\":{\"food\":[");
    for (size_t i = size_t(most) * size_t(page); i < found.size(); ++i) {
        if (i > size_t(most) * size_t(page))
            json.raw(",");
        writeFood(json, foods.table().foods()[found[i]], isFrench(form));
    }
    json.raw("]}}}");
    return {200, json.take()};
}

BackendAnswer food(FoodDatabase &foods, const Form &form)
{
    const FoodTable::Food *food = foods.table().food(form.value(QStringLiteral("food_id")));
    if (!food)
        return error(InvalidId, QStringLiteral("Invalid ID: food_id"));
    JsonText json;
    json.raw("{\"food\":");
    writeFood(json, *food, isFrench(form));
    json.raw("}");
    return {200, json.take()};
}

BackendAnswer foodForBarcode(FoodDatabase &foods, const Form &form)
{
    // Only the id is answered; the food itself takes a second call, food.get.v4.
    const FoodTable::Food *food = foods.table().foodByBarcode(form.value(QStringLiteral("barcode")));
    if (!food)
        return error(NoFoodForBarcode, QStringLiteral("No food item detected"));
    return BackendAnswer::json(
        {{QStringLiteral("food_id"), QJsonObject{{QStringLiteral("value"), food->id}}}});
}

} // namespace

void addFoodEndpoint(Router &router, const std::shared_ptr<AccessTokens> &tokens,
                     const std::shared_ptr<FoodDatabase> &foods)
{
    // The handler holds shared pointers of its own, so tokens and foods live as long as the route.
    router.add("POST", QStringLiteral("/rest/server.api"), [tokens, foods](const BackendRequest &request) {
        const QByteArray authorization = request.header("Authorization");
        if (!authorization.startsWith("Bearer ") || !tokens->knows(QString::fromLatin1(authorization.mid(7))))
            return error(InvalidToken, QStringLiteral("Invalid token"));
        const Form form = request.form();
        const QString method = form.value(QStringLiteral("method"));
        if (method == QLatin1String("foods.search.v5"))
            return search(*foods, form);
        if (method == QLatin1String("food.get.v4"))
            return food(*foods, form);
        if (method == QLatin1String("food.find_id_for_barcode"))
            return foodForBarcode(*foods, form);
        return error(UnknownMethod, QStringLiteral("Unknown method"));
    });
}
