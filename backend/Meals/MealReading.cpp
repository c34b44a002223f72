#include "MealReading.h"

#include <algorithm>

namespace {

// What makes a reading worse.
constexpr double lessUsual = 0.1; // "rice 200 g", rather than "200 g rice"
constexpr double talk = 0.02;
constexpr double unknownWord = 1;
constexpr double lostAmount = 1.5;
constexpr double lostFood = 3;
constexpr double tooMuch =
    0.18; // of the last food, so that more than this is meant: "grits with butter 1 cup"

} // namespace

MealReading::MealReading(const MealKnowledge &knowledge, const std::vector<MealWord> &words, bool french,
                         bool british)
    : MealText(knowledge, words, french, british), m_best(words.size() + 1)
{
    m_best.front().cost = 0;
    for (size_t first = 0; first < words.size(); ++first) {
        skip(first);
        readPortions(first);
        readMore(first);
        readName(first);
    }
}

// The best reading up to this part and then the part, if that is the best one up to its end. These words may
// say more of the last food.
void MealReading::take(const Part &part, double cost, const MealPortion *last)
{
    const Reading &before = m_best[part.begin];
    Reading &known = m_best[part.end];
    if (before.cost + cost >= known.cost)
        return;
    known = {before.cost + cost, before.parts};
    if (last)
        *known.lastFood() = *last;
    known.parts.push_back(part);
}

MealPortion *MealReading::Reading::lastFood()
{
    const auto food =
        std::find_if(parts.rbegin(), parts.rend(), [](const Part &part) { return part.portion; });
    return food == parts.rend() ? nullptr : &*food->portion;
}

double MealReading::costOfSkipping(size_t place) const
{
    const AmountWords::Role role = said(place).role();
    if (role > AmountWords::Other || role == AmountWords::State)
        return talk;
    if (role == AmountWords::Size || role == AmountWords::Never)
        return 1.3 * lessUsual;
    if (role < AmountWords::Aside)
        return lostAmount;
    if (m_names[place].front().isClear)
        return lostFood;
    return m_knows.search.changesNothing(m_words[place].text) ? talk : unknownWord;
}

void MealReading::skip(size_t first)
{
    const Said &beside = said(first);
    const double value = m_words[first].number.value_or(beside.phrase ? beside.phrase->value : 0);
    const double cost = costOfSkipping(first);
    const bool isUnknown = beside.role() == AmountWords::Other && cost >= unknownWord;
    take({first, first + beside.length, {}, {}, beside.role(), value, isUnknown}, cost);
}

// Each food that begins here, with each amount before it.
void MealReading::readPortions(size_t first)
{
    for (const Counted &before : amounts(first)) {
        const size_t name = before.end;
        if (name > first && isParted(name))
            break;
        for (size_t end = name + 1; end <= name + m_names[name].size(); ++end) {
            const Named &named = m_names[name][end - name - 1];
            if (!named.food || (named.isSelfless && !before.amount.measure && before.amount.number != 0.25))
                continue;
            MealPortion portion{named.food, before.amount, first, name, end, end, named.isPlain};
            portion.amount.isSeveral =
                m_words[m_isFrench ? name : end - 1].isPlural && // "half of the nachos"
                !before.amount.measure && before.amount.count() <= 1;
            // "2 eggs and bacon" isn't two plates of eggs and bacon.
            const double pair =
                named.isPair && !before.amount.isOne() && !before.amount.measure ? joinedFoods : 0;
            const bool isOther = before.amount.isWeighed() && !isParted(end) &&
                                 said(end).role() == AmountWords::Number; // "rice 150 g chicken 80 g"
            take({first, end, portion}, before.cost + named.cost + pair + (isOther ? 3 * lessUsual : 0) +
                                            m_knows.amounts.surprise(*named.food, portion.amount));
        }
    }
}

