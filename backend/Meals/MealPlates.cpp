#include "MealPlates.h"

#include <algorithm>
#include <cmath>

namespace {

// "Chocolate Chip Cookies" are cookies.
bool isLike(const FoodTable::Food &one, const FoodTable::Food &other)
{
    return other.kind.endsWith(one.kind.section(QLatin1Char(' '), -1));
}

} // namespace

// What people say of it: of a Greek salad with 80 g of feta the salad, its own feta taken out, and this one.
std::vector<MealItem> MealPlate::items(const MealKnowledge &knowledge) const
{
    const double grams = below ? knowledge.amounts.grams(dish, *below) : knowledge.amounts.grams(dish);
    const double part = grams / MealAmounts::usual(*dish.food);
    std::vector<MealItem> items{{dish.food, grams}};
    MealDishes::Recipe recipe = knowledge.dishes.recipe(*dish.food);
    if (isFilled && !knowledge.dishes.of(*dish.food).plain.empty()) { // "a sandwich with avocado"
        recipe = knowledge.dishes.of(*dish.food).plain;
        items.clear();
        for (const MealDishes::Part &own : recipe)
            items.push_back({own.food, part * own.grams});
    }
    for (const Change &change : changes) {
        if (change.isAdded)
            items.push_back({change.food.food, knowledge.amounts.grams(change.food, dish)});
        const MealDishes::Part own = knowledge.dishes.find(recipe, *change.food.food);
        if (own.food && change.without > 0)
            items.push_back({own.food, -change.without * part * own.grams});
        if (change.without > 0) // it can't be taken out twice
            std::erase_if(recipe, [&](const auto &one) { return one.food == own.food; });
    }
    for (MealItem &item : items)
        item.grams *= share;
    return items;
}

MealPlates::MealPlates(const MealKnowledge &knowledge, const MealReading &reading)
    : m_knows(knowledge), m_reading(reading)
{
    double eater = 1; // a baby has less of everything
    for (const MealReading::Part &part : reading.parts()) {
        if (part.portion)
            add(*part.portion);
        else if (part.amount)
            measure(part);
        else if (part.role == AmountWords::Story && part.value > 0)
            eater = part.value;
    }
    // Who has several dishes takes less of each, though not of an egg.
    const double ofSeveral = std::pow(std::max(1., double(m_plates.size())), -0.07);
    for (MealPlate &plate : m_plates) {
        if (!plate.dish.amount.isSaid() &&
            !m_knows.dishes.kindsOf(*plate.dish.food).contains(QStringLiteral("=for babies")))
            plate.share *= MealAmounts::usual(*plate.dish.food) < 100 ? eater : eater * ofSeveral;
    }
}

// "Toast with jam, 2 slices"
void MealPlates::measure(const MealReading::Part &part)
{
    if (m_plates.empty())
        return;
    const auto surprise = [&](const MealPlate &plate) {
        return m_knows.amounts.surprise(*plate.dish.food, *part.amount) +
               (plate.dish.amount.isSaid() ? 1 : 0);
    };
    // "Grits with butter, 1 cup": of what people have so much of; but "a wrap and a juice (250 ml)"
    const bool isOfLast = m_reading.words()[part.begin].mark == "bracket";
    MealPlate &plate = *std::min_element(
        m_plates.rbegin(), isOfLast ? m_plates.rbegin() + 1 : m_plates.rend(),
        [&](const MealPlate &one, const MealPlate &other) { return surprise(one) + 0.05 < surprise(other); });
    MealPortion &portion = isOfLast && !plate.changes.empty() ? plate.changes.back().food : plate.dish;
    // "2 glasses of wine (175 ml)", but "2 steaks, 300 g": whatever is nearer to what people have.
    const auto distance = [&](double times) {
        return std::abs(std::log2(times * m_knows.amounts.grams({portion.food, *part.amount}) /
                                  m_knows.amounts.grams(portion)));
    };
    if (m_knows.amounts.surprise(*portion.food, *part.amount) < 0.18) // not "used a tablespoon"
        portion.amount.add(*part.amount, distance(portion.amount.count()) >= distance(1));
    m_end = part.end;
    plate.end = &plate == &m_plates.back() ? part.end : plate.end;
}

