#include "MealPlates.h"

#include <algorithm>
#include <cmath>

MealPlates::MealPlates(const MealKnowledge &knowledge, const MealReading &reading)
    : m_knows(knowledge), m_reading(reading)
{
    double eater = 1; // a baby has less of everything
    bool isLeft = false;
    for (const MealReading::Part &part : reading.parts()) {
        if (part.portion) {
            add(*part.portion);
        } else if (part.amount && !m_plates.empty()) {
            measure(*part.amount);
            m_plates.back().end = m_end = part.end;
        } else if (part.role == AmountWords::Story && part.value > 0) {
            eater = part.value;
        } else if (part.role == AmountWords::Share || (part.role == AmountWords::Number && part.value < 1)) {
            share(part, isLeft ? 1 - part.value : part.value);
        }
        isLeft = part.role == AmountWords::Without || (isLeft && part.role != AmountWords::Story);
    }
    // Who has several dishes takes less of each, though not of an egg.
    const double ofSeveral = std::pow(std::max(1., double(m_plates.size())), -0.07);
    for (MealPlate &plate : m_plates) {
        if (!plate.dish.amount.isSaid() && plate.dish.food->kind != QStringLiteral("Purée")) // made for a baby
            plate.share *= MealAmounts::usual(*plate.dish.food) < 100 ? eater : eater * ofSeveral;
    }
}

// "Shared a pizza", but "a pizza shared with a friend", "... ate about a third", "left a quarter"
void MealPlates::share(const MealReading::Part &part, double eaten)
{
    const auto end = m_reading.parts().data() + m_reading.parts().size();
    const auto next = std::find_if(&part + 1, end, [this](const MealReading::Part &later) {
        return later.portion || later.isUnknown || m_reading.isParted(later.begin);
    });
    const bool isBehind = part.begin == m_end && !m_reading.isParted(part.begin);
    if (m_plates.empty() || (!isBehind && next != end && !m_reading.isParted(next->begin))) {
        m_share = eaten;
        m_shareBegin = part.begin;
        return;
    }
    for (size_t at = std::min(m_clause, m_plates.size() - 1); at < m_plates.size(); ++at) {
        if (at + 1 == m_plates.size() || !m_plates[at].dish.amount.isSaid())
            takeShare(m_plates[at], eaten, part.role == AmountWords::Share);
    }
    m_plates.back().end = part.end;
}

// Half of the pizza is half a pizza, but nachos for three are more than a portion.
void MealPlates::takeShare(MealPlate &plate, double eaten, bool isForMore)
{
    constexpr double leastShared = 0.6;
    MealAmount &amount = plate.dish.amount;
    if (amount.isSaid()) {
        plate.share = eaten;
    } else {
        amount.number = isForMore ? std::max(eaten, leastShared) : eaten;
        amount.isSeveral = true;
    }
}

// Of the food that people have so much of: "grits with butter, 1 cup"
void MealPlates::measure(const MealAmount &amount)
{
    const auto surprise = [&](const MealPlate &plate) {
        return m_knows.amounts.surprise(*plate.dish.food, amount);
    };
    size_t best = m_plates.size() - 1;
    for (size_t at = std::min(m_clause, best); at + 1 < m_plates.size(); ++at) {
        if (surprise(m_plates[at]) + 0.05 < surprise(m_plates[best]) && !m_plates[at].dish.amount.isSaid())
            best = at;
    }
    MealPlate &plate = m_plates[best];
    const FoodTable::Food &food = *plate.dish.food;
    // "2 glasses of wine (175 ml)", but "2 steaks, 300 g": whatever is nearer to what people have.
    const auto distance = [&](double times) {
        return std::abs(std::log2(times * m_knows.amounts.grams(food, amount) /
                                  m_knows.amounts.grams(food, plate.dish.amount)));
    };
    constexpr double unlikely = 0.18; // "used a tablespoon"
    if (surprise(plate) < unlikely)
        plate.dish.amount.add(amount, distance(plate.dish.amount.count()) >= distance(1));
}

