#include "MealReading.h"

#include "backend/Foods/SearchText.h"

#include <algorithm>

using enum AmountWords::Role;

namespace {

constexpr size_t longestName = 7; // words
constexpr size_t longestPhraseLength = 5;
// What makes a reading worse
constexpr double aFood = 0.6;
constexpr double restOfName = 0.6;   // "green" of "green salad" wasn't said
constexpr double doubtfulName = 0.5; // of a rare food, or "chia" for chia seeds
constexpr double otherLanguage = 1;
constexpr double joinedFoods = 2;    // what it costs to take "rice and salad" for a rice salad
constexpr double amountAsName = 0.8; // « un demi » is a beer, unless its food follows
constexpr double lessUsual = 0.1;    // "rice 200 g", rather than "200 g rice"
constexpr double talk = 0.02;
constexpr double unknownWord = 1;
constexpr double lostAmount = 1.5;
constexpr double lostFood = 3;

enum class Name {
    Exact,
    AnyOrder,
    SetMeal // of so many words: "fish and chips"
};

QStringList namesOf(const FoodTable::Food &food)
{
    return QStringList{food.name.section(QLatin1Char(','), 0, 0)} + food.frenchNames +
           food.otherWords.split(QStringLiteral(", "));
}

// Whether one of its names has these words.
bool isCalled(const FoodTable::Food &food, const std::vector<std::string> &words, Name as = Name::Exact)
{
    static const QRegularExpression joint(QStringLiteral(" (and|&|on|et|in|en|dans) "));
    return std::ranges::any_of(namesOf(food), [&](const QString &name) {
        const std::vector<std::string> own = SearchText::tellingWords(name);
        return as == Name::Exact      ? own == words
               : as == Name::AnyOrder ? std::ranges::is_permutation(own, words)
                                      : own.size() == words.size() && name.contains(joint);
    });
}

// "Eggs Benedict" is a name, and so are "eggs sandwiches", but not "eggs sandwich".
bool isWritten(const FoodTable::Food &food, std::span<const MealWord> words)
{
    return std::ranges::any_of(namesOf(food), [&](const QString &name) {
        return std::ranges::equal(MealWord::of(name), words, [&](const MealWord &own, const MealWord &said) {
            return own.text == said.text && (own.isPlural == said.isPlural || words.back().isPlural);
        });
    });
}

} // namespace

MealReading::MealReading(const MealKnowledge &knowledge, std::vector<MealWord> words, bool french,
                         QLocale::Territory territory)
    : m_knows(knowledge), m_words(std::move(words)), m_isFrench(french), m_territory(territory),
      m_names(m_words.size()), m_best(m_words.size() + 1)
{
    for (size_t first = 0; first < m_words.size(); ++first)
        m_said.push_back(longestPhrase(first));
    for (size_t first = m_words.size(); first-- > 0;) { // a name looks at those within it
        for (size_t end = first + 1; end <= std::min(m_words.size(), first + longestName); ++end) {
            m_names[first].push_back(named(first, end));
            if (isParted(end))
                break;
        }
        if (!french)
            partCounted(first);
    }
    m_best.front().cost = 0;
    for (size_t first = 0; first < m_words.size(); ++first) {
        skip(first);
        readPortions(first);
        readDry(first);
        readMore(first);
    }
}

