#pragma once

#include "AddFood/Details/ProductDetailsResult.h"
#include "Models/Diary/RMFavoriteMeal.h"

#include <variant>

// What the lists of foods show, select and hand on: a food in an amount, or a favourite meal.
class AnySearchFoodListItem
{
public:
    // Without a serving it is the food's default one.
    AnySearchFoodListItem(const Food &food, const std::optional<FoodServing> &serving = {},
                          double multiplier = 1);
    AnySearchFoodListItem(const RMFavoriteMeal &meal) : m_item(meal) {}

    // The same food has the same one, whatever its amount.
    QString rowId() const;
    // In place of what that row shows: a favourite's only food in another amount.
    AnySearchFoodListItem inRow(const QString &rowId) const;
    QString name() const;
    QString subtitle() const; // amount and energy, or the foods of a meal
    QUrl imageURL() const;
    std::optional<FoodVisual> visual() const;

    // None for a favourite meal.
    const Food *food() const;
    // The food in the amount that the row says; without any for a favourite meal or when no serving is known.
    std::optional<ProductDetailsResult> portion() const;
    // None for a food.
    const RMFavoriteMeal *favoriteMeal() const { return std::get_if<RMFavoriteMeal>(&m_item); }

    // The entries that logging it adds to the diary.
    QList<RMTrackedFood> trackedFoods(MealType meal, const QDate &day) const;
    // The same, to be reviewed first.
    QList<RMDraftedFood> draftedFoods() const;

private:
    struct Portion
    {
        Food food;
        std::optional<FoodServing> serving;
        double multiplier;
    };

    std::variant<Portion, RMFavoriteMeal> m_item;
    QString m_row; // of another item
};
