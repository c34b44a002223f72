#pragma once

#include "backend/Foods/FoodTable.h"

#include <QSet>

// What dishes are made of, by their recipes and "fillings.tsv": a sandwich with ham has the ham already.
class MealDishes
{
public:
    struct Part
    {
        const FoodTable::Food *food = nullptr;
        double grams = 0;
    };
    using Recipe = std::vector<Part>; // of a usual serving

    struct Dish
    {
        Recipe plain = {};           // where it has no recipe of its own
        QSet<QString> toppings = {}; // kinds or names of foods that people add to it
        QSet<QString> contents = {}; // those that are in it already
    };

    MealDishes(const FoodTable &table, const QString &file);

    Dish of(const FoodTable::Food &food) const
    {
        return m_dishes.value(food.name, m_dishes.value(food.kind));
    }
    Recipe recipe(const FoodTable::Food &dish) const;
    // Also "meat", "cheese", as "fillings.tsv" names them.
    QSet<QString> kindsOf(const FoodTable::Food &food) const;
    // How much of it 1 g of dry pasta, rice or lentils becomes, with all that is served with it.
    double swelling(const FoodTable::Food &food) const;
    bool swells(const FoodTable::Food &food) const { return swelling(food) > 1; }
    // "Chocolate Chip Cookies" are cookies.
    static bool isLike(const FoodTable::Food &one, const FoodTable::Food &other)
    {
        return other.kind.endsWith(one.kind.section(QLatin1Char(' '), -1));
    }
    // What a recipe has of such a food: the "cheese" of a Greek salad is its feta.
    Part find(const Recipe &recipe, const FoodTable::Food &such) const;

private:
    const FoodTable &m_table;
    QHash<QString, QSet<QString>> m_groups; // by the names and kinds in them
    QHash<QString, Dish> m_dishes;          // by names and kinds
};
