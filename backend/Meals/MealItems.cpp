/*
 * Turns one plate of a sentence into a list of foods with weights. The dish is weighed first, then
 * corrected for dry weights and perhaps swapped for its plain parts; fillings and missing foods
 * follow, where a negative weight takes something out of the dish. The recipe chosen on the way
 * decides what can be taken out, and the plate's share scales the whole list at the end.
 */
#include "MealItems.h"

namespace {

double gramsOf(const MealPortion &portion, const std::optional<MealPortion> &below,
               const MealAmounts &amounts)
{
    // "Coffee with two milks"
    const bool isTopping =
        below && !portion.amount.measure && (!portion.amount.number || below->food->gramsPerMillilitre);
    const auto topping =
        isTopping ? amounts.topping(*portion.food, *below->food, below->amount) : std::nullopt;
    constexpr double aFruit = 50; // "tea and an orange"
    // A topping of 15 g with size 1 and count 2 gives 30 g. With a number and more than 50 g the
    // food is weighed by itself.
    return topping && !(portion.amount.number && *topping > aFruit)
               ? portion.amount.size * portion.amount.count() * *topping
               : amounts.grams(*portion.food, portion.amount);
}

} // namespace

std::vector<MealItem> MealItem::of(const MealPlate &plate, const MealKnowledge &knowledge,
                                   const MealReading &reading)
{
    const FoodTable::Food &dish = *plate.dish.food;
    double grams = gramsOf(plate.dish, plate.below, knowledge.amounts);
    MealDishes::Recipe recipe = knowledge.dishes.recipe(dish);
    // "Pasta with pesto, 80 g uncooked": so much was the pasta.
    const double times = plate.dish.amount.isWeighed() ? reading.soaks(plate.begin, plate.end) : 0;
    double soaked = 0;
    for (const MealDishes::Part &own : recipe) {
        if (times > 1 && own.food->name.endsWith(QLatin1String(", cooked")) &&
            knowledge.dishes.kindsOf(*own.food).contains(QStringLiteral("=starch")))
            soaked += own.grams;
    }
    // 80 g dry at 2.5 times is 200 g cooked; if pasta makes up 200 g of a usual 400 g serving, the
    // dish weighs 400 g. With nothing soaked the weight stays as it was, and nothing is divided by
    // 0.
    if (soaked > 0)
        grams *= times * MealAmounts::usual(dish) / soaked;
    const double part = grams / MealAmounts::usual(dish);
    std::vector<MealItem> items{{&dish, grams}};
    if (plate.isFilled && !knowledge.dishes.of(dish).plain.empty()) { // "a sandwich with avocado"
        // The searches below must see the same parts as the list, so the recipe changes with it.
        recipe = knowledge.dishes.of(dish).plain;
        items.clear();
        for (const MealDishes::Part &own : recipe)
            items.push_back({own.food, part * own.grams});
    }
    // "A shake with 30 g" were 30 g of powder.
    constexpr double dryShare = 0.25;
    // 30 g of a usual 300 g is 0.1 of a serving; only the food is swapped, the 30 g stay.
    if (part < dryShare && plate.dish.amount.isWeighed() && !recipe.empty() &&
        recipe[0].food->nutrients[FoodTable::Calories] > 2 * dish.nutrients[FoodTable::Calories])
        items[0].food = recipe[0].food;
    for (const auto &[filling, isInstead] : plate.inside) {
        items.push_back({filling.food, gramsOf(filling, plate.dish, knowledge.amounts)});
        const MealDishes::Part own = knowledge.dishes.find(recipe, *filling.food);
        if (own.food && isInstead)
            items.push_back({own.food, -part * own.grams});
    }
    // A burger without its bun weighs less, and « thé glacé maison sans sucre » is another one.
    for (const auto &[missing, share] : plate.missing) {
        std::vector<std::string> words = plate.words;
        words.push_back(reading.isFrench() ? "sans" : "without");
        const std::vector<std::string> without = reading.wordsOf(missing);
        words.insert(words.end(), without.begin(), without.end());
        const FoodTable::Food *other = reading.called(words);
        // Half of the dish itself left from 300 g adds an entry of -150 g.
        const MealDishes::Part own = missing.food == &dish ? MealDishes::Part{&dish, MealAmounts::usual(dish)}
                                                           : knowledge.dishes.find(recipe, *missing.food);
        // The other food replaces the dish only if both have a density or both have none.
        if (other && !other->gramsPerMillilitre == !dish.gramsPerMillilitre)
            items[0] = {other, knowledge.amounts.grams(*other, plate.dish.amount)};
        else if (own.food)
            items.push_back({own.food, -share * part * own.grams});
    }
    for (MealItem &item : items)
        item.grams *= plate.share;
    return items;
}
