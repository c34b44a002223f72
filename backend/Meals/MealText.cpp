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

// Whether one of its names of so many words says what comes together: "fish and chips", "beans on toast".
bool isSetMeal(const FoodTable::Food &food, size_t words)
{
    static const QRegularExpression joint(QStringLiteral(" (and|&|on|et|in|en|dans) "));
    const QStringList names = namesOf(food);
    return std::any_of(names.begin(), names.end(), [words](const QString &name) {
        return SearchText::tellingWords(name).size() == words && name.contains(joint);
    });
}

// In this order: "bowl of rice" is no rice bowl.
bool isCalledExactly(const FoodTable::Food &food, const std::vector<std::string> &words, bool hasWith = false)
{
    static const QRegularExpression with(QStringLiteral(" (with|avec) "));
    const QStringList names = namesOf(food);
    return std::any_of(names.begin(), names.end(), [&](const QString &name) {
        return SearchText::tellingWords(name) == words && (!hasWith || name.contains(with));
    });
}

} // namespace

MealText::MealText(const MealKnowledge &knowledge, const std::vector<MealWord> &words, bool french,
                   bool british)
    : m_knows(knowledge), m_words(words), m_isFrench(french), m_isBritish(british), m_names(words.size())
{
    for (size_t first = 0; first < words.size(); ++first)
        m_said.push_back(longestPhrase(first));
    std::vector<bool> isMeant;
    for (const MealWord &word : words)
        isMeant.push_back(SearchText::isFiller(word.text) || word.text.back() == '\'' ||
                          knowledge.search.isMeant(word.text));
    for (size_t first = words.size(); first-- > 0;) {
        for (size_t end = first + 1; end <= std::min(words.size(), first + longestName); ++end) {
            m_names[first].push_back(isMeant[end - 1] ? named(first, end) : Named{});
            if (isParted(end) || !isMeant[end - 1])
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
    if (!longest.phrase && !m_knows.search.isKnown(m_words[first].text))
        longest.phrase = m_knows.search.amountWords().meant(m_words[first].text, m_isFrench);
    return longest;
}

// What these words are called, if they are a food.
MealText::Named MealText::named(size_t first, size_t end) const
{
    // "For" of "for the baby" is no food either.
    const MealAmount::Phrase *phrase =
        m_said[first].length == end - first ? said(first).phrase
        : end == first + 1 ? m_knows.search.amountWords().find(m_words[first].text, m_isFrench)
                           : nullptr;
    const AmountWords::Role own = phrase ? phrase->role : AmountWords::Other;
    const bool isAmount = own == AmountWords::Number || own == AmountWords::Serving;
    const bool isSelfless = own == AmountWords::Never; // "a glass of red"
    if ((own != AmountWords::Other && !isAmount && !isSelfless) || m_words[end - 1].number ||
        (end == first + 1 && std::isdigit(static_cast<unsigned char>(m_words[first].text[0]))) ||
        said(first).role() == AmountWords::Without || said(first).role() == AmountWords::Some ||
        (end > first + 1 && said(end - 1).role() == AmountWords::Without) ||
        (!m_isFrench && said(end - 1).role() == AmountWords::Some) || // "from the"
        tellingWords(first, first + 1).empty() || tellingWords(end - 1, end).empty())
        return {};
    std::vector<std::string> words = tellingWords(first, end);
    auto called = m_knows.search.called(words, m_isFrench);
    size_t joint = first;
    while (joint < end && said(joint).role() != AmountWords::And && said(joint).role() != AmountWords::With)
        ++joint;
    if (!called && words.size() > 2 && joint == end) { // « pizza surgelée 4 fromages »
        words = tellingWords(first, end, true);
        called = m_knows.search.called(words, m_isFrench);
    }
    // "A bowl of rice" is no donburi, though this is called a rice bowl.
    const size_t measureEnd = first + m_said[first].length;
    const bool isMeasured = said(first).role() == AmountWords::Serving && measureEnd < end &&
                            said(measureEnd).role() == AmountWords::Of;
    const bool tellsNothing =
        isAmount || isSelfless || isMeasured ||
        (end == first + 1 && (m_knows.search.changesNothing(m_words[first].text) ||
                              m_knows.search.amountWords().is(m_words[first].text, AmountWords::Serving)));
    if (!called || (tellsNothing && !called->saysAll()) || // "decaf" does
        (isMeasured && !isCalledExactly(m_knows.table.foods()[called->food], words)))
        return {};
    // "New" is no clam chowder from New England, in French.
    constexpr float leastSaid = 0.4f;
    if (words.size() == 1 && called->foreign > 0 && called->said < leastSaid)
        return {};
    const FoodTable::Food &food = m_knows.table.foods()[called->food];
    // "1 l of milk" is no milk of 1 %.
    if (m_words[first].number && food.name.contains(QLatin1Char('%')))
        return {};
    // "Turkey for dinner" isn't a turkey dinner.
    const auto isFor = [](const MealWord &word) { return word.text == "for"; };
    if (std::any_of(m_words.begin() + ptrdiff_t(first), m_words.begin() + ptrdiff_t(end), isFor))
        return {};
    Named result{&food, aFood + restOfName * double(std::max(0.f, 1 - called->said)) +
                            (called->isEveryday ? 0 : doubtfulName) +
                            (called->saysWhatItIs ? 0 : doubtfulName * double(words.size())) +
                            otherLanguage * called->foreign + (isAmount || isSelfless ? amountAsName : 0)};
    result.isSelfless = isSelfless;
    result.isClear = called->saysWhatItIs && !isSelfless;
    // "Cold cuts", of which each word alone is talk
    bool isTalk = words.size() > 1 && called->saysAll() && called->saysWhatItIs;
    for (size_t i = first; i < end; ++i)
        isTalk &= said(i).role() == AmountWords::Other ? m_knows.search.changesNothing(m_words[i].text)
                                                       : said(i).role() >= AmountWords::Never;
    if (isTalk)
        result.cost = 0;
    result.isPlain = !called->saysAll();
    if (joint < end) {
        const bool isWith = said(joint).role() == AmountWords::With;
        const bool isBeside = isWith && m_words[joint].text != "on";
        const bool isName = isBeside ? isCalledExactly(food, words, true) : isSetMeal(food, words.size());
        const bool isAll =
            isName && isBeside && isParted(end) &&
            (isParted(first) || said(first - 1).role() <= AmountWords::Serving); // nothing else was said
        result.cost += isAll                            ? 0
                       : !called->isEveryday || !isName ? joinedFoods
                       : isBeside                       ? joinedFoods / 2
                                                        : 0;
        result.isPair =
            isWith || (joint + 2 == end && m_names[joint + 1].front().isClear); // not "ben and jerrys"
    }
    return result;
}

bool MealText::beginsFood(size_t place) const
{
    return place < m_names.size() && std::any_of(m_names[place].begin(), m_names[place].end(),
                                                 [](const Named &named) { return named.isClear; });
}

std::vector<std::string> MealText::tellingWords(size_t first, size_t end, bool withoutTalk) const
{
    std::vector<std::string> result;
    for (size_t i = first; i < end; ++i) {
        const std::string &text = m_words[i].text;
        const bool isTalk = withoutTalk && i > first && i + 1 < end && said(i).role() == AmountWords::Story;
        if (!isTalk && !SearchText::isFiller(text) && std::isalnum(static_cast<unsigned char>(text.back())))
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

bool MealText::says(AmountWords::Role role) const
{
    return std::any_of(m_said.begin(), m_said.end(),
                       [role](const Said &said) { return said.role() == role; });
}
