#include "MealSentence.h"

#include "backend/Foods/SearchText.h"

#include <QSet>
#include <cmath>

// The foods of a sentence: what they are called, and which belong together.

namespace {

constexpr size_t longestName = 7; // words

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

// The longest name of a food that begins here; answers how many words it has.
size_t MealSentence::takeFood(size_t first)
{
    if (tellingWords(first, first + 1).empty())
        return 0;
    size_t ownLength = 0;
    const Phrase *own = phraseAt(m_knows.phrases, m_words, first, &ownLength);
    const bool isMeasure = own && own->role == AmountWords::Serving && m_amount.number;
    // "1 cup cooked quinoa", "a bowl of chicken soup", but "noix de cajou"
    if (isMeasure && ((first + ownLength < m_words.size() && m_words[first + ownLength].text == "of") ||
                      !m_knows.search.called(tellingWords(first, first + 1), m_isFrench)))
        return 0;
    // « Un demi » is a beer, as long as nothing follows of which it is the half.
    const bool isNumber = own && own->role == AmountWords::Number;
    if (isNumber && m_isFrench && endsFood(first + ownLength))
        own = nullptr;
    size_t end = first + 1;
    while (end < m_words.size() && end < first + longestName && !m_words[end].beginsClause &&
           !m_words[end].number)
        ++end;
    for (; end > first; --end) {
        // "Half and half" is cream, but "half" alone an amount.
        const auto food = own && end - first <= ownLength ? std::nullopt : foodCalled(first, end);
        if (!food)
            continue;
        add(m_knows.table.foods()[*food], first, end);
        return end - first;
    }
    return 0;
}

std::optional<size_t> MealSentence::foodCalled(size_t first, size_t end) const
{
    if (tellingWords(end - 1, end).empty())
        return std::nullopt;
    size_t behindAnd = 0;
    bool hasOn = false;
    for (size_t i = first; i < end; ++i) {
        size_t length = 0;
        const Phrase *phrase = phraseAt(m_knows.phrases, m_words, i, &length);
        const bool joins = phrase && length == 1 && phrase->role == AmountWords::And;
        const bool isOn = m_words[i].text == "on" && m_amount.isOne() && i > first;
        hasOn |= isOn;
        if (phrase && length == 1 && !isOn && phrase->role == AmountWords::With)
            return std::nullopt;
        // "Iced tea without sugar" is called so.
        if (phrase && phrase->role == AmountWords::Without && i == first)
            return std::nullopt;
        if (joins && i + 1 < end) {
            // "And a", "et du": another food begins.
            size_t next = 0;
            const Phrase *behind = phraseAt(m_knows.phrases, m_words, i + 1, &next);
            if (behind && behind->role != AmountWords::Of && behind->role != AmountWords::MadeOf &&
                behind->role != AmountWords::Story)
                return std::nullopt;
            behindAnd = i + 1;
        }
    }
    // "2 eggs and bacon" isn't two plates of eggs and bacon, but "2 ham and cheese sandwiches" are two.
    if (behindAnd && !m_amount.isOne() && end - behindAnd < 2)
        return std::nullopt;
    const std::vector<std::string> words = tellingWords(first, end);
    const auto place = m_knows.search.called(words, m_isFrench);
    if (!place)
        return std::nullopt;
    const FoodTable::Food &food = m_knows.table.foods()[*place];
    const bool isPair = behindAnd && end - behindAnd < 2;
    // "Beans on toast" are a dish, butter on toast isn't.
    const QString names = food.name + QLatin1Char(' ') + food.otherWords;
    if (hasOn && !names.contains(QLatin1String(" on ")))
        return std::nullopt;
    const bool isOther = m_knows.holdsMore(food, words) || (isPair && !isPairOf(food, first, end));
    return isOther ? std::nullopt : place;
}

// "Beans and cheese" are no burrito, "rice and salad" no rice salad, and steak and fries are two foods; but
// macaroni and cheese are one.
bool MealSentence::isPairOf(const FoodTable::Food &food, size_t first, size_t end) const
{
    if (!food.name.contains(QLatin1String(" and ")) ||
        SearchText::tellingWords(food.name).size() > tellingWords(first, end).size())
        return false;
    for (const size_t place : {first, end - 1}) {
        const auto part = m_knows.search.called(tellingWords(place, place + 1), m_isFrench);
        if (part && m_knows.table.foods()[*part].kind == food.kind)
            return false;
    }
    return true;
}

void MealSentence::add(const FoodTable::Food &named, size_t first, size_t end)
{
    MealAmount amount = std::exchange(m_amount, {});
    if (std::exchange(m_isMissing, false))
        return;
    const FoodTable::Food &food = amount.isOne() ? named : counted(named, first, end);
    const std::optional<ToldDish> inside =
        amount.number || amount.measure ? std::nullopt : takeInside(food, first);
    if (inside)
        amount = inside->amount;
    // Who has "pizza" in English has a slice, in French a whole one.
    if (m_isFrench && !amount.number && !amount.measure && food.kind.endsWith(QLatin1String("Pizza")))
        amount.number = 1;
    amount.isSeveral = !amount.number && !amount.measure && isSeveral(first, end);
    double grams = m_knows.amounts.grams(food, amount, m_isTopping ? m_below : nullptr);
    if (!m_isTopping || !m_knows.amounts.isTopping(food))
        m_below = &food;
    const bool isPlausible = grams > 0 && grams <= heaviest;
    if (!isPlausible)
        grams = MealAmounts::usual(food);
    QString text = said(first, end - 1);
    size_t begin = first; // of what the text says
    if (inside) {
        text = inside->items.front().text + QLatin1Char(' ') + text;
    } else if (isPlausible && amount.number && !amount.isOne() && amount.begin) {
        text = numberText(*amount.number, m_isFrench) + QLatin1Char(' ') + said(m_numberEnd, end - 1) +
               asWeighed(food, amount);
        begin = *amount.begin;
    }
    m_lastCount = amount.number.value_or(1);
    // "Un pavé de saumon de 150 g"
    const bool isPortion = amount.measure && !amount.isWeighed() && amount.measure->value == 0;
    m_canTakeAmount = (!amount.measure || isPortion) && m_lastCount >= 1;
    m_isCountless = !amount.measure && !amount.number;
    const MealItem item{&food, grams, text, amount.number && !amount.isOne()};
    std::vector<std::string> words = tellingWords(first, end);
    if (isFilling(food, begin, words, amount)) {
        m_told->items.push_back(item);
        m_told->words.insert(m_told->words.end(), words.begin(), words.end());
        return;
    }
    finish();
    const size_t ownWords = words.size();
    m_told = ToldDish{m_knows.dishes.of(food), amount, std::move(words), ownWords, end, {item}};
    if (inside) {
        const FoodTable::Food &filling = inside->food();
        m_told->items.push_back({&filling, MealAmounts::usual(filling)});
        m_told->words.insert(m_told->words.end(), inside->words.begin(), inside->words.end());
        m_told->isOpen = true;
    }
}

void MealSentence::finish()
{
    if (!m_told)
        return;
    const std::vector<MealItem> counted = m_told->counted(m_knows, m_isFrench);
    m_items.insert(m_items.end(), counted.begin(), counted.end());
    m_told.reset();
}

// "Tofu curry" is one dish: what was said last is in the one that comes now, and how much was meant of this.
std::optional<ToldDish> MealSentence::takeInside(const FoodTable::Food &dish, size_t first)
{
    const MealDishes::Dish *made = m_knows.dishes.of(dish);
    if (!made || !m_told || m_told->items.size() > 1 || m_told->end != first || m_words[first].beginsClause ||
        !made->canHold(m_told->food()))
        return std::nullopt;
    return std::exchange(m_told, std::nullopt);
}

// "3 egg omelette": the eggs are counted.
const FoodTable::Food &MealSentence::counted(const FoodTable::Food &dish, size_t first, size_t end) const
{
    const MealDishes::Dish *made = m_knows.dishes.of(dish);
    if (!made || end - first < 2 || isSeveral(first, end))
        return dish;
    const auto basic = m_knows.search.called(tellingWords(first, end - 1), m_isFrench);
    const FoodTable::Food &food = basic ? m_knows.table.foods()[*basic] : dish;
    return MealDishes::holds(made->basics, food) ? food : dish;
}

// Said in the plural.
bool MealSentence::isSeveral(size_t first, size_t end) const
{
    const MealWord &word = m_words[m_isFrench ? first : end - 1];
    const QChar last = m_sentence[word.end - 1];
    return (last == QLatin1Char('s') || last == QLatin1Char('x')) && word.text.back() != last.toLatin1();
}

// Whether it is in the dish before it; else it lies beside it. first: where its amount or its name begins.
bool MealSentence::isFilling(const FoodTable::Food &food, size_t first, const std::vector<std::string> &words,
                             const MealAmount &amount)
{
    if (!m_told)
        return false;
    const MealDishes::Dish *made = m_told->made;
    // "Omelette 3 œufs", "wrap thon"
    const bool isNext = made && first == m_told->end && !m_words[first].beginsClause && made->canHold(food);
    if (!m_told->isOpen && !isNext)
        return false;
    // "Salad with tuna, 1 apple"
    if (m_words[first].beginsClause && amount.number && !m_told->saysAmounts)
        return false;
    m_told->isOpen = true;
    // "Pain aux céréales et un café": the coffee isn't in the bread.
    const bool isMadeOf = std::exchange(m_told->isMadeOf, false);
    const bool isOf = std::exchange(m_told->isOf, false) && !amount.number; // "tartare de bœuf"
    bool isInside =
        isOf || (made && (isMadeOf || made->counts(food) || (!amount.number && made->canHold(food))));
    if (!isInside && !amount.number) {
        // Nachos have their cheese already.
        std::vector<std::string> all = m_told->words;
        all.insert(all.end(), words.begin(), words.end());
        const auto whole = m_knows.search.called(all, m_isFrench);
        isInside = whole && &m_knows.table.foods()[*whole] == &m_told->food();
    }
    m_told->saysAmounts |= isInside && amount.number;
    if (isInside && m_told->items.size() == 1 && first > m_told->end)
        m_told->joint = said(m_told->end, first - 1);
    return isInside;
}

// A weight of rice says little as long as nobody says whether it was cooked.
QString MealSentence::asWeighed(const FoodTable::Food &food, const MealAmount &amount) const
{
    const qsizetype comma = food.name.indexOf(QLatin1String(", cooked"));
    if (comma < 0 || !amount.measure || amount.measure->role != AmountWords::Gram)
        return {};
    const auto saysState = [](const MealWord &word) {
        static const QSet<QByteArray> states{"cooked", "cuit", "cuite", "raw", "uncooked", "dry",
                                             "dried",  "cru",  "crue",  "sec", "sech"};
        return states.contains(QByteArray::fromStdString(word.text));
    };
    if (std::any_of(m_words.begin(), m_words.end(), saysState))
        return {};
    const QString dry = food.name.left(comma);
    const auto &foods = m_knows.table.foods();
    const bool swells = std::any_of(foods.begin(), foods.end(), [&dry](const FoodTable::Food &other) {
        return other.name == dry + QLatin1String(", dry") || other.name == dry + QLatin1String(", dried") ||
               other.name == dry + QLatin1String(", uncooked");
    });
    return !swells ? QString() : m_isFrench ? QStringLiteral(" (poids cuit)") : QStringLiteral(" (cooked)");
}
