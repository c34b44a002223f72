#include "MealAmounts.h"

#include "system/Storage/TabbedFile.h"

#include <QRegularExpression>
#include <algorithm>
#include <cmath>

namespace {

// The grams of the first of these servings that the food has.
std::optional<double> servingOf(const FoodTable::Food &food, std::initializer_list<QString> names)
{
    for (const QString &name : names) {
        for (const FoodTable::Serving &serving : food.servings) {
            if (serving.text == name)
                return serving.grams;
        }
    }
    return std::nullopt;
}

// Of a drink, or of anything else an amount; others are pieces.
bool isPiece(const FoodTable::Serving &serving)
{
    static const QRegularExpression amounts(
        QStringLiteral("^(cup|tbsp|tsp|package|tin|bag|bar|half|leaf|stick|(small |large )?serving)$"));
    return !amounts.match(serving.text).hasMatch();
}

std::optional<double> gramsPerMillilitre(const FoodTable::Food &food)
{
    if (food.gramsPerMillilitre)
        return food.gramsPerMillilitre;
    for (const auto &[name, millilitres] :
         {std::pair("cup", 240.), std::pair("tbsp", 15.), std::pair("tsp", 5.)}) {
        if (const auto grams = servingOf(food, {QLatin1String(name)}))
            return *grams / millilitres;
    }
    return std::nullopt;
}

} // namespace

bool MealAmount::take(const Phrase &phrase)
{
    switch (phrase.role) {
    case AmountWords::Number:
        count(phrase.value, phrase.isAdded);
        isRough = phrase.isRough;
        return true;
    case AmountWords::Gram:
    case AmountWords::Millilitre:
    case AmountWords::Kilocalorie: // without a number it is a letter
        measure = number ? &phrase : measure;
        return number.has_value();
    case AmountWords::Serving: // "a 330 ml can", "2 tbsp of mashed"
        isOfPack = isWeighed();
        measure = isWeighed() || (measure && phrase.value == 0) ? measure : &phrase;
        return true;
    case AmountWords::Size:
        size = sized() * phrase.value;
        return true;
    case AmountWords::Aside: // "half a 12 inch pizza"
        if (!number)
            return false;
        number = isRepeated ? std::optional(1.) : std::nullopt;
        return true;
    case AmountWords::Or:
        isRange = number.has_value();
        return isRange;
    case AmountWords::Each: // "2 beers, 33 cl each"
        isOfPack = isWeighed();
        return isOfPack;
    case AmountWords::Some:
    case AmountWords::Of:
        return true;
    default:
        return false;
    }
}

void MealAmount::count(double value, bool isMore)
{
    if (isRange && number) {
        number = (*number + value) / 2;
    } else if (isMore && number) {
        *number += value;
    } else if (number && *number >= 20 && std::fmod(*number, 10) == 0 && value < 10 && value >= 1) {
        *number += value; // "twenty five"
    } else {
        isRepeated = number.has_value();
        times *= number.value_or(1);
        if (!isWeighed() && value > 1)
            measure = nullptr; // "a box of 6 nuggets"
        number = value;
        isAdded = isMore;
    }
    isRange = false;
}

bool MealAmount::add(const MealAmount &more, bool isParted)
{
    if (more.isAdded) { // "an apple and a half"
        number = number.value_or(1) + *more.number;
        return !isWeighed();
    }
    if (more.size && !more.number && !isWeighed()) {
        size = sized() * *more.size;
        return true;
    }
    if (more.measure && !more.number &&
        !measure) { // "4 carrot sticks", but carrot sticks are a portion of them
        measure = number ? more.measure : nullptr;
        return true;
    }
    if (more.isWeighed() && more.measure->role == AmountWords::Kilocalorie) { // "a bottle (200 ml, 300 kcal)"
        *this = more;
        return true;
    }
    if (isWeighed() && more.isWeighed()) { // "120 ml at 6 and 90 ml at 10"
        number = count() + more.count() * more.measure->value / measure->value;
        times = 1;
        return true;
    }
    if (isWeighed() && more.number && !more.measure && more.count() > 1) { // "a 330 ml beer x 2"
        times *= more.count();
        return true;
    }
    if (!more.number || isWeighed() || (!more.measure && more.count() <= 1) || !(isOne() || more.isWeighed()))
        return false;
    if (measure && !more.measure && more.isRepeated) { // "slices of ham x3"
        number = more.number;
        times = more.times;
        isSeveral = false;
        return true;
    }
    // "2 steaks of 150 g" and "half a pack (250 g pack)", but "2 steaks, 300 g"
    const double before = isParted && !more.isOfPack ? 1 : count();
    const double sizeBefore = sized();
    *this = more;
    times *= before;
    if (!isWeighed() && sizeBefore != 1)
        size = sized() * sizeBefore;
    return true;
}