void MealPlates::add(const MealPortion &portion)
{
    MealPlate plate{portion, portion.begin, portion.end, m_reading.wordsOf(portion)};
    MealFacts joint = between(m_end, portion);
    joint.add({}, {{"shared", m_share < 1}, {"had", holderOf(*portion.food)}});
    // "Fish and chips, shared the chips", "... left half the chips"
    const double left = m_share < 1 ? 1 - m_share : std::min(1., portion.amount.number.value_or(1));
    if (m_share < 1) {
        takeShare(plate, std::exchange(m_share, 1), true);
        plate.begin = m_shareBegin;
    }
    if (m_reading.isParted(portion.begin))
        m_clause = m_plates.size();
    m_end = portion.end;

    const auto choose = [&](const MealFacts &before) {
        return m_knows.choose(m_plates.empty() ? before : factsOf(m_plates.back(), plate, before));
    };
    m_last = choose(joint);
    while (m_last.startsWith('<') && !m_plates.empty()) { // "cheese and onion pasty"
        const MealPlate filling = m_plates.back();
        m_plates.pop_back();
        hold(plate, filling, m_last.mid(1));
        m_last = choose(between(m_plates.empty() ? 0 : m_plates.back().end, filling.dish));
    }
    if (m_last == "out") {
        if (MealPlate *holder = holderOf(*portion.food))
            holder->missing.emplace_back(portion, left);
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
    std::erase_if(plate.inside, [&filling](const MealPlate::Filling &known) { // "ham omelette, 30 g ham"
        return known.portion.food == filling.food && !known.portion.amount.isSaid();
    });
    if (how == "with" || how == "instead" || how == "filled")
        plate.inside.push_back({filling, how == "instead"});
    plate.inside.insert(plate.inside.end(), other.inside.begin(), other.inside.end());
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
    const auto contents = [this](const FoodTable::Food &food) { return m_knows.dishes.of(food).contents; };
    return whole && (contents(*whole) == contents(*one.dish.food) ||
                     contents(*whole) == contents(*other.dish.food))
               ? whole
               : nullptr;
}

// The words and marks from there to the food; what stands before a mark is said of something else.
MealFacts MealPlates::between(size_t end, const MealPortion &next) const
{
    static const std::array<QByteArray, 6> marks{"no mark", "comma", "comma", "stop", "dash", "colon"};
    MealFacts facts;
    MealWord::Break mark = MealWord::None;
    for (size_t i = end; i <= next.name; i += m_reading.said(i).length) {
        const MealWord::Break before = m_reading.words()[i].before;
        if (before != MealWord::None && i > end)
            facts.clear();
        // "Sandwich: ham, cheese", but not "soup; then: ham"
        mark = std::max(mark, mark == MealWord::None ? before : std::min(before, MealWord::Stop));
        if (i < next.begin)
            facts.insert(m_reading.said(i).role() > AmountWords::Other
                             ? m_reading.said(i).phrase->name.toUtf8()
                             : "word");
    }
    if (facts.isEmpty() && mark == MealWord::None)
        facts.insert("nothing");
    facts.insert(marks[mark]);
    if (!m_last.isEmpty())
        facts.insert("after " + m_last);
    return facts;
}

MealFacts MealPlates::factsOf(const MealPlate &plate, const QByteArray &who) const
{
    const FoodTable::Food &food = *plate.dish.food;
    const MealAmount &amount = plate.dish.amount;
    const double calories = double(food.nutrients[FoodTable::Calories]);
    MealFacts facts;
    facts.add(who, {{" is made", !m_knows.dishes.recipe(food).empty()},
                    {" has plain", !m_knows.dishes.of(food).plain.empty()},
                    {" is rich", food.ingredients.size() >= 5},
                    {" is short", plate.dish.isPlain},
                    {" is a word", plate.words.size() == 1},
                    {" is drink", food.gramsPerMillilitre.has_value()},
                    {" is topping", m_knows.amounts.isTopping(food)},
                    {" is big", MealAmounts::usual(food) > 170},
                    {" is meal", MealAmounts::usual(food) > 300},
                    {" is said", amount.isSaid()},
                    {" is counted", amount.measure || !amount.isOne()},
                    {" is measured", amount.measure},
                    {" is weighed", amount.isWeighed()},
                    {" is plural", amount.isSeveral},
                    {" is filled", !plate.inside.empty()},
                    {" is dense", calories > 250},
                    {" is thin", calories < 60}});
    for (const QString &kind : m_knows.dishes.kindsOf(food)) {
        if (kind.startsWith(QLatin1Char('=')))
            facts.insert(who + " is " + kind.mid(1).toUtf8());
    }
    return facts;
}

MealFacts MealPlates::factsOf(const MealPlate &dish, const MealPlate &food, MealFacts facts) const
{
    facts += factsOf(dish, "dish");
    facts += factsOf(food, "food");
    for (const auto &[who, one, other] : {std::tuple("dish", dish.dish.food, food.dish.food),
                                          std::tuple("food", food.dish.food, dish.dish.food)})
        facts.add(
            who,
            {{" has it", m_knows.dishes.find(m_knows.dishes.recipe(*one), *other).food},
             {" takes it", m_knows.dishes.of(*one).toppings.intersects(m_knows.dishes.kindsOf(*other))},
             {" contains it", m_knows.dishes.of(*one).contents.intersects(m_knows.dishes.kindsOf(*other))}});
    const QString kind = dish.dish.food->kind.section(QLatin1Char(' '), -1);
    facts.add({}, {{"same", dish.dish.food == food.dish.food},
                   {"same kind", food.dish.food->kind.endsWith(kind)}, // "Chocolate Chip Cookies"
                   {"alike", m_knows.dishes.find({{dish.dish.food, 1}}, *food.dish.food).food},
                   {"named", together(dish, food)},
                   {"said before", std::search(dish.words.begin(), dish.words.end(), food.words.begin(),
                                               food.words.end()) != dish.words.end()},
                   {"food is led", food.dish.begin < food.dish.name},
                   {"french", m_reading.isFrench()}});
    return facts;
}
