/*
 * Reads a full recipe from the service's JSON and converts it to the RMRecipe that the app works
 * with. readJson() fills a PublicAPIRecipe with times in minutes, checking their range through
 * minutes(); makeRMRecipe() then multiplies them by 60 and ties the steps to the ingredients by
 * id. The range check comes first for a reason: the multiplication itself checks nothing, so a
 * PublicAPIRecipe filled in another way must keep to the same range.
 */
#include "PublicAPIRecipe.h"

#include <algorithm>
#include <limits>

namespace {

// Records count in seconds: a number of minutes that doesn't fit is no time.
int minutes(const JsonNode &node, const char *key)
{
    const int value = node.required<int>(key);
    // The largest number let through is 35791394, which makes 2147483640 seconds; one minute more
    // would overflow a 32-bit int.
    if (value < 0 || value > std::numeric_limits<int>::max() / 60)
        node.child(QString::fromLatin1(key), {}).fail(QStringLiteral("Not a time"));
    return value;
}

// The nutrients are read by table: an entry names the JSON key and the member it fills. A new
// entry in either table therefore becomes a required key here, unless it is excepted like the two
// below, which keep the value of a new RMIngredient.
RMIngredient ingredient(const JsonNode &node)
{
    RMIngredient result;
    result.id = node.required<int>("id");
    result.names = node.required<QList<RMLocalizedString>>("names");
    result.pluralNames = node.required<QList<RMLocalizedString>>("pluralNames");
    result.portioning = node.required<int>("portioning");
    result.instructionArticleFrenchSingular = node.required<QString>("instructionArticleFrenchSingular");
    result.instructionArticleFrenchPlural = node.required<QString>("instructionArticleFrenchPlural");
    result.foodBoosters = node.required<QList<RMFoodBooster>>("foodBoosters");
    for (const NutrientField &field : nutrientFields)
        result.*field.amount = node.required<double>(field.name);
    for (const MicronutrientField &field : micronutrientFields) {
        // The service knows neither of the two.
        if (field.amount != &Micronutrients::addedSugar && field.amount != &Micronutrients::transFat)
            result.*field.amount = node.required<double>(field.name);
    }
    result.season = node.required<int>("season");
    result.peakSeason = node.required<int>("peakSeason");
    result.remoteImageURL = node.optional<QString>("imageName");
    return result;
}

} // namespace

void readJson(const JsonNode &node, PublicAPIRecipe::RecipeIngredient &line)
{
    line.weightOrVolume = node.required<int>("weightOrVolume");
    // A missing "ingredient" gives an undefined value, in which ingredient() then looks for its
    // required keys.
    line.ingredient =
        ingredient(node.child(QStringLiteral("ingredient"), node.value()[QLatin1String("ingredient")]));
}

void readJson(const JsonNode &node, PublicAPIRecipe::Instruction &step)
{
    step.action = node.optional<RMInstructionAction>("action");
    step.additionalAction = node.optional<RMInstructionAction>("additionalAction");
    step.ustensil = node.optional<RMInstructionUstensil>("ustensil");
    // The entries are objects, of which only the id is kept; makeRMRecipe() matches it with the
    // recipe's own ingredients.
    for (const QJsonValue &reference : node.required<QJsonArray>("ingredients"))
        step.ingredients.append(node.child(QStringLiteral("ingredients"), reference).required<int>("id"));
    step.article = node.required<int>("article");
    // Unlike in a summary, a wait time is required here and in the recipe itself.
    step.cookTime = minutes(node, "cookTime");
    step.waitTime = minutes(node, "waitTime");
}

void readJson(const JsonNode &node, PublicAPIRecipe &recipe)
{
    recipe.id = node.required<int>("id");
    recipe.names = node.required<QList<RMLocalizedString>>("names");
    recipe.descriptions = node.optional<QList<RMLocalizedString>>("descriptions");
    recipe.family = node.required<int>("family");
    recipe.mealTypes = node.required<QList<int>>("mealTypes");
    recipe.diets = node.required<QList<int>>("diets");
    recipe.calories = node.required<int>("calories");
    recipe.prepTime = minutes(node, "prepTime");
    recipe.cookTime = minutes(node, "cookTime");
    recipe.waitTime = minutes(node, "waitTime");
    recipe.prepAndCookTime = minutes(node, "prepAndCookTime");
    // A missing number counts as 1, and others are brought into 1 to 9: 0 becomes 1 and 12 becomes
    // 9.
    recipe.servings = std::clamp(node.optional<int>("servings").value_or(1), 1, 9);
    recipe.imageName = node.optional<QString>("imageName");
    recipe.plateImageName = node.optional<QString>("plateImageName");
    recipe.ingredients = node.required<QList<PublicAPIRecipe::RecipeIngredient>>("ingredients");
    recipe.instructions = node.required<QList<PublicAPIRecipe::Instruction>>("instructions");
}

// Leaves the object unchanged and builds a new recipe. The descriptions and the plate image aren't
// carried over.
RMRecipe PublicAPIRecipe::makeRMRecipe() const
{
    RMRecipe recipe;
    recipe.id = id;
    recipe.family = family;
    recipe.mealTypes.append(mealTypes);
    recipe.diets.append(diets);
    recipe.calories = calories;
    recipe.prepTime = prepTime * 60;
    recipe.cookTime = cookTime * 60;
    recipe.waitTime = waitTime * 60;
    recipe.prepAndCookTime = prepAndCookTime * 60;
    recipe.servings = servings;
    recipe.remoteImageURL = imageName;
    recipe.names = names;
    // The ids of the recipe's ingredients. The list must be complete before the steps are
    // converted, or valid references would be dropped.
    QList<int> known;
    for (const RecipeIngredient &line : ingredients) {
        recipe.ingredients.append({line.ingredient, line.weightOrVolume});
        known.append(line.ingredient.id);
    }
    for (const Instruction &one : instructions) {
        // The values go in by position. Both times and the article are integers, so a swapped pair
        // would still compile.
        RMRecipeInstruction step{
            one.action, one.additionalAction, one.ustensil, one.cookTime * 60, one.waitTime * 60, one.article,
            {}};
        for (const int ingredient : one.ingredients) {
            // Keeps steps from pointing to an ingredient that the recipe lacks: with ingredients 3
            // and 7, a step that names 3 and 9 keeps only 3.
            if (known.contains(ingredient))
                step.ingredients.append(ingredient);
        }
        // A step is added even when none of its ingredients is left, so the number and order of
        // steps stay as the service gave them.
        recipe.instructions.append(step);
    }
    return recipe;
}
