/*
 * Reads foods and their images from JSON and derives an image address and a visual from them. For
 * a food, readJson takes the required fields first, then the optional ones and finally the
 * servings, to which it may add one computed from the only serving. FoodDescriptor's constructor
 * draws on imageURL and visualMatch.
 */
#include "Food.h"

#include "FoodFields.h"

#include "TovuKoviKit/Units/MeasurementPreferences.h"

QUrl webAddress(const QString &text)
{
    // Text without a scheme, or with one other than http or https, ends as an empty address, and
    // so does one without a host.
    const QUrl address(text, QUrl::StrictMode);
    const bool onTheWeb =
        address.scheme() == QLatin1StringView("https") || address.scheme() == QLatin1StringView("http");
    return onTheWeb && !address.host().isEmpty() ? address : QUrl();
}

void readJson(const JsonNode &node, FoodImage &image)
{
    image.imageUrl = requiredField<QString>(node, "imageUrl");
    image.imageType = requiredField<QString>(node, "imageType");
}

void readJson(const JsonNode &node, Food &food)
{
    food.id = requiredField<QString>(node, "foodId");
    food.name = requiredField<QString>(node, "foodName");
    food.type = requiredField<QString>(node, "foodType");
    // The required fields are checked together, and a failure leaves all other fields untouched.
    if (node.failed())
        return;
    food.description = optionalField<QString>(node, "foodDescription");
    food.brandName = optionalField<QString>(node, "brandName");
    if (const auto images = optionalField<QJsonObject>(node, "foodImages"))
        food.images =
            optionalField<QList<FoodImage>>(JsonNode(*images), "foodImage").value_or(QList<FoodImage>());
    for (const QJsonValue &text : entriesField(node, "foodSubCategories", "foodSubCategory")) {
        if (text.isString())
            food.subCategories.append(text.toString());
    }

    const QJsonArray servings = entriesField(node, "servings", "serving");
    constexpr qsizetype mostServings = 100; // nobody reads a longer list
    // The limit counts entries tried, not servings gained: of 130 the first 100 are read, and
    // those that fail are left out.
    for (qsizetype i = 0; i < std::min(servings.size(), mostServings); ++i) {
        if (const auto serving = Json::read<FoodServing>(servings.at(i)))
            food.servings.append(*serving);
    }
    // Only a measured amount can be scaled: "1 sandwich" says nothing about 100 g.
    if (food.servings.size() != 1 ||
        amountField(JsonNode(servings.first()), "metricServingAmount").value_or(0) <= 0)
        return;
    // A copy, because appending to the list may move the element that a reference would point to.
    const FoodServing only = food.servings.constFirst();
    const bool imperial = !MeasurementPreferences::usesMetricWeight();
    // A serving already described in the user's unit gets no second one.
    if (only.measurementDescription != (imperial ? QStringLiteral("oz") : QStringLiteral("g")))
        food.servings.append(only.referenceServing(imperial));
}

std::optional<FoodVisual::Match> Food::visualMatch() const
{
    // The name is looked up only when the sub-categories give no match.
    const auto match = FoodVisual::lookup(subCategories);
    return match ? match : FoodVisual::lookup(name);
}

std::optional<FoodVisual> Food::visual() const
{
    const auto match = visualMatch();
    return match ? std::optional(match->visual) : std::nullopt;
}

QUrl Food::imageURL() const
{
    return images.isEmpty() ? QUrl() : webAddress(images.constFirst().imageUrl);
}
