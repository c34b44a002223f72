/*
 * Finds the fields of a food in JSON whose keys and number formats vary with the sender. foodField
 * settles which spelling of a key an object uses, and the other functions go through it before
 * they read a value. Failures aren't reported here: an unreadable amount becomes nullopt and a
 * missing list an empty array.
 */
#include "FoodFields.h"

#include "Micronutrients.h"

#include <charconv>

// Puts "_" before each capital and lowers it: "metricServingUnit" becomes "metric_serving_unit".
// Names are expected in camel case and ASCII.
QByteArray foodField(const JsonNode &node, const char *name)
{
    QByteArray snakeCase;
    for (const char *letter = name; *letter; ++letter) {
        if (*letter >= 'A' && *letter <= 'Z')
            snakeCase.append('_').append(char(*letter - 'A' + 'a'));
        else
            snakeCase.append(*letter);
    }
    // The snake case key wins when both exist, even if its value is null. With neither, the name
    // comes back unchanged, so an error about a missing field can speak of it.
    return node.value()[QLatin1StringView(snakeCase)].isUndefined() ? QByteArray(name) : snakeCase;
}

std::optional<double> amountField(const JsonNode &node, const char *name)
{
    const QJsonValue field = node.value()[QLatin1StringView(foodField(node, name))];
    if (field.isDouble())
        return isAmount(field.toDouble()) ? std::optional(field.toDouble()) : std::nullopt;
    const QByteArray text = field.toString().toUtf8();
    const char *begin = text.constData();
    const char *end = begin + text.size();
    // from_chars takes no leading plus, so "+2.5" is read from the "2". In "+-2" the plus stays
    // and makes the parse fail. An empty text is fine here, as a QByteArray ends in a zero byte.
    if (begin[0] == '+' && begin[1] != '-')
        ++begin;
    double value = 0;
    const auto [rest, problem] = std::from_chars(begin, end, value);
    // The whole text must be the number: "12.5" passes, "12 g" and "12,5" don't. from_chars
    // ignores the locale, so the point is the decimal sign everywhere.
    if (problem != std::errc() || rest != end || !isAmount(value))
        return std::nullopt;
    return value;
}

QJsonArray entriesField(const JsonNode &node, const char *outer, const char *inner)
{
    const JsonNode holder(node.value()[QLatin1StringView(foodField(node, outer))]);
    const QJsonValue value = holder.value()[QLatin1StringView(foodField(holder, inner))];
    if (value.isArray())
        return value.toArray();
    // A lone entry is wrapped, so callers can loop without asking. A missing outer object ends
    // here too, since its inner value is undefined.
    return value.isUndefined() || value.isNull() ? QJsonArray() : QJsonArray{value};
}
