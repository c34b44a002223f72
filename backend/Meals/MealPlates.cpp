#include "MealPlates.h"

#include "backend/Foods/SearchText.h"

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

// The name of the dish says that this food is in it.
bool mentions(const FoodTable::Food &dish, const FoodTable::Food &food)
{
    const std::vector<std::string> words = SearchText::tellingWords(dish.name);
    const std::vector<std::string> name = SearchText::tellingWords(food.name.section(QLatin1Char(','), 0, 0));
    return std::find(words.begin(), words.end(), name.back()) != words.end();
}

// What can be in a dish of a food: it has no more cheese than it has fat, or calcium.
double mostOf(const FoodTable::Food &food, const MealItem &dish)
{
    double grams = dish.grams / 2;
    for (const auto nutrient :
         {FoodTable::Protein, FoodTable::Carbohydrate, FoodTable::Fat, FoodTable::Calcium}) {
        const auto own = double(food.nutrients[nutrient]);
        const auto all = double(dish.food->nutrients[nutrient]);
        if (own > 0 && !std::isnan(all))
            grams = std::min(grams, dish.grams * all / own);
    }
    return grams;
}

// "Cookies" and "Chocolate Chip Cookies"
bool areOfOneKind(const FoodTable::Food &one, const FoodTable::Food &other)
{
    return one.kind.section(QLatin1Char(' '), -1) == other.kind.section(QLatin1Char(' '), -1);
}

} // namespace

MealPlates::MealPlates(const MealKnowledge &knowledge, const MealReading &reading, const QString &sentence)
    : m_knows(knowledge), m_reading(reading), m_sentence(sentence)
{
    for (const MealPortion &portion : reading.portions())
        add(portion);
}

std::vector<MealItem> MealPlates::items() const
{
    std::vector<MealItem> items;
    for (const Plate &plate : m_plates) {
        std::vector<MealItem> own = itemsOf(plate);
        leaveOut(plate, own);
        own.front().text = text(plate);
        own.front().kind = plate.dish.food->kind;
        items.insert(items.end(), own.begin(), own.end());
    }
    return items;
}

void MealPlates::add(const MealPortion &portion)
{
    Plate plate{portion, &m_knows.dishes.of(*portion.food), portion.begin, portion.end};
    const Joint joint = between(m_end, portion.name);
    m_notEaten = notEaten(portion, joint);
    m_end = portion.end;
    if (m_notEaten != AmountWords::Some) {
        if (m_notEaten == AmountWords::Without && !m_plates.empty())
            leaveOut(portion);
        return;
    }
    if (!m_plates.empty()) {
        Plate &last = m_plates.back();
        // « Biscuits petit beurre », "dim sum: 4 har gow" are one thing.
        const bool isSame = (joint.isNone() || joint.mark >= MealWord::Dash) && last.inside.empty() &&
                            !last.made->canHold(*portion.food) &&
                            areOfOneKind(*portion.food, *last.dish.food) &&
                            !(last.dish.amount.isSaid() && portion.amount.isSaid());
        if (isSame || isInside(last, portion, joint)) {
            last.end = portion.end;
            if (isSame) {
                last.dish.food = portion.food;
                last.dish.amount = portion.amount.isSaid() ? portion.amount : last.dish.amount;
            } else {
                last.inside.push_back(portion);
            }
            return;
        }
        // "Tea, milk, 2 sugars"
        const FoodTable::Food &below = last.below ? *last.below->food : *last.dish.food;
        if (joint.mark == MealWord::None || (joint.mark == MealWord::Comma && below.gramsPerMillilitre))
            plate.below = last.below && m_knows.amounts.isTopping(*last.dish.food) ? last.below : last.dish;
        takeFillings(plate, joint);
    }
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
    return isSame && !joint.isTold && !portion.amount.isSaid() ? m_notEaten : AmountWords::Some;
}

// From the dish that has it: "iced coffee with cream but no sugar"
void MealPlates::leaveOut(const MealPortion &missing)
{
    const auto holder = std::find_if(m_plates.rbegin(), m_plates.rend(), [&](const Plate &plate) {
        return m_knows.dishes.ingredient(*plate.dish.food, *missing.food).food;
    });
    (holder == m_plates.rend() ? m_plates.back() : *holder).missing.push_back(missing);
    m_plates.back().end = missing.end;
}

