#include "MealPlates.h"

#include "backend/Foods/SearchText.h"

#include <QRegularExpression>
#include <QSet>
#include <algorithm>
#include <cmath>
#include <numeric>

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

// "Cookies" of "Chocolate Chip Cookies"
QString kindOf(const FoodTable::Food &food)
{
    return food.kind.section(QLatin1Char(' '), -1);
}

} // namespace

MealPlates::MealPlates(const MealKnowledge &knowledge, const MealReading &reading,
                       const std::vector<MealWord> &words, const QString &sentence, bool french)
    : m_knows(knowledge), m_reading(reading), m_words(words), m_sentence(sentence), m_isFrench(french)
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

// What stands between two foods, up to the amount of the second one.
MealPlates::Joint MealPlates::between(size_t end, size_t next) const
{
    Joint joint;
    size_t length = 1;
    for (size_t i = end; i <= next; i += length) {
        // "Sandwich: ham, cheese", but not "soup; then: ham"
        const bool isList = i == end && m_words[i].before == MealWord::Colon;
        joint.mark =
            std::max(joint.mark, isList ? MealWord::Colon : std::min(m_words[i].before, MealWord::Stop));
        length = 1;
        const MealAmount::Phrase *phrase = m_reading.phraseAt(i, &length);
        if (i == next || m_words[i].number || (phrase && phrase->role < AmountWords::Size))
            break;
        if (phrase && phrase->role > AmountWords::Some && phrase->role < AmountWords::Or)
            joint.role = std::max(joint.role, phrase->role);
    }
    return joint;
}

void MealPlates::add(const MealPortion &portion)
{
    Plate plate{portion};
    plate.begin = portion.begin;
    plate.end = portion.end;
    countBasics(plate);
    if (!m_plates.empty()) {
        Plate &last = m_plates.back();
        const Joint joint = between(last.end, portion.name);
        if (joint.role == AmountWords::Without) {
            last.missing.push_back(portion);
            last.end = portion.end;
            return;
        }
        // « Biscuits petit beurre », "a bottle of beer, Budweiser" are one thing.
        const bool isSame = joint.role == AmountWords::Some && joint.mark == MealWord::None &&
                            last.inside.empty() && !(last.dish.amount.isSaid() && portion.amount.isSaid()) &&
                            kindOf(*portion.food) == kindOf(*last.dish.food);
        if (isSame) {
            last.dish.food = portion.food;
            if (portion.amount.isSaid())
                last.dish.amount = portion.amount;
            last.end = portion.end;
            return;
        }
        if (isInside(last, portion, joint)) {
            last.saysAmounts |= portion.amount.number.has_value();
            last.inside.push_back(portion);
            last.end = portion.end;
            takeAmount(last);
            return;
        }
        if (joint.mark == MealWord::None)
            plate.below = last.below && m_knows.amounts.isTopping(*last.dish.food) ? last.below : last.dish;
        takeFillings(plate, joint);
    }
    m_plates.push_back(std::move(plate));
}

// "Pasta salad with tuna, 300 g": so much is the salad, if that is more ordinary.
void MealPlates::takeAmount(Plate &plate) const
{
    MealPortion &filling = plate.inside.back();
    const auto isFar = [&filling](const FoodTable::Food &food) {
        return std::abs(
            std::log(filling.amount.count() * filling.amount.measure->value / MealAmounts::usual(food)));
    };
    if (filling.end > filling.nameEnd && filling.amount.isWeighed() && !plate.dish.amount.isSaid() &&
        isFar(*plate.dish.food) < isFar(*filling.food))
        plate.dish.amount = std::exchange(filling.amount, {});
}

// "3 egg omelette": the eggs are counted.
void MealPlates::countBasics(Plate &plate) const
{
    MealPortion &dish = plate.dish;
    const MealDishes::Dish *made = m_knows.dishes.of(*dish.food);
    if (!made || dish.amount.isOne() || m_isFrench || dish.nameEnd - dish.name < 2 ||
        m_words[dish.nameEnd - 1].isPlural)
        return;
    const FoodTable::Food *basic =
        m_knows.called(m_reading.tellingWords(dish.name, dish.nameEnd - 1), m_isFrench);
    if (basic && MealDishes::holds(made->basics, *basic)) {
        plate.inside = {
            {basic, std::exchange(dish.amount, {}), dish.begin, dish.name, dish.nameEnd - 1, dish.end}};
        plate.isRecipe = true;
    }
}

// "Tofu curry", "cheese and onion pasty" are one dish, and how much was said is of this.
void MealPlates::takeFillings(Plate &plate, Joint joint)
{
    const MealDishes::Dish *made = m_knows.dishes.of(*plate.dish.food);
    if (!made || plate.dish.amount.isSaid())
        return;
    for (auto role = AmountWords::Some; !m_plates.empty(); role = AmountWords::And) {
        const Plate filling = m_plates.back();
        const bool canHold = made->canHold(*filling.dish.food);
        // A "pork pie" is no apple pie, but a pie.
        const bool isKind = !m_isFrench && role == AmountWords::Some && made->canHoldAnything();
        if (joint.role != role || joint.mark != MealWord::None || !filling.inside.empty() ||
            !(canHold || isKind) || plate.dish.amount.isSaid())
            return;
        m_plates.pop_back();
        plate.begin = filling.begin;
        plate.dish.amount = filling.dish.amount;
        if (canHold) {
            plate.inside.insert(plate.inside.begin(), filling.dish);
            plate.inside.front().amount = {};
            plate.isOpen = true;
        }
        joint = m_plates.empty() ? Joint{} : between(m_plates.back().end, filling.dish.name);
    }
}

