#pragma once

#include "Models/User/SettingsTypes.h"

// An allergy in the words of the recipe service.
QString allergenName(SettingsAllergyType allergy);

// What the recipes of a service must suit: the country, the diet, the allergies, and what is left out
// besides.
struct PublicAPIRecipeFilters
{
    // A request can't carry more ids.
    static constexpr int mostExcludedIngredients = 50;

    PublicAPIRecipeFilters() = default;
    PublicAPIRecipeFilters(const QString &market, int diet, const QList<SettingsAllergyType> &allergies,
                           const QList<int> &excludedIngredients);

    QString market; // "fr" or "us"
    int diet = 0;
    QStringList allergens; // in the service's words, sorted
    QList<int> excludedIngredients;
    // Not all were sent: who shows recipes leaves out the others.
    bool droppedExcludedIngredients = false;

    QList<QPair<QString, QString>> queryItems() const;
    QList<QPair<QString, QString>> exclusionItems() const; // without the market and the diet

    bool operator==(const PublicAPIRecipeFilters &) const = default;
};

// The number of a diet in the recipe catalogue and in these filters. Searches and plans have numbers of their
// own.
int catalogueDiet(UserFoodDiet diet);
