#include "MealPlates.h"

#include <algorithm>
#include <cmath>

MealDishes::Recipe MealPlate::recipe(const MealKnowledge &knowledge) const
{
    const MealDishes::Recipe plain = knowledge.dishes.of(*dish.food).plain;
    return dish.isPlain && !plain.empty() ? plain : knowledge.dishes.recipe(*dish.food);
}

// What people say of it: of a Greek salad with 80 g of feta the salad, its own feta taken out, and this one.
std::vector<MealItem> MealPlate::items(const MealKnowledge &knowledge) const
{
    const double grams = knowledge.amounts.grams(dish);
    const double part = grams / MealAmounts::usual(*dish.food);
    std::vector<MealItem> items{{dish.food, grams}};
    MealDishes::Recipe recipe = this->recipe(knowledge);
    if (dish.isPlain && std::ranges::any_of(changes, &Change::isAdded) &&
        !knowledge.dishes.of(*dish.food).plain.empty()) { // "a sandwich with avocado"
        items.clear();
        for (const MealDishes::Part &own : recipe)
            items.push_back({own.food, part * own.grams});
    }
    for (const Change &change : changes) {
        if (change.isAdded)
            items.push_back(
                {change.food.food, dish.amount.eaten * knowledge.amounts.grams(change.food, dish)});
        const MealDishes::Part own = knowledge.dishes.find(recipe, *change.food.food);
        if (own.food && change.without > 0)
            items.push_back({own.food, -change.without * part * own.grams});
        if (change.without > 0) // it can't be taken out twice
            std::erase_if(recipe, [&](const auto &one) { return one.food == own.food; });
    }
    for (MealItem &item : items) {
        item.grams *= share;
        item.dish = dish.food;
    }
    return items;
}

MealPlates::MealPlates(const MealKnowledge &knowledge, const MealReading &reading)
    : m_knows(knowledge), m_reading(reading)
{
    double eater = 1; // a baby has less of everything
    bool isOfOthers = false;
    for (const MealReading::Part &part : reading.parts()) {
        if (part.portion) {
            add(*part.portion);
        } else if (part.amount) {
            measure(part);
        } else if (part.role == AmountWords::Me && isOfOthers) { // "kids had pizza, I just had a salad"
            m_plates.clear();
            eater = 1;
            isOfOthers = false;
        } else if (part.value > 0 && part.role >= AmountWords::Story) {
            eater = part.value;
            isOfOthers |= part.role == AmountWords::Others;
        }
    }
    // Who has several dishes takes less of each, though not of an egg.
    const double ofSeveral = std::pow(std::max(1., double(m_plates.size())), -0.07);
    for (MealPlate &plate : m_plates) {
        if (!plate.dish.amount.isSaid() &&
            !m_knows.dishes.kindsOf(*plate.dish.food).contains(QStringLiteral("=for babies")))
            plate.share *= MealAmounts::usual(*plate.dish.food) < 100 ? eater : eater * ofSeveral;
    }
}

void MealPlates::add(const MealPortion &food)
{
    const QStringList facts = factsOf(food);
    const MealJoints::Row &row = m_knows.joints.find(facts);
    m_decisions.push_back({facts, row});
    m_end = food.end;
    m_list = row.outcome == MealJoints::Out && facts.contains(QStringLiteral("never"))
                 ? QStringLiteral("never")
                 : QString();
    if (row.outcome == MealJoints::Out)
        leaveOut(food);
    else if (row.outcome == MealJoints::Beside || m_plates.empty())
        m_plates.push_back({food, food.begin, food.end});
    else
        put(food, row.outcome);
    if (!m_plates.empty())
        m_plates.back().end = food.end;
}

