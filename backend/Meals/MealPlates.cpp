#include "MealPlates.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr double leastShared = 0.6; // "Nachos for three" are more than a portion

// "Cookies" and "Chocolate Chip Cookies"
bool areOfOneKind(const FoodTable::Food &one, const FoodTable::Food &other)
{
    return one.kind.section(QLatin1Char(' '), -1) == other.kind.section(QLatin1Char(' '), -1);
}

// What share of a usual portion a child of these years has.
double childs(double years)
{
    return years <= 0 ? 1 : years < 2 ? 0.5 : years < 7 ? 0.65 : years < 11 ? 0.8 : 1;
}

} // namespace

MealPlates::MealPlates(const MealKnowledge &knowledge, const MealReading &reading)
    : m_knows(knowledge), m_reading(reading)
{
    double eater = 1; // a baby has less of everything
    bool isNewClause = false;

    for (const MealReading::Part &part : reading.parts()) {
        if (reading.isParted(part.begin)) {
            isNewClause = true;
            m_share = m_plates.size() > m_shared ? 1 : m_share;
        }
        if (part.portion && std::exchange(isNewClause, false))
            m_clause = m_plates.size();
        if (part.portion)
            add(*part.portion);
        else if (part.amount && !m_plates.empty())
            measure(*part.amount, part);
        else if (part.role == AmountWords::Story && part.value > 0)
            eater = part.value;
        else if (part.role == AmountWords::Aside && part.value > 0 &&
                 &part != reading.parts().data()) // "4 years old"
            eater = std::min(eater, childs((&part - 1)->value * part.value));
        else if (part.role == AmountWords::Share || (part.role == AmountWords::Number && part.value < 1))
            share(part);
        m_isLeft = part.role == AmountWords::Without || (m_isLeft && part.role != AmountWords::Story);
    }
    for (MealPlate &plate : m_plates) {
        MealAmount &amount = plate.dish.amount;
        if (eater != 1 && !amount.isSaid() &&
            plate.dish.food->kind != QStringLiteral("Purée")) // which is made for it
            amount.size = amount.sized() * eater;
    }
}

// "Toast with jam, 2 slices", but "apple with peanut butter (1 tbsp)"
void MealPlates::measure(const MealAmount &amount, const MealReading::Part &part)
{
    const auto surprise = [&](const MealPlate &plate) {
        return m_knows.amounts.surprise(*plate.dish.food, amount);
    };
    auto plate = m_plates.end() - 1;
    while (plate != m_plates.begin() && m_knows.amounts.isTopping(*plate->dish.food))
        --plate;
    if (surprise(m_plates.back()) < surprise(*plate))
        plate = m_plates.end() - 1;
    // "Green beans with garlic, 200 g"
    for (size_t at = m_clause; amount.isWeighed() && at < m_plates.size(); ++at) {
        if (surprise(m_plates[at]) + 0.05 < surprise(*plate) && !m_plates[at].dish.amount.isSaid())
            plate = m_plates.begin() + ptrdiff_t(at);
    }
    if (isOfAll(amount, surprise(*plate))) {
        m_end = part.end;
        return;
    }
    // "2 glasses of wine (175 ml)", but "2 steaks, 300 g": whatever is nearer to what people have.
    const auto distance = [&](double times) {
        return std::abs(std::log2(times * m_knows.amounts.grams(*plate->dish.food, amount) /
                                  m_knows.amounts.grams(*plate->dish.food, plate->dish.amount)));
    };
    const bool isOfEach = distance(plate->dish.amount.count()) < distance(1);
    constexpr double unlikely = 0.18; // "used a tablespoon"
    if (surprise(*plate) < unlikely && plate->dish.amount.add(amount, !isOfEach))
        m_plates.back().end = part.end;
    m_end = part.end;
}