void MealPlates::add(const MealPortion &portion)
{
    MealPlate plate{portion, portion.begin, portion.end,
                    m_reading.tellingWords(portion.name, portion.nameEnd)};
    MealFacts joint = between(m_end, portion);
    joint.add({}, {{"shared", portion.amount.eaten < 1}, {"had", holderOf(*portion.food)}});
    m_end = portion.end;

    const auto choose = [&](MealFacts facts) {
        if (!m_plates.empty())
            facts += factsOf(m_plates.back(), plate);
        return m_knows.choose(facts);
    };
    m_last = choose(joint);
    while (m_last.startsWith('<') && !m_plates.empty()) { // "cheese and onion pasty"
        const MealPlate filling = m_plates.back();
        m_plates.pop_back();
        hold(plate, filling, m_last.mid(1));
        m_last = choose(between(m_plates.empty() ? 0 : m_plates.back().end, filling.dish));
    }
    if (m_last == "out") {
        // "Fish and chips, shared the chips", "... left half the chips"
        const double left = portion.amount.eaten < 1 ? 1 - portion.amount.eaten
                                                     : std::min(1., portion.amount.number.value_or(1));
        if (MealPlate *holder = holderOf(*portion.food)) {
            if (holder->dish.food == portion.food)
                holder->share *= 1 - left;
            else
                holder->changes.push_back({portion, false, left});
        }
        if (!m_plates.empty())
            m_plates.back().end = portion.end;
    } else if (m_last.isEmpty() || m_plates.empty()) {
        m_plates.push_back(plate);
    } else if (m_last == "on") { // "Tea, milk, 2 sugars"
        const MealPlate &last = m_plates.back();
        plate.below = last.below && m_knows.amounts.isTopping(*last.dish.food) ? last.below : last.dish;
        m_plates.push_back(plate);
    } else if (m_last == "heading") { // "Curry: rice, lentils"
        plate.begin = m_plates.back().begin;
        m_plates.back() = plate;
    } else {
        hold(m_plates.back(), plate, m_last);
    }
}

void MealPlates::hold(MealPlate &plate, const MealPlate &other, const QByteArray &how) const
{
    const bool isAhead = other.begin < plate.begin;
    MealPortion filling = other.dish;
    const FoodTable::Food *whole = how == "named" ? together(plate, other) : nullptr;
    if (whole)
        plate.dish.food = whole;
    else if (how == "same" && other.words.size() >= plate.words.size())
        plate.dish.food = filling.food;
    if (isAhead ? !plate.dish.amount.isSaid() : how == "same" && filling.amount.isSaid())
        plate.dish.amount = std::exchange(filling.amount, {});
    plate.isFilled |= how == "filled";
    plate.dish.isPlain &= !whole; // a wrap with chicken is a chicken wrap, whatever else is in it
    std::erase_if(plate.changes, [&filling](const MealPlate::Change &known) { // "ham omelette, 30 g ham"
        return known.isAdded && known.food.food == filling.food && !known.food.amount.isSaid();
    });
    if (how == "with" || how == "instead" || how == "filled")
        plate.changes.push_back({filling, true, how == "instead" ? 1. : 0.});
    plate.changes.insert(plate.changes.end(), other.changes.begin(), other.changes.end());
    plate.words.insert(isAhead ? plate.words.begin() : plate.words.end(), other.words.begin(),
                       other.words.end());
    plate.begin = std::min(plate.begin, other.begin);
    plate.end = std::max(plate.end, other.end);
}

