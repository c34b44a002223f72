#include "MealReading.h"

#include <algorithm>
#include <utility>

namespace {

// What makes a reading worse.
constexpr double lessUsual = 0.1; // "rice 200 g", rather than "200 g rice"
constexpr double talk = 0.02;
constexpr double unknownWord = 1;
constexpr double lostAmount = 1.5;
constexpr double lostFood = 3;

// Not half of it, or a plate
bool isCountOfFirst(const MealAmount &amount)
{
    return amount.isWeighed() || !(amount.measure || amount.isOne());
}

constexpr double tooMuch = 0.07; // of a food, so that it's said of more than this: "rice with tuna 350 g"

} // namespace

MealReading::MealReading(const MealKnowledge &knowledge, const std::vector<MealWord> &words, bool french,
                         bool british)
    : MealText(knowledge, words, french, british), m_best(words.size() + 1)
{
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
}

double MealReading::costOfSkipping(size_t place) const
{
    const AmountWords::Role role = said(place).role();
    if (role == AmountWords::Share) // of "split pea soup"
        return unknownWord / 2;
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
            if (!named.food || (named.isSelfless && !before.amount.measure &&
                                before.amount.number != 0.25)) // « un quart de rouge »
                continue;
            MealPortion portion{named.food, before.amount, first, name, end, end, named.isPlain};
            if (m_words[m_isFrench ? name : end - 1].isPlural && !before.amount.measure) {
                portion.amount.isSeveral = !before.amount.isSaid() || before.amount.count() < 1;
                if (!m_isFrench && before.amount.isOne()) // "a fries"
                    portion.amount.number.reset();
            }
            // "2 eggs and bacon" isn't two plates of eggs and bacon.
            const double cost =
                before.cost + named.cost + (named.isPair && isCountOfFirst(before.amount) ? joinedFoods : 0);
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
    Gap gap{said(first - 1).role(), last->end == first, m_words[first].text == "x", isParted(first)};
    for (size_t at = first; at > last->end; --at) {
        gap.isElsewhere |= !gap.isParted && said(at - 1).role() == AmountWords::Beside;
        gap.isParted |= at - 1 >= last->end && isParted(at - 1);
    }
    for (Counted more : amounts(first)) {
        more.amount.isRepeated |= gap.isTimes;
        // "Toast with jam, 2 slices" and "toast with jam x2" speak of the whole dish.
        const AmountWords::Role joint = last->begin > 0 ? said(last->begin - 1).role() : AmountWords::Other;
        const bool isTaste = joint == AmountWords::Taste || said(last->begin).role() == AmountWords::Of;
        const bool isOfAll = more.amount.isWeighed() &&
                             (isTaste || m_knows.amounts.surprise(*last->food, more.amount) > tooMuch);
        const bool isOfDish = gap.isParted || gap.isTimes || more.amount.isOfPack || isOfAll;
        const bool isMore = more.amount.measure || more.amount.size || more.amount.count() > 1;
        MealPortion portion = *last;
        portion.end = more.end;
        if (!isOf(*last, more, gap) || !(isOfDish ? isMore : portion.amount.add(more.amount, false)))
            continue;
        const double surprise =
            m_knows.amounts.surprise(*portion.food, isOfDish ? more.amount : portion.amount);
        if (surprise > 0.5) // "chicken 65", "a 7up"
            continue;
        const double cost = lessUsual + more.cost + surprise;
        take(first, wasCounted, more.end,
             isOfDish ? Best{.cost = cost, .amount = more.amount}
                      : Best{.cost = cost, .portion = portion, .isMore = true});
    }
    // « Bière 33 cl sans alcool », "80 g of pasta (raw)": what stands behind the amount says which one.
    const bool isState = said(first).role() == AmountWords::State;
    std::vector<std::string> words = wordsOf(*last);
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

// Whether an amount behind a food is one of it and of no other, known or not.
bool MealReading::isOf(const MealPortion &food, const Counted &more, const Gap &gap) const
{
    const bool isJoined = gap.before == AmountWords::And || gap.before == AmountWords::With;
    if (more.cost >= unknownWord || gap.before == AmountWords::Beside ||
        said(more.end - 1).role() == AmountWords::Never)
        return false;
    if (!more.amount.number) // "4 carrot sticks", « tarte aux pommes, petite part »
        return !food.amount.isWeighed() &&
               (gap.isParted ? more.amount.size && (more.end == m_words.size() || isParted(more.end))
                             : gap.isNone && !isJoined && isAlone(more.end));
    if (gap.isElsewhere && !more.amount.measure) // "an apple at my desk about 4"
        return false;
    if (food.amount.isWeighed() && !gap.isTimes) // "120 ml at 6 and 90 ml at 10"
        return (gap.isParted || gap.before == AmountWords::And) && isAlone(more.end) &&
               (!more.amount.isWeighed() || more.amount.measure->role == food.amount.measure->role);
    if (isJoined && !gap.isParted) // "a soda and a bar"
        return false;
    // "Rice 150 g chicken 80 g"
    return isAlone(more.end) || (more.amount.isWeighed() && !gap.isParted && beginsFood(more.end));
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

// What is counted before this place isn't followed by another food, known or not.
bool MealReading::isAlone(size_t place) const
{
    if (place == m_words.size() || isParted(place))
        return true;
    const AmountWords::Role role = said(place).role();
    const bool isShare =
        !m_words[place].number && std::isdigit(static_cast<unsigned char>(m_words[place].text[0]));
    return role == AmountWords::And || isShare ||                  // "yogurt 170 g 0%"
           (role == AmountWords::Number && isParted(place + 1)) || // "the 100 g one"
           ((role == AmountWords::State || role > AmountWords::Of) && !beginsFood(place));
}

// The amounts that begin here, the shortest first: none at all.
std::vector<MealReading::Counted> MealReading::amounts(size_t first) const
{
    static const MealAmount::Phrase portion{AmountWords::Serving};
    std::vector<Counted> result{{{}, first, 0}};
    for (size_t at = first; at < m_words.size() && (at == first || m_words[at].before <= MealWord::Times);
         at = result.back().end) {
        Counted next = result.back();
        next.end = at + said(at).length;
        const bool isTime = next.amount.number && !m_words[at].number && at > first &&
                            said(at - 1).role() == AmountWords::Story;
        if (said(at).role() == AmountWords::Number && (next.amount.isWeighed() || isTime))
            break; // "beans 200 g, two eggs", "around 3 I had a quesadilla"
        if (m_words[at].number) {
            if (next.cost >= unknownWord)
                break;
            if (at > first && m_words[at - 1].text == "x") // "slice x2", "2 x 150 g"
                next.amount.number = next.amount.number.value_or(1) * *m_words[at].number;
            else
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

const FoodTable::Food *MealReading::called(std::vector<std::string> words, const MealPortion &more) const
{
    const std::vector<std::string> rest = wordsOf(more);
    words.insert(words.end(), rest.begin(), rest.end());
    return called(words);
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
