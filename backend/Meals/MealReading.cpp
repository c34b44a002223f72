#include "MealReading.h"

#include "backend/Foods/SearchText.h"

#include <algorithm>

namespace {

constexpr size_t longestName = 7; // words
constexpr size_t longestPhrase = 5;

// What makes a reading worse, measured in foods.
constexpr double aFood = 0.6;
constexpr double restOfName = 0.6; // "green" of "green salad" wasn't said
constexpr double rareFood = 0.6;
constexpr double vagueName = 0.4;     // "chia", of chia seeds: only where a food must stand
constexpr double otherContents = 1.5; // nor was the mozzarella of this tomato sandwich
constexpr double otherLanguage = 1;
constexpr double joinedFoods = 2;         // "rice and salad", as the name of a rice salad
constexpr double smallAmountOfBoth = 0.7; // "2 tbsp of hummus and carrot sticks"
constexpr double numberInName = 0.3;      // "4 cheese pizza"
constexpr double amountBehind = 0.1;      // "rice 200 g"
constexpr double talk = 0.02;
constexpr double adjective = 0.05; // that says nothing about the food
constexpr double unknownWord = 1;
constexpr double foreignWord = 1.5; // "with", in French
constexpr double measure = 0.03;    // « purée de pommes », rather than a purée of apples
constexpr double numberAsName =
    1.4; // « un demi » is a beer, as long as nothing follows of which it is the half
constexpr double measureAsName = 2.3;
constexpr double lostMeasure = 1.5;
constexpr double lostNumber = 1.5;
constexpr double lostForeignFood = 2;
constexpr double lostFood = 3;

// Whether one of its names of so many words says what comes together: "fish and chips", "beans on toast".
bool isSetMeal(const FoodTable::Food &food, size_t words)
{
    static const QStringList joints{QStringLiteral(" and "), QStringLiteral(" & "), QStringLiteral(" on "),
                                    QStringLiteral(" et ")};
    const QStringList names = QStringList{food.name.section(QLatin1Char(','), 0, 0)} + food.frenchNames +
                              food.otherWords.split(QStringLiteral(", "));
    return std::any_of(names.begin(), names.end(), [words](const QString &name) {
        return SearchText::tellingWords(name).size() == words &&
               std::any_of(joints.begin(), joints.end(),
                           [&name](const QString &joint) { return name.contains(joint); });
    });
}

} // namespace

MealReading::MealReading(const MealKnowledge &knowledge, const std::vector<MealWord> &words, bool french,
                         bool british)
    : m_knows(knowledge), m_words(words), m_isFrench(french), m_isBritish(british), m_names(words.size()),
      m_best(words.size() + 1)
{
    for (size_t first = 0; first < words.size(); ++first) {
        for (size_t end = first + 1; end <= words.size() && end - first <= longestName; ++end) {
            if (end > first + 1 && words[end - 1].before != MealWord::None)
                break;
            m_names[first].push_back(named(first, end));
        }
    }
    m_best.front().cost = 0;
    for (size_t first = 0; first < words.size(); ++first) {
        skip(first);
        readPortions(first);
    }
    for (size_t end = words.size(); end > 0; end = m_best[end].from) {
        if (m_best[end].portion)
            m_portions.push_back(*m_best[end].portion);
    }
    std::reverse(m_portions.begin(), m_portions.end());
}

void MealReading::take(size_t from, size_t end, double cost, const std::optional<MealPortion> &portion)
{
    cost += m_best[from].cost;
    if (cost < m_best[end].cost)
        m_best[end] = {cost, from, portion};
}

void MealReading::skip(size_t first)
{
    take(first, first + 1, costOfSkipping(first));
    size_t length = 0;
    if (const MealAmount::Phrase *phrase = phraseAt(first, &length);
        phrase && phrase->role > AmountWords::Never)
        take(first, first + length, talk);
    if (!m_words[first].number || first + 1 == m_words.size())
        return;
    if (const MealAmount::Phrase *phrase = phraseAt(first + 1, &length);
        phrase && phrase->role == AmountWords::Aside)
        take(first, first + 1 + length, talk);
}

