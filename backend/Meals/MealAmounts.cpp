#include "MealAmounts.h"

#include "system/Storage/TabbedFile.h"

#include <QRegularExpression>
#include <algorithm>
#include <cmath>

namespace {

constexpr double light = 100; // grams; of less, people have several

double servingOf(const FoodTable::Food &food, const QString &name, double otherwise)
{
    for (const FoodTable::Serving &serving : food.servings) {
        if (serving.text == name)
            return serving.grams;
    }
    return otherwise;
}

// Of a drink, or of anything else an amount; others are pieces.
bool isPiece(const FoodTable::Serving &serving)
{
    static const QRegularExpression amounts(QStringLiteral(
        "^(cup|tbsp|tsp|package|container|tin|bag|bar|half|leaf|stick|(small |large )?serving)$"));
    return !amounts.match(serving.text).hasMatch();
}

} // namespace

bool MealAmount::take(const Phrase &phrase)
{
    const AmountWords::Role role = phrase.role;
    const bool isUnit = role >= AmountWords::Gram && role <= AmountWords::Kilocalorie;
    if (!number && isUnit) // "g" is a letter then
        return false;
    if (role == AmountWords::Number) {
        const bool isPart = phrase.value >= 1 && number >= 20 && phrase.value < number;   // "twenty", "five"
        const bool isFraction = number >= 1 && phrase.value < 1 && phrase.name.isEmpty(); // "1 1/2"
        const bool goesOn = phrase.isAdded || isFraction || (isPart && !phrase.name.isEmpty());
        times *= goesOn ? 1 : number.value_or(1);
        isAdded = phrase.isAdded && !number;
        number = phrase.value + (goesOn ? number.value_or(0) : 0);
        isRough = phrase.isRough;
        measure = isWeighed() || phrase.value <= 1 ? measure : nullptr; // "a box of 6 nuggets"
    } else if (role == AmountWords::Size) {
        size *= phrase.value;
    } else if (role == AmountWords::Share) {
        eaten = phrase.value;
    } else if (role == AmountWords::State) {
        isDry = phrase.value > 0;
    } else if (isUnit || (role == AmountWords::Serving && !isWeighed() && !(measure && phrase.value == 0))) {
        measure = &phrase; // not "a 330 ml can", "2 tbsp of mashed"
    }
    return role <= AmountWords::Size || (role == AmountWords::State && isWeighed()) ||
           role == AmountWords::Some || role == AmountWords::Of || role == AmountWords::Share;
}

bool MealAmount::add(const MealAmount &more, bool isParted)
{
    size *= more.size;
    if (more.number && more.isAdded && !isWeighed()) { // « une pomme et demie »
        number = count() + *more.number;
        times = 1;
    } else if (more.isShare()) { // "shared a pizza, ate about half"
        eaten = isShare() ? eaten : std::min(more.eaten, more.count());
    } else if (goesOnWith(more)) {
        number = count() + more.count();
        times = 1;
    } else if (!more.number) { // "rice, large", "5 cucumber slices"
        measure = measure || !number ? measure : more.measure;
    } else if (more.isWeighed() || (isOne() && (more.measure || more.count() > 1))) {
        // "2 steaks of 150 g", but "2 steaks, 300 g" and "330 ml (12 fl oz)"
        times = more.times * (isParted || isWeighed() ? 1 : count());
        number = more.number;
        measure = more.measure;
        isDry = more.isDry;
    } else {
        return false;
    }
    return true;
}

MealAmounts::MealAmounts(const QString &folder, const MealDishes &dishes) : m_dishes(dishes)
{
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/pieces.tsv")))
        m_pieces.insert({row.value(1), row.value(2)}, row[0].toDouble());
}

double MealAmounts::piece(const FoodTable::Food &food, const QString &measure, double otherwise) const
{
    return m_pieces.value({food.name, measure}, m_pieces.value({food.kind, measure}, otherwise));
}

double MealAmounts::grams(const MealPortion &portion, const MealPortion &below) const
{
    const MealAmount &amount = portion.amount;
    const double under = grams(below);
    const double portions = std::clamp(under / usual(*below.food), 1., 4.);
    const bool isInDrink = below.food->gramsPerMillilitre.has_value();
    const double topping =
        piece(*portion.food, isInDrink ? QStringLiteral("in a drink") : QStringLiteral("on top"));
    if (topping == 0 && !amount.isSaid() && !below.amount.isWeighed()) // "2 sandwiches with cheese"
        return portions * grams(portion);
    if (topping == 0 || amount.measure || (amount.number && !isInDrink)) // "coffee with two milks"
        return grams(portion);
    const double all = amount.size * amount.count() * topping * portions;
    // Rice cakes bear little hummus, but cereal swims in milk.
    return isInDrink || portion.food->gramsPerMillilitre ? all
                                                         : std::min(all, std::max(under, 0.75 * topping));
}