// What stands between two foods, up to the amount of the second one.
MealPlates::Joint MealPlates::between(size_t end, size_t next) const
{
    Joint joint;
    for (size_t i = end; i <= next; i += m_reading.said(i).length) {
        const MealWord &word = m_reading.words()[i];
        // "Sandwich: ham, cheese", but not "soup; then: ham"
        const bool isList = i == end && word.before >= MealWord::Dash;
        joint.mark = std::max(joint.mark, isList ? word.before : std::min(word.before, MealWord::Stop));
        const AmountWords::Role role = m_reading.said(i).role();
        // "Not hungry, had an apple"
        const bool isOther = joint.role >= AmountWords::Without &&
                             ((i > end && word.before != MealWord::None) || role == AmountWords::Story);
        if (isOther)
            joint.role = AmountWords::Some;
        joint.isTold |= role == AmountWords::Story;
        if (i == next || role < AmountWords::Size)
            break;
        if (role > AmountWords::Some && role < AmountWords::Or)
            joint.role = std::max(joint.role, role);
    }
    return joint;
}

// Whether it is in the dish before it; else it lies beside it.
bool MealPlates::isInside(Plate &plate, const MealPortion &portion, const Joint &joint) const
{
    const MealDishes::Dish &made = *plate.made;
    // "Cake with cream": what is put on top counts, though there may be some inside.
    const bool isOnTop = joint.role == AmountWords::With && m_knows.amounts.isTopping(*portion.food);
    const bool canHold = isOnTop ? made.counts(*portion.food) : made.canHold(*portion.food);
    const bool isBehind = portion.end > portion.nameEnd && !plate.dish.amount.isSaid();
    const bool isCounted = portion.amount.number && !portion.amount.isOne() && !isBehind;
    const bool isOf = joint.role == AmountWords::Of; // "tartare de bœuf", "juice of 2 oranges"
    if (joint.mark >= MealWord::Stop) {
        plate.isOpen = plate.isRecipe = joint.mark >= MealWord::Dash;
        plate.isList = joint.mark == MealWord::Colon;
    }
    // "Omelette 3 œufs"
    const bool hasRecipe = !plate.dish.food->ingredients.empty();
    const bool isInRecipe = m_knows.dishes.ingredient(*plate.dish.food, *portion.food).food;
    const bool isIngredient = isInRecipe && !isCounted;
    plate.isOpen |= joint.role > AmountWords::And || (joint.isNone() && (canHold || isIngredient));
    plate.isRecipe |= joint.role == AmountWords::MadeOf;
    // "Jerk chicken, rice": what the whole name says besides
    if (!plate.isOpen && !(plate.dish.isPlain && isIngredient))
        return false;
    // "Ploughman's lunch: cheddar, a roll", but not "curry: 2 naans" or "ramen: beer"
    const bool isListed = plate.isList && hasRecipe && !isCounted &&
                          !portion.food->gramsPerMillilitre == !plate.dish.food->gramsPerMillilitre;
    if (isInRecipe || isListed)
        return true;
    if (!portion.amount.number && mentions(*plate.dish.food, *portion.food)) // nachos have their cheese
        return true;
    if (!made.isKnown())
        return (plate.isList && !hasRecipe) || (isOf && !isCounted);
    return isOf || joint.role == AmountWords::MadeOf || made.counts(*portion.food) ||
           (canHold && (!isCounted || plate.isRecipe));
}

// "Tofu curry", "cheese and onion pasty" are one dish, and how much was said is of this.
void MealPlates::takeFillings(Plate &plate, Joint joint)
{
    const bool isCounted = plate.dish.amount.isSaid() && plate.dish.begin < plate.dish.name;
    // "Orange and mango smoothie", but not "coffee and a mango smoothie"
    const bool isLast =
        !m_reading.isFrench() && joint.role == AmountWords::And && wordsOf(plate.dish).size() > 1;
    for (auto role = isLast ? AmountWords::And : AmountWords::Some; !m_plates.empty() && !isCounted;
         role = AmountWords::And) {
        const Plate filling = m_plates.back();
        const bool canHold = plate.made->canHold(*filling.dish.food);
        // A "pork pie" is no apple pie, but a pie.
        const bool isKind = !m_reading.isFrench() && joint.isNone() && plate.made->canHoldAnything();
        if (joint.role != role || joint.mark != MealWord::None || !filling.inside.empty() ||
            !(canHold || isKind))
            return;
        m_plates.pop_back();
        plate.begin = filling.begin;
        if (!plate.dish.amount.isSaid())
            plate.dish.amount = filling.dish.amount;
        plate.isOpen = true;
        if (canHold) {
            plate.inside.insert(plate.inside.begin(), filling.dish);
            plate.inside.front().amount = {};
        }
        joint = m_plates.empty() ? Joint{} : between(m_plates.back().end, filling.dish.name);
    }
}