MealReading::Said MealReading::longestPhrase(size_t first) const
{
    const AmountWords &phrases = m_knows.search.amountWords();
    Said longest{{Other}};
    if (m_words[first].number)
        longest = {{Number, *m_words[first].number}};
    std::string key;
    std::string withNumber; // "between # of us"
    std::string after;      // "* shop"
    double number = 0;
    bool hasAccent = false;
    for (size_t at = first; at < std::min(m_words.size(), first + longestPhraseLength); ++at) {
        if (at > first && isParted(at))
            break;
        const std::string blank = key.empty() ? "" : " ";
        const std::string &word = m_words[at].text;
        const MealAmount::Phrase *named = phrases.find(word, m_isFrench);
        const double own = m_words[at].number.value_or(named && named->role == Number ? named->value : 0);
        const bool isNumber = own > 1 || m_words[at].number; // "a" isn't
        number = isNumber ? own : number;
        const std::string before = key + blank + '*'; // « coupé en * »
        key += blank + word;
        withNumber += blank + (isNumber ? "#" : word);
        after += blank + (blank.empty() ? "*" : word);
        hasAccent |= m_words[at].hasAccent;
        const MealAmount::Phrase *found = phrases.find(key, m_isFrench);
        for (const std::string &pattern : {withNumber, after, before})
            found = found || at == first ? found : phrases.find(pattern, m_isFrench);
        // "3 bean salad" is one, but "2 bean burritos" are two.
        const bool isOfName = found && found->role == Size && number > 0;
        if (isOfName && (number < 3 || isParted(at + 1) || m_words[at + 1].isPlural))
            continue;
        // « Maïs » isn't « mais », nor is « soupe » « soupé ».
        if (found && (found->hasAccent == hasAccent ||
                      (found->hasAccent && (found->role != Story || !m_knows.search.isKnown(key)))))
            longest = {*found, isOfName ? 1 : at + 1 - first};
        if (found && found->others)
            longest.value = 1 / std::max(1., number + *found->others);
    }
    return longest;
}

// What these words are called, if they are a food.
MealReading::Named MealReading::named(size_t first, size_t end) const
{
    const AmountWords::Role begins = said(first).role;
    const AmountWords::Role own = said(first).length == end - first ? begins : Other;
    const bool isAmount = own == Number || own == Serving;
    if ((own != Other && !isAmount) || begins == Without || said(end - 1).role == Without || begins == Some ||
        (!m_isFrench && said(end - 1).role == Some) || tellingWords(first, first + 1).empty() ||
        tellingWords(end - 1, end).empty() || m_words[end - 1].number)
        return {};
    const std::vector<std::string> words = tellingWords(first, end);
    const auto called = m_knows.search.called(words, m_isFrench);
    const std::string &word = m_words[first].text;
    const bool tellsNothing =
        isAmount || (end == first + 1 &&
                     (m_knows.search.changesNothing(word) || m_knows.search.amountWords().is(word, Serving)));
    if (!called || (tellsNothing && !called->saysAll())) // "decaf" does
        return {};
    const FoodTable::Food &food = m_knows.table.foods()[called->food];
    const auto isOwnName = [&] { return isCalled(food, words); };
    const size_t next = first + said(first).length;
    if (begins == Serving && next < end && said(next).role == Of && !isOwnName())
        return {}; // "a bowl of rice" isn't a rice bowl
    // "4 cheese" isn't the one with 4 % of fat, nor "1 bowl rice" a rice bowl, but "5 spice" and "cup cake"
    // are called so.
    const bool counts = m_words[first].number || begins == Number || said(first).isVessel();
    if (counts && !isOwnName() && !m_knows.search.beginsPhrase(words))
        return {};
    Named result{&food, aFood + restOfName * double(std::max(0.f, 1 - called->said)) +
                            (called->isEveryday ? 0 : doubtfulName) +
                            (called->saysWhatItIs ? 0 : doubtfulName * double(words.size())) +
                            otherLanguage * called->foreign + (isAmount ? amountAsName : 0)};
    result.isClear = called->saysWhatItIs;
    result.isWhole = called->saysAll() && words.size() > 1 && begins != State;
    result.isPlain = !called->saysAll() && words.size() == 1;
    // "Cold cuts" and "snack box", of which each word alone is talk
    bool isTalk = words.size() > 1 && called->saysAll() && called->saysWhatItIs;
    bool isJoined = false;
    bool isBeside = false;
    bool isSame = false;
    for (size_t i = first; i < end; ++i) {
        const AmountWords::Role role = said(i).role;
        // "Chicken 80 g rice", "ham and 2 eggs", "a salad and a ham sandwich", but "a burger and a fries"
        if (role == Gram || (isJoined && (m_words[i].number || (role == Number && !isOwnName()))) ||
            m_words[i].text == "+")
            return {};
        isBeside |= role == With && m_words[i].text != "on";
        isSame |= role == With && i > first && isToldTwice(food, first, i, end) && isOwnName();
        isTalk &= role == Other ? m_knows.search.changesNothing(m_words[i].text)
                                : role >= Never || (role == Serving && i > first && i + 1 == end);
        // « Café crème sans sucre » is no « crème à café sans sucre ».
        if (role == Without && !isOwnName() && isCalled(food, words, Name::AnyOrder))
            return {};
        isJoined |= role == And || role == With;
        // Not "2 ham and cheese sandwiches"
        result.isPair |= role == With || (role == And && i + 2 == end);
    }
    if (!isJoined && !called->saysAll() && !isOwnName() && isList(food, first, end))
        result.cost += joinedFoods;
    if (isTalk)
        result.cost = 0;
    if (isJoined && !isSame) // "fish and chips", but "rice with salad" is rather two
        result.cost += !isCalled(food, words, Name::SetMeal) ? joinedFoods : isBeside ? joinedFoods / 2 : 0;
    return result;
}

