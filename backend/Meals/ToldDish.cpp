/*
 * Decides which foods and weights are counted for a dish and its fillings, so that nothing is
 * counted twice. If all the words together name one food, that food alone is taken. Otherwise the
 * dish is either broken up into its base and fillings or kept whole with the extra fillings beside
 * it. The wording of the whole phrase then goes to the first item.
 */
#include "ToldDish.h"

#include "backend/Foods/SearchText.h"

#include <algorithm>

std::vector<MealItem> ToldDish::counted(const MealKnowledge &knows, bool isFrench) const
{
    if (items.size() == 1)
        return items;
    if (const FoodTable::Food *whole = named(knows, isFrench))
        return {{whole, knows.amounts.grams(*whole, amount), text(isFrench)}};

    // Stands in where no dish is known, so that the code below needn't ask for null each time.
    static const MealDishes::Dish unknown;
    const MealDishes::Dish &dish = made ? *made : unknown;
    std::vector<MealItem> result(items.begin() + 1, items.end());
    // The first item gets the text of the whole phrase below, so the fillings must not repeat it.
    for (MealItem &filling : result)
        filling.text.clear();
    const auto isBasic = [&dish](const MealItem &item) { return MealDishes::holds(dish.basics, *item.food); };
    // "Sandwich" is a ham sandwich only while nothing else is said.
    bool isPlain = knows.dishes.isNamed(food()) || SearchText::tellingWords(food().name).size() > ownWords;
    const std::vector<MealItem> own = ownFillings(knows, isFrench);
    // Asked before the dish's own fillings are added: only what was said aloud counts here.
    const bool saysBasics = std::any_of(result.begin(), result.end(), isBasic);
    isPlain |=
        std::any_of(result.begin(), result.end(),
                    [&isBasic](const MealItem &filling) { return filling.isCounted && isBasic(filling); }) &&
        !own.empty(); // "cheese omelette with 3 eggs"
    if (isPlain)
        result.insert(result.end(), own.begin(), own.end());
    // How many usual portions were had. With 300 g of a dish that usually weighs 150 g, part is 2,
    // and a base of 60 g becomes 120 g.
    const double part = items.front().grams / MealAmounts::usual(food());
    const double baseGrams = dish.base ? dish.baseGrams * part : items.front().grams;
    // The basics that were named take the place of the base. One with a spoken amount keeps its
    // grams, the others get the weight of the base.
    if (isPlain && saysBasics) {
        for (MealItem &filling : result) {
            if (isBasic(filling) && !filling.isCounted)
                filling.grams = baseGrams;
        }
    } else {
        const auto isInside = [&dish](const MealItem &item) {
            return !MealDishes::holds(dish.fillings, *item.food);
        };
        result.erase(std::remove_if(result.begin(), result.end(), isInside), result.end());
        result.insert(result.begin(), isPlain && dish.base ? MealItem{dish.base, baseGrams} : items.front());
    }
    // There is a first item in both cases: one needs a basic among the fillings, the other has
    // just put something in front. The kind keeps what the dish was, as the item may now be only
    // its base.
    result.front().text = text(isFrench);
    result.front().kind = food().kind;
    return result;
}

// Items "sandwich", "ham", "cheese" and "egg" with the joint "with" give "sandwich with ham,
// cheese and egg". An empty joint leaves a double space, which simplified() removes.
QString ToldDish::text(bool isFrench) const
{
    QStringList fillings;
    for (size_t i = 1; i < items.size(); ++i) {
        if (!items[i].text.isEmpty())
            fillings.append(items[i].text);
    }
    QStringList parts{items.front().text, joint};
    if (!fillings.isEmpty()) {
        const QString last = fillings.takeLast();
        if (!fillings.isEmpty()) {
            parts.append(fillings.join(QStringLiteral(", ")));
            parts.append(isFrench ? QStringLiteral("et") : QStringLiteral("and"));
        }
        parts.append(last);
    }
    return parts.join(QLatin1Char(' ')).simplified();
}

// The food that is called so with all that is in it, if nobody said how much of that.
const FoodTable::Food *ToldDish::named(const MealKnowledge &knows, bool isFrench) const
{
    // An amount said for something that the dish counts would be lost in a ready-made food.
    for (size_t i = 1; i < items.size(); ++i) {
        if (items[i].isCounted && made && made->counts(*items[i].food))
            return nullptr;
    }
    const auto place = knows.search.called(words, isFrench);
    if (!place)
        return nullptr;
    const FoodTable::Food &whole = knows.table.foods()[*place];
    // Another food than the dish itself is taken only if it is the same sort of dish and holds
    // nothing beyond the words.
    const bool isMeant = knows.dishes.of(whole) == made && !knows.holdsMore(whole, words);
    return &whole == &food() || isMeant ? &whole : nullptr;
}

// The cheese of a cheese omelette, the fruit of a strawberry and banana smoothie.
std::vector<MealItem> ToldDish::ownFillings(const MealKnowledge &knows, bool isFrench) const
{
    std::vector<MealItem> fillings;
    if (!made || ownWords < 2)
        return fillings;
    // The dish's own word is left out: the first one in French, the last one in English. Of
    // "cheese omelette" only "cheese" is searched.
    auto first = words.begin() + (isFrench ? 1 : 0);
    const auto behind = first + std::ptrdiff_t(ownWords) - 1;
    while (first != behind) {
        auto last = behind;
        // Tries the longest run of words first and shortens it from behind, so a name of two words
        // wins over its first word alone.
        for (; last != first; --last) {
            const auto place = knows.search.called({first, last}, isFrench);
            const FoodTable::Food *food = place ? &knows.table.foods()[*place] : nullptr;
            if (food && MealDishes::holds(made->fillings, *food)) {
                fillings.push_back({food, MealAmounts::usual(*food)});
                break;
            }
        }
        // Goes on behind the food that was found, or one word further if there was none, so the
        // loop comes to an end.
        first = last == first ? first + 1 : last;
    }
    return fillings;
}
