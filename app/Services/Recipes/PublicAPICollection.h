#pragma once

#include "Models/Recipes/RMLocalizedString.h"

#include <QDate>

// A recipe as lists and search results show it.
struct PublicAPIRecipeSummary
{
    int id = 0;
    QList<RMLocalizedString> names;
    int family = 0; // of a RecipeFamily
    QList<int> mealTypes;
    QList<int> diets;
    int calories = 0;                 // kilocalories of a portion
    int prepAndCookTime = 0;          // minutes
    int waitTime = 0;                 // minutes; a service need not tell them
    std::optional<QString> imageName; // a whole address
    std::optional<QString> plateImageName;

    bool operator==(const PublicAPIRecipeSummary &) const = default;
};

// The days on which a collection is featured; a missing or unreadable end is open.
struct PublicAPICollectionFeaturing
{
    std::optional<QString> from;
    std::optional<QString> until;

    // "2024-12-01"; none when these are not three numbers.
    static std::optional<QDate> date(const QString &text);

    bool operator==(const PublicAPICollectionFeaturing &) const = default;
};

struct PublicAPICollection
{
    int id = 0;
    std::optional<QString> event; // "advent-calendar"
    QList<RMLocalizedString> names;
    std::optional<PublicAPICollectionFeaturing> featured;
    QList<PublicAPIRecipeSummary> recipes;
    int totalRecipes = 0;

    bool isFeatured(QDate day) const;

    bool operator==(const PublicAPICollection &) const = default;
};

struct PublicAPICollectionList
{
    QList<PublicAPICollection> items;
};

// The collection of an event with a page of its recipes.
struct PublicAPICollectionPage
{
    PublicAPICollection collection;
    int page = 0;
    int limit = 0;
};

// A page of what a search found; `total` counts all of it.
struct PublicAPIRecipeSummaryList
{
    QList<PublicAPIRecipeSummary> items;
    int page = 0;
    int limit = 0;
    int total = 0;
};

void readJson(const JsonNode &node, PublicAPIRecipeSummary &summary);
void readJson(const JsonNode &node, PublicAPICollectionFeaturing &featuring);
void readJson(const JsonNode &node, PublicAPICollection &collection);
void readJson(const JsonNode &node, PublicAPICollectionList &list);
void readJson(const JsonNode &node, PublicAPICollectionPage &page);
void readJson(const JsonNode &node, PublicAPIRecipeSummaryList &list);
