#include "MealDishes.h"

#include "system/Storage/TabbedFile.h"

#include <algorithm>

MealDishes::MealDishes(const FoodTable &table, const QString &file) : m_table(table)
{
    QHash<QString, const FoodTable::Food *> foods;
    for (const FoodTable::Food &food : table.foods())
        foods.insert(food.name, &food);
    QHash<QString, QStringList> groups;
    const auto setOf = [&groups](const QString &field) {
        QSet<QString> set;
        for (const QString &name : field.split(QStringLiteral("; "), Qt::SkipEmptyParts)) {
            for (const QString &food : groups.value(name, {name}))
                set.insert(food);
        }
        return set;
    };
    for (const QStringList &fields : readTabbedFile(file)) {
        if (fields[0] == QLatin1String("=alike")) {
            for (const QString &group : fields[1].split(QStringLiteral("; ")))
                m_alike.push_back(setOf(group));
        } else if (fields[0].startsWith(QLatin1String("=occasions "))) {
            for (const QString &name : setOf(fields[1]))
                m_occasions.insert(name, fields[0].section(QLatin1Char(' '), 1).toDouble());
        } else if (fields[0] == QLatin1String("=snacks")) {
            m_snacks = setOf(fields[1]);
        } else if (fields[0].startsWith(QLatin1Char('='))) {
            groups.insert(fields[0], setOf(fields[1]).values());
        } else {
            Dish dish{{}, setOf(fields.value(2)), setOf(fields.value(3))};
            for (const QString &part : fields.value(1).split(QStringLiteral("; "), Qt::SkipEmptyParts))
                dish.plain.push_back({foods.value(part.section(QLatin1Char(' '), 1)),
                                      part.section(QLatin1Char(' '), 0, 0).toDouble()});
            for (const QString &name : setOf(fields[0]))
                m_places.insert(name, m_dishes.size());
            m_dishes.push_back(std::move(dish));
        }
    }
}

const MealDishes::Dish &MealDishes::of(const FoodTable::Food &food) const
{
    auto place = m_places.constFind(food.name);
    if (place == m_places.constEnd())
        place = m_places.constFind(food.kind);
    static const Dish unknown;
    return place == m_places.constEnd() ? unknown : m_dishes[*place];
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

MealDishes::Part MealDishes::find(const Recipe &recipe, const FoodTable::Food &such) const
{
    for (const Part &part : recipe) {
        // Lettuce is no avocado, though both are vegetables.
        constexpr float likeIt = 40; // calories of 100 g
        const FoodTable::Food &own = *part.food;
        const bool isRicher =
            such.nutrients[FoodTable::Calories] > 1.5f * own.nutrients[FoodTable::Calories] + likeIt;
        if (own.kind == such.kind || own.kind.startsWith(such.kind + QLatin1Char(' ')) || // "Chicken Breast"
            (!isRicher && std::any_of(m_alike.begin(), m_alike.end(), [&](const auto &group) {
                return holds(group, own) && holds(group, such);
            })))
            return part;
    }
    return {};
}
