/*
 * Reads a table of dishes and food groups, then answers what a dish consists of, which kinds a
 * food belongs to and how much a dry ingredient grows. The constructor fills two hashes that stay
 * unchanged afterwards; recipe and kindsOf look things up, and swelling and find build on them.
 * The food table is held by reference, so it has to outlive this object.
 */
#include "MealDishes.h"

#include "system/Storage/TabbedFile.h"

#include <algorithm>

MealDishes::MealDishes(const FoodTable &table, const QString &file) : m_table(table)
{
    QHash<QString, const FoodTable::Food *> foods;
    for (const FoodTable::Food &food : table.foods())
        foods.insert(food.name, &food);
    const auto setOf = [](const QString &field) {
        const QStringList names = field.split(QStringLiteral("; "), Qt::SkipEmptyParts);
        return QSet<QString>(names.begin(), names.end());
    };
    for (const QStringList &row : readTabbedFile(file)) {
        // A group row lists its members, but the hash goes from member to groups, as kindsOf asks.
        if (row[0].startsWith(QLatin1Char('='))) {
            for (const QString &name : setOf(row.value(1)))
                m_groups[name].insert(row[0]);
            continue;
        }
        Dish dish{{}, setOf(row.value(2)), setOf(row.value(3))};
        // "80 Bread, toasted" is split at its first space: 80 grams of the food named exactly
        // "Bread, toasted".
        for (const QString &part : row.value(1).split(QStringLiteral("; "), Qt::SkipEmptyParts))
            dish.plain.push_back({foods.value(part.section(QLatin1Char(' '), 1)),
                                  part.section(QLatin1Char(' '), 0, 0).toDouble()});
        for (const QString &name : setOf(row[0]))
            m_dishes.insert(name, dish);
    }
}

MealDishes::Recipe MealDishes::recipe(const FoodTable::Food &dish) const
{
    if (dish.ingredients.empty())
        return of(dish).plain;
    Recipe recipe;
    for (const FoodTable::Serving &part : dish.ingredients)
        recipe.push_back({m_table.food(part.text), part.grams});
    return recipe;
}

QSet<QString> MealDishes::kindsOf(const FoodTable::Food &food) const
{
    return QSet<QString>{food.name, food.kind} + m_groups.value(food.name) + m_groups.value(food.kind);
}

double MealDishes::swelling(const FoodTable::Food &food) const
{
    constexpr double dry = 355; // calories in 100 g of any of them
    const auto isCooked = [&](const FoodTable::Food &one) {
        return one.name.endsWith(QLatin1String(", cooked")) &&
               kindsOf(one).intersects({QStringLiteral("=starch"), QStringLiteral("=pulses")});
    };
    const Recipe recipe = isCooked(food) ? Recipe{{&food, food.servings.front().grams}} : this->recipe(food);
    const auto part = std::ranges::find_if(recipe, [&](const Part &own) { return isCooked(*own.food); });
    // With 142 calories in the cooked part, 1 g dry becomes 355 / 142 = 2.5 g; if that part is 200
    // g of a 400 g serving, the result is 5.
    return part == recipe.end() ? 1
                                : dry / double(part->food->nutrients[FoodTable::Calories]) *
                                      food.servings.front().grams / part->grams;
}

MealDishes::Part MealDishes::find(const Recipe &recipe, const FoodTable::Food &such) const
{
    QSet<QString> kinds = kindsOf(such);
    kinds.remove(QStringLiteral("=starch")); // rice beside a stew with potatoes is another food
    const auto likeness = [&](const Part &own) {
        // "Chicken Breast", but corned beef is no corn
        if ((own.food->kind + QLatin1Char(' ')).startsWith(such.kind + QLatin1Char(' ')))
            return 2;
        // Lettuce is no avocado, though both are vegetables.
        const float likeIt = 1.5f * own.food->nutrients[FoodTable::Calories] + 40;
        // Own lettuce with 20 calories sets the limit at 1.5 * 20 + 40 = 70, so a food with 160 is
        // refused.
        return int(such.nutrients[FoodTable::Calories] < likeIt && kindsOf(*own.food).intersects(kinds));
    };
    // Of equally good parts the first in the recipe wins; a best likeness of 0 still means nothing
    // was found.
    const auto part = std::ranges::max_element(recipe, {}, likeness);
    return part == recipe.end() || !likeness(*part) ? Part() : *part;
}