// "Rice tuna sweetcorn, 400 g": a weight that is less surprising for all of them is shared out.
bool MealPlates::isOfAll(const MealAmount &amount, double surprise)
{
    const auto first = m_plates.begin() + ptrdiff_t(std::min(m_clause, m_plates.size()));
    const auto isSaid = [](const MealPlate &plate) { return plate.dish.amount.isSaid(); };
    if (!amount.isWeighed() || m_plates.end() - first < 2 || std::any_of(first, m_plates.end(), isSaid))
        return false;
    double usual = 0;
    for (auto plate = first; plate != m_plates.end(); ++plate)
        usual += m_knows.amounts.grams(*plate->dish.food, {});
    if (MealAmounts::surprise(m_knows.amounts.grams(*first->dish.food, amount), usual) >= surprise)
        return false;
    for (auto plate = first; plate != m_plates.end(); ++plate) {
        const double share = m_knows.amounts.grams(*plate->dish.food, {}) / usual;
        plate->dish.amount = amount;
        plate->dish.amount.times = share;
    }
    return true;
}

// "Shared a pizza", but "a pizza shared with a friend", "... ate about a third", "left a quarter"
void MealPlates::share(const MealReading::Part &part)
{
    const auto &parts = m_reading.parts();
    const auto next =
        std::find_if(&part + 1, parts.data() + parts.size(), [this](const MealReading::Part &later) {
            return m_reading.isParted(later.begin) || later.portion || later.isUnknown;
        });
    const bool isBehind = part.begin == m_end && !m_reading.isParted(part.begin);
    const bool isAhead = m_plates.empty() || (!isBehind && next != parts.data() + parts.size() &&
                                              !m_reading.isParted(next->begin));
    const double eaten = m_isLeft ? 1 - part.value : part.value;
    if (isAhead && part.role == AmountWords::Share) {
        m_share = eaten;
        m_shared = m_plates.size();
    }
    for (size_t at = std::min(m_clause, m_plates.size() - 1); !isAhead && at < m_plates.size(); ++at) {
        if (at + 1 == m_plates.size() || !m_plates[at].dish.amount.isSaid())
            m_plates[at].share = part.role == AmountWords::Share && !m_plates[at].dish.amount.isSaid()
                                     ? std::max(eaten, leastShared)
                                     : eaten;
    }
    m_end = isAhead ? m_end : part.end;
}

