#include "DishViewModel.h"

#include "Managers/MealsService.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Format.h"

#include <QCoreApplication>
#include <algorithm>

namespace {

QString time(const char *text, int seconds)
{
    return seconds > 0 ? qtTrId(text).arg(Format::shortDurationText(seconds)) : QString();
}

} // namespace

DishViewModel::DishViewModel(QObject *parent) : QObject(parent)
{
    connect(&MealsService::shared(), &MealsService::favoritesChanged, this, &DishViewModel::readFavorites);
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this, [this] {
        Q_EMIT changed();
        Q_EMIT portionsChanged();
    });
}

void DishViewModel::setDish(const RMMeal &meal, const QList<RMRecipeIngredient> &ingredients)
{
    m_meal = meal;
    m_ingredients = ingredients;
    Q_EMIT changed();
    Q_EMIT portionsChanged();
    readFavorites();
}

QString DishViewModel::calories() const
{
    return Units::energyText(m_meal.calories());
}

QString DishViewModel::prepTime() const
{
    return time(QT_TRID_NOOP("recipe_prep_time"), m_meal.prepTime());
}

QString DishViewModel::cookTime() const
{
    return time(QT_TRID_NOOP("recipe_cook_time"), m_meal.cookTime());
}

QString DishViewModel::trackText() const
{
    return calories() + QStringLiteral(" • ") + qtTrId("meal_serving", 1);
}

// --- Boosters

QStringList DishViewModel::boosterNames() const
{
    QStringList names;
    for (const BoosterRow &row : boosters())
        names += row.boosters;
    names.removeDuplicates();
    return names;
}

QString DishViewModel::boostersTitle() const
{
    return qtTrId("Meals.boosters.description", int(boosterNames().size()));
}

QString DishViewModel::boostersText() const
{
    return boosterNames().join(QStringLiteral(", "));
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
    const int portions = std::clamp(m_portions + by, 1, mostPortions);
    if (portions == std::exchange(m_portions, portions))
        return;
    Q_EMIT portionsChanged();
}

// --- Favourites and logging

void DishViewModel::readFavorites()
{
    const QList<int> favorites = MealsService::shared().favoriteRecipes();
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
