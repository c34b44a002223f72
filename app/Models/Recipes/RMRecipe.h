#pragma once

#include "RMIngredient.h"

#include "Models/Foods/Food.h"

// What is done in a step ("Mix"), and with what tool.
struct RMInstructionAction
{
    int id = 0;
    QList<RMLocalizedString> text;

    bool operator==(const RMInstructionAction &) const = default;
};

struct RMInstructionUstensil
{
    int id = 0;
    QList<RMLocalizedString> name;

    bool operator==(const RMInstructionUstensil &) const = default;
};

// A line of the shopping list, for one portion.
struct RMRecipeIngredient
{
    std::optional<RMIngredient> ingredient;
    int weightOrVolume = 0; // grams, or millilitres of what is measured so

    QString quantityText(int portions) const;

    bool operator==(const RMRecipeIngredient &) const = default;
};

// A step; its sentence is put together from its parts.
struct RMRecipeInstruction
{
    std::optional<RMInstructionAction> action;
    std::optional<RMInstructionAction> additionalAction;
    std::optional<RMInstructionUstensil> ustensil;
    int cookTime = 0; // seconds
    int waitTime = 0;
    int article = 0;        // how the ingredients are worded: 1 with quantities, 2 "the flour", 3 "of flour"
    QList<int> ingredients; // their ids, as they are named

    QString text(const QList<RMRecipeIngredient> &recipeIngredients, int portions) const;
    // None when the step names no ingredients.
    std::optional<QString> ingredientsText(const QList<RMRecipeIngredient> &recipeIngredients,
                                           int portions) const;

    bool operator==(const RMRecipeInstruction &) const = default;
};

enum class RecipeFamily { main, dessert, starter, breakfast, drink, other, side, aperitif };
std::optional<RecipeFamily> recipeFamily(int number);

// Codes that queries look for: stored as "|0|2|3|".
struct RecipeCodes : QList<int>
{
    using QList<int>::QList;
    // The rows whose column holds the code.
    static Where with(const std::string &column, int code);
};

// A recipe of the catalogue, or of a service.
struct RMRecipe
{
    int id = 0;
    RecipeCodes mealTypes;
    int calories = 0;        // kilocalories of a portion
    int prepAndCookTime = 0; // seconds
    int prepTime = 0;
    int cookTime = 0;
    int waitTime = 0;
    int servings = 1; // for which it is best made: no cake is baked for one
    QList<RMLocalizedString> names;
    QList<RMRecipeIngredient> ingredients;
    QList<RMRecipeInstruction> instructions;
    RecipeCodes diets;
    int family = 0; // of a RecipeFamily
    std::optional<QString> remoteImageURL;

    QString name() const { return RMLocalizedString::preferredName(names); }
    QString imagePath() const;
    QString secondaryImagePath() const;
    QUrl imageURL() const;

    // One portion, to be logged.
    Food food() const;

    bool operator==(const RMRecipe &) const = default;
};

template<>
struct Stored<RecipeCodes>
{
    static constexpr const char *type = "TEXT";
    static void bind(SQLite::Statement &statement, int index, const RecipeCodes &codes);
    static bool read(const SQLite::Column &column, RecipeCodes &codes);
};

void readJson(const JsonNode &node, RMInstructionAction &action);
void readJson(const JsonNode &node, RMInstructionUstensil &ustensil);
// A stored recipe names its ingredients by their ids; RecipeCatalogue puts them in.
void readJson(const JsonNode &node, RMRecipeIngredient &line);
QJsonValue toJson(const RMRecipeIngredient &line);
void readJson(const JsonNode &node, RMRecipeInstruction &step);
QJsonValue toJson(const RMRecipeInstruction &step);

template<>
struct Table<RMRecipe>
{
    static constexpr const char *name = "RMRecipe";
    static constexpr auto columns =
        together(Column("id", &RMRecipe::id, ColumnKind::PrimaryKey), Column("calories", &RMRecipe::calories),
                 Column("prepAndCookTime", &RMRecipe::prepAndCookTime),
                 Column("prepTime", &RMRecipe::prepTime), Column("cookTime", &RMRecipe::cookTime),
                 Column("waitTime", &RMRecipe::waitTime), Column("servings", &RMRecipe::servings),
                 Column("names", &RMRecipe::names), Column("ingredients", &RMRecipe::ingredients),
                 Column("instructions", &RMRecipe::instructions), Column("flatDiets", &RMRecipe::diets),
                 Column("flatMealTypes", &RMRecipe::mealTypes), Column("family", &RMRecipe::family));
};