void MealPlates::add(const MealPortion &portion)
{
    MealPlate plate{portion, &m_knows.dishes.of(*portion.food), portion.begin, portion.end};
    plate.share = portion.amount.isSaid() ? m_share : std::max(m_share, leastShared);
    const Joint joint = between(m_end, portion);
    if (!m_plates.empty() && joint.mark == MealWord::Stop)
        m_plates.back().isListed = false;
    m_notEaten = notEaten(portion, joint);
    m_end = portion.end;
    // "Fish and chips, shared the chips"
    const double eaten = m_share * std::min(1., portion.amount.number.value_or(1));
    if (m_notEaten == AmountWords::Some && eaten < 1 && portion.name > 0 &&
        m_reading.words()[portion.name - 1].text == "the" && holderOf(*portion.food)) {
        MealPortion rest = portion;
        rest.amount.number = 1 - eaten;
        leaveOut(rest);
        return;
    }
    if (m_notEaten != AmountWords::Some) {
        if (m_notEaten == AmountWords::Without && !m_plates.empty())
            leaveOut(portion);
        return;
    }
    if (!m_plates.empty() && !m_knows.dishes.occasion(*m_plates.back().dish.food)) {
        MealPlate &last = m_plates.back();
        if (isSame(last, portion, joint)) {
            // "Gnocchi with pesto, 250 g of gnocchi" aren't plain ones.
            if (!portion.amount.isWeighed() ||
                m_reading.wordsOf(portion).size() >= m_reading.wordsOf(last.dish).size())
                last.dish.food = portion.food;
            last.dish.amount = portion.amount.isSaid() ? portion.amount : last.dish.amount;
            last.end = portion.end;
            return;
        }
        // "Fajitas, 2 wraps"
        if (portion.isPlain && joint.mark == MealWord::Comma && last.made->has(*portion.food) &&
            !m_knows.dishes.recipe(*portion.food).empty()) {
            last.end = portion.end;
            return;
        }
        // "Crisps, cheese", but "ice cream, vanilla and lemon"
        const bool isNext = joint.mark == MealWord::Comma && joint.role == AmountWords::Some &&
                            !last.isListed && m_knows.dishes.isSnack(*last.dish.food);
        if (!isNext && isInside(last, portion, joint)) {
            // "Ham omelette, 30 g ham"
            std::erase_if(last.inside, [&portion](const MealPlate::Filling &other) {
                return other.portion.food == portion.food && !other.portion.amount.isSaid();
            });
            last.inside.push_back({portion, last.opened == AmountWords::With});
            last.end = portion.end;
            return;
        }
        if (!portion.amount.isSaid() && joint.mark != MealWord::Stop && isInSetMeal(*portion.food)) {
            last.end = portion.end;
            return;
        }
        // "Tea, milk, 2 sugars"
        const MealPortion &below =
            last.below && m_knows.amounts.isTopping(*last.dish.food) ? *last.below : last.dish;
        if (joint.mark == MealWord::None ||
            (joint.mark != MealWord::Stop && !isNext &&
             (below.food->gramsPerMillilitre || joint.role == AmountWords::With)))
            plate.below = below;
        takeFillings(plate, joint);
    }
    // "Curry: rice, lentils", "snack plate - grapes"
    if (!m_plates.empty() && m_plates.back().inside.empty() &&
        joint.mark >=
            (m_knows.dishes.occasion(*m_plates.back().dish.food) ? MealWord::Dash : MealWord::Colon))
        m_plates.pop_back();
    m_plates.push_back(std::move(plate));
}

// How it was said not to be eaten: Without, Avoided, or not at all.
AmountWords::Role MealPlates::notEaten(const MealPortion &portion, const Joint &joint) const
{
    if (joint.role == AmountWords::Without || joint.role == AmountWords::Avoided)
        return joint.role;
    // "Without milk and sugar", "allergic to eggs, dairy and nuts"
    const AmountWords::Role next = m_reading.said(std::min(m_end, portion.name)).role();
    const bool isJoined =
        joint.mark == MealWord::None && (next == AmountWords::And || next == AmountWords::Or);
    const bool isSame =
        m_notEaten == AmountWords::Avoided
            ? isJoined || joint.role == AmountWords::And
            : isJoined && (next == AmountWords::Or || m_knows.amounts.isTopping(*portion.food));
    return isSame && !portion.amount.isSaid() ? m_notEaten : AmountWords::Some;
}

// From the dish that has it: "iced coffee with cream but no sugar"
void MealPlates::leaveOut(const MealPortion &missing)
{
    MealPlate *holder = holderOf(*missing.food);
    (holder ? *holder : m_plates.back()).missing.push_back(missing);
    m_plates.back().end = missing.end;
}

MealPlate *MealPlates::holderOf(const FoodTable::Food &food)
{
    const auto holder = std::find_if(m_plates.rbegin(), m_plates.rend(), [&](const MealPlate &plate) {
        return plate.dish.food == &food || m_knows.dishes.find(*plate.dish.food, food).food;
    });
    return holder == m_plates.rend() ? nullptr : &*holder;
}

