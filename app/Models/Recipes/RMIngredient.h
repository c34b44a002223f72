#pragma once

#include "RMLocalizedString.h"

#include "Models/Foods/NutritionColumns.h"

#include <QUrl>

// Something good that an ingredient carries.
struct RMFoodBooster
{
    int id = 0;
    QList<RMLocalizedString> names;

    bool operator==(const RMFoodBooster &) const = default;
};

void readJson(const JsonNode &node, RMFoodBooster &booster);
QJsonValue toJson(const RMFoodBooster &booster);

// What recipes are made of. Its nutrition facts are those of 100 g or 100 ml.
struct RMIngredient : NutritionFacts
{
    int id = 0;
    int portioning = 0; // a code: how the ingredient is counted
    // The last part of the key of its article, as in "Meals.instructions.articles.feminine"; empty for none.
    QString instructionArticleFrenchSingular;
    QString instructionArticleFrenchPlural;
    QList<RMLocalizedString> names;
    QList<RMLocalizedString> pluralNames;
    QList<RMFoodBooster> foodBoosters;
    int peakSeason = 0;
    int season = 0;
    std::optional<QString> remoteImageURL; // only of a recipe that came from a service

    bool isVolume() const; // measured in millilitres, not in grams
    bool isEggs() const;   // counted
    // "the flour", "les œufs"; then "of flour", "d'œufs".
    QString articledName(bool singular) const;
    QString ofArticledName(bool singular) const;
    bool hasSingularArticle() const;

    QString groceryImageName() const;

    bool operator==(const RMIngredient &) const = default;
};

template<>
struct Table<RMIngredient>
{
    static constexpr const char *name = "RMIngredient";
    static constexpr auto columns = together(
        Column("id", &RMIngredient::id, ColumnKind::PrimaryKey),
        Column("portioning", &RMIngredient::portioning),
        Column("instructionArticleFrenchSingular", &RMIngredient::instructionArticleFrenchSingular),
        Column("instructionArticleFrenchPlural", &RMIngredient::instructionArticleFrenchPlural),
        Column("names", &RMIngredient::names), Column("pluralNames", &RMIngredient::pluralNames),
        Column("foodBoosters", &RMIngredient::foodBoosters), nutritionColumns<RMIngredient>("carbohydrate"),
        Column("peakSeason", &RMIngredient::peakSeason), Column("season", &RMIngredient::season));
};