// In, on or in place of the dish that was said last.
void MealPlates::put(const MealPortion &food, MealJoints::Outcome outcome)
{
    MealPlate &plate = m_plates.back();
    const MealPortion before = std::exchange(plate.dish, food);
    const auto keepAmount = [&] {
        if (!food.amount.isSaid())
            plate.dish.amount = before.amount;
    };
    if (outcome == MealJoints::Same) {
        keepAmount();
    } else if (outcome == MealJoints::Flavour) {
        // Of "2 avocado sandwiches" there are two, but not of "2 figs in a yogurt".
        const bool isOneName = before.end == food.begin;
        plate.changes = {{before, !isOneName || !has(food, *before.food)}};
        if (isOneName) {
            plate.changes.front().food.amount = {};
            keepAmount();
        }
    } else if (outcome != MealJoints::Heading) {
        plate.dish = before;
        m_list = QStringLiteral("with");
        const bool isIn = outcome == MealJoints::In;
        const FoodTable::Food *both = isIn ? m_reading.called(before.name, food.nameEnd) : nullptr;
        if (both &&
            MealDishes::isLike(*before.food, *both)) { // "side salad with ranch", but "salad with dressing"
            plate.dish.food = both;
            plate.changes.clear();
            plate.dish.isPlain = false;
        } else {
            plate.changes.push_back({food, !isIn, outcome == MealJoints::Instead ? 1. : 0.});
        }
    }
}

// "Fish and chips, shared the chips", "... left half the chips"
void MealPlates::leaveOut(const MealPortion &food)
{
    const MealAmount &amount = food.amount;
    const double left = amount.eaten < 1 ? 1 - amount.eaten : std::min(1., amount.number.value_or(1));
    const auto holder = std::find_if(m_plates.rbegin(), m_plates.rend(), [&](const MealPlate &plate) {
        return plate.dish.food == food.food || m_knows.dishes.find(plate.recipe(m_knows), *food.food).food;
    });
    if (holder == m_plates.rend())
        return;
    if (holder->dish.food == food.food)
        holder->share *= 1 - left;
    else
        holder->changes.push_back({food, false, left});
}

// "Toast with jam, 2 slices"
void MealPlates::measure(const MealReading::Part &part)
{
    const MealAmount &amount = *part.amount;
    // "Grits with butter, 1 cup": of what people have so much of; but "a wrap and a juice (250 ml)"
    const bool isInBrackets = m_reading.words()[part.begin].mark == "bracket";
    if (m_plates.empty() || (!isInBrackets && weighTogether(part)))
        return;
    bool isOfLast = true;
    for (size_t place = m_end; place <= part.begin; ++place)
        isOfLast &= isInBrackets || !m_reading.isParted(place);
    if (!isOfLast && amount.isShare() && shareTogether(amount)) {
        m_end = part.end;
        m_plates.back().end = part.end;
        return;
    }
    m_end = part.end;
    m_plates.back().end = part.end;
    const auto surprise = [&](const MealPlate &plate) {
        return m_knows.amounts.surprise(*plate.dish.food, amount) + (plate.dish.amount.isSaid() ? 1 : 0);
    };
    MealPlate &plate = *std::min_element(
        m_plates.rbegin(), isOfLast ? m_plates.rbegin() + 1 : m_plates.rend(),
        [&](const MealPlate &one, const MealPlate &other) { return surprise(one) + 0.05 < surprise(other); });
    MealPortion *portion = &plate.dish;
    if (isOfLast && !plate.changes.empty()) {
        MealPlate::Change &change = plate.changes.back();
        portion = &change.food;
        if (!change.isAdded && change.without == 0) { // "salad with dressing (2 tbsp)"
            change.isAdded = true;
            change.without = 1;
        }
    }
    // "2 glasses of wine (175 ml)", but "2 steaks, 300 g": whatever is nearer to what people have.
    const auto distance = [&](double times) {
        return std::abs(std::log2(times * m_knows.amounts.grams({portion->food, amount}) /
                                  m_knows.amounts.grams(*portion)));
    };
    // "Flour 200 g, sugar 100 g" are as much as is said, but "a soup with cream 400 ml" isn't so much cream,
    // and "used a tablespoon" not of the pizza.
    const bool isOnDish = portion != &plate.dish && !m_reading.isParted(portion->begin);
    const auto isSaid = [&](const MealPortion &food) {
        return &food == portion || (isOnDish ? food.amount.isWeighed() : food.amount.isSaid());
    };
    const bool isOnlyOne = std::ranges::all_of(m_plates, [&](const MealPlate &one) {
        return isSaid(one.dish) && std::ranges::all_of(one.changes, isSaid, &MealPlate::Change::food);
    });
    if ((amount.isWeighed() && isOnlyOne) || m_knows.amounts.surprise(*portion->food, amount) < 0.18)
        portion->amount.add(amount, distance(portion->amount.count()) >= distance(1));
}

