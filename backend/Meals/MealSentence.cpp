#include "MealSentence.h"

#include "backend/Foods/SearchText.h"

#include <QRegularExpression>
#include <cmath>
#include <functional>

namespace {

constexpr size_t longestName = 7;   // words
constexpr double heaviest = 10'000; // grams; whoever says more has mistyped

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

MealSentence::MealSentence(const MealKnowledge &knowledge, const QString &sentence)
    : m_knows(knowledge), m_sentence(sentence), m_words(MealWord::of(sentence))
{
    int english = 0;
    int french = 0;
    size_t length = 1;
    for (size_t i = 0; i < m_words.size(); i += length) {
        length = 1;
        if (const Phrase *phrase = m_knows.phrases.at(m_words, i, &length)) {
            english += phrase->isEnglish;
            french += phrase->isFrench;
        }
    }
    m_isFrench = french == english ? namesAreFrench() : french > english;
}

// "Riz 80 g": nothing but the foods tells the language.
bool MealSentence::namesAreFrench() const
{
    int french = 0;
    for (const MealWord &word : m_words) {
        const auto food = word.text.empty() ? std::nullopt : m_knows.search.called({word.text});
        if (!food)
            continue;
        const auto isIn = [&word](const QString &names) {
            const std::vector<std::string> words = SearchText::words(names);
            return std::find(words.begin(), words.end(), word.text) != words.end();
        };
        const FoodTable::Food &found = m_knows.table.foods()[*food];
        french += isIn(found.frenchNames.join(QLatin1Char(' '))) - isIn(found.name + found.otherWords);
    }
    return french > 0;
}

std::vector<MealItem> MealSentence::items()
{
    for (size_t i = 0; i < m_words.size();) {
        if (m_words[i].beginsClause)
            beginClause(i);
        if (const size_t length = takeFood(i)) {
            i += length;
            continue;
        }
        size_t length = 1;
        if (m_words[i].number)
            count(*m_words[i].number, i);
        else if (const Phrase *phrase = m_knows.phrases.at(m_words, i, &length))
            take(*phrase, i + length - 1);
        i += length;
        attachBehind(i);
    }
    finishDish();
    return std::move(m_items);
}

// A weight of rice says little as long as nobody says whether it was cooked.
QString MealSentence::asWeighed(const FoodTable::Food &food, const MealAmount &amount) const
{
    const qsizetype comma = food.name.indexOf(QLatin1String(", cooked"));
    if (comma < 0 || !amount.measure || amount.measure->role != MealPhrases::Gram)
        return {};
    for (const char *state : {"cook", "cuit"}) {
        if (m_sentence.contains(QLatin1String(state), Qt::CaseInsensitive))
            return {};
    }
    const QString dry = food.name.left(comma);
    const auto &foods = m_knows.table.foods();
    const bool swells = std::any_of(foods.begin(), foods.end(), [&dry](const FoodTable::Food &other) {
        return other.name == dry + QLatin1String(", dry") || other.name == dry + QLatin1String(", dried") ||
               other.name == dry + QLatin1String(", uncooked");
    });
    return !swells ? QString() : m_isFrench ? QStringLiteral(" (poids cuit)") : QStringLiteral(" (cooked)");
}

// "Rice 200 g, chicken 150 g": the amounts stand behind.
void MealSentence::beginClause(size_t first)
{
    m_amount = {};
    m_below = nullptr;
    m_isTopping = m_isMissing = false;
    size_t last = first;
    while (last + 1 < m_words.size() && !m_words[last + 1].beginsClause)
        ++last;
    size_t length = 0;
    const Phrase *unit =
        last > first && m_words[last - 1].number ? m_knows.phrases.at(m_words, last, &length) : nullptr;
    m_isAmountBehind = unit && !m_words[first].number &&
                       (unit->role == MealPhrases::Gram || unit->role == MealPhrases::Millilitre ||
                        unit->role == MealPhrases::Serving);
    m_canTakeAmount = false;
}

void MealSentence::attachBehind(size_t next)
{
    if (!m_canTakeAmount || !m_amount.number || !m_amount.measure || m_items.empty() ||
        !(m_isAmountBehind || (m_amount.isWeighed() && endsFood(next))))
        return;
    MealItem &item = m_items.back();
    item.isCounted = true;
    item.grams = m_lastCount * m_knows.amounts.grams(*item.food, m_amount, nullptr);
    item.text += QLatin1Char(' ') + said(*m_amount.begin, next - 1) + asWeighed(*item.food, m_amount);
    if (m_dish && m_dish->place + 1 == m_items.size()) {
        m_dish->amount = m_amount;
        m_dish->end = next;
    }
    m_amount = {};
    m_canTakeAmount = false;
}

// "Chicken 200 g with rice", but not "chicken, 200 g rice".
bool MealSentence::endsFood(size_t next) const
{
    if (next >= m_words.size() || m_words[next].beginsClause)
        return true;
    size_t length = 0;
    const Phrase *phrase = m_knows.phrases.at(m_words, next, &length);
    return phrase && (phrase->role == MealPhrases::With || phrase->role == MealPhrases::MadeOf ||
                      phrase->role == MealPhrases::And);
}

void MealSentence::count(double number, size_t last)
{
    if (m_isBetween && m_amount.number)
        m_amount.number = (*m_amount.number + number) / 2;
    else if (!m_amount.number)
        m_amount.number = number;
    else if (number < 1 && *m_amount.number >= 1)
        *m_amount.number += number;
    else
        *m_amount.number *= number;
    m_isBetween = false;
    // What a can holds counts, not the can: "2 cans of 33 cl".
    if (m_amount.measure && !m_amount.isWeighed())
        m_amount.measure = nullptr;
    m_numberEnd = last + 1;
    if (!m_amount.begin)
        m_amount.begin = last;
}

void MealSentence::take(const Phrase &phrase, size_t last)
{
    switch (phrase.role) {
    case MealPhrases::Number:
        return count(phrase.value, last);
    case MealPhrases::Gram:
    case MealPhrases::Millilitre:
        if (m_amount.number) // else it is a letter
            m_amount.measure = &phrase;
        return;
    case MealPhrases::Serving:
        if (!m_amount.isWeighed())
            m_amount.measure = &phrase;
        return;
    case MealPhrases::Size:
        m_amount.size = &phrase;
        return;
    case MealPhrases::With:
    case MealPhrases::MadeOf:
        if (m_dish) {
            m_dish->isOpen = true;
            m_dish->isMadeOf = phrase.role == MealPhrases::MadeOf;
        }
        m_isTopping = !m_items.empty();
        m_below = m_items.empty() ? nullptr : m_below ? m_below : m_items.back().food;
        [[fallthrough]];
    case MealPhrases::And:
        m_amount = {};
        m_isMissing = m_canTakeAmount = false;
        return;
    case MealPhrases::Without:
        m_isMissing = true;
        return;
    case MealPhrases::Or:
        m_isBetween = m_amount.number.has_value();
        return;
    case MealPhrases::Of: // "juice of 2 oranges"
        if (m_dish && m_dish->end == last)
            m_dish->isOpen = m_dish->isMadeOf = true;
        return;
    case MealPhrases::Some:
    case MealPhrases::Story:
        return;
    }
}

// The longest name of a food that begins here; answers how many words it has.
size_t MealSentence::takeFood(size_t first)
{
    if (tellingWords(first, first + 1).empty())
        return 0;
    size_t ownLength = 0;
    const Phrase *own = m_knows.phrases.at(m_words, first, &ownLength);
    if (own && own->role == MealPhrases::Serving && m_amount.number)
        return 0; // "1 cup cooked quinoa"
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
    for (size_t i = first; i < end; ++i) {
        size_t length = 0;
        const Phrase *phrase = m_knows.phrases.at(m_words, i, &length);
        const bool joins = phrase && length == 1 && phrase->role == MealPhrases::And;
        if (phrase && length == 1 &&
            (phrase->role == MealPhrases::With || phrase->role == MealPhrases::Without))
            return std::nullopt;
        if (joins && i + 1 < end) {
            // "And a", "et du": another food begins.
            size_t next = 0;
            const Phrase *behind = m_knows.phrases.at(m_words, i + 1, &next);
            if (behind && behind->role != MealPhrases::Of && behind->role != MealPhrases::MadeOf &&
                behind->role != MealPhrases::Story)
                return std::nullopt;
            behindAnd = i + 1;
        }
    }
    // "2 eggs and bacon" isn't two plates of eggs and bacon, but "2 ham and cheese sandwiches" are two.
    if (behindAnd && !m_amount.isOne() && end - behindAnd < 2)
        return std::nullopt;
    const auto food = m_knows.search.called(tellingWords(first, end), m_isFrench);
    const bool isPair = behindAnd && end - behindAnd < 2;
    return food && isPair && !isPairOf(m_knows.table.foods()[*food], first, end) ? std::nullopt : food;
}

// "Beans and cheese" are no burrito, "rice and salad" no rice salad, but macaroni and cheese are a dish.
bool MealSentence::isPairOf(const FoodTable::Food &food, size_t first, size_t end) const
{
    const QLatin1String with(" with ");
    return (food.name.contains(QLatin1String(" and ")) || (!m_isTopping && food.name.contains(with))) &&
           SearchText::tellingWords(food.name).size() <= tellingWords(first, end).size();
}

void MealSentence::add(const FoodTable::Food &named, size_t first, size_t end)
{
    MealAmount amount = std::exchange(m_amount, {});
    if (std::exchange(m_isMissing, false))
        return;
    const FoodTable::Food &food = amount.isOne() ? named : counted(named, first, end);
    amount.isSeveral = !amount.number && !amount.measure && isSeveral(first, end);
    double grams = m_knows.amounts.grams(food, amount, m_isTopping ? m_below : nullptr);
    const bool isPlausible = grams > 0 && grams <= heaviest;
    if (!isPlausible)
        grams = MealAmounts::usual(food);
    QString text = said(first, end - 1);
    size_t begin = first; // of what the text says
    if (isPlausible && amount.number && !amount.isOne() && amount.begin) {
        text = numberText(*amount.number, m_isFrench) + QLatin1Char(' ') + said(m_numberEnd, end - 1) +
               asWeighed(food, amount);
        begin = *amount.begin;
    }
    std::vector<std::string> words = tellingWords(first, end);
    const bool isFilling = this->isFilling(food, begin, end, amount);
    if (!isFilling)
        finishDish();
    m_items.push_back({&food, grams, text, amount.number && !amount.isOne()});
    m_lastCount = amount.number.value_or(1);
    m_canTakeAmount = !amount.measure && m_lastCount >= 1;
    if (isFilling) {
        m_dish->words.insert(m_dish->words.end(), words.begin(), words.end());
    } else {
        const size_t ownWords = words.size();
        m_dish = Dish{m_knows.dishes.of(food), m_items.size() - 1, amount, std::move(words), ownWords, end};
    }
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

// Whether it is in the dish before it; else it lies beside it.
bool MealSentence::isFilling(const FoodTable::Food &food, size_t first, size_t end, const MealAmount &amount)
{
    if (!m_dish)
        return false;
    const MealDishes::Dish *made = m_dish->made;
    const bool isBasic = made && MealDishes::holds(made->basics, food);
    const bool isOpen = m_dish->isOpen || (isBasic && first == m_dish->end); // "omelette 3 œufs"
    if (!isOpen)
        return false;
    // "Pain aux céréales et un café": the coffee isn't in the bread.
    const bool isMadeOf = std::exchange(m_dish->isMadeOf, false);
    bool isInside = made && (isMadeOf || isBasic || MealDishes::holds(made->fillings, food) ||
                             (!amount.number && MealDishes::holds(made->contents, food)));
    if (!isInside && !amount.number) {
        // Nachos have their cheese already.
        std::vector<std::string> words = m_dish->words;
        const std::vector<std::string> more = tellingWords(first, end);
        words.insert(words.end(), more.begin(), more.end());
        const auto whole = m_knows.search.called(words, m_isFrench);
        isInside = whole && &m_knows.table.foods()[*whole] == m_items[m_dish->place].food;
    }
    if (isInside && m_items.size() == m_dish->place + 1 && first > m_dish->end)
        m_dish->joint = said(m_dish->end, first - 1);
    return isInside;
}

// All that was said about a dish is known: it is counted once.
void MealSentence::finishDish()
{
    const std::optional<Dish> dish = std::exchange(m_dish, std::nullopt);
    if (!dish || m_items.size() == dish->place + 1)
        return;
    static const MealDishes::Dish unknown;
    const MealDishes::Dish &made = dish->made ? *dish->made : unknown;
    MealItem whole = m_items[dish->place];
    std::vector<MealItem> fillings(m_items.begin() + std::ptrdiff_t(dish->place) + 1, m_items.end());
    m_items.resize(dish->place);

    QStringList texts;
    for (MealItem &filling : fillings)
        texts.append(std::exchange(filling.text, {}));
    const QString last = texts.takeLast();
    const QString others = texts.join(QStringLiteral(", "));
    const QString joined = m_isFrench ? QStringLiteral("et") : QStringLiteral("and");
    whole.text = QStringList{whole.text, dish->joint, others, others.isEmpty() ? others : joined, last}
                     .join(QLatin1Char(' '))
                     .simplified();

    const auto isBasic = [&made](const MealItem &item) { return MealDishes::holds(made.basics, *item.food); };
    const auto isExtra = [&made](const MealItem &item) {
        return MealDishes::holds(made.fillings, *item.food);
    };
    const bool isMeasured = std::any_of(fillings.begin(), fillings.end(), [&](const MealItem &filling) {
        return filling.isCounted && (isBasic(filling) || isExtra(filling));
    });
    // "Sandwich with ham and cheese" has a name.
    if (const auto named = isMeasured ? std::nullopt : m_knows.search.called(dish->words, m_isFrench)) {
        const FoodTable::Food &food = m_knows.table.foods()[*named];
        const QString name = food.name.section(QLatin1Char(','), 0, 0);
        const bool saysMore = SearchText::tellingWords(name).size() > dish->words.size();
        if (&food == whole.food || (m_knows.dishes.of(food) == dish->made && !saysMore)) {
            m_items.push_back({&food, m_knows.amounts.grams(food, dish->amount), whole.text});
            return;
        }
    }
    // "Sandwich" is a ham sandwich only while nothing else is said.
    const bool isPlain = m_knows.dishes.isNamed(*whole.food) ||
                         SearchText::tellingWords(whole.food->name).size() > dish->ownWords;
    const double part = whole.grams / MealAmounts::usual(*whole.food);
    const double baseGrams = made.base ? made.baseGrams * part : whole.grams;
    if (isPlain && std::any_of(fillings.begin(), fillings.end(), isBasic)) {
        // "Pancakes made with 2 eggs and 100 g flour" are these.
        for (MealItem &filling : fillings) {
            if (isBasic(filling) && !filling.isCounted)
                filling.grams = baseGrams;
        }
        fillings.front().text = whole.text;
    } else {
        if (isPlain && made.base) {
            whole.food = made.base;
            whole.grams = baseGrams;
        }
        m_items.push_back(whole);
        fillings.erase(std::remove_if(fillings.begin(), fillings.end(), std::not_fn(isExtra)),
                       fillings.end());
    }
    m_items.insert(m_items.end(), fillings.begin(), fillings.end());
}

std::vector<std::string> MealSentence::tellingWords(size_t first, size_t end) const
{
    std::vector<std::string> result;
    for (size_t i = first; i < end; ++i) {
        const std::string &text = m_words[i].text;
        if (!m_words[i].number && !SearchText::isFiller(text) && text.back() != '\'')
            result.push_back(text);
    }
    return result;
}

QString MealSentence::said(size_t first, size_t last) const
{
    static const QRegularExpression marks(QStringLiteral("[\"«»“”<>\\\\{}\\[\\]()]"));
    return m_sentence.mid(m_words[first].begin, m_words[last].end - m_words[first].begin)
        .remove(marks)
        .simplified();
}
