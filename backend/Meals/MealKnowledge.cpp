/*
 * Compares the words of food names with what a dish is made of. One check looks for a food in the
 * name of a dish; the other finds out whether a dish's names promise more fillings than somebody
 * said, using the dish table and the food search.
 */
#include "MealKnowledge.h"

#include "backend/Foods/SearchText.h"

#include <algorithm>

bool MealKnowledge::mentions(const FoodTable::Food &dish, const FoodTable::Food &food)
{
    const std::vector<std::string> words = SearchText::tellingWords(dish.name);
    const std::vector<std::string> name = SearchText::tellingWords(food.name.section(QLatin1Char(','), 0, 0));
    // Only the last telling word before the comma counts, so that part of the name must have one.
    return std::find(words.begin(), words.end(), name.back()) != words.end();
}

bool MealKnowledge::holdsMore(const FoodTable::Food &dish, const std::vector<std::string> &words) const
{
    const MealDishes::Dish *made = dishes.of(dish);
    if (!made || words.size() < 2)
        return false;
    const auto isInside = [&](const std::string &word) {
        const FoodTable::Food *food = called({word}, false);
        return food && made->canHold(*food) && !MealDishes::holds(made->basics, *food);
    };
    // "Stir fry" is one with whatever it usually holds.
    if (std::none_of(words.begin(), words.end(), isInside))
        return false;
    const auto isSaid = [&words](const std::string &word) {
        return std::find(words.begin(), words.end(), word) != words.end();
    };
    const auto isMore = [&](const std::string &word) { return !isSaid(word) && isInside(word); };
    bool holdsMore = false;
    for (const QString &name : QStringList{dish.name.section(QLatin1Char(','), 0, 0)} + dish.frenchNames) {
        const std::vector<std::string> all = SearchText::tellingWords(name);
        // A name that lacks one of the said words has no say in the result.
        if (size_t(std::count_if(all.begin(), all.end(), isSaid)) < words.size())
            continue;
        // For "chicken wrap", "Chicken Avocado Wrap" holds more if avocado is a possible filling
        // and not a basic; one fitting name without such a word settles it as false.
        if (std::none_of(all.begin(), all.end(), isMore))
            return false;
        holdsMore = true;
    }
    return holdsMore;
}