MealAmounts::MealAmounts(const QString &folder)
{
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/pieces.tsv")))
        m_pieces.insert({row.value(1), row.value(2)}, row[0].toDouble());
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/toppings.tsv"))) {
        for (const QString &kind : row.value(2).split(QStringLiteral(", ")))
            m_toppings.insert(kind, {row[0].toDouble(), row.value(1).toDouble()});
    }
}

double MealAmounts::usual(const FoodTable::Food &food)
{
    return food.servings.empty() ? 100 : food.servings.front().grams;
}

std::optional<double> MealAmounts::topping(const FoodTable::Food &food, const FoodTable::Food &below,
                                           const MealAmount &amountBelow) const
{
    auto topping = m_toppings.constFind(food.name);
    if (topping == m_toppings.constEnd())
        topping = m_toppings.constFind(food.kind);
    if (topping == m_toppings.constEnd())
        return std::nullopt;
    constexpr double mostPortions = 4;

    const double under = grams(below, amountBelow);
    const double portions = std::clamp(std::min(amountBelow.count(), under / usual(below)), 1., mostPortions);
    if (below.gramsPerMillilitre)
        return portions * topping->inDrink;
    // Rice cakes bear little hummus.
    const double most = food.gramsPerMillilitre ? heaviest : std::max(under, 0.75 * topping->onFood);
    return std::min(portions * topping->onFood, most);
}

double MealAmounts::grams(const FoodTable::Food &food, const MealAmount &amount) const
{
    // "150 muesli" and « un biberon de 180 » tell grams.
    constexpr double fewest = 30;
    constexpr double most = 2500;
    const double grams = counted(food, amount);
    const double count = amount.count();
    // Nobody eats so much at once: something else was counted.
    constexpr double wholeDays = 4000; // kilocalories
    if (!amount.isWeighed() && count > 1 && count < fewest &&
        grams * double(food.nutrients[FoodTable::Calories]) / 100 > wholeDays)
        return usual(food);
    return amount.isWeighed() || count < fewest || grams < most ? grams : count;
}

double MealAmounts::counted(const FoodTable::Food &food, const MealAmount &amount) const
{
    const double count = amount.count();
    const double usual = amount.sized() * MealAmounts::usual(food);
    if (amount.measure) { // "carrot sticks" are as many as people have
        const double one = (amount.isWeighed() ? 1 : amount.sized()) * measured(food, *amount.measure);
        return amount.isSeveral && !amount.number ? std::max(one, usual) : count * one;
    }
    if (amount.size && amount.size > 0.5) { // of what is mini, none is told
        if (const auto own = servingOf(food, {amount.size < 1   ? QStringLiteral("small")
                                              : amount.size > 1 ? QStringLiteral("large")
                                                                : QStringLiteral("medium")}))
            return count * *own;
    }
    if (amount.size && count == 1) // « une petite frite » isn't the smallest of them
        return usual;
    // "Eggs with bacon" are more than one.
    constexpr double lightest = 100;
    if (amount.isSeveral && !amount.number && !food.gramsPerMillilitre && isPiece(food.servings.front()) &&
        usual < lightest)
        return 2 * usual;
    // Who had "a chicken" or two had some of each, but half a chicken is half a bird, and half of the nachos
    // not half a chip.
    constexpr double heaviestOfOne = 600;
    const double one = ofOne(food);
    const bool isWhole =
        amount.number && (count < 1 ? !amount.isSeveral || one >= usual / 3 : one <= heaviestOfOne);
    const double grams = count * (isWhole ? amount.sized() * one : usual);
    // A few peanuts are more than three, and a few peas less than a portion.
    return !amount.isRough ? grams : one < usual ? std::max(grams, 0.38 * usual) : usual / 2;
}

