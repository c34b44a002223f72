#include "MealText.h"

#include "backend/Foods/SearchText.h"

#include <QRegularExpression>
#include <algorithm>

namespace {

constexpr size_t longestName = 7; // words
constexpr size_t longestPhraseLength = 5;
constexpr double aFood = 0.6;
constexpr double restOfName = 0.6;   // "green" of "green salad" wasn't said
constexpr double doubtfulName = 0.5; // of a rare food, or "chia" for chia seeds
constexpr double otherLanguage = 1;
constexpr double amountAsName =
    0.8; // « un demi » is a beer, unless something follows of which it is the half

QStringList namesOf(const FoodTable::Food &food)
{
    return QStringList{food.name.section(QLatin1Char(','), 0, 0)} + food.frenchNames +
           food.otherWords.split(QStringLiteral(", "));
}

// In this order: "bowl of rice" is no rice bowl.
bool isCalledExactly(const FoodTable::Food &food, const std::vector<std::string> &words)
{
    const QStringList names = namesOf(food);
    return std::any_of(names.begin(), names.end(),
                       [&](const QString &name) { return SearchText::tellingWords(name) == words; });
}

// Whether one of its names of so many words says what comes together: "fish and chips", "beans on toast".
bool isSetMeal(const FoodTable::Food &food, size_t words)
{
    static const QRegularExpression joint(QStringLiteral(" (and|&|on|et|in|en|dans) "));
    const QStringList names = namesOf(food);
    return std::any_of(names.begin(), names.end(), [words](const QString &name) {
        return SearchText::tellingWords(name).size() == words && name.contains(joint);
    });
}

} // namespace

MealText::MealText(const MealKnowledge &knowledge, const std::vector<MealWord> &words, bool french,
                   bool british)
    : m_knows(knowledge), m_words(words), m_isFrench(french), m_isBritish(british), m_names(words.size())
{
    for (size_t first = 0; first < words.size(); ++first)
        m_said.push_back(longestPhrase(first));
    for (size_t first = words.size(); first-- > 0;) {
        for (size_t end = first + 1; end <= std::min(words.size(), first + longestName); ++end) {
            m_names[first].push_back(named(first, end));
            if (isParted(end))
                break;
        }
    }
}

MealText::Said MealText::longestPhrase(size_t first) const
{
    static const MealAmount::Phrase digits{AmountWords::Number};
    if (m_words[first].number)
        return {&digits};
    Said longest;
    std::string key;
    bool hasAccent = false;
    for (size_t end = first + 1; end <= std::min(m_words.size(), first + longestPhraseLength); ++end) {
        key += (key.empty() ? "" : " ") + m_words[end - 1].text;
        hasAccent |= m_words[end - 1].hasAccent;
        const MealAmount::Phrase *found = m_knows.search.amountWords().find(key, m_isFrench);
        // "Thé" isn't the article, and "maïs" no "mais"; nor is « soupe » « soupé ».
        const bool isSpelled = found && (found->hasAccent ? hasAccent || found->role != AmountWords::Story ||
                                                                !m_knows.search.isKnown(key)
                                                          : !hasAccent);
        if (isSpelled)
            longest = {found, end - first};
        if (isParted(end))
            break;
    }
    return longest;
}

