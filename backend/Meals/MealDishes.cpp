#include "MealDishes.h"

#include "system/Storage/TabbedFile.h"

#include <algorithm>

MealDishes::MealDishes(const FoodTable &table, const QString &file) : m_table(table)
{
    QHash<QString, QStringList> groups;
    const auto foodsOf = [&groups](const QString &field) {
        QStringList foods;
        for (const QString &name : field.split(QStringLiteral("; "), Qt::SkipEmptyParts))
            foods += groups.value(name, {name});
        return foods;
    };
    const auto setOf = [&foodsOf](const QString &field) {
        const QStringList foods = foodsOf(field);
        return QSet<QString>(foods.begin(), foods.end());
    };
    for (const QStringList &fields : readTabbedFile(file)) {
        if (fields[0].startsWith(QLatin1Char('='))) {
            groups.insert(fields[0], foodsOf(fields.value(1)));
            if (fields[0] == QLatin1String("=alike")) {
                for (const QString &group : fields.value(1).split(QStringLiteral("; ")))
                    m_alike.push_back(setOf(group));
            }
            continue;
        }
        Dish dish{nullptr, 0, setOf(fields.value(2)), setOf(fields.value(3)), setOf(fields.value(4))};
        const QString base = fields.value(1).section(QLatin1Char(' '), 1);
        const auto food = std::find_if(table.foods().begin(), table.foods().end(),
                                       [&base](const FoodTable::Food &one) { return one.name == base; });
        if (food != table.foods().end()) {
            dish.base = &*food;
            dish.baseGrams = fields[1].section(QLatin1Char(' '), 0, 0).toDouble();
        }
        for (const QString &name : foodsOf(fields[0]))
            m_places.insert(name, m_dishes.size());
        m_dishes.push_back(std::move(dish));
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

MealDishes::Ingredient MealDishes::ingredient(const FoodTable::Food &dish, const FoodTable::Food &such) const
{
    const auto isSuch = [&](const FoodTable::Food &own) {
        // Lettuce is no avocado, though both are vegetables.
        constexpr float likeIt = 30; // calories of 100 g
        const bool isRicher =
            such.nutrients[FoodTable::Calories] > 1.5f * own.nutrients[FoodTable::Calories] + likeIt;
        return own.kind == such.kind ||
               own.kind.startsWith(such.kind + QLatin1Char(' ')) || // "Chicken Breast"
               (!isRicher && std::any_of(m_alike.begin(), m_alike.end(), [&](const auto &group) {
                   return holds(group, own) && holds(group, such);
               }));
    };
    for (const FoodTable::Serving &ingredient : dish.ingredients) {
        const FoodTable::Food *own = m_table.food(ingredient.text);
        if (own && isSuch(*own))
            return {own, ingredient.grams};
    }
    return {};
}