// "Tofu noodles" are two foods and no wonton noodle soup, but "cheese biscuits" may be mini cheese biscuits.
bool MealReading::isList(const FoodTable::Food &dish, size_t first, size_t end) const
{
    const auto name = SearchText::tellingWords(dish.name.section(QLatin1Char(','), 0, 0));
    if (!m_isFrench && name.back() == tellingWords(end - 1, end).back())
        return false;
    for (size_t next = first + 1; next < end; ++next) {
        const Named &one = m_names[first][next - first - 1];
        const Named &other = m_names[next][end - next - 1];
        if (one.isClear && other.isClear && !MealDishes::isLike(m_isFrench ? *one.food : *other.food, dish))
            return true;
    }
    return false;
}

// "Spaghetti with bolognese" is what "bolognese" is, but "salad with dressing" no salad dressing.
bool MealReading::isToldTwice(const FoodTable::Food &dish, size_t first, size_t joint, size_t end) const
{
    size_t next = joint + said(joint).length;
    while (next < end && said(next).role == Some)
        next += said(next).length;
    const FoodTable::Food *before = m_names[first][joint - first - 1].food;
    return next < end && m_names[next][end - next - 1].food == &dish && before &&
           m_knows.dishes.find(m_knows.dishes.recipe(dish), *before).food;
}

const FoodTable::Food *MealReading::called(size_t first, size_t end) const
{
    const FoodTable::Food *food =
        end - first <= m_names[first].size() ? m_names[first][end - first - 1].food : nullptr;
    return food && isCalled(*food, tellingWords(first, end), Name::AnyOrder) ? food : nullptr;
}

std::vector<std::string> MealReading::tellingWords(size_t first, size_t end) const
{
    std::vector<std::string> result;
    for (size_t i = first; i < end; ++i) {
        const std::string &text = m_words[i].text;
        if (!SearchText::isFiller(text) && std::isalnum(static_cast<unsigned char>(text.back())))
            result.push_back(m_isFrench ? text : SearchText::inEnglish(text));
    }
    if (!m_isFrench && result.size() == 1)
        result.front() = m_knows.search.meantIn(m_territory, result.front());
    return result;
}

// "2 eggs toast" is read as "2 eggs, toast".
void MealReading::partCounted(size_t first)
{
    for (const Counted &before : amounts(first)) {
        if (before.amount.measure || before.amount.count() <= 1 || before.cost >= lostFood)
            continue;
        for (size_t next = before.end + 1; next < m_words.size() && !isParted(next); ++next) {
            const size_t length = next - before.end;
            if (!m_words[next - 1].isPlural || m_words[next - 1].isOwner ||
                length > m_names[before.end].size())
                continue;
            const FoodTable::Food *counted = m_names[before.end][length - 1].food;
            size_t other = m_names[next].size(); // words of the longest food that follows
            while (other > 0 && !m_names[next][other - 1].isClear)
                --other;
            // "2 brownies gluten free" have no gluten.
            if (!counted || other < said(next).length || isOneDish(first, next, next + other, *counted))
                continue;
            m_words[next].mark = "comma";
            for (size_t begin = first; begin < next; ++begin)
                m_names[begin].resize(std::min(m_names[begin].size(), next - begin));
            return;
        }
    }
}