// Whether it is in the dish before it; else it lies beside it.
bool MealPlates::isInside(Plate &plate, const MealPortion &portion, const Joint &joint) const
{
    const MealDishes::Dish *made = m_knows.dishes.of(*plate.dish.food);
    const bool isBehind = portion.end > portion.nameEnd && !plate.dish.amount.isSaid();
    const bool isCounted = portion.amount.number && !portion.amount.isOne() && !isBehind;
    const bool canHold = made && made->canHold(*portion.food);
    if (joint.mark >= MealWord::Stop)
        plate.isOpen = plate.isRecipe = plate.isList = joint.mark == MealWord::Colon;
    // "Omelette 3 œufs", "wrap thon"
    const bool isNext = joint.role == AmountWords::Some && joint.mark == MealWord::None && canHold;
    plate.isOpen |= isNext || (joint.role != AmountWords::Some && joint.role != AmountWords::And);
    plate.isRecipe |= joint.role == AmountWords::MadeOf;
    if (!plate.isOpen)
        return false;
    // "Salad with tuna, 1 apple"
    if (joint.mark == MealWord::Comma && portion.amount.number && !plate.saysAmounts && !plate.isRecipe)
        return false;
    if (!made && plate.isList)
        return true;
    const bool isOf = joint.role == AmountWords::Of; // "tartare de bœuf", "juice of 2 oranges"
    if ((isOf && !isCounted) ||
        (made && (isOf || joint.role == AmountWords::MadeOf || made->counts(*portion.food) ||
                  (canHold && (!isCounted || plate.isRecipe)))))
        return true;
    // Nachos have their cheese already.
    return !portion.amount.number && m_knows.mentions(*plate.dish.food, *portion.food);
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
    const MealItem whole{dish.food, gramsOf(dish, plate.below)};
    if (plate.inside.empty())
        return {whole};
    const double part = whole.grams / MealAmounts::usual(*dish.food);
    if (const FoodTable::Food *food = called(plate)) // "3 pancakes with syrup" aren't three plates of them
        return {{food, dish.amount.isWeighed() ? whole.grams : part * MealAmounts::usual(*food)}};

    static const MealDishes::Dish unknown;
    const MealDishes::Dish *known = m_knows.dishes.of(*dish.food);
    const MealDishes::Dish &made = known ? *known : unknown;
    const double baseGrams = made.base ? made.baseGrams * part : whole.grams;
    const std::vector<MealItem> own = ownFillings(plate);
    const auto isBasic = [&made](const MealPortion &filling) {
        return MealDishes::holds(made.basics, *filling.food);
    };
    const auto hasNumber = [](const MealPortion &filling) { return filling.amount.number.has_value(); };
    const auto &inside = plate.inside;
    const bool saysBasics = std::any_of(inside.begin(), inside.end(), isBasic);
    const bool isCounted = std::any_of(inside.begin(), inside.end(), hasNumber);
    // "Sandwich" is a ham sandwich only while nothing else is said.
    const bool isPlain = m_knows.dishes.isNamed(*dish.food) ||
                         SearchText::tellingWords(dish.food->name).size() > wordsOf(dish).size() ||
                         (saysBasics && isCounted && !own.empty()); // "cheese omelette with 3 eggs"
    std::vector<MealItem> result;
    for (const MealPortion &filling : inside) {
        if (plate.isRecipe || (isPlain && isBasic(filling)) ||
            MealDishes::holds(made.fillings, *filling.food))
            result.push_back(
                {filling.food, isBasic(filling) && !hasNumber(filling) ? baseGrams : gramsOf(filling, dish)});
    }
    if (isPlain)
        result.insert(result.end(), own.begin(), own.end());
    // "Sunday roast: beef, potatoes and gravy": what weighs as much is what it was made of.
    const auto add = [](double sum, const MealItem &item) { return sum + item.grams; };
    const bool isAll = isCounted || (plate.isList && std::accumulate(result.begin(), result.end(), 0., add) >
                                                         whole.grams / 2);
    if (plate.isRecipe && isAll && (saysBasics || !made.base))
        return result;
    if (!isPlain || !saysBasics)
        result.insert(result.begin(), isPlain && made.base ? MealItem{made.base, baseGrams} : whole);
    return result;
}