// What stands between two foods, up to the amount of the second one.
MealPlates::Joint MealPlates::between(size_t end, const MealPortion &next) const
{
    Joint joint;
    for (size_t i = end; i <= next.name; i += m_reading.said(i).length) {
        const MealWord &word = m_reading.words()[i];
        const MealWord::Break before = word.before == MealWord::Times ? MealWord::Comma : word.before;
        // "Sandwich: ham, cheese", but not "soup; then: ham"
        const bool isList = joint.mark == MealWord::None && before >= MealWord::Dash;
        joint.mark = std::max(joint.mark, isList ? before : std::min(before, MealWord::Stop));
        const AmountWords::Role role = m_reading.said(i).role();
        // "Not hungry, had an apple"
        const bool isOther = joint.role >= AmountWords::Without &&
                             ((i > end && word.before != MealWord::None) || role == AmountWords::Story);
        if (isOther)
            joint.role = AmountWords::Some;
        if (i == next.name || (i >= next.begin && role < AmountWords::Size))
            break;
        // "Nothing except an orange"
        const bool isOnlyThis =
            role == AmountWords::Without && m_plates.empty() && m_reading.said(i).phrase->value > 0;
        // « Des bulots et des crevettes »
        const bool isNext = joint.role == AmountWords::And && role == AmountWords::Of;
        if (role > AmountWords::Some && role < AmountWords::Or && !isOnlyThis && !isNext)
            joint.role = std::max(joint.role, role);
    }
    return joint;
}

// « Biscuits petit beurre », "dim sum: 4 har gow", "a kitkat, 4 fingers" are one thing.
bool MealPlates::isSame(const MealPlate &plate, const MealPortion &portion, const Joint &joint) const
{
    // « Un biberon de 210 ml, lait 2e âge », but "coffee, then another coffee"
    const bool isExplainedDrink = joint.role == AmountWords::Some && joint.mark != MealWord::Stop &&
                                  m_reading.wordsOf(portion) != m_reading.wordsOf(plate.dish);
    const bool isAgain = portion.food == plate.dish.food &&
                         (portion.amount.isSaid() || isExplainedDrink ||
                          (!portion.food->gramsPerMillilitre && joint.role != AmountWords::And));
    const bool isExplained = joint.mark >= MealWord::Dash;
    // "Ramen, tonkotsu" is one plate, but "chicken curry, vegetable curry" are two.
    constexpr double aMeal = 300;
    const bool isMeal =
        joint.mark == MealWord::Comma && joint.role == AmountWords::Some && !portion.amount.isSaid() &&
        (portion.isPlain || m_reading.wordsOf(portion).size() == 1) &&
        std::min(MealAmounts::usual(*plate.dish.food), MealAmounts::usual(*portion.food)) > aMeal;
    const bool isJoined =
        joint.isNone() || (joint.role == AmountWords::Of && portion.amount.isSaid()) || isExplained || isMeal;
    // "Roast chicken (a leg)"
    const bool isAlike = isExplained && m_knows.dishes.find({{plate.dish.food, 1}}, *portion.food).food;
    const bool isPart = m_knows.dishes.find(*plate.dish.food, *portion.food).food; // "shakshuka, 2 eggs"
    return (isAgain || (isAlike && (!isPart || joint.mark != MealWord::Dash)) ||
            (isJoined && !isPart && areOfOneKind(*portion.food, *plate.dish.food))) &&
           plate.inside.empty() && !plate.made->canHold(*portion.food) &&
           (plate.dish.amount.isOne() || !portion.amount.isSaid());
}

