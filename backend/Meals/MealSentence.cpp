#include "MealSentence.h"

#include "backend/Foods/SearchText.h"

#include <QRegularExpression>
#include <cmath>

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
    m_isFrench = french > english;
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
    return std::move(m_items);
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
    if (!m_isAmountBehind || !m_canTakeAmount || !m_amount.number || !m_amount.measure || m_items.empty())
        return;
    MealItem &item = m_items.back();
    item.grams = m_knows.amounts.grams(*item.food, m_amount, nullptr);
    item.text += QLatin1Char(' ') + said(*m_amount.begin, next - 1);
    m_amount = {};
    m_canTakeAmount = false;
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
    case MealPhrases::Some:
    case MealPhrases::Of:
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
            if (behind && behind->role != MealPhrases::Of && behind->role != MealPhrases::Story)
                return std::nullopt;
            behindAnd = i + 1;
        }
    }
    // "2 eggs and bacon" isn't two plates of eggs and bacon, but "2 ham and cheese sandwiches" are two.
    if (behindAnd && !m_amount.isOne() && end - behindAnd < 2)
        return std::nullopt;
    return m_knows.search.called(tellingWords(first, end), m_isFrench);
}

void MealSentence::add(const FoodTable::Food &food, size_t first, size_t end)
{
    const MealAmount amount = std::exchange(m_amount, {});
    if (std::exchange(m_isMissing, false))
        return;
    if (m_isTopping && !amount.number && isPartOfLast(first, end)) {
        m_items.back().text = said(m_lastFirst, end - 1);
        return;
    }
    double grams = m_knows.amounts.grams(food, amount, m_isTopping ? m_below : nullptr);
    const bool isPlausible = grams > 0 && grams <= heaviest;
    if (!isPlausible)
        grams = MealAmounts::usual(food);
    QString text = said(first, end - 1);
    if (isPlausible && amount.number && !amount.isOne() && amount.begin) {
        text = numberText(*amount.number, m_isFrench) + QLatin1Char(' ') + said(m_numberEnd, end - 1);
    }
    m_items.push_back({&food, grams, text});
    m_lastFirst = first;
    m_canTakeAmount = !amount.number;
}

// "Céréales" are a bowl with milk already: "céréales avec du lait" is no more than that.
bool MealSentence::isPartOfLast(size_t first, size_t end) const
{
    std::vector<std::string> words = tellingWords(m_lastFirst, first);
    const std::vector<std::string> more = tellingWords(first, end);
    words.insert(words.end(), more.begin(), more.end());
    const auto whole = m_knows.search.called(words, m_isFrench);
    return whole && &m_knows.table.foods()[*whole] == m_items.back().food;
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
