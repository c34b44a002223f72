#pragma once

#include "backend/Foods/FoodTable.h"

#include <QSet>

// What dishes are made of, from their recipes and from "fillings.tsv": a sandwich with ham holds the ham
// already.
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
        Recipe plain = {};           // one with nothing on it or in it
        QSet<QString> toppings = {}; // kinds or names of foods that count when they come with it
        QSet<QString> contents = {}; // those that are in it already

        bool has(const FoodTable::Food &food) const { return holds(contents, food); }
        bool canHold(const FoodTable::Food &food) const { return holds(toppings, food) || has(food); }
        bool counts(const FoodTable::Food &food, bool isOnTop) const
        {
            return holds(toppings, food) && (isOnTop || !has(food));
        }
        bool canHoldAnything() const { return !toppings.isEmpty() || !contents.isEmpty(); }
    };

    MealDishes(const FoodTable &table, const QString &file);

    // Of one that isn't known, whatever comes with it lies beside it.
    const Dish &of(const FoodTable::Food &food) const;
    Recipe recipe(const FoodTable::Food &dish) const;
    // What is said behind a comma is eaten beside it.
    bool isSnack(const FoodTable::Food &food) const { return holds(m_snacks, food); }
    // It stands for whatever there was to eat, unless so much of its energy is told.
    std::optional<double> occasion(const FoodTable::Food &food) const
    {
        const auto most = m_occasions.constFind(food.name);
        return most == m_occasions.constEnd() ? std::nullopt : std::optional(*most);
    }
    // What a recipe has of such a food: the "cheese" of a Greek salad is its feta. No food: nothing that is
    // known.
    Part find(const Recipe &recipe, const FoodTable::Food &such) const;
    Part find(const FoodTable::Food &dish, const FoodTable::Food &such) const
    {
        return find(recipe(dish), such);
    }

private:
    static bool holds(const QSet<QString> &foods, const FoodTable::Food &food)
    {
        return foods.contains(food.kind) || foods.contains(food.name);
    }

    const FoodTable &m_table;
    std::vector<QSet<QString>> m_alike; // each of foods that can stand for one another
    QHash<QString, double> m_occasions; // by names
    QSet<QString> m_snacks;
    std::vector<Dish> m_dishes;
    QHash<QString, size_t> m_places; // of kinds and names
};