// Whether a counted food goes on behind its plural, at least as far as any other food that begins there.
bool MealReading::isOneDish(size_t first, size_t next, size_t least, const FoodTable::Food &counted) const
{
    const auto isSame = [&](const Named &name) {
        return name.food && MealDishes::isLike(counted, *name.food);
    };
    if (std::ranges::any_of(m_names[next], isSame)) // "2 rashers bacon", "2 pints lager"
        return true;
    for (size_t begin = first; begin < next; ++begin) {
        for (size_t end = least; end <= begin + m_names[begin].size(); ++end) {
            const Named &both = m_names[begin][end - begin - 1];
            if (both.food && (begin == first || // "3 eggs omelet"
                              isWritten(*both.food, std::span(m_words).subspan(begin, end - begin)) ||
                              // "2 muffins blueberry", but "2 burgers fries"
                              (both.isWhole && MealDishes::isLike(counted, *both.food) &&
                               !isCalled(*both.food, tellingWords(begin, end), Name::SetMeal))))
                return true;
        }
    }
    return false;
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
    const AmountWords::Role role = said(place).role;
    if (role == Size || role == Never || role == Share)
        return 1.3 * lessUsual;
    if (role == State) // "raw" tells which rice
        return 1.2;
    if (role > Other)
        return talk;
    if (role < State)
        return lostAmount;
    if (m_names[place].front().isClear)
        return lostFood;
    return m_knows.search.changesNothing(m_words[place].text) ? talk : unknownWord;
}

void MealReading::skip(size_t first)
{
    const Said &beside = said(first);
    const double cost = costOfSkipping(first);
    const bool isUnknown = beside.role == Other && cost >= unknownWord;
    take({first, first + beside.length, {}, {}, beside.role, beside.value, isUnknown}, cost);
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
            if (!named.food)
                continue;
            MealPortion portion{named.food, before.amount, first, name, end, end, named.isPlain};
            portion.amount.isSeveral =
                m_words[m_isFrench ? name : end - 1].isPlural && // "half of the nachos"
                !before.amount.measure && before.amount.count() <= 1;
            // "2 eggs and bacon" isn't two plates of eggs and bacon, nor "half a chicken and chips" half of
            // one.
            const double pair =
                named.isPair && before.amount.count() != 1 && !before.amount.measure ? joinedFoods : 0;
            const bool isOther = before.amount.isWeighed() && !isParted(end) && said(end).role == Number;
            // "100 g dried mango" wasn't weighed before it was cooked.
            const double dried = before.amount.isDry && !m_knows.dishes.swells(*named.food) ? unknownWord : 0;
            // "100 g roast potatoes" are no others than 200 g.
            const double surprise = m_knows.amounts.surprise(*named.food, portion.amount);
            const bool isSure = named.isWhole && before.amount.isWeighed() && surprise < 1;
            take({first, end, portion}, before.cost + named.cost + pair + dried + (isSure ? 0 : surprise) +
                                            (isOther ? 3 * lessUsual : 0)); // "rice 150 g chicken 80 g"
        }
    }
}

// "60 g of lentils, dry"
void MealReading::readDry(size_t first)
{
    const MealPortion *last = m_best[first].lastFood();
    const Said &state = said(first);
    if (!last || last->end != first || isParted(first) || state.role != State || state.value == 0 ||
        !last->amount.isWeighed() || !m_knows.dishes.swells(*last->food))
        return;
    MealPortion dry = *last;
    dry.end = first + state.length;
    dry.amount.isDry = true;
    take({first, dry.end}, talk, &dry);
}