// "Curry with rice, 350 g" weighs that much together, unless this is nearer to what people have of the rice.
bool MealPlates::weighTogether(const MealReading::Part &part)
{
    const MealAmount &amount = *part.amount;
    if (!amount.isWeighed() || amount.isDry)
        return false;
    size_t first = part.begin - 1; // said in one breath
    while (!m_reading.isParted(first))
        --first;
    std::vector<std::pair<MealPortion *, double>> portions;
    double sum = 0;
    const auto add = [&](MealPortion &portion, double grams) {
        portions.emplace_back(&portion, grams);
        sum += grams;
    };
    for (MealPlate &plate : m_plates) {
        if (plate.begin < first)
            continue;
        add(plate.dish, m_knows.amounts.grams(plate.dish));
        for (MealPlate::Change &change : plate.changes) {
            if (change.isAdded)
                add(change.food, m_knows.amounts.grams(change.food, plate.dish));
        }
    }
    const double weight = amount.count() * amount.measure->value;
    const auto distance = [&](double usual) { return std::abs(std::log2(weight / usual)); };
    const bool isLiquid = amount.measure->role == AmountWords::Millilitre;
    if (portions.size() < 2 || (isLiquid && !portions.front().first->food->gramsPerMillilitre) ||
        distance(sum) > distance(portions.back().second) ||
        std::ranges::any_of(portions, [](const auto &one) { return one.first->amount.isSaid(); }))
        return false;
    for (const auto &[portion, grams] : portions) {
        portion->amount = amount;
        portion->amount.times *= grams / sum;
    }
    m_end = part.end;
    m_plates.back().end = part.end;
    return true;
}

// "Chicken with fried rice, I finished only half"
bool MealPlates::shareTogether(const MealAmount &amount)
{
    size_t first = m_end - 1; // said in one breath
    while (!m_reading.isParted(first))
        --first;
    const auto isTogether = [first](const MealPlate &plate) { return plate.begin >= first; };
    if (std::ranges::count_if(m_plates, isTogether) < 2)
        return false;
    for (MealPlate &plate : m_plates) {
        if (isTogether(plate))
            plate.share *= std::min(amount.eaten, amount.count());
    }
    return true;
}

bool MealPlates::has(const MealPortion &dish, const FoodTable::Food &food) const
{
    return m_knows.dishes.of(*dish.food).contents.intersects(m_knows.dishes.kindsOf(food)) ||
           m_knows.dishes.find(MealPlate{dish}.recipe(m_knows), food).food;
}