// The dish that has it: "iced coffee with cream but no sugar"
MealPlate *MealPlates::holderOf(const FoodTable::Food &food)
{
    const auto holder = std::find_if(m_plates.rbegin(), m_plates.rend(), [&](const MealPlate &plate) {
        return plate.dish.food == &food ||
               m_knows.dishes.find(m_knows.dishes.recipe(*plate.dish.food), food).food;
    });
    return holder == m_plates.rend() ? nullptr : &*holder;
}

// What both are called, if it is such a dish: "pancakes with syrup", but oatmeal with raisins is no cookie.
const FoodTable::Food *MealPlates::together(const MealPlate &one, const MealPlate &other) const
{
    std::vector<std::string> words = one.words;
    words.insert(words.end(), other.words.begin(), other.words.end());
    const FoodTable::Food *whole = m_reading.called(words);
    return whole && (isLike(*one.dish.food, *whole) || isLike(*other.dish.food, *whole)) ? whole : nullptr;
}

// The words and marks from there to the food; what stands before a mark is said of something else.
MealFacts MealPlates::between(size_t end, const MealPortion &next) const
{
    MealFacts facts;
    QByteArray mark;
    for (size_t i = end; i <= next.name; i += m_reading.said(i).length) {
        if (m_reading.isParted(i)) {
            mark = m_reading.words()[i].mark;
            if (i > end)
                facts.clear();
        }
        if (i < next.begin)
            facts.insert(m_reading.said(i).role > AmountWords::Other ? m_reading.said(i).name.toUtf8()
                                                                     : "word");
    }
    if (facts.isEmpty() && mark.isEmpty())
        facts.insert("nothing");
    facts.insert(mark.isEmpty() ? "no mark" : mark);
    if (!m_last.isEmpty())
        facts.insert("after " + m_last);
    return facts;
}

// What is known of a food beside another one.
MealFacts MealPlates::factsOf(const MealPlate &plate, const MealPlate &beside, const QByteArray &who) const
{
    const MealDishes &dishes = m_knows.dishes;
    const FoodTable::Food &food = *plate.dish.food;
    const FoodTable::Food &other = *beside.dish.food;
    const MealAmount &amount = plate.dish.amount;
    const double calories = double(food.nutrients[FoodTable::Calories]);
    MealFacts facts;
    facts.add(who, {{" has it", dishes.find(dishes.recipe(food), other).food},
                    {" takes it", dishes.of(food).toppings.intersects(dishes.kindsOf(other))},
                    {" contains it", dishes.of(food).contents.intersects(dishes.kindsOf(other))},
                    {" is made", !dishes.recipe(food).empty()},
                    {" has plain", !dishes.of(food).plain.empty()},
                    {" is short", plate.dish.isPlain},
                    {" is led", plate.dish.begin < plate.dish.name},
                    {" is drink", food.gramsPerMillilitre.has_value()},
                    {" is big", MealAmounts::usual(food) > 170},
                    {" is meal", MealAmounts::usual(food) > 300},
                    {" is heavy", calories * m_knows.amounts.grams(plate.dish) > 40'000},
                    {" is light", calories * m_knows.amounts.grams(plate.dish) < 8'000},
                    {" is said", amount.isSaid()},
                    {" is counted", amount.measure || !amount.isOne()},
                    {" is plural", amount.isSeveral}});
    for (const QString &kind : dishes.kindsOf(food)) {
        if (kind.startsWith(QLatin1Char('=')))
            facts.insert(who + " is " + kind.mid(1).toUtf8());
    }
    return facts;
}

MealFacts MealPlates::factsOf(const MealPlate &dish, const MealPlate &food) const
{
    MealFacts facts = factsOf(dish, food, "dish");
    facts += factsOf(food, dish, "food");
    facts.add({}, {{"same kind", isLike(*dish.dish.food, *food.dish.food)},
                   {"alike", m_knows.dishes.find({{dish.dish.food, 1}}, *food.dish.food).food},
                   {"named", together(dish, food)},
                   {"french", m_reading.isFrench()}});
    return facts;
}