// "Rice 200 g", "pizza, 2 slices", "peanut butter out of the jar, two spoons"
void MealReading::readMore(size_t first)
{
    const MealPortion *last = m_best[first].lastFood();
    if (!last)
        return;
    bool isOfDish = isParted(first); // "toast with jam, 2 slices"
    for (size_t at = last->end; at < first; ++at)
        isOfDish |= isParted(at);
    const AmountWords::Role before = said(first - 1).role;
    if (!isOfDish && (before == And || before == With)) // "a soda and a bar"
        return;
    for (const Counted &more : amounts(first)) {
        const MealAmount &amount = more.amount;
        const bool goesOn = last->amount.goesOnWith(amount); // "6 oz at night, 4 oz in the morning"
        const bool isKnown = last->amount.measure && (last->amount.isWeighed() || !amount.measure) && !goesOn;
        const double surprise = // of "chicken 65", "a 7up"
            more.cost + (amount.isShare() ? 0 : m_knows.amounts.surprise(*last->food, amount));
        if (said(more.end - 1).role == Never || surprise > 0.6 || (isKnown && !amount.isShare()))
            continue;
        const auto next = isParted(more.end) ? And : said(more.end).role;
        const bool isOf = goesOn ? next == And && isOfDish && m_words[first].mark != "bracket"
                                 : next == And || next == State || next > Of ||
                                       (amount.isWeighed() && !isOfDish); // "rice 150 g chicken 80 g"
        const bool isMore = amount.size != 1 || amount.count() > 1 || amount.isShare() ||
                            (amount.measure && amount.number); // not "an egg, cup of decaf"
        MealPortion portion = *last;
        portion.end = more.end;
        // "Green beans with butter 200 g", "curry with rice 350 g"
        const bool isOnDish = last->begin > 0 && said(last->begin - 1).role == With && amount.isWeighed();
        const bool isMuch =
            !last->amount.isSaid() &&
            (isOnDish || (surprise > 0.12 && m_knows.amounts.grams({last->food, amount}) > 50));
        if (!isOf || !(isOfDish || isMuch ? isMore : portion.amount.add(amount, false)))
            continue;
        const bool isBeer = amount.isShare() && amount.eaten == 1; // « un demi » may be one
        const double cost = lessUsual + surprise + (isBeer ? 1.35 : 0);
        if (isOfDish || isMuch)
            take({first, more.end, {}, amount}, cost);
        else
            take({first, more.end}, cost, &portion);
    }
}

// The amounts that begin here, the shortest first: none at all.
std::vector<MealReading::Counted> MealReading::amounts(size_t first) const
{
    constexpr size_t longest = 12; // words
    std::vector<Counted> result{{{}, first, 0}};
    // "A cafe" is talk, and « un quart » less than one, but people had "a [cafe breakfast]".
    const MealAmount::Phrase *article =
        said(first).length > 1 ? m_knows.search.amountWords().find(m_words[first].text, m_isFrench) : nullptr;
    if (article && article->role == Number && article->value == 1)
        result.push_back({{.number = 1}, first + 1, 0});
    Counted last = result.front();
    for (size_t at = first; at < std::min(first + longest, m_words.size()) && (at == first || !isParted(at));
         at = last.end) {
        const AmountWords::Role role = said(at).role;
        Counted next = last;
        next.end += said(at).length;
        if (role == Number && next.amount.isWeighed()) // "beans 200 g, two eggs"
            break;
        if (next.amount.take(said(at))) {
            next.cost += role == Serving || role == Size || role == State ? talk : 0;
        } else { // "2 lovely eggs"
            next.cost += costOfSkipping(at);
            if (!next.amount.isSaid() || (role != Other && role != Story && role != Never))
                break;
        }
        result.push_back(next);
        last = std::move(next);
    }
    return result;
}

std::vector<std::pair<size_t, size_t>> MealReading::unknown() const
{
    std::vector<std::pair<size_t, size_t>> result;
    bool isExpected = true; // a food: "3 quorbles", "rice with the quorbles", but not "from a petrol station"
    for (const Part &part : parts()) {
        const bool leads = part.role <= Size || part.role == And ||
                           (part.role >= Taste && part.role <= MadeOf) || m_words[part.end - 1].isOwner;
        const bool isNext = !result.empty() && result.back().second == part.begin && !isParted(part.begin);
        isExpected |= isParted(part.begin);
        if (part.isUnknown && isNext)
            result.back().second = part.end;
        else if (part.isUnknown && isExpected)
            result.emplace_back(part.begin, part.end);
        else if (isNext && !leads && part.role < Without) // "just an apple"
            result.pop_back();
        isExpected = leads || (isExpected && !part.isUnknown && part.role <= Of);
    }
    return result;
}