// The food that is called so with all that is in it, if nobody said how much of that.
const FoodTable::Food *MealPlates::called(const Plate &plate) const
{
    const MealDishes::Dish *made = m_knows.dishes.of(*plate.dish.food);
    std::vector<std::string> words = wordsOf(plate.dish);
    for (const MealPortion &filling : plate.inside) {
        if (filling.amount.number && !filling.amount.isOne() && made && made->counts(*filling.food))
            return nullptr;
        const std::vector<std::string> more = wordsOf(filling);
        words.insert(words.end(), more.begin(), more.end());
    }
    const FoodTable::Food *whole = m_knows.called(words, m_isFrench);
    const bool isMeant = whole && (whole == plate.dish.food ||
                                   (m_knows.dishes.of(*whole) == made && !m_knows.holdsMore(*whole, words)));
    return isMeant ? whole : nullptr;
}

// The cheese of a cheese omelette, the fruit of a strawberry and banana smoothie.
std::vector<MealItem> MealPlates::ownFillings(const Plate &plate) const
{
    const MealDishes::Dish *made = m_knows.dishes.of(*plate.dish.food);
    std::vector<MealItem> fillings;
    for (const std::string &word : wordsOf(plate.dish)) {
        const FoodTable::Food *food = m_knows.called({word}, m_isFrench);
        if (made && food && MealDishes::holds(made->fillings, *food))
            fillings.push_back({food, MealAmounts::usual(*food)});
    }
    return fillings;
}

// "Moules frites sans frites" are mussels, and a burger without its bun weighs less.
void MealPlates::leaveOut(const Plate &plate, std::vector<MealItem> &items) const
{
    for (const MealPortion &missing : plate.missing) {
        std::vector<std::string> rest = wordsOf(plate.dish);
        const std::vector<std::string> words = wordsOf(missing);
        const auto isMissing = [&words](const std::string &word) {
            return std::find(words.begin(), words.end(), word) != words.end();
        };
        rest.erase(std::remove_if(rest.begin(), rest.end(), isMissing), rest.end());
        const FoodTable::Food *other = rest.empty() || rest.size() == wordsOf(plate.dish).size()
                                           ? nullptr
                                           : m_knows.called(rest, m_isFrench);
        const MealDishes::Dish *made = m_knows.dishes.of(*plate.dish.food);
        if (other) {
            items.front() = {other, m_knows.amounts.grams(*other, plate.dish.amount)};
        } else if (made && made->canHold(*missing.food)) {
            const double part = items.front().grams / MealAmounts::usual(*plate.dish.food);
            const double grams = made->base && MealDishes::holds(made->basics, *missing.food)
                                     ? made->baseGrams
                                     : m_knows.amounts.topping(*missing.food, *plate.dish.food, {})
                                           .value_or(MealAmounts::usual(*missing.food));
            items.push_back({missing.food, -part * grams});
        }
    }
}

QString MealPlates::text(const Plate &plate) const
{
    static const QRegularExpression marks(QStringLiteral("[\"«»“”<>\\\\{}\\[\\]()]"));
    const auto said = [this](size_t first, size_t end) {
        return m_sentence.mid(m_words[first].begin, m_words[end - 1].end - m_words[first].begin);
    };
    // A number of words is shown in digits, if it stands at the beginning.
    const MealPortion &first =
        plate.begin == plate.dish.begin || plate.inside.empty() ? plate.dish : plate.inside.front();
    QString text;
    size_t begin = first.name;
    if (!plate.dish.amount.isOne() && plate.dish.amount.isSaid() && first.begin < first.name) {
        begin = first.begin;
        size_t length = 1;
        const auto isNumber = [&](size_t place) {
            const MealAmount::Phrase *phrase = m_reading.phraseAt(place, &length);
            if (m_words[place].number)
                length = 1;
            return m_words[place].number || (phrase && phrase->role == AmountWords::Number);
        };
        while (begin < first.name && isNumber(begin))
            begin += length;
        if (begin > first.begin)
            text = numberText(plate.dish.amount.count(), m_isFrench) + QLatin1Char(' ');
    }
    return QString(text + said(begin, plate.end)).remove(marks).simplified() + asWeighed(plate.dish);
}

// A weight of rice says little as long as nobody says whether it was cooked.
QString MealPlates::asWeighed(const MealPortion &portion) const
{
    const QString &name = portion.food->name;
    const qsizetype comma = name.indexOf(QLatin1String(", cooked"));
    if (comma < 0 || !portion.amount.measure || portion.amount.measure->role != AmountWords::Gram)
        return {};
    const auto saysState = [](const MealWord &word) {
        static const QSet<QByteArray> states{"cooked", "cuit", "cuite", "raw", "uncooked", "dry",
                                             "dried",  "cru",  "crue",  "sec", "sech"};
        return states.contains(QByteArray::fromStdString(word.text));
    };
    if (std::any_of(m_words.begin(), m_words.end(), saysState))
        return {};
    const auto &foods = m_knows.table.foods();
    const bool swells = std::any_of(foods.begin(), foods.end(), [dry = name.left(comma)](const auto &other) {
        return other.name == dry + QLatin1String(", dry") || other.name == dry + QLatin1String(", dried") ||
               other.name == dry + QLatin1String(", uncooked");
    });
    return !swells ? QString() : m_isFrench ? QStringLiteral(" (poids cuit)") : QStringLiteral(" (cooked)");
}
