#include "MealReading.h"

#include "backend/Foods/SearchText.h"

#include <QRegularExpression>
#include <algorithm>
#include <cmath>

namespace {

constexpr size_t longestName = 7; // words
constexpr size_t longestPhraseLength = 5;

// What makes a reading worse.
constexpr double aFood = 0.6;
constexpr double restOfName = 0.6;   // "green" of "green salad" wasn't said
constexpr double doubtfulName = 0.5; // of a rare food, or "chia" for chia seeds
constexpr double otherLanguage = 1;
constexpr double joinedFoods = 2; // "rice and salad", for a rice salad
constexpr double amountAsName =
    0.8;                          // « un demi » is a beer, unless something follows of which it is the half
constexpr double lessUsual = 0.1; // "rice 200 g", rather than "200 g rice"
constexpr double talk = 0.02;
constexpr double unknownWord = 1;
constexpr double lostAmount = 1.5;
constexpr double lostFood = 3;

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
bool isCalledExactly(const FoodTable::Food &food, const std::vector<std::string> &words)
{
    const QStringList names = namesOf(food);
    return std::any_of(names.begin(), names.end(),
                       [&words](const QString &name) { return SearchText::tellingWords(name) == words; });
}

} // namespace

MealReading::MealReading(const MealKnowledge &knowledge, const std::vector<MealWord> &words, bool french,
                         bool british)
    : m_knows(knowledge), m_words(words), m_isFrench(french), m_isBritish(british), m_names(words.size()),
      m_best(words.size() + 1)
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
    m_best.front()[false].cost = 0;
    for (size_t first = 0; first < words.size(); ++first) {
        for (const bool isCounted : {false, true}) {
            skip(first, isCounted);
            readPortions(first, isCounted);
            readMore(first, isCounted);
        }
    }
    readParts();
}

void MealReading::readParts()
{
    std::optional<MealPortion> more;
    bool isCounted = m_best.back()[true].cost < m_best.back()[false].cost;
    for (size_t end = m_words.size(); end > 0;) {
        const Best &best = m_best[end][isCounted];
        const size_t first = best.from;
        const Said &beside = said(first);
        const AmountWords::Role role = best.portion || best.amount ? AmountWords::Some : beside.role();
        const bool isUnknown = role == AmountWords::Other && costOfSkipping(first) >= unknownWord;
        Part part{first, end, {}, best.amount, role, valueOf(first), isUnknown};
        if (best.isMore)
            more = more ? more : best.portion;
        else if (best.portion)
            part.portion = std::exchange(more, {}).value_or(*best.portion);
        m_parts.push_back(part);
        end = first;
        isCounted = best.wasCounted;
    }
    std::reverse(m_parts.begin(), m_parts.end());
    if (qEnvironmentVariableIsSet("DBG")) {                                    // DBG
        fprintf(stderr, "--%s cost %.2f\n", m_isFrench ? "fr" : "en", cost()); // DBG
        for (const Part &part : m_parts) {                                     // DBG
            std::string t;
            for (size_t i = part.begin; i < part.end; ++i)
                t += m_words[i].text + " "; // DBG
            fprintf(stderr, "  [%s] role %d %s x%.2f %s\n", t.c_str(), int(part.role),
                    part.portion ? qPrintable(part.portion->food->name) : "",
                    part.portion ? part.portion->amount.count() : 0., part.isUnknown ? "UNKNOWN" : ""); // DBG
        }                                                                                               // DBG
    }                                                                                                   // DBG
}

