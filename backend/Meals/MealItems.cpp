#include "MealItems.h"

#include <QRegularExpression>
#include <algorithm>
#include <cmath>

namespace {

QString numberText(double number, bool isFrench)
{
    for (const auto &[value, text] : {std::pair(0.5, "½"), std::pair(0.25, "¼"), std::pair(0.75, "¾"),
                                      std::pair(1. / 3, "⅓"), std::pair(2. / 3, "⅔")}) {
        if (std::abs(number - value) < 0.01)
            return QString::fromUtf8(text);
    }
    QString text = QString::number(std::round(number * 100) / 100);
    return isFrench ? text.replace(QLatin1Char('.'), QLatin1Char(',')) : text;
}

} // namespace

MealItems::MealItems(const MealKnowledge &knowledge, const MealReading &reading, const QString &sentence)
    : m_knows(knowledge), m_reading(reading), m_sentence(sentence)
{
}

std::vector<MealItem> MealItems::of(const MealPlate &plate) const
{
    std::vector<MealItem> items = weighed(plate);
    leaveOut(plate, items);
    for (MealItem &item : items)
        item.grams *= plate.share;
    items.front().text = text(plate);
    items.front().kind = plate.dish.food->kind;
    return items;
}

double MealItems::gramsOf(const MealPortion &portion, const std::optional<MealPortion> &below) const
{
    // "Coffee with two milks"
    const bool isTopping =
        below && !portion.amount.measure && (!portion.amount.number || below->food->gramsPerMillilitre);
    const auto topping =
        isTopping ? m_knows.amounts.topping(*portion.food, *below->food, below->amount) : std::nullopt;
    constexpr double aFruit = 50; // "tea and an orange"
    return topping && !(portion.amount.number && *topping > aFruit)
               ? portion.amount.sized() * portion.amount.count() * *topping
               : m_knows.amounts.grams(*portion.food, portion.amount);
}

std::vector<MealItem> MealItems::weighed(const MealPlate &plate) const
{
    MealPortion dish = plate.dish;
    if (plate.share < 1 && !dish.amount.isSaid()) { // "half of the pizza" is half a pizza
        dish.amount.number = plate.share;
        dish.amount.isSeveral = true;
    }
    const double before = dish.amount.isSaid() && !plate.dish.amount.isSaid() ? plate.share : 1;
    MealItem whole{dish.food, gramsOf(dish, plate.below) / before};
    // "Porridge, 40 g" were 40 g of oats.
    constexpr double dryShare = 0.25;
    if (!plate.made->plain.empty() && dish.amount.isWeighed() &&
        whole.grams < dryShare * MealAmounts::usual(*dish.food) &&
        plate.made->plain.front().food->nutrients[FoodTable::Calories] >
            2 * dish.food->nutrients[FoodTable::Calories])
        whole.food = plate.made->plain.front().food;
    if (plate.inside.empty())
        return {whole};
    const double part = whole.grams / MealAmounts::usual(*dish.food);
    const FoodTable::Food *called = whole.food == dish.food ? this->called(plate) : nullptr;
    if (called) // "3 pancakes with syrup" aren't three plates of them
        return {{called, dish.amount.isWeighed() ? whole.grams : part * MealAmounts::usual(*called)}};

    // "Sandwich" is a ham sandwich only while nothing else is said to be in it.
    bool isOther = false;
    bool countsParts = false;
    size_t counted = 0;
    double countedGrams = 0;
    for (const MealPlate::Filling &filling : plate.inside) {
        const bool isPart = m_knows.dishes.find(*dish.food, *filling.portion.food).food;
        isOther |= !isPart;
        if (filling.portion.amount.isSaid()) {
            countsParts |= isPart;
            ++counted;
            countedGrams += gramsOf(filling.portion, dish);
        }
    }
    const bool isPlain =
        m_reading.wordsOf(dish).size() == 1 && dish.isPlain && isOther && !plate.made->plain.empty();
    // Who says how much of everything there was says what the dish was.
    const bool isRecipe = (plate.isList && countsParts && plate.inside.size() > 1) ||
                          (counted > 1 && !dish.amount.isWeighed() &&
                           (plate.isList || (countedGrams > whole.grams / 2 && countsParts)));
    std::vector<MealItem> items;
    if (isPlain && !isRecipe) {
        for (const MealDishes::Part &own : plate.made->plain)
            items.push_back({own.food, part * own.grams});
    } else if (!isRecipe) {
        items.push_back(whole);
    }
    double baseGrams = 0;
    for (const MealItem &item : items)
        baseGrams += item.grams;
    const MealDishes::Recipe recipe = isPlain ? plate.made->plain : m_knows.dishes.recipe(*dish.food);
    for (const MealPlate::Filling &filling : plate.inside) {
        const MealDishes::Part own = m_knows.dishes.find(recipe, *filling.portion.food);
        const bool counts = filling.portion.amount.isSaid()
                                ? own.food || filling.isOnTop || !plate.made->has(*filling.portion.food)
                                : !own.food && plate.made->counts(*filling.portion.food, filling.isOnTop);
        if (!isRecipe && !counts)
            continue;
        // What is in a sandwich weighs no more than the bread.
        const double most = filling.portion.amount.isSaid() || isRecipe || whole.food != dish.food
                                ? MealAmounts::heaviest
                                : baseGrams;
        items.push_back({filling.portion.food, std::min(gramsOf(filling.portion, dish), most)});
        if (own.food && !isRecipe) // "Greek salad with 80 g of feta" has no other
            items.push_back({own.food, -part * own.grams});
    }
    return items;
}

