#pragma once

#include "backend/Foods/FoodTable.h"

#include <QSet>

// What dishes are made of, from "fillings.tsv": a sandwich with ham holds the ham already.
class MealDishes
{
public:
    struct Dish
    {
        // What is left of it when its fillings are counted one by one; none: the dish as it is.
        const FoodTable::Food *base = nullptr;
        double baseGrams = 0;
        QSet<QString> basics = {};   // who says how many eggs says what the omelette was
        QSet<QString> fillings = {}; // counted one by one
        QSet<QString> contents = {}; // in it already

        bool counts(const FoodTable::Food &food) const
        {
            return holds(basics, food) || holds(fillings, food);
        }
        bool isKnown() const { return base || !basics.isEmpty() || canHoldAnything(); }
        bool canHoldAnything() const { return !fillings.isEmpty() || !contents.isEmpty(); }
        bool canHold(const FoodTable::Food &food) const { return counts(food) || holds(contents, food); }
    };

    MealDishes(const FoodTable &table, const QString &file);

    // Of one that isn't known, whatever comes with it lies beside it.
    const Dish &of(const FoodTable::Food &food) const;
    struct Ingredient
    {
        const FoodTable::Food *food = nullptr; // none: it isn't in there, as far as the recipe is known
        double grams = 0;                      // in a usual serving of the dish
    };
    // What a dish has of such a food: the "cheese" of a Greek salad is its feta.
    Ingredient ingredient(const FoodTable::Food &dish, const FoodTable::Food &such) const;
    // It stands in the table itself and not by its kind.
    bool isNamed(const FoodTable::Food &food) const { return m_places.contains(food.name); }

    static bool holds(const QSet<QString> &foods, const FoodTable::Food &food)
    {
        return foods.contains(food.kind) || foods.contains(food.name);
    }

private:
    const FoodTable &m_table;
    std::vector<QSet<QString>> m_alike; // each of foods that can stand for one another
    std::vector<Dish> m_dishes;
    QHash<QString, size_t> m_places; // of kinds and names
};