// Whether it is in the dish before it; else it lies beside it.
bool MealPlates::isInside(MealPlate &plate, const MealPortion &portion, const Joint &joint) const
{
    if (joint.mark >= MealWord::Dash)
        plate.isList = plate.isListed = true;
    if (joint.mark >= MealWord::Stop)
        plate.opened = AmountWords::Some;
    if (joint.isNone() || joint.role > AmountWords::And)
        plate.opened = joint.role == AmountWords::MadeOf ? AmountWords::With : joint.role;
    const bool isPart = m_knows.dishes.find(*plate.dish.food, *portion.food).food;
    const bool isCounted = portion.amount.measure || !portion.amount.isOne();
    const bool isSimple = m_knows.dishes.recipe(*portion.food).empty();
    const bool isMade = !m_knows.dishes.recipe(*plate.dish.food).empty();
    // "Ploughman's lunch: cheddar, a roll", but not "curry: a beer"
    if (plate.isListed && (isPart || isCounted || (isSimple && isMade)))
        return !portion.food->gramsPerMillilitre == !plate.dish.food->gramsPerMillilitre || isPart ||
               plate.made->canHold(*portion.food);
    if (isPart) // "Omelette, 3 eggs", but not "omelette and 3 eggs"
        return !(isCounted || portion.amount.number) || joint.role != AmountWords::And ||
               plate.opened != AmountWords::Some || !plate.inside.empty();
    // "Frozen burrito, bean and cheese"
    if (joint.mark == MealWord::Comma && (plate.dish.amount.measure || plate.dish.amount.isOne()) &&
        isSimple && !isCounted && !plate.dish.food->gramsPerMillilitre && plate.made->canHold(*portion.food))
        plate.opened = AmountWords::With;
    const bool isOpen = plate.opened != AmountWords::Some || joint.isNone();

    // « Quiche tomate mozza » holds no salad.
    const bool areFillings = isMade && !isSimple && joint.isNone() && !isCounted &&
                             plate.made->canHold(*m_knows.dishes.recipe(*portion.food).front().food);
    return isOpen && (areFillings || (isSimple && plate.made->canHold(*portion.food)) ||
                      (joint.role == AmountWords::Of && !isCounted));
}

// "Roast dinner, mint sauce, potatoes": it was counted with what has nearly everything.
bool MealPlates::isInSetMeal(const FoodTable::Food &food) const
{
    constexpr size_t manyParts = 5;
    constexpr double aPlate = 170; // a spring roll has many parts, too
    return std::any_of(m_plates.begin(), m_plates.end(), [&](const MealPlate &plate) {
        return plate.dish.food->ingredients.size() >= manyParts &&
               MealAmounts::usual(*plate.dish.food) > aPlate && !m_knows.dishes.occasion(*plate.dish.food) &&
               m_knows.dishes.find(*plate.dish.food, food).food;
    });
}

// In English "tofu curry", "cheese and onion pasty" are one dish, and how much was said is of this.
void MealPlates::takeFillings(MealPlate &plate, Joint joint)
{
    if (m_reading.isFrench() || (plate.dish.amount.isSaid() && plate.dish.begin < plate.dish.name))
        return;
    // "Orange and mango smoothie", but not "coffee and a mango smoothie"
    const bool isLast = joint.role == AmountWords::And && m_reading.wordsOf(plate.dish).size() > 1 &&
                        plate.dish.begin == plate.dish.name;
    for (auto role = isLast ? AmountWords::And : AmountWords::Some; !m_plates.empty();
         role = AmountWords::And) {
        const MealPlate filling = m_plates.back();
        const bool canHold = plate.made->canHold(*filling.dish.food);
        // A "pork pie" is no apple pie, but a pie.
        const bool isKind = joint.isNone() && plate.made->canHoldAnything() &&
                            (plate.dish.isPlain || m_knows.dishes.recipe(*filling.dish.food).empty());
        if (joint.role != role || joint.mark != MealWord::None || !filling.inside.empty() ||
            !(canHold || isKind))
            return;
        // "Chicken and leek soup", but not "duck and egg fried rice"
        if (role == AmountWords::And && isLast &&
            !m_reading.called(m_reading.wordsOf(filling.dish), plate.dish))
            return;
        m_plates.pop_back();
        plate.begin = filling.begin;
        if (!plate.dish.amount.isSaid())
            plate.dish.amount = filling.dish.amount;
        plate.opened = AmountWords::Of;
        if (canHold) {
            plate.inside.insert(plate.inside.begin(), {filling.dish});
            plate.inside.front().portion.amount = {};
        }
        joint = m_plates.empty() ? Joint{} : between(m_plates.back().end, filling.dish);
    }
}