// The food that is called so with all that is in it, if nobody said how much of that.
const FoodTable::Food *MealItems::called(const MealPlate &plate) const
{
    std::vector<std::string> words = m_reading.wordsOf(plate.dish);
    for (const auto &[filling, isOnTop] : plate.inside) {
        if (filling.amount.isSaid() && !filling.amount.isOne() && !plate.made->has(*filling.food))
            return nullptr;
        const std::vector<std::string> more = m_reading.wordsOf(filling);
        words.insert(words.end(), more.begin(), more.end());
    }
    const FoodTable::Food *whole = m_reading.called(words);
    return whole && &m_knows.dishes.of(*whole) == plate.made ? whole : nullptr;
}

// A burger without its bun weighs less, and « thé glacé maison sans sucre » is another one.
void MealItems::leaveOut(const MealPlate &plate, std::vector<MealItem> &items) const
{
    const FoodTable::Food &dish = *plate.dish.food;
    for (const MealPortion &missing : plate.missing) {
        std::vector<std::string> words = m_reading.wordsOf(plate.dish);
        words.push_back(m_reading.isFrench() ? "sans" : "without");
        const FoodTable::Food *other = m_reading.called(std::move(words), missing);
        const MealDishes::Part own = missing.food == &dish ? MealDishes::Part{&dish, MealAmounts::usual(dish)}
                                                           : m_knows.dishes.find(dish, *missing.food);
        if (other && !other->gramsPerMillilitre == !dish.gramsPerMillilitre) {
            items.front() = {other, m_knows.amounts.grams(*other, plate.dish.amount)};
            std::erase_if(items, [](const MealItem &item) { return item.grams < 0; });
        } else if (own.food) { // "left half of the chips"
            const double left = std::min(missing.amount.number.value_or(1), 1.);
            items.push_back({own.food, -left * own.grams * items.front().grams / MealAmounts::usual(dish)});
        }
    }
}

QString MealItems::text(const MealPlate &plate) const
{
    static const QRegularExpression marks(QStringLiteral("[\"«»“”<>\\\\{}\\[\\]()]"));
    const MealAmount &amount = plate.dish.amount;
    const std::vector<MealWord> &words = m_reading.words();
    const MealPortion &first =
        plate.begin == plate.dish.begin || plate.inside.empty() ? plate.dish : plate.inside.front().portion;
    // A number at the beginning is shown in digits, if there is no other: "2 eggs". "A slice of toast" is
    // toast.
    size_t begin = plate.begin;
    while (begin < first.name && m_reading.said(begin).role() == AmountWords::Number)
        begin += m_reading.said(begin).length;
    const double count = plate.share * amount.count();
    const bool hasNumber =
        (begin > plate.begin || plate.share < 1) && (amount.isWeighed() || count != 1) && !amount.isRough;
    bool isAlone = hasNumber && (!amount.isWeighed() || m_reading.said(begin).phrase == amount.measure);
    for (size_t i = begin; i < first.end; ++i)
        isAlone &=
            m_reading.said(i).role() != AmountWords::Number && m_reading.said(i).role() != AmountWords::Aside;
    begin = isAlone                                 ? begin
            : hasNumber                             ? plate.begin
            : amount.isOne() || begin > plate.begin ? first.name
                                                    : begin;
    const QString said =
        m_sentence.mid(words[begin].begin, words[plate.end - 1].end - words[begin].begin).remove(marks);
    const QString number = isAlone ? numberText(count, m_reading.isFrench()) : QString();
    return (number + QLatin1Char(' ') + said).simplified() + asWeighed(plate.dish);
}

// A weight of rice says little as long as nobody says whether it was cooked.
QString MealItems::asWeighed(const MealPortion &portion) const
{
    if (!portion.food->name.endsWith(QLatin1String(", cooked")) || !portion.amount.measure ||
        portion.amount.measure->role != AmountWords::Gram || m_reading.says(AmountWords::State))
        return {};
    std::vector<std::string> dry = m_reading.wordsOf(portion);
    dry.push_back(m_reading.isFrench() ? "sec" : "dry");
    return !m_reading.called(dry) ? QString()
           : m_reading.isFrench() ? QStringLiteral(" (poids cuit)")
                                  : QStringLiteral(" (cooked)");
}
