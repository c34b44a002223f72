/*
 * Keeps one dish with its ingredient lines and portions for a page to bind to. A subclass hands
 * the dish in through setDish, which announces everything that hangs on it and then looks up the
 * favourite mark. The figures are stored, while warning, rows, foods and portion text are worked
 * out at each read, so a signal is enough to refresh them. Changes of units and of the favourites
 * come in through the connections of the constructor.
 */
#include "DishViewModel.h"

#include "Managers/MealsService.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuUtils/Format.h"

#include <QCoreApplication>
#include <algorithm>

DishViewModel::DishViewModel(QObject *parent) : QObject(parent)
{
    connect(&MealsService::shared(), &MealsService::favoritesChanged, this, &DishViewModel::readFavorites);
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this, [this] {
        // The figures are a stored value, so new units reach them only by building them again.
        // Name and picture are read from the old figures before the assignment replaces them.
        m_figures = {m_figures.name, m_figures.imageUrl, m_meal, m_ingredients};
        Q_EMIT changed();
        Q_EMIT portionsChanged();
    });
}

void DishViewModel::setDish(const QString &name, const QUrl &imageUrl, const RMMeal &meal,
                            const QList<RMRecipeIngredient> &ingredients, int portions)
{
    m_portions = portions;
    m_meal = meal;
    m_ingredients = ingredients;
    m_figures = {name, imageUrl, meal, ingredients};
    Q_EMIT changed();
    Q_EMIT portionsChanged();
    // Comes after m_meal is set, because the mark is worked out from the recipes of the new meal.
    readFavorites();
}

QString DishViewModel::warning() const
{
    const RecipeCatalogue &catalogue = DataManager::shared().recipes();
    const RMUserSettings settings = UserManager::shared().userSettings();
    const auto holds = [this](const QList<int> &ids) {
        // A line without a known ingredient can't match and is passed over.
        return std::any_of(m_ingredients.begin(), m_ingredients.end(), [&](const RMRecipeIngredient &line) {
            return line.ingredient && ids.contains(line.ingredient->id);
        });
    };
    QStringList held;
    const auto look = [&](const QList<int> &ids, const QString &title) {
        if (holds(ids))
            held.append(title.toLower());
    };
    for (const SettingsAllergyType allergy : settings.allergyCodes())
        look(catalogue.excludedIngredientIds(rawText(allergy)), title(allergy));
    for (const SettingsAversionType aversion : settings.aversionCodes())
        look(excludedIngredientIds(aversion), title(aversion));
    QStringList warnings;
    if (!held.isEmpty())
        warnings.append(qtTrId("dish_contains")
                            .arg(Format::joined(held, QStringLiteral(", "),
                                                u' ' + qtTrId("Meals.instructions.and") + u' ')));
    // Stands on a line of its own below the allergies and aversions, so a dish can carry both
    // warnings.
    if (settings.foodProgram == int(FoodProgram::pregnancy) &&
        holds(catalogue.excludedIngredientIds(rawText(FoodProgram::pregnancy))))
        warnings.append(qtTrId("dish_not_while_pregnant"));
    return warnings.join(u'\n');
}

// --- Portions

QString DishViewModel::portionsText() const
{
    return qtTrId("meal_ingredients_serving", m_portions);
}

QList<IngredientRow> DishViewModel::ingredients() const
{
    QList<IngredientRow> rows;
    for (const RMRecipeIngredient &line : m_ingredients)
        rows.append(IngredientRow(line, m_portions));
    return rows;
}

void DishViewModel::changePortions(int by)
{
    // With 9 portions, +1 is clamped back to 9; the exchange then returns 9 as well, and no signal
    // goes out. From 2, -5 gives 1 and does signal.
    const int portions = std::clamp(m_portions + by, 1, mostPortions);
    if (portions == std::exchange(m_portions, portions))
        return;
    Q_EMIT portionsChanged();
}

// --- Favourites and logging

void DishViewModel::readFavorites()
{
    const QList<int> favorites = MealsService::shared().favoriteRecipes();
    // One recipe that isn't a favourite is enough to take the mark from the whole meal.
    const bool isFavorite =
        std::all_of(m_meal.recipes.begin(), m_meal.recipes.end(),
                    [&favorites](const RMRecipe &recipe) { return favorites.contains(recipe.id); });
    if (isFavorite == std::exchange(m_isFavorite, isFavorite))
        return;
    Q_EMIT favoriteChanged();
}

QVariantList DishViewModel::foods() const
{
    QVariantList foods;
    for (const RMRecipe &recipe : m_meal.recipes)
        foods.append(QVariant::fromValue(recipe.food()));
    return foods;
}