double MealAmounts::grams(const MealPortion &portion) const
{
    const auto &food = *portion.food;
    MealAmount amount = portion.amount;
    if (const double eaten = std::exchange(amount.eaten, 1); eaten < 1) {
        constexpr double least = 0.6; // nachos for three are more than a portion
        if (amount.isSaid())
            return eaten * grams({&food, amount});
        amount.number = ofOne(food) > usual(food) ? eaten : std::max(eaten, least); // a quarter of the pie
    }
    const double count = amount.count();
    if (amount.measure)
        return count * (amount.isWeighed() ? 1 : amount.size) * measured(food, *amount.measure) *
               (amount.isDry ? m_dishes.swelling(food) : 1);
    const double usual = amount.size * MealAmounts::usual(food);
    const double one = amount.size * ofOne(food, count);
    const bool isPiece = ::isPiece(food.servings.front());
    // « Une petite frite » isn't the smallest of them, but "eggs with bacon" are more than one.
    if (!amount.number || (amount.size != 1 && count == 1))
        return amount.isSeveral && isPiece && !food.gramsPerMillilitre && usual < light ? 2 * usual : usual;
    if (amount.isRough) // a few peas are more than three
        return std::max(count * one, 0.38 * usual);
    // Half a chicken is half a bird, but who had "a chicken" had some of it; half of the nachos isn't half a
    // chip.
    constexpr double heaviestOfOne = 600;
    const bool isWhole = count < 1 ? one >= usual / 3 : one <= heaviestOfOne;
    return count * (isWhole ? one : usual);
}

double MealAmounts::surprise(const FoodTable::Food &food, const MealAmount &amount) const
{
    constexpr double heaviest = 10'000; // whoever says more has mistyped
    const double grams = this->grams({&food, amount});
    if (grams <= 0 || grams > heaviest)
        return 10;
    constexpr double hint = 0.06; // who tells a measure is believed, but 200 ml are rather milk than cinnamon
    if (amount.measure)
        return hint * std::abs(std::log2(grams / usual(food)));
    constexpr double several = 3; // portions at once, unlike "chicken 65"
    return amount.count() > several && grams > several * std::max(usual(food), light) ? 1 : 0;
}

// One cup, slice or gram of it.
double MealAmounts::measured(const FoodTable::Food &food, const MealAmount::Phrase &measure) const
{
    if (measure.role == AmountWords::Kilocalorie)
        return 100 / std::max(1., double(food.nutrients[FoodTable::Calories]));
    for (const QString &serving : measure.name.split(QLatin1Char('/'), Qt::SkipEmptyParts)) {
        if (const double known = piece(food, serving, servingOf(food, serving, 0)); known > 0)
            return known;
    }
    const double usual = MealAmounts::usual(food);
    constexpr double cup = 240;
    const double gramsPerMillilitre =
        food.gramsPerMillilitre.value_or(servingOf(food, QStringLiteral("cup"), cup) / cup);
    const bool isVolume = measure.isVolume || measure.role == AmountWords::Millilitre;
    const double grams = measure.value * (isVolume ? gramsPerMillilitre : 1);
    if (grams == 0)
        return usual;
    if (measure.name == QLatin1String("piece")) // "a piece of bread" isn't the loaf
        return std::min(ofOne(food), usual);
    if (measure.name == QLatin1String("slice/piece"))
        return usual / 2;
    // A bowl of crisps isn't as heavy as one of soup.
    constexpr float dryFood = 250; // calories of 100 g
    const bool isDry = !food.gramsPerMillilitre && food.nutrients[FoodTable::Calories] > dryFood;
    return measure.isVolume && isDry ? std::min(grams, 1.5 * usual) : grams;
}

// One of so many: "2 avocado rolls" are rolls, but 8 are pieces of them.
double MealAmounts::ofOne(const FoodTable::Food &food, double count) const
{
    constexpr double mostDishes = 2;
    const auto one = std::ranges::find_if(food.servings, isPiece);
    const bool isPortion = one == food.servings.end() || food.gramsPerMillilitre;
    const double whole = isPortion ? usual(food) : one->grams;
    const double part = count > mostDishes ? servingOf(food, QStringLiteral("piece"), whole) : whole;
    return m_pieces.value({food.name, {}}, std::min(whole, part));
}
