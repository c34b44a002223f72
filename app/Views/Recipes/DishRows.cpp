/*
 * Turns recipe models into the rows and figures that the page of a dish shows, with names, amounts
 * and times as finished texts. DishFigures puts it together: it takes energy and times from the
 * meal, macros from its recipes and boosters from the ingredient lines, then sums up the boosters
 * in a title and a list.
 */
#include "DishRows.h"

#include "Models/Recipes/PictureAddress.h"
#include "Models/Recipes/RecipeTimes.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <QCoreApplication>

namespace {

QString ingredientName(const RMIngredient &ingredient)
{
    return Format::capitalizingFirstLetter(RMLocalizedString::preferredName(ingredient.names));
}

QUrl ingredientPicture(const RMIngredient &ingredient)
{
    // A remote address of the ingredient itself wins over the one made from its grocery image
    // name.
    return webAddress(ingredient.remoteImageURL.value_or(pictureAddress(ingredient.groceryImageName())));
}

QString time(const char *text, int seconds)
{
    // The translated text needs a %1 for the duration. Zero or less gives an empty text.
    return seconds > 0 ? qtTrId(text).arg(RecipeTimes::text(seconds)) : QString();
}

} // namespace

IngredientRow::IngredientRow(const RMRecipeIngredient &line, int portions)
    : quantity(line.quantityText(portions))
{
    // A line without an ingredient still shows its quantity, with name and picture empty.
    if (line.ingredient) {
        name = ingredientName(*line.ingredient);
        imageUrl = ingredientPicture(*line.ingredient);
    }
}

QList<BoosterRow> BoosterRow::of(const QList<RMRecipeIngredient> &lines)
{
    QList<BoosterRow> rows;
    for (const RMRecipeIngredient &line : lines) {
        if (!line.ingredient || line.ingredient->foodBoosters.isEmpty())
            continue;
        BoosterRow row{ingredientName(*line.ingredient), ingredientPicture(*line.ingredient), {}};
        for (const RMFoodBooster &booster : line.ingredient->foodBoosters)
            row.boosters.append(RMLocalizedString::preferredName(booster.names));
        // Different boosters may have the same preferred name, so it is the names that are
        // compared.
        row.boosters.removeDuplicates();
        rows.append(row);
    }
    return rows;
}

QList<MacroFigure> MacroFigure::of(const std::vector<RMRecipe> &recipes)
{
    Nutrients sum;
    for (const RMRecipe &recipe : recipes)
        sum += recipe.food().servings.constFirst();
    const auto figure = [](const char *name, double grams, const char *token) {
        return MacroFigure{qtTrId(name), Format::integerText(grams) + QStringLiteral("\u00a0g"),
                           QLatin1String(token)};
    };
    return {figure("nutritionalInformation_proteins", sum.protein, "protein"),
            figure("Pellixscore.carbs", sum.carbs, "carbs"),
            figure("nutritionalInformation_fat", sum.fat, "fat")};
}

// Members are set in the order of their declaration: trackText reads calories and so must stay
// declared after it. QT_TRID_NOOP marks the ids for translation, as time passes them to qtTrId
// only as a variable.
DishFigures::DishFigures(const QString &title, const QUrl &picture, const RMMeal &meal,
                         const QList<RMRecipeIngredient> &ingredients)
    : name(title), imageUrl(picture), calories(Units::energyText(meal.calories())),
      prepTime(time(QT_TRID_NOOP("recipe_prep_time"), meal.prepTime())),
      cookTime(time(QT_TRID_NOOP("recipe_cook_time"), meal.cookTime())),
      waitTime(time(QT_TRID_NOOP("recipe_wait_time"), meal.waitTime())),
      trackText(calories + QStringLiteral(" • ") + qtTrId("meal_serving", 1)),
      macros(MacroFigure::of(meal.recipes)), boosters(BoosterRow::of(ingredients))
{
    QStringList names;
    for (const BoosterRow &row : boosters)
        names += row.boosters;
    // The rows are free of doubles only within themselves. Two ingredients with iron, one of them
    // also with fibre, give two names here, and that count picks the plural of the title.
    names.removeDuplicates();
    boostersTitle = qtTrId("Meals.boosters.description", int(names.size()));
    boostersText = names.join(QStringLiteral(", "));
}