// "Rice 200 g", "pizza, 2 slices", "peanut butter out of the jar, two spoons"
void MealReading::readMore(size_t first)
{
    const MealPortion *last = m_best[first].lastFood();
    if (!last)
        return;
    const bool isTimes = m_words[first - 1].text == "x";
    bool isOfDish = isTimes || isParted(first); // "toast with jam, 2 slices"
    bool isElsewhere = false;                   // "an apple at my desk about 4"
    for (size_t at = last->end; at < first; ++at) {
        isOfDish |= isParted(at);
        isElsewhere |= said(at).role() == AmountWords::Beside;
    }
    const AmountWords::Role before = said(first - 1).role();
    const bool isJoined = !isOfDish && (before == AmountWords::And || before == AmountWords::With);
    if (isJoined || (last->amount.isWeighed() && !isTimes)) // "a soda and a bar"
        return;
    for (const Counted &more : amounts(first)) {
        if (more.cost >= unknownWord || said(more.end - 1).role() == AmountWords::Never ||
            ((isElsewhere || (last->amount.measure && !isTimes)) && !more.amount.measure))
            continue;                          // "a handful of cashews around 3"
        const bool isOf = isAlone(more.end) || // "rice 150 g chicken 80 g"
                          (more.amount.isWeighed() && !isOfDish && beginsFood(more.end));
        const double surprise = m_knows.amounts.surprise(*last->food, more.amount);
        const bool isNotOfLast =
            isOfDish || (more.amount.measure && more.amount.number && surprise > tooMuch);
        const bool isMore = more.amount.size != 1 || more.amount.count() > 1 || // not "an egg, cup of decaf"
                            (more.amount.measure && more.amount.number);
        MealPortion portion = *last;
        portion.end = more.end;
        if (!isOf || !(isNotOfLast ? isMore : portion.amount.add(more.amount, false)))
            continue;
        if (surprise > 0.5) // "chicken 65", "a 7up"
            continue;
        const double cost = lessUsual + more.cost + surprise;
        if (isNotOfLast)
            take({first, more.end, {}, more.amount}, cost);
        else
            take({first, more.end}, cost, &portion);
    }
}

// « Bière 33 cl sans alcool », "80 g of pasta (raw)": what stands behind the amount says which one.
void MealReading::readName(size_t first)
{
    const MealPortion *last = m_best[first].lastFood();
    const bool isBehindAmount = last && last->end == first && last->end > last->nameEnd;
    if (!last || m_names[first].front().isClear ||
        !((isBehindAmount && !isParted(first)) || said(first).role() == AmountWords::State))
        return;
    std::vector<std::string> words = wordsOf(*last);
    words.push_back(m_words[first].text);
    if (const FoodTable::Food *food = called(words)) {
        MealPortion portion = *last;
        portion.food = food;
        portion.end = first + 1;
        take({first, first + 1}, 0, &portion);
    }
}

// What is counted before this place isn't followed by another food, known or not.
bool MealReading::isAlone(size_t place) const
{
    if (isParted(place))
        return true;
    const AmountWords::Role role = said(place).role();
    if (role == AmountWords::Number) // "the 100 g one"
        return isParted(place + 1);
    return role == AmountWords::And ||
           std::isdigit(static_cast<unsigned char>(m_words[place].text[0])) || // "yogurt 170 g 0%"
           ((role == AmountWords::State || role > AmountWords::Of) && !beginsFood(place));
}

// The amounts that begin here, the shortest first: none at all.
std::vector<MealReading::Counted> MealReading::amounts(size_t first) const
{
    constexpr size_t longest = 12; // words
    std::vector<Counted> result{{{}, first, 0}};
    for (size_t at = first; at < std::min(first + longest, m_words.size()) &&
                            (at == first || m_words[at].before <= MealWord::Times);
         at = result.back().end) {
        const auto &[phrase, length] = said(at);
        const AmountWords::Role role = said(at).role();
        const std::optional<double> &number = m_words[at].number;
        Counted next = result.back();
        next.end += length;
        if (role == AmountWords::Number &&
            (next.amount.isWeighed() || (at > first && said(at - 1).role() == AmountWords::Story)))
            break; // "beans 200 g, two eggs", "around 3 I had a quesadilla"
        if (number) {
            next.amount.count(*number, *number < 1 && at > first && m_words[at - 1].number);
        } else if (phrase && next.amount.take(*phrase)) {
            next.cost += role == AmountWords::Serving || role == AmountWords::Size ? talk : 0;
        } else { // "2 lovely eggs"
            next.cost += costOfSkipping(at);
            if (!next.amount.isSaid() ||
                (role != AmountWords::Other && role != AmountWords::Story && role != AmountWords::Never))
                break;
        }
        result.push_back(next);
    }
    return result;
}

std::vector<std::pair<size_t, size_t>> MealReading::unknown() const
{
    std::vector<std::pair<size_t, size_t>> result;
    bool isExpected = true; // a food: "3 quorbles", "rice with the quorbles", but not "from a petrol station"
    for (const Part &part : parts()) {
        const bool counts = part.role <= AmountWords::Size;
        const bool joins = part.role == AmountWords::And ||
                           (part.role >= AmountWords::Taste && part.role <= AmountWords::MadeOf);
        const bool isNext = !result.empty() && result.back().second == part.begin && !isParted(part.begin);
        isExpected |= isParted(part.begin);
        if (part.isUnknown && isNext)
            result.back().second = part.end;
        else if (part.isUnknown && isExpected)
            result.emplace_back(part.begin, part.end);
        else if (isNext && !counts && !joins && part.role != AmountWords::Without &&
                 part.role != AmountWords::Beside)
            result.pop_back(); // "just an apple"
        isExpected = counts || joins ||
                     (isExpected && (part.role == AmountWords::Some || part.role == AmountWords::Of));
    }
    return result;
}