// What the words and marks between the dish and a food say.
QStringList MealPlates::wordsBefore(const MealPortion &food) const
{
    const QString with = QStringLiteral("with");
    const QString apart = QStringLiteral("apart");
    const QString never = QStringLiteral("never");
    QString joint = m_list == never && food.amount.isSaid() ? QString() : m_list;
    bool isDirect = true;     // « un yaourt au chocolat » is like "a chocolate yogurt"
    bool isExplained = false; // "sushi (6 pieces of salmon nigiri)"
    // "Sushi 8 pieces salmon nigiri"
    const bool isToldAgain = !m_plates.empty() && !m_plates.back().dish.amount.isSaid() &&
                             MealDishes::isLike(*m_plates.back().dish.food, *food.food);
    QStringList facts;
    for (size_t i = m_end; i <= food.name; i += m_reading.said(i).length) {
        const QByteArray &mark = m_reading.words()[i].mark;
        if (!mark.isEmpty()) { // what stands before was said of something else
            facts = mark == "colon" ? QStringList{QStringLiteral("made of")} : QStringList();
            isDirect = false;
            isExplained = mark == "bracket" || mark == "colon";
            if (mark != "comma" || joint == apart)
                joint = isExplained ? with : mark == "stop" ? apart : QString();
        }
        if (i == food.name)
            break;
        const AmountWords::Role role = m_reading.said(i).role;
        // "Nothing except an orange", but "a burger except the bun"
        const bool isAll = m_plates.empty() && m_reading.said(i).name == QLatin1String("except");
        if (role == AmountWords::Without && !isAll)
            facts.append(QStringLiteral("without"));
        if (role == AmountWords::MadeOf && food.amount.isSaid())
            facts.append(QStringLiteral("made of"));
        if (role == AmountWords::Avoided)
            joint = never;
        else if (role >= AmountWords::In && role <= AmountWords::MadeOf && joint != never)
            joint = with;
        else if (role == AmountWords::And && joint.isEmpty())
            joint = apart;
        else if (role >= AmountWords::Story && joint == never) // "skipped breakfast but had a salad"
            joint.clear();
        isDirect &= role == AmountWords::Taste || role == AmountWords::In || role == AmountWords::Of ||
                    role == AmountWords::Some || (isToldAgain && i >= food.begin);
    }
    if (joint == never)
        return facts << QStringLiteral("without") << never;
    if (isDirect || isExplained)
        return facts << QStringLiteral("directly") << with;
    return joint.isEmpty() ? facts : facts << joint;
}

QStringList MealPlates::factsOf(const MealPortion &food) const
{
    QStringList facts = wordsBefore(food);
    if (m_plates.empty()) // it can only be left out
        return facts.contains(QStringLiteral("without")) ? facts : QStringList();
    const auto add = [&](const char *fact, bool holds) {
        if (holds)
            facts.append(QString::fromLatin1(fact));
    };
    const MealDishes &dishes = m_knows.dishes;
    const QSet<QString> kinds = dishes.kindsOf(*food.food);
    const MealPlate &plate = m_plates.back();
    const FoodTable::Food &dish = *plate.dish.food;
    const bool takes = dishes.of(dish).toppings.intersects(kinds);
    const bool isDirect = facts.contains(QStringLiteral("directly"));
    add("has it", takes && !isDirect ? dishes.find(plate.recipe(m_knows), *food.food).food != nullptr
                                     : has(plate.dish, *food.food));
    add("takes it", takes || m_knows.amounts.isTopping(*food.food));
    // A "banana yogurt" is one food, « banane yaourt » are two.
    const bool isListed = m_reading.isFrench() && m_end == food.begin;
    add("goes into it", !isListed && (has(food, dish) || m_knows.amounts.isTopping(dish) ||
                                      dishes.of(*food.food).toppings.intersects(dishes.kindsOf(dish))));
    add("same kind", MealDishes::isLike(dish, *food.food));
    add("occasion", dishes.kindsOf(dish).contains(QStringLiteral("=occasion")));
    add("condiment", kinds.contains(QStringLiteral("=condiments")) ||
                         (dish.gramsPerMillilitre && kinds.contains(QStringLiteral("=milk"))));
    add("amount", food.amount.isSaid());
    add("share", food.amount.isShare());
    add("again", std::ranges::any_of(m_plates, [&](const MealPlate &known) {
            const FoodTable::Food *own = dishes.find(known.recipe(m_knows), *food.food).food;
            return known.dish.food == food.food || (own && MealDishes::isLike(*food.food, *own));
        }));
    return facts;
}
