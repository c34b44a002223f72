#pragma once

#include "Models/Recipes/RMRecipe.h"

// A whole recipe as the service tells it.
struct PublicAPIRecipe
{
    struct RecipeIngredient
    {
        int weightOrVolume = 0;
        RMIngredient ingredient;
    };
    struct Instruction
    {
        std::optional<RMInstructionAction> action;
        std::optional<RMInstructionAction> additionalAction;
        std::optional<RMInstructionUstensil> ustensil;
        QList<int> ingredients; // their ids
        int article = 0;
        int cookTime = 0; // minutes
        int waitTime = 0;
    };

    int id = 0;
    QList<RMLocalizedString> names;
    std::optional<QList<RMLocalizedString>> descriptions;
    int family = 0;
    QList<int> mealTypes;
    QList<int> diets;
    int calories = 0;
    int prepTime = 0; // minutes
    int cookTime = 0;
    int waitTime = 0;
    int prepAndCookTime = 0;
    int servings = 1; // a service need not tell them
    std::optional<QString> imageName;
    std::optional<QString> plateImageName;
    QList<RecipeIngredient> ingredients;
    QList<Instruction> instructions;

    // As the recipe screens know recipes. Steps name only ingredients that the recipe has.
    RMRecipe makeRMRecipe() const;
};

void readJson(const JsonNode &node, PublicAPIRecipe &recipe);
void readJson(const JsonNode &node, PublicAPIRecipe::RecipeIngredient &line);
void readJson(const JsonNode &node, PublicAPIRecipe::Instruction &step);