double MealPlates::gramsOf(const MealPortion &portion, const std::optional<MealPortion> &below) const
{
    const auto topping = below && !portion.amount.isSaid()
                             ? m_knows.amounts.topping(*portion.food, *below->food, below->amount)
                             : std::nullopt;
    return topping ? portion.amount.sized() * *topping : m_knows.amounts.grams(*portion.food, portion.amount);
}

std::vector<MealItem> MealPlates::itemsOf(const Plate &plate) const
{
    const MealPortion &dish = plate.dish;
    const MealDishes::Dish &made = *plate.made;
    const MealItem whole{dish.food, gramsOf(dish, plate.below)};
    if (plate.inside.empty())
        return {whole};
    const double part = whole.grams / MealAmounts::usual(*dish.food);
    if (const FoodTable::Food *food = called(plate)) // "3 pancakes with syrup" aren't three plates of them
        return {{food, dish.amount.isWeighed() ? whole.grams : part * MealAmounts::usual(*food)}};

    const MealItem base = made.base ? MealItem{made.base, made.baseGrams * part} : whole;
    const std::vector<MealItem> own = ownFillings(plate);
    bool saysBasics = false;
    bool isCounted = false;
    for (const MealPortion &filling : plate.inside) {
        saysBasics |= MealDishes::holds(made.basics, *filling.food);
        isCounted |= filling.amount.number.has_value();
    }
    // "Sandwich" is a ham sandwich only while nothing else is said.
    const bool isPlain = m_knows.dishes.isNamed(*dish.food) || dish.isPlain ||
                         (saysBasics && !own.empty()); // "cheese omelette with 3 eggs"
    std::vector<MealItem> result;
    std::vector<MealItem> replaced; // "Greek salad with 80 g of feta" has no other
    for (const MealPortion &filling : plate.inside) {
        const auto ingredient = m_knows.dishes.ingredient(*dish.food, *filling.food);
        if (!isPlain && (ingredient.food || plate.isList) && !isCounted)
            continue;
        const bool isBasic = MealDishes::holds(made.basics, *filling.food);
        const bool isReplaced = ingredient.food && (!isPlain || !made.base);
        if ((plate.isRecipe && isCounted) || (isPlain && isBasic) || (isReplaced && filling.amount.number) ||
            MealDishes::holds(made.fillings, *filling.food)) {
            result.push_back(
                {filling.food, isBasic && !filling.amount.number ? base.grams : gramsOf(filling, dish)});
            if (isReplaced)
                replaced.push_back({ingredient.food, -part * ingredient.grams});
        }
    }
    if (isPlain)
        result.insert(result.end(), own.begin(), own.end());
    if (result.empty()) // "a sandwich with mayonnaise"
        return {whole};
    const bool isAll = plate.isRecipe && isCounted;
    if (!(saysBasics ? isPlain || isAll : isAll && !made.base)) {
        result.insert(result.begin(), isPlain ? base : whole);
        result.insert(result.end(), replaced.begin(), replaced.end());
    }
    return result;
}

// The food that is called so with all that is in it, if nobody said how much of that.
const FoodTable::Food *MealPlates::called(const Plate &plate) const
{
    std::vector<std::string> words = wordsOf(plate.dish);
    for (const MealPortion &filling : plate.inside) {
        const bool counts = plate.made->counts(*filling.food) ||
                            m_knows.dishes.ingredient(*plate.dish.food, *filling.food).food;
        if (filling.amount.number && !filling.amount.isOne() && counts)
            return nullptr;
        const std::vector<std::string> more = wordsOf(filling);
        words.insert(words.end(), more.begin(), more.end());
    }
    const FoodTable::Food *whole = m_reading.called(words);
    return whole && &m_knows.dishes.of(*whole) == plate.made ? whole : nullptr;
}