double MealReading::costOfSkipping(size_t place) const
{
    if (m_words[place].number)
        return lostNumber;
    size_t length = 0;
    const MealAmount::Phrase *phrase = phraseAt(place, &length);
    const bool changesNothing = m_knows.search.changesNothing(m_words[place].text);
    if (phrase && length == 1)
        return phrase->role == AmountWords::Never    ? (changesNothing ? adjective : unknownWord)
               : phrase->role > AmountWords::Aside   ? talk
               : phrase->role == AmountWords::Number ? lostNumber
               : phrase->role == AmountWords::Size   ? adjective
                                                     : lostMeasure;
    if (changesNothing)
        return adjective;
    if (m_names[place].front().lost > 0)
        return m_names[place].front().lost;
    if (m_knows.search.amountWords().find(m_words[place].text, !m_isFrench))
        return foreignWord;
    return unknownWord;
}

// Each food that begins here, with each amount before it and behind it.
void MealReading::readPortions(size_t first)
{
    for (const Counted &before : amounts(first)) {
        const size_t name = before.end;
        if (name == m_words.size() || (name > first && m_words[name].before != MealWord::None))
            break;
        for (size_t length = 1; length <= m_names[name].size(); ++length) {
            const Named &named = m_names[name][length - 1];
            if (!named.food)
                continue;
            const size_t end = name + length;
            MealPortion portion{named.food, before.amount, first, name, end, end};
            // Who has "pizza" in English has a slice, in French a whole one.
            if (m_isFrench && !before.amount.isSaid() && named.food->kind.endsWith(QLatin1String("Pizza")))
                portion.amount.number = 1;
            portion.amount.isSeveral |= !before.amount.isSaid() && isSeveral(name, end);
            // "2 eggs and bacon" isn't two plates of eggs and bacon.
            const double cost = before.cost + named.cost +
                                (named.isPair && !before.amount.isOne() ? joinedFoods : 0) +
                                (named.isJoined && before.amount.isSmall() ? smallAmountOfBoth : 0);
            take(first, end, cost + m_knows.amounts.surprise(*named.food, portion.amount), portion);
            for (const Counted &behind : amounts(end, before.amount))
                readBehind(portion, behind, cost + amountBehind + behind.cost);
        }
    }
}

// "Rice 200 g", "pizza, 2 slices", "2 steaks of 150 g", "une pomme et demie"
void MealReading::readBehind(MealPortion portion, const Counted &behind, double cost)
{
    const MealAmount &before = portion.amount;
    const bool isMore = !before.isSaid() ? behind.amount.isSaid()
                        : before.isWeighed()
                            ? false
                            : behind.amount.isWeighed() || (behind.amount.times == before.times &&
                                                            behind.amount.number != before.number);
    if (behind.end == portion.end || !isMore)
        return;
    const bool isLast = behind.end == m_words.size() || m_words[behind.end].before != MealWord::None;
    if (m_words[portion.end].before != MealWord::None && (before.isSaid() || !isLast))
        return;
    portion.amount = behind.amount;
    portion.end = behind.end;
    take(portion.begin, portion.end, cost + m_knows.amounts.surprise(*portion.food, portion.amount), portion);
    // "Rice 60 g uncooked", « bière 33 cl sans alcool »: what stands behind the amount says which one.
    size_t length = 0;
    const MealAmount::Phrase *phrase = isLast ? nullptr : phraseAt(behind.end, &length);
    const bool specifies =
        !phrase || phrase->role == AmountWords::Never || phrase->role == AmountWords::Without;
    if (isLast || !specifies || m_names[behind.end].front().lost > 0)
        return;
    for (size_t end = behind.end + 1; end <= std::min(behind.end + 2, m_words.size()); ++end) {
        std::vector<std::string> words = tellingWords(portion.name, portion.nameEnd);
        const std::vector<std::string> more = tellingWords(behind.end, end);
        words.insert(words.end(), more.begin(), more.end());
        if (const FoodTable::Food *food = more.empty() ? nullptr : m_knows.called(words, m_isFrench)) {
            portion.food = food;
            portion.end = end;
            take(portion.begin, portion.end, cost, portion);
        }
    }
}