MealReading::Said MealReading::longestPhrase(size_t first) const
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
MealReading::Named MealReading::named(size_t first, size_t end) const
{
    const bool isPhrase = m_said[first].length == end - first;
    const AmountWords::Role own = isPhrase ? said(first).role() : AmountWords::Other;
    const bool isAmount = own == AmountWords::Number || own == AmountWords::Serving;
    const bool isSelfless = own == AmountWords::Never; // "a glass of red"
    if ((own != AmountWords::Other && !isAmount && !isSelfless) || m_words[end - 1].number ||
        said(first).role() == AmountWords::Without || said(first).role() == AmountWords::Some ||
        (end > first + 1 && said(end - 1).role() == AmountWords::Without) ||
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
    if (!called || (tellsNothing && called->said < 0.99f) || // "decaf" does
        (isMeasured && !isCalledExactly(m_knows.table.foods()[called->food], words)))
        return {};
    // "New" is no clam chowder from New England, in French.
    constexpr float leastSaid = 0.4f;
    if (words.size() == 1 && called->foreign > 0 && called->said < leastSaid)
        return {};
    const FoodTable::Food &food = m_knows.table.foods()[called->food];
    Named result{&food, aFood + restOfName * double(std::max(0.f, 1 - called->said)) +
                            (called->isEveryday ? 0 : doubtfulName) +
                            (called->saysWhatItIs ? 0 : doubtfulName * double(words.size())) +
                            otherLanguage * called->foreign + (isAmount || isSelfless ? amountAsName : 0)};
    result.isSelfless = isSelfless;
    result.isClear = called->saysWhatItIs && !isSelfless;
    // "Cold cuts", of which each word alone is talk
    bool isTalk = words.size() > 1 && called->said >= 0.99f && called->saysWhatItIs;
    for (size_t i = first; i < end; ++i)
        isTalk &= said(i).role() == AmountWords::Other ? m_knows.search.changesNothing(m_words[i].text)
                                                       : said(i).role() >= AmountWords::Never;
    if (isTalk)
        result.cost = 0;
    result.isPlain = called->said < 0.99f;
    if (joint < end) {
        const bool isWith = said(joint).role() == AmountWords::With;
        const bool isBeside = isWith && m_words[joint].text != "on";
        result.cost += called->isEveryday && !isBeside && isSetMeal(food, words.size()) ? 0 : joinedFoods;
        result.isPair = isWith || (joint + 2 == end && m_names[joint + 1].front().isClear); // not "ben and jerrys"
    }
    return result;
}

double MealReading::costOfSkipping(size_t place) const
{
    const AmountWords::Role role = said(place).role();
    if (role == AmountWords::Share) // of "split pea soup"
        return unknownWord / 2;
    if (role > AmountWords::Other || role == AmountWords::State)
        return talk;
    if (role == AmountWords::Size || role == AmountWords::Never)
        return lessUsual;
    if (role < AmountWords::Aside)
        return lostAmount;
    if (m_names[place].front().isClear)
        return lostFood;
    return m_knows.search.changesNothing(m_words[place].text) ? talk : unknownWord;
}

void MealReading::take(size_t from, bool wasCounted, size_t end, const Best &best)
{
    const double cost = m_best[from][wasCounted].cost + best.cost;
    Best &known = m_best[end][best.portion ? !best.portion->amount.isOne() : wasCounted || best.amount];
    if (cost < known.cost) {
        known = best;
        known.cost = cost;
        known.from = from;
        known.wasCounted = wasCounted;
    }
}

void MealReading::skip(size_t first, bool wasCounted)
{
    take(first, wasCounted, first + 1, {costOfSkipping(first)});
    const size_t end = first + said(first).length;
    const AmountWords::Role role = said(first).role();
    if (role > AmountWords::Other)
        take(first, wasCounted, end, {talk});
    else if (role == AmountWords::Number) { // "shared, and I had a third", but « des frites et un demi »
        const bool isShare = isAlone(end) && valueOf(first) < 1 && !said(first).phrase->isAdded &&
                             lastFood(first, wasCounted) && said(first - 1).role() != AmountWords::And;
        take(first, wasCounted, end, {isShare ? lessUsual : lostAmount});
    }
}

double MealReading::valueOf(size_t place) const
{
    return m_words[place].number.value_or(said(place).phrase ? said(place).phrase->value : 0);
}

// Each food that begins here, with each amount before it.
void MealReading::readPortions(size_t first, bool wasCounted)
{
    for (const Counted &before : amounts(first)) {
        const size_t name = before.end;
        if (name > first && isParted(name))
            break;
        for (size_t end = name + 1; end <= name + m_names[name].size(); ++end) {
            const Named &named = m_names[name][end - name - 1];
            if (!named.food || (named.isSelfless && !before.amount.measure))
                continue;
            MealPortion portion{named.food, before.amount, first, name, end, end, named.isPlain};
            if (m_words[m_isFrench ? name : end - 1].isPlural && !before.amount.measure) {
                portion.amount.isSeveral = !before.amount.isSaid();
                if (!m_isFrench && before.amount.isOne()) // "a fries"
                    portion.amount.number.reset();
            }
            // "2 eggs and bacon" isn't two plates of eggs and bacon.
            const double cost =
                before.cost + named.cost + (named.isPair && !before.amount.isOne() ? joinedFoods : 0);
            take(first, wasCounted, end,
                 {.cost = cost + m_knows.amounts.surprise(*named.food, portion.amount), .portion = portion});
        }
    }
}

// "Rice 200 g", "pizza, 2 slices", "peanut butter out of the jar, two spoons", "80 g of pasta (raw)"
void MealReading::readMore(size_t first, bool wasCounted)
{
    const MealPortion *last = lastFood(first, wasCounted);
    if (!last || m_best[first][wasCounted].cost > 1e8)
        return;
    // "An apple at 11", "a soda and a bar"
    bool isElsewhere = false; // "an apple at my desk about 4"
    bool isApart = isParted(first);
    for (size_t at = first; at > last->end; --at) {
        isElsewhere |= !isApart && said(at - 1).role() == AmountWords::Beside;
        isApart |= isParted(at - 1) && at - 1 >= last->end;
    }
    const AmountWords::Role before = said(first - 1).role();
    if (before == AmountWords::Beside ||
        (!isParted(first) && (before == AmountWords::And || before == AmountWords::With)))
        return;
    // "Toast with jam, 2 slices" and "toast with jam x2" speak of the whole dish.
    for (const Counted &more : amounts(first)) {
        const bool isOfDish = isApart || m_words[first].text == "x" || more.amount.isOfPack;
        // "Rice 150 g chicken 80 g"
        const bool isOwn =
            more.cost < unknownWord && said(more.end - 1).role() != AmountWords::Never &&
            (more.amount.number || (last->end == first && !isParted(first))) &&
            (isAlone(more.end) || (more.amount.isWeighed() && !isParted(first) && beginsFood(more.end)));
        MealPortion portion = *last;
        portion.end = more.end;
        if (!isOwn || (isElsewhere && !more.amount.measure) || !portion.amount.add(more.amount, isOfDish))
            continue;
        const double surprise = m_knows.amounts.surprise(*portion.food, portion.amount);
        if (surprise > 0.5) // "chicken 65", "a 7up"
            continue;
        const double cost = lessUsual + more.cost + surprise;
        take(first, wasCounted, more.end,
             isOfDish ? Best{.cost = cost, .amount = more.amount}
                      : Best{.cost = cost, .portion = portion, .isMore = true});
    }
    // « Bière 33 cl sans alcool », "80 g of pasta (raw)": what stands behind the amount says which one.
    const bool isState = said(first).role() == AmountWords::State;
    std::vector<std::string> words = tellingWords(last->name, last->nameEnd);
    for (size_t at = first; at < first + 2 && at < m_words.size() &&
                            (isState || (last->end == first && last->end > last->nameEnd));
         ++at) {
        const AmountWords::Role role = said(at).role();
        if ((at > first && isParted(at)) || role < AmountWords::State ||
            (role > AmountWords::Other && role != AmountWords::Without) || m_names[at].front().isClear)
            break;
        words.push_back(m_words[at].text);
        if (const FoodTable::Food *food = called(words)) {
            MealPortion portion = *last;
            portion.food = food;
            portion.end = at + 1;
            take(first, wasCounted, portion.end, {.cost = 0, .portion = portion, .isMore = true});
        }
    }
}

// The food that was told last, whatever was said since.
const MealPortion *MealReading::lastFood(size_t end, bool isCounted) const
{
    while (end > 0) {
        const Best &best = m_best[end][isCounted];
        if (best.portion)
            return &*best.portion;
        end = best.from;
        isCounted = best.wasCounted;
    }
    return nullptr;
}

bool MealReading::beginsFood(size_t place) const
{
    return place < m_names.size() && std::any_of(m_names[place].begin(), m_names[place].end(),
                                                 [](const Named &named) { return named.isClear; });
}

// What is counted before this place isn't followed by another food, known or not.
bool MealReading::isAlone(size_t place) const
{
    if (place == m_words.size() || isParted(place))
        return true;
    const AmountWords::Role role = said(place).role();
    return role == AmountWords::And ||
           (role == AmountWords::Number && isParted(place + 1)) || // "the 100 g one"
           ((role == AmountWords::State || role > AmountWords::Of) && !beginsFood(place));
}

// The amounts that begin here, the shortest first: none at all.
std::vector<MealReading::Counted> MealReading::amounts(size_t first) const
{
    static const MealAmount::Phrase portion{AmountWords::Serving};
    std::vector<Counted> result{{{}, first, 0}};
    for (size_t at = first; at < m_words.size() && (at == first || !isParted(at)); at = result.back().end) {
        Counted next = result.back();
        next.end = at + said(at).length;
        if (said(at).role() == AmountWords::Number && next.amount.isWeighed())
            break; // "beans 200 g, two eggs"
        if (m_words[at].number) {
            if (next.cost >= unknownWord)
                break;
            next.amount.count(*m_words[at].number,
                              *m_words[at].number < 1 && at > first && m_words[at - 1].number);
        } else if (said(at).phrase && next.amount.take(*said(at).phrase)) {
            next.cost +=
                said(at).role() == AmountWords::Serving || said(at).role() == AmountWords::Size ? talk : 0;
            next.amount.isSeveral |= said(at).role() == AmountWords::Serving && m_words[at].isPlural;
        } else { // "2 lovely eggs"
            const AmountWords::Role role = said(at).role();
            next.cost += costOfSkipping(at);
            if (!next.amount.isSaid() || next.cost > 2 * unknownWord ||
                (role != AmountWords::Other && role != AmountWords::Story && role != AmountWords::Never))
                break;
            // « Une barquette de frites » is a portion, whatever that is.
            if (role == AmountWords::Other && !isParted(at + 1) && said(at + 1).role() == AmountWords::Of)
                next.amount.measure = &portion;
        }
        result.push_back(next);
    }
    return result;
}

std::vector<std::string> MealReading::tellingWords(size_t first, size_t end, bool withoutTalk) const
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

const FoodTable::Food *MealReading::called(const std::vector<std::string> &words) const
{
    const auto found = m_knows.search.called(words, m_isFrench);
    return found && found->isEveryday && found->saysWhatItIs ? &m_knows.table.foods()[found->food] : nullptr;
}

bool MealReading::says(AmountWords::Role role) const
{
    return std::any_of(m_said.begin(), m_said.end(),
                       [role](const Said &said) { return said.role() == role; });
}

std::vector<std::pair<size_t, size_t>> MealReading::unknown() const
{
    const std::vector<Part> &parts = m_parts;
    const auto joins = [](const Part &part) {
        return part.role == AmountWords::And ||
               (part.role >= AmountWords::Taste && part.role <= AmountWords::MadeOf);
    };
    const auto counts = [](const Part &part) { return part.role <= AmountWords::Size; };
    // "3 quorbles", "rice with the quorbles", but not "from a petrol station"
    const auto isLedTo = [&](size_t first) {
        bool isCounted = false;
        size_t at = first;
        while (at > 0 && !isParted(parts[at].begin) &&
               (counts(parts[at - 1]) || parts[at - 1].role == AmountWords::Some ||
                parts[at - 1].role == AmountWords::Of))
            isCounted |= counts(parts[--at]);
        if (at == 0 || isParted(parts[at].begin) || joins(parts[at - 1]))
            return true;
        return isCounted && parts[at - 1].role != AmountWords::In &&
               parts[at - 1].role != AmountWords::Beside;
    };
    // "Quorbles and rice", "quorbles 200 g", but not "just an apple"
    const auto isWhole = [&](size_t end) {
        while (end < parts.size() && !isParted(parts[end].begin) && counts(parts[end]))
            ++end;
        return end == parts.size() || isParted(parts[end].begin) || joins(parts[end]) ||
               parts[end].role == AmountWords::Without || parts[end].role == AmountWords::Beside;
    };
    std::vector<std::pair<size_t, size_t>> result;
    for (size_t first = 0, end = 0; first < parts.size(); first = end) {
        end = first + 1;
        if (!parts[first].isUnknown)
            continue;
        while (end < parts.size() && parts[end].isUnknown && !isParted(parts[end].begin))
            ++end;
        if (isLedTo(first) && isWhole(end))
            result.emplace_back(parts[first].begin, parts[end - 1].end);
    }
    return result;
}