// The cheese of a cheese omelette, the fruit of a strawberry and banana smoothie.
std::vector<MealItem> MealPlates::ownFillings(const Plate &plate) const
{
    std::vector<MealItem> fillings;
    const std::vector<std::string> words = wordsOf(plate.dish);
    for (auto first = words.begin(); first != words.end(); ++first) {
        for (auto end = words.end(); end != first; --end) {
            const FoodTable::Food *food = m_reading.called({first, end});
            if (food && MealDishes::holds(plate.made->fillings, *food)) {
                fillings.push_back({food, MealAmounts::usual(*food)});
                first = end - 1;
                break;
            }
        }
    }
    return fillings;
}

// "Moules frites sans frites" are mussels, and a burger without its bun weighs less.
void MealPlates::leaveOut(const Plate &plate, std::vector<MealItem> &items) const
{
    for (const MealPortion &missing : plate.missing) {
        const auto own = m_knows.dishes.ingredient(*plate.dish.food, *missing.food);
        std::vector<std::string> rest = wordsOf(plate.dish);
        const std::vector<std::string> words = wordsOf(missing);
        const size_t removed = std::erase_if(rest, [&words](const std::string &word) {
            return std::find(words.begin(), words.end(), word) != words.end();
        });
        const FoodTable::Food *other = removed > 0 && !rest.empty() ? m_reading.called(rest) : nullptr;
        const double part = items.front().grams / MealAmounts::usual(*plate.dish.food);
        if (other && other != plate.dish.food) {
            items.front() = {other, m_knows.amounts.grams(*other, plate.dish.amount)};
        } else if (own.food) {
            items.push_back({own.food, -part * own.grams});
        } else if (plate.dish.food->ingredients.empty() &&
                   (MealDishes::holds(plate.made->basics, *missing.food) ||
                    MealDishes::holds(plate.made->contents, *missing.food))) {
            const double most = std::min(part * gramsOf(missing, MealPortion{plate.dish.food}),
                                         mostOf(*missing.food, items.front()));
            items.push_back({missing.food, -most});
        }
    }
}

QString MealPlates::text(const Plate &plate) const
{
    static const QRegularExpression marks(QStringLiteral("[\"«»“”<>\\\\{}\\[\\]()]"));
    const MealAmount &amount = plate.dish.amount;
    const std::vector<MealWord> &words = m_reading.words();
    const MealPortion &first =
        plate.begin == plate.dish.begin || plate.inside.empty() ? plate.dish : plate.inside.front();
    // A number at the beginning is shown in digits, if there is no other: "2 eggs". "A slice of toast" is
    // toast.
    size_t begin = plate.begin;
    while (begin < first.name && m_reading.said(begin).role() == AmountWords::Number)
        begin += m_reading.said(begin).length;
    const bool hasNumber = (begin > plate.begin || amount.isShare) && !amount.isOne() && !amount.isRough;
    bool isAlone = hasNumber;
    for (size_t i = begin; i < first.end; ++i)
        isAlone &=
            m_reading.said(i).role() != AmountWords::Number && m_reading.said(i).role() != AmountWords::Aside;
    begin = isAlone                                 ? begin
            : hasNumber                             ? plate.begin
            : amount.isOne() || begin > plate.begin ? first.name
                                                    : begin;
    const QString said =
        m_sentence.mid(words[begin].begin, words[plate.end - 1].end - words[begin].begin).remove(marks);
    const QString number = isAlone ? numberText(amount.count(), m_reading.isFrench()) : QString();
    return (number + QLatin1Char(' ') + said).simplified() + asWeighed(plate.dish);
}

// A weight of rice says little as long as nobody says whether it was cooked.
QString MealPlates::asWeighed(const MealPortion &portion) const
{
    if (!portion.food->name.contains(QLatin1String(", cooked")) || !portion.amount.measure ||
        portion.amount.measure->role != AmountWords::Gram || m_reading.says(AmountWords::State))
        return {};
    std::vector<std::string> dry = wordsOf(portion);
    dry.push_back(m_reading.isFrench() ? "sec" : "dry");
    return !m_reading.called(dry) ? QString()
           : m_reading.isFrench() ? QStringLiteral(" (poids cuit)")
                                  : QStringLiteral(" (cooked)");
}