// The amounts that begin here, the shortest first: none at all.
std::vector<MealReading::Counted> MealReading::amounts(size_t first, const MealAmount &before) const
{
    static const MealAmount::Phrase container{AmountWords::Serving};
    std::vector<Counted> result{{before, first, 0}};
    size_t length = 1;
    for (size_t at = first; at < m_words.size(); at += length) {
        if (at > first && m_words[at].before != MealWord::None)
            break;
        Counted next = result.back();
        length = 1;
        const MealAmount::Phrase *phrase = phraseAt(at, &length);
        const std::optional<double> number = m_words[at].number;
        if (number && !next.amount.isWeighed() && next.cost < unknownWord)
            next.amount.count(*number, *number < 1 && at > first && m_words[at - 1].number); // "1 1/2"
        else if (number)
            break;
        else if (!phrase || !next.amount.take(*phrase)) { // "2 lovely eggs"
            const bool isBeside = !phrase || phrase->role == AmountWords::Story;
            next.cost += costOfSkipping(at);
            if (!isBeside || !next.amount.isSaid() || next.cost > 2 * unknownWord)
                break;
            length = 1;
            // « Une barquette de frites » is a portion, whatever that is.
            size_t ofLength = 0;
            const MealAmount::Phrase *of =
                phrase || at + 1 == m_words.size() ? nullptr : phraseAt(at + 1, &ofLength);
            if (of && of->role == AmountWords::Of)
                next.amount.measure = &container;
        } else if (phrase->role == AmountWords::Serving) {
            next.cost += measure;
            next.amount.isSeveral |= m_words[at].isPlural;
        }
        next.end = at + length;
        result.push_back(next);
    }
    return result;
}

MealReading::Named MealReading::named(size_t first, size_t end) const
{
    const auto isNumber = [](const MealWord &word) { return word.number.has_value(); };
    size_t ownLength = 0;
    const MealAmount::Phrase *own = phraseAt(first, &ownLength);
    if ((own && own->role == AmountWords::Without) ||
        (end == first + 1 && !own && m_knows.search.changesNothing(m_words[first].text)) ||
        tellingWords(first, first + 1).empty() || tellingWords(end - 1, end).empty() ||
        std::all_of(m_words.begin() + std::ptrdiff_t(first), m_words.begin() + std::ptrdiff_t(end), isNumber))
        return {};
    const std::vector<std::string> words = tellingWords(first, end);
    const auto called = m_knows.search.called(words, m_isFrench);
    if (!called)
        return {};
    const FoodTable::Food &food = m_knows.table.foods()[called->food];
    double cost =
        aFood + restOfName * double(std::max(0.f, 1 - called->said)) + (called->isEveryday ? 0 : rareFood) +
        (called->saysWhatItIs ? 0 : vagueName * double(words.size())) + otherLanguage * called->foreign;
    if (m_knows.holdsMore(food, words))
        cost += otherContents;
    bool isPair = false;
    bool isJoined = false;
    if (own && first + ownLength == end) {
        if (own->role == AmountWords::Never || own->role == AmountWords::Story)
            return {};
        cost += own->role == AmountWords::Number ? numberAsName
                : own->role < AmountWords::Aside ? measureAsName
                                                 : 0;
    }
    bool isTalk = true;
    for (size_t i = first; i < end; ++i) {
        size_t length = 0;
        const MealAmount::Phrase *phrase = phraseAt(i, &length);
        const std::string &word = m_words[i].text;
        isTalk &= phrase && (phrase->role == AmountWords::Story || phrase->role == AmountWords::Some);
        if (m_words[i].number) {
            cost += numberInName;
        } else if (phrase && (phrase->role == AmountWords::And || phrase->role == AmountWords::With)) {
            const bool isBeside = phrase->role == AmountWords::With && word != "on";
            cost += called->isEveryday && isSetMeal(food, words.size()) && !isBeside ? 0 : joinedFoods;
            isPair = i + 2 == end;
            isJoined = true;
        }
        if (!phrase && SearchText::isFiller(word))
            cost += otherLanguage;
    }
    if (isTalk)
        return {};
    return {&food, cost, isPair, isJoined,
            !called->saysWhatItIs ? 0
            : called->foreign     ? lostForeignFood
                                  : lostFood};
}