// What these words are called, if they are a food.
MealText::Named MealText::named(size_t first, size_t end) const
{
    const AmountWords::Role begins = said(first).role();
    const size_t next = first + said(first).length;
    const AmountWords::Role own = next == end ? begins : AmountWords::Other;
    const bool isAmount = own == AmountWords::Number || own == AmountWords::Serving;
    const bool isSelfless = own == AmountWords::Never; // "a glass of red"
    if ((own != AmountWords::Other && !isAmount && !isSelfless) || begins == AmountWords::Without ||
        said(end - 1).role() == AmountWords::Without || begins == AmountWords::Some ||
        (!m_isFrench && said(end - 1).role() == AmountWords::Some) || m_words[end - 1].number || // "from the"
        tellingWords(first, first + 1).empty() || tellingWords(end - 1, end).empty())
        return {};
    const std::vector<std::string> words = tellingWords(first, end);
    const auto called = m_knows.search.called(words, m_isFrench);
    // "A bowl of rice" is no donburi, though this is called a rice bowl.
    const bool isMeasured =
        begins == AmountWords::Serving && next < end && said(next).role() == AmountWords::Of;
    const std::string &word = m_words[first].text;
    const bool tellsNothing =
        isAmount || isSelfless ||
        (end == first + 1 && (m_knows.search.changesNothing(word) ||
                              m_knows.search.amountWords().is(word, AmountWords::Serving)));
    if (!called || (tellsNothing && !called->saysAll()) || // "decaf" does
        (isMeasured && !isCalledExactly(m_knows.table.foods()[called->food], words)))
        return {};
    const FoodTable::Food &food = m_knows.table.foods()[called->food];
    if (m_words[first].number && food.name.contains(QLatin1Char('%'))) // "1 l of milk" is no milk of 1 %
        return {};
    Named result{&food, aFood + restOfName * double(std::max(0.f, 1 - called->said)) +
                            (called->isEveryday ? 0 : doubtfulName) +
                            (called->saysWhatItIs ? 0 : doubtfulName * double(words.size())) +
                            otherLanguage * called->foreign + (isAmount || isSelfless ? amountAsName : 0)};
    result.isSelfless = isSelfless;
    result.isClear = called->saysWhatItIs && !isSelfless;
    result.isPlain = !called->saysAll();
    // "Cold cuts", of which each word alone is talk
    bool isTalk = words.size() > 1 && called->saysAll() && called->saysWhatItIs;
    bool isJoined = false;
    bool isBeside = false;
    for (size_t i = first; i < end; ++i) {
        const AmountWords::Role role = said(i).role();
        if (role == AmountWords::Gram ||
            (isJoined && m_words[i].number)) // "chicken 80 g rice", "ham and 2 eggs"
            return {};
        isBeside |= role == AmountWords::With && m_words[i].text != "on";
        isTalk &= role == AmountWords::Other ? m_knows.search.changesNothing(m_words[i].text)
                                             : role >= AmountWords::Never;
        isJoined |= role == AmountWords::And || role == AmountWords::With;
        // Not "half a peanut butter and jelly sandwich"
        result.isPair |= role == AmountWords::With || (role == AmountWords::And && i + 2 == end);
    }
    if (isTalk)
        result.cost = 0;
    if (isJoined) // "fish and chips", but "rice with salad" is rather two
        result.cost += !isSetMeal(food, words.size()) ? joinedFoods : isBeside ? joinedFoods / 2 : 0;
    return result;
}

bool MealText::beginsFood(size_t place) const
{
    return place < m_names.size() && std::any_of(m_names[place].begin(), m_names[place].end(),
                                                 [](const Named &named) { return named.isClear; });
}

std::vector<std::string> MealText::tellingWords(size_t first, size_t end) const
{
    std::vector<std::string> result;
    for (size_t i = first; i < end; ++i) {
        const std::string &text = m_words[i].text;
        if (!SearchText::isFiller(text) && std::isalnum(static_cast<unsigned char>(text.back())))
            result.push_back(m_isFrench ? text : SearchText::inEnglish(text));
    }
    if (m_isBritish && result.size() == 1)
        result.front() = SearchText::inBritain(result.front());
    return result;
}

const FoodTable::Food *MealText::called(const std::vector<std::string> &words) const
{
    const auto found = m_knows.search.called(words, m_isFrench);
    return found && found->isEveryday && found->saysWhatItIs ? &m_knows.table.foods()[found->food] : nullptr;
}

double MealText::soaks(size_t begin, size_t end) const
{
    double times = 0;
    for (size_t at = begin; at < end || !isParted(at); ++at) {
        if (said(at).role() == AmountWords::State)
            times = std::max(times, said(at).phrase->value);
    }
    return times;
}
