#pragma once

#include "FoodServing.h"
#include "FoodVisual.h"

#include <QUrl>

struct FoodImage
{
    QString imageUrl;
    QString imageType;

    bool operator==(const FoodImage &) const = default;
};

// A food as the food database, the meal analysis or the recipes describe it.
struct Food
{
    std::optional<QString> id; // in the food database
    std::optional<int> recipeId;
    QString name;
    std::optional<QString> type;
    std::optional<QString> description;
    std::optional<QString> brandName;
    QList<FoodImage> images;
    QStringList subCategories;
    QList<FoodServing> servings;

    std::optional<FoodServing> defaultServing() const { return ::defaultServing(servings); }
    // By the sub-categories, else by the name.
    std::optional<FoodVisual::Match> visualMatch() const;
    std::optional<FoodVisual> visual() const;
    QUrl imageURL() const; // of the first image; empty when there is none on the web

    bool operator==(const Food &) const = default;
};

// Fails only without id, name or type. A food with one serving also gets it in 100 g or in ounces, as the
// user weighs.
void readJson(const JsonNode &node, Food &food);
void readJson(const JsonNode &node, FoodImage &image);

// The address, or an empty one for whatever does not lie on the web.
QUrl webAddress(const QString &text);