// Said in the plural.
bool MealReading::isSeveral(size_t first, size_t end) const
{
    return m_words[m_isFrench ? first : end - 1].isPlural;
}

// The longest phrase that begins with this word; length becomes the number of its words.
const MealAmount::Phrase *MealReading::phraseAt(size_t first, size_t *length) const
{
    const MealAmount::Phrase *longest = nullptr;
    std::string key;
    bool hasAccent = false;
    for (size_t i = first; i < m_words.size() && i < first + longestPhrase; ++i) {
        if (i == first ? m_words[i].number.has_value() : m_words[i].before != MealWord::None)
            break;
        key += (key.empty() ? "" : " ") + m_words[i].text;
        hasAccent |= m_words[i].hasAccent;
        const MealAmount::Phrase *found = m_knows.search.amountWords().find(key, m_isFrench);
        // "Thé" isn't the article, and "maïs" no "mais".
        if (found && (found->hasAccent || !hasAccent)) {
            longest = found;
            *length = i - first + 1;
        }
    }
    return longest;
}

std::vector<std::string> MealReading::tellingWords(size_t first, size_t end) const
{
    std::vector<std::string> result;
    for (size_t i = first; i < end; ++i) {
        const std::string &text = m_words[i].text;
        if (!SearchText::isFiller(text) && std::isalnum(static_cast<unsigned char>(text.back())))
            result.push_back(text);
    }
    if (m_isBritish && result.size() == 1)
        result.front() = SearchText::inBritain(result.front());
    return result;
}

std::vector<std::pair<size_t, size_t>> MealReading::unknown() const
{
    std::vector<bool> isUnknown(m_words.size());
    for (size_t end = m_words.size(); end > 0; end = m_best[end].from) {
        const size_t first = m_best[end].from;
        size_t length = 0;
        isUnknown[first] = !m_best[end].portion && end == first + 1 && !m_words[first].number &&
                           !phraseAt(first, &length) && costOfSkipping(first) >= unknownWord;
    }
    // A food would stand between marks, joints and amounts: "a slice of sourdough with".
    const auto parts = [&](size_t place) {
        size_t length = 0;
        const MealAmount::Phrase *phrase = phraseAt(place, &length);
        return m_words[place].number ||
               (phrase && phrase->role != AmountWords::Never && phrase->role != AmountWords::Story &&
                phrase->role != AmountWords::MadeOf);
    };
    std::vector<std::pair<size_t, size_t>> result;
    for (size_t first = 0, end = 0; first < m_words.size(); first = std::max(end, first + 1)) {
        if (!isUnknown[first] || (m_words[first].before == MealWord::None && !parts(first - 1)))
            continue;
        for (end = first + 1;
             end < m_words.size() && isUnknown[end] && m_words[end].before == MealWord::None;)
            ++end;
        if (end == m_words.size() || m_words[end].before != MealWord::None || parts(end))
            result.emplace_back(first, end);
    }
    return result;
}