double MealAmounts::surprise(const FoodTable::Food &food, const MealAmount &amount) const
{
    const double grams = this->grams(food, amount);
    if (grams <= 0 || grams > heaviest)
        return 10;
    if (amount.measure)
        return surprise(grams, usual(food));
    const double atOnce = food.servings.front().text == QLatin1String("piece") && !food.gramsPerMillilitre
                              ? 8
                              : 3; // portions: six skewers, but not six stews
    constexpr double light = 100;
    constexpr double most = 1.2; // so that a number is never dropped for it
    const double portion = std::max({usual(food), ofOne(food), light});
    return std::clamp(std::log2(counted(food, amount) / portion / atOnce), 0., most);
}

double MealAmounts::surprise(double grams, double usual)
{
    constexpr double hint = 0.06; // who tells a measure is believed, but 200 ml are rather milk than cinnamon
    return hint * std::abs(std::log2(grams / usual));
}

// One cup, slice or gram of it.
double MealAmounts::measured(const FoodTable::Food &food, const MealAmount::Phrase &measure) const
{
    if (measure.role == AmountWords::Gram)
        return measure.value;
    if (measure.role == AmountWords::Millilitre)
        return measure.value * gramsPerMillilitre(food).value_or(1);
    if (measure.role == AmountWords::Kilocalorie)
        return 100 / std::max(1., double(food.nutrients[FoodTable::Calories]));
    for (const QString &serving : measure.serving.split(QLatin1Char('/'), Qt::SkipEmptyParts)) {
        for (const QString &name : {food.name, food.kind}) {
            const auto known = m_pieces.constFind({name, serving});
            if (known == m_pieces.constEnd())
                continue;
            // « Une part de poulet au riz » is no slice of chicken.
            static const QStringList served{QStringLiteral("serving"), QStringLiteral("plate"),
                                            QStringLiteral("bowl")};
            if (name == food.kind && serving == QLatin1String("slice") && measure.value == 0 &&
                *known < usual(food) / 3 && served.contains(food.servings.front().text))
                return usual(food);
            // A plate of mussels with fries holds more than one of mussels.
            const bool isDish =
                name == food.kind && serving == QLatin1String("plate") && !food.ingredients.empty();
            return isDish ? std::clamp(*known, usual(food), 1.5 * usual(food)) : *known;
        }
        if (const auto own = servingOf(food, {serving}))
            return *own;
    }
    if (measure.serving == QLatin1String("piece")) // "a piece of bread" isn't the loaf
        return std::min(ofOne(food), usual(food));
    if (measure.value == 0 || (measure.serving.startsWith(QLatin1String("can")) && !food.gramsPerMillilitre))
        return usual(food);
    if (measure.serving.startsWith(QLatin1String("slice")))
        return std::max(measure.value, usual(food) / 2);
    if (!measure.isVolume) // who takes a dish away has a box of it
        return measure.serving == QLatin1String("container") ? std::max(measure.value, usual(food))
                                                             : measure.value;
    const double grams = measure.value * gramsPerMillilitre(food).value_or(1);
    // A bowl of crisps isn't as heavy as one of soup, nor a plate of salmon as one of stew.
    constexpr float dryFood = 250; // calories of 100 g
    const bool isPlate =
        measure.serving == QLatin1String("plate") ||
        (measure.serving == QLatin1String("bowl") && !food.ingredients.empty() && usual(food) > 330);
    const bool isDry = !food.gramsPerMillilitre && (isPlate || food.nutrients[FoodTable::Calories] > dryFood);
    return isDry ? std::clamp(grams, isPlate ? usual(food) : 0, 1.5 * usual(food)) : grams;
}

double MealAmounts::ofOne(const FoodTable::Food &food) const
{
    const auto known = m_pieces.constFind({food.name, {}});
    if (known != m_pieces.constEnd())
        return *known;
    const auto piece = std::find_if(food.servings.begin(), food.servings.end(), isPiece);
    const double grams = piece == food.servings.end() ? usual(food) : piece->grams;
    return food.gramsPerMillilitre ? usual(food)
                                   : servingOf(food, {QStringLiteral("medium")}).value_or(grams);
}
