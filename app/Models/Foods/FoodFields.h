#pragma once

#include "TovuUtils/Json.h"

// How the food database and the meal analysis write a food: food_id here, foodId there, numbers most often as
// texts.

// The key under which this object has the field.
QByteArray foodField(const JsonNode &node, const char *name);

template<class T>
T requiredField(const JsonNode &node, const char *name)
{
    return node.required<T>(foodField(node, name).constData());
}

template<class T>
std::optional<T> optionalField(const JsonNode &node, const char *name)
{
    return node.optional<T>(foodField(node, name).constData());
}

// A number above or equal to 0, also as a text; everything else is unknown.
std::optional<double> amountField(const JsonNode &node, const char *name);

// {outer: {inner: [entries]}}. A single entry may come without its list, an empty list not at all.
QJsonArray entriesField(const JsonNode &node, const char *outer, const char *inner);
