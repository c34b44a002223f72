#include "FoodSearch.h"

#include "FoodQuery.h"
#include "SearchText.h"
#include "system/Storage/TabbedFile.h"

#include <algorithm>
#include <limits>

using SearchText::tellingWords;

namespace {

constexpr float headValue = 0.25f;     // where the typed words and the name are about the same
constexpr float foreignValue = 0.75f;  // of a word that the food has in the other language alone
constexpr float frenchValue = 1.8f;    // of one in a French name, for who speaks French
constexpr float shareValue = 0.6f;     // of a name that is about nothing else
constexpr float lengthCost = 0.01f;    // for each word of the name
constexpr float slipQuality = 0.8f;    // of a word that is spelled nearly so
constexpr float endQuality = 0.4f;     // of a word that is the end of another one
constexpr float begunQuality = 0.4f;   // of a word that has only begun, at least
constexpr float usualQuality = 0.5f;   // more, for the one that is most likely on its way
constexpr float likelyWhole = 0.33f;   // as usual as that one: the word may be done
constexpr float partOfWordCost = 1.5f; // where others have the whole word
constexpr float apartCost = 0.3f;      // of words that no single name of the food has
constexpr size_t longWord = 7;         // a slip doesn't make another one of it
constexpr size_t shortestName = 4;     // shorter words are on their way: "che" is cheese
constexpr float drinkValue = 0.3f;     // by the glass

} // namespace

FoodSearch::FoodSearch(const FoodTable &table, const QString &folder) : m_amountWords(folder), m_index(table)
{
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/words.tsv"))) {
        if (const QString place = row.value(2); !place.isEmpty()) {
            m_localMeanings[row[0].toStdString()] = {row[1].toStdString(), place == QLatin1String("uk")};
            continue;
        }
        std::string typed;
        for (const std::string &word : tellingWords(row[0]))
            typed += (typed.empty() ? "" : " ") + word;
        auto &meanings = m_meanings[typed]; // none: the word changes nothing
        for (const QString &meaning : row.value(1).split(QLatin1Char(','), Qt::SkipEmptyParts)) {
            const std::vector<std::string> words = tellingWords(meaning);
            if (std::find(meanings.begin(), meanings.end(), words) == meanings.end())
                meanings.push_back(words);
        }
    }
}

std::pair<FoodSearch::Meanings::const_iterator, size_t>
FoodSearch::longestPhrase(std::span<const std::string> typed) const
{
    for (size_t length = std::min<size_t>(3, typed.size()); length > 0; --length) {
        std::string phrase = typed[0];
        for (size_t at = 1; at < length; ++at)
            phrase += ' ' + typed[at];
        if (const auto found = m_meanings.find(phrase); found != m_meanings.end())
            return {found, length};
    }
    return {m_meanings.end(), 1};
}

std::vector<FoodSearch::Wanted> FoodSearch::meant(const std::vector<std::string> &typed, bool asTyped) const
{
    std::vector<Wanted> result;
    for (size_t i = 0; i < typed.size(); ++i) {
        const auto [found, length] = longestPhrase(std::span(typed).subspan(i));
        const size_t last = i + length - 1;
        const bool changesNothing = found != m_meanings.end() && found->second.empty();
        if (found == m_meanings.end() || changesNothing || asTyped) {
            result.push_back({{typed[i]}, i, changesNothing});
            i = changesNothing ? last : i; // "free range"
            continue;
        }
        const bool severalWords = found->second.size() == 1 && found->second.front().size() > 1;
        if (severalWords) {
            for (const std::string &word : found->second.front())
                result.push_back({{word}, i});
        } else {
            std::vector<std::string> wordings;
            if (last == i)
                wordings.push_back(typed[i]);
            for (const auto &meaning : found->second)
                wordings.push_back(meaning.back());
            result.push_back({std::move(wordings), i});
        }
        i = last;
    }
    return result;
}

FoodSearch::Matches FoodSearch::matches(const Wanted &wanted, bool french, bool isLast, bool onlyWhole) const
{
    Matches result{{}, false};
    for (const std::string &wording : wanted.wordings) {
        const std::span<const FoodIndex::Word> begun = m_index.begunWith(wording);
        float most = std::numeric_limits<float>::min();
        for (const FoodIndex::Word &word : begun)
            most = std::max(most, word.usual[french]);
        const size_t before = result.words.size();
        for (const FoodIndex::Word &word : begun) {
            const bool isWhole = word.text.size() == wording.size();
            if (!isWhole && onlyWhole)
                continue;
            const float usual = word.usual[french] / most;
            result.words.push_back({&word, isWhole ? Match::Whole : Match::Beginning,
                                    isWhole ? 1 : begunQuality + usualQuality * usual});
            // "Cap" is a cappuccino on its way, though a rare cut of beef is called so.
            result.isAnyWhole |= isWhole && (isLast ? usual > likelyWhole : word.isEaten);
        }
        if (onlyWhole)
            continue;
        for (const FoodIndex::Word *word : m_index.endingIn(wording))
            result.words.push_back({word, Match::Ending, endQuality});
        const bool isFound = result.words.size() > before && !wanted.isMistyped;
        if (!isFound && wanted.wordings.size() == 1 && !wanted.changesNothing) {
            for (const FoodIndex::Word *word : nearWords(wording))
                result.words.push_back(
                    {word, Match::Near, slipQuality,
                     wording.size() < longWord && SearchText::slips(wording, word->text, 0) > 0});
        }
    }
    return result;
}

std::vector<size_t> FoodSearch::find(const QString &text, size_t most, bool french, size_t *total) const
{
    FoodQuery query(text, french, m_amountWords);
    if (!query.number.empty()) {
        std::vector<std::string> name = query.number;
        name.insert(name.end(), query.words.begin(), query.words.end());
        const auto food = called(name, french);
        if (food && food->saysAll()) { // « quatre-quarts »
            query.words = std::move(name);
            query.subjectEnd += query.number.size();
        }
    }
    std::vector<Wanted> wanted = meant(query.words);
    std::vector<size_t> found = find(query, wanted, most, french, total);
    // "Mash" is mashed potatoes, but "bangers and mash" are called so.
    if (found.empty())
        found = find(query, meant(query.words, true), most, french, total);
    // Paris has a cake called Brest, but no "chicken brest".
    if (found.empty() && wanted.size() > 1) {
        for (Wanted &one : wanted)
            one.isMistyped = true;
        found = find(query, wanted, most, french, total);
    }
    return found;
}

std::vector<size_t> FoodSearch::find(const FoodQuery &query, const std::vector<Wanted> &wanted, size_t most,
                                     bool french, size_t *total) const
{
    const auto isNeeded = [&query](const Wanted &one) {
        return !one.changesNothing && one.typed >= query.subject && one.typed < query.subjectEnd;
    };
    const bool isAnyNeeded = std::any_of(wanted.begin(), wanted.end(), isNeeded);
    const size_t head = (query.endsInLetter ? query.words.size() : query.subjectEnd) - 1;
    // A needed word counts more than all others together.
    constexpr quint32 needed = 1 << 16;
    struct Fit
    {
        quint32 found = 0;
        float worth = 0;
        quint64 names = ~quint64(0); // those that have each word
        int said = 0;                // of one of them, in hundredths
        bool saysWhatItIs = false;
        bool isMentioned = false; // a needed word doesn't stand in a name
        bool isBegun = false;     // only a longer word than the last one stands there
        size_t own = 0;           // the words that stand in a name in the user's language

        // Not a dish with it
        bool isItself() const
        {
            return saysWhatItIs || names & (FoodIndex::englishName | FoodIndex::frenchName) ||
                   (names && said >= 100);
        }
    };
    struct Hit
    {
        float worth = 0;
        bool isFound = false;
        bool isCalled = false;
        bool saysWhatItIs = false;
        bool isWhole = false;
        bool isOwn = false;
        quint8 said = 0;
        quint64 names = 0;
    };
    const std::vector<FoodIndex::Standing> &standings = m_index.standings();
    std::vector<Fit> fits(standings.size());
    std::vector<Hit> hits(standings.size()); // of one word
    std::vector<quint16> touched;
    quint32 least = 0;
    for (const Wanted &one : wanted) {
        const quint32 value = !isAnyNeeded || isNeeded(one) ? needed : 1;
        least += value == needed ? needed : 0;
        // What tells little counts only as it is: a "pint" is no pinto bean.
        const bool isMeasure = one.typed < query.subject;
        const bool tellsLittle = value != needed && (one.changesNothing || isMeasure);
        const bool isLast = &one == &wanted.back();
        const bool isLeading = french ? &one == wanted.data() : one.typed == head;
        const Wanted asTyped{{query.words[one.typed]},
                             one.typed}; // « glasse » is an ice cream, a glass isn't
        const Matches all = matches(isMeasure ? asTyped : one, french, isLast, tellsLittle);
        touched.clear();
        for (const Match &match : all.words) {
            const bool isPart = all.isAnyWhole && match.part != Match::Whole;
            // "Ramen mis" goes on.
            const bool isBegun = isLast && wanted.size() > 1 && match.part != Match::Ending;
            for (const FoodIndex::Posting &posting : match.word->postings) {
                // "Pho" isn't "baking powder, with phosphate", and "a bottle of water" none of its flavored
                // ones.
                if (((isPart && !isBegun) || isMeasure) && posting.weight <= FoodIndex::kindWeight)
                    continue;
                const auto whole = this->worth(match, posting, wanted.size(), french, isLeading);
                if (!whole)
                    continue;
                const float worth = *whole - (isPart ? partOfWordCost : 0);
                Hit &hit = hits[posting.food];
                if (!hit.isFound)
                    touched.push_back(posting.food);
                hit.worth = hit.isFound ? std::max(hit.worth, worth) : worth;
                hit.isFound = true;
                // Who mistypes what it is means an everyday food: « rouget » isn't « vin rouge ».
                hit.isCalled |= posting.isCalled && !match.isSlip;
                hit.saysWhatItIs |= posting.saysWhatItIs && (!match.isSlip || match.word->isEveryday);
                hit.names |= posting.names;
                if (match.part != Match::Whole)
                    continue;
                hit.said = std::max(hit.said, posting.said);
                hit.isWhole = true;
                hit.isOwn |= posting.said > 0 && (french ? posting.isFrench : posting.isEnglish);
            }
        }
        for (const quint16 food : touched) {
            const Hit hit = std::exchange(hits[food], {});
            Fit &fit = fits[food];
            fit.worth += hit.worth;
            fit.names &= hit.names;
            fit.said += hit.said;
            fit.isBegun = !hit.isWhole;
            fit.own += hit.isOwn;
            fit.saysWhatItIs |= value == needed && hit.saysWhatItIs;
            fit.isMentioned |= value == needed && !hit.isCalled;
            // "Steak with mushrooms" is a steak rather than some maker's soup.
            if (value == needed || !standings[food].isBrand)
                fit.found += value;
        }
    }

    quint32 mostFound = 0;
    for (Fit &fit : fits) {
        if (fit.isMentioned && !fit.saysWhatItIs) // "bread sauce" is no sandwich on bread with some sauce
            fit.found = 0;
        else if (!fit.isItself()) // « gruyère râpé » isn't « pâtes au gruyère râpé »
            fit.found &= ~(needed - 1);
        mostFound = std::max(mostFound, fit.found);
    }
    std::vector<size_t> result;
    if (total)
        *total = 0;
    if (mostFound == 0 || mostFound < least)
        return result;
    bool isAnyCalledSo = false;
    for (size_t food = 0; food < fits.size(); ++food) {
        const Fit &fit = fits[food];
        if (fit.found != mostFound)
            continue;
        result.push_back(food);
        isAnyCalledSo |= fit.own == wanted.size() && fit.names && fit.said >= 100 &&
                         standings[food].everyday > 0 && query.words.back().size() >= shortestName;
    }
    for (const size_t food : result) {
        Fit &fit = fits[food];
        // A cheesecake is called « tarte au fromage blanc », and « au citron », but no « tarte au citron ».
        fit.worth = score(food, fit.worth) - (fit.names ? 0 : apartCost) +
                    (query.isDrunk && standings[food].isDrink ? drinkValue : 0) -
                    // Who types "goose" means no gooseberries.
                    (isAnyCalledSo && fit.isBegun ? partOfWordCost : 0);
    }
    if (french) {
        // Names of makers' products are the same everywhere, but the user's own language is enough.
        const auto others = std::partition(result.begin(), result.end(),
                                           [&](size_t food) { return standings[food].hasFrenchName; });
        if (others != result.begin())
            result.erase(others, result.end());
    }
    if (total)
        *total = result.size();
    const size_t kept = std::min(most, result.size());
    std::partial_sort(result.begin(), result.begin() + std::ptrdiff_t(kept), result.end(),
                      [&](size_t a, size_t b) {
                          return fits[a].worth != fits[b].worth ? fits[a].worth > fits[b].worth : a < b;
                      });
    result.resize(kept);
    return result;
}

// None when the word is another one. isLeading: the typed word is the one that says what it is.
std::optional<float> FoodSearch::worth(const Match &match, const FoodIndex::Posting &posting, size_t words,
                                       bool french, bool isLeading) const
{
    // « Raisins » are grapes, though English has them dried, and a "lion" is no dandelion.
    const bool isForeign = french ? !posting.isFrench : !posting.isEnglish;
    if (isForeign && (match.part == Match::Ending || match.part == Match::Near))
        return std::nullopt;
    // "Butter tart" has nothing of « tartine au beurre ». But French speakers begin to type many English
    // names.
    if (isForeign && !french && match.part != Match::Whole)
        return std::nullopt;
    const bool isFrench = french && posting.isFrench;
    const float weight = isFrench ? posting.frenchWeight : posting.weight;
    const float share = isFrench ? posting.frenchShare : posting.share;
    // « Riz au lait » isn't « lait de riz », nor chocolate milk milk chocolate.
    const bool isHead = isFrench ? posting.frenchWeight == FoodIndex::frenchHeadWeight
                                 : !french && words > 1 && posting.weight == FoodIndex::headWeight;
    return match.quality *
               (isForeign  ? foreignValue
                : isFrench ? frenchValue
                           : 1) *
               (weight / float(words) + shareValue * share) / 100 +
           (isHead && isLeading ? headValue : 0);
}

// An everyday food that only mentions the words isn't what is meant.
float FoodSearch::score(size_t food, float worth) const
{
    const FoodIndex::Standing &standing = m_index.standings()[food];
    return worth + standing.everyday * std::min(1.f, 0.4f + 0.6f * worth) - lengthCost * standing.length;
}

std::vector<const FoodIndex::Word *> FoodSearch::nearWords(const std::string &typed) const
{
    std::vector<const FoodIndex::Word *> result = m_index.near(typed);
    // "Yoghert" is yoghurt, which the foods call yogurt
    for (auto other = m_meanings.begin();
         result.empty() && typed.size() >= longWord && other != m_meanings.end(); ++other) {
        const auto &[wording, meanings] = *other;
        if (wording[0] != typed[0] || meanings.size() != 1 || meanings[0].size() != 1 ||
            SearchText::slips(typed, wording, 1) != 1)
            continue;
        if (const FoodIndex::Word *word = m_index.word(meanings[0][0]))
            result.push_back(word);
    }
    return result;
}

std::vector<const FoodIndex::Word *> FoodSearch::meantWords(const std::string &typed) const
{
    if (typed.size() > 4 && (typed.front() == 'd' || typed.front() == 'l')) { // « dorange »
        if (const FoodIndex::Word *elided = m_index.word(typed.substr(1)))
            return {elided};
    }
    // In short words a slip makes another word: a "chair" isn't chai.
    std::vector<const FoodIndex::Word *> result = nearWords(typed);
    std::erase_if(result, [&typed](const FoodIndex::Word *word) {
        return typed.size() >= 5 && typed.size() + word->text.size() < 11 &&
               SearchText::slips(typed, word->text, 0) > 0;
    });
    return result;
}

bool FoodSearch::changesNothing(const std::string &word) const
{
    const auto meaning = m_meanings.find(word);
    return meaning != m_meanings.end() && meaning->second.empty();
}

bool FoodSearch::beginsPhrase(const std::vector<std::string> &words) const
{
    return longestPhrase(words).second > 1;
}

std::string FoodSearch::meantIn(QLocale::Territory territory, const std::string &word) const
{
    const bool isBritish = territory == QLocale::UnitedKingdom || territory == QLocale::Ireland;
    const bool isAmerican = territory == QLocale::UnitedStates || territory == QLocale::Canada ||
                            territory == QLocale::AnyTerritory;
    const auto found = m_localMeanings.find(word);
    const bool holds = found != m_localMeanings.end() && (found->second.isBritish ? isBritish : !isAmerican);
    return holds ? found->second.words : word;
}

std::optional<FoodSearch::Called> FoodSearch::called(const std::vector<std::string> &words, bool french) const
{
    const std::vector<Wanted> wanted = meant(words);
    const auto everyday = called(wanted, french, true);
    // "Mash" is mashed potatoes, but "pie and mash" are called so.
    if (words.size() > 1 && (!everyday || !everyday->saysAll())) {
        const auto asTyped = called(meant(words, true), french, true);
        if (asTyped && asTyped->saysAll() && asTyped->saysWhatItIs)
            return asTyped;
    }
    if (everyday && everyday->saysWhatItIs)
        return everyday;
    const auto rare = called(wanted, french, false);
    return rare && rare->saysWhatItIs ? rare : everyday;
}

std::optional<FoodSearch::Called> FoodSearch::called(const std::vector<Wanted> &wanted, bool french,
                                                     bool isEveryday) const
{
    struct Found
    {
        size_t words = 0;
        float worth = 0;
        float said = 0;
        int foreign = 0;
        quint64 names = ~quint64(0);
        bool isInName = true;
        bool saysWhatItIs = false;
        bool isOtherName = true;

        bool saysAll() const { return said > wholeName; }
    };
    bool isMistyped = false;
    std::unordered_map<quint16, Found> foods;
    for (size_t i = 0; i < wanted.size(); ++i) {
        struct Best
        {
            float worth = 0;
            const FoodIndex::Posting *posting = nullptr;
            quint64 names = 0;
        };
        std::unordered_map<quint16, Best> now;
        const auto look = [&](const std::vector<const FoodIndex::Word *> &meant) {
            for (const FoodIndex::Word *word : meant) {
                for (const FoodIndex::Posting &posting : word->postings) {
                    const FoodIndex::Standing &standing = m_index.standings()[posting.food];
                    const bool isMeant =
                        isEveryday ? standing.everyday > 0 : standing.everyday == 0 && !standing.isBrand;
                    if (!isMeant || (i > 0 && !foods.count(posting.food)))
                        continue;
                    const float worth = *this->worth({word}, posting, wanted.size(), french,
                                                     french ? i == 0 : i + 1 == wanted.size());
                    auto &[most, best, names] = now[posting.food];
                    names |= posting.names;
                    if (!best || worth > most) {
                        most = worth;
                        best = &posting;
                    }
                }
            }
        };
        bool isKnown = false;
        for (const std::string &wording : wanted[i].wordings) {
            if (const FoodIndex::Word *same = m_index.word(wording)) {
                isKnown = true;
                look({same});
            }
        }
        // Who mistypes a word means an everyday food: "chicken brest".
        for (size_t at = 0; now.empty() && isEveryday && !isKnown && at < wanted[i].wordings.size(); ++at) {
            look(meantWords(wanted[i].wordings[at]));
            isMistyped = true;
        }
        if (now.empty())
            return std::nullopt;
        for (const auto &[food, match] : now) {
            Found &found = foods[food];
            ++found.words;
            found.worth += match.worth;
            found.names &= match.names;
            found.foreign += french ? !match.posting->isFrench : !match.posting->isEnglish;
            // The first word of a French name does, but "Red" of "Red Bull" doesn't.
            const FoodIndex::Posting &posting = *match.posting;
            found.said += float(posting.said) / 100;
            found.isInName &= posting.said > 0;
            found.saysWhatItIs |=
                posting.weight >= FoodIndex::headWeight ||
                (posting.weight >= FoodIndex::pairWeight &&
                 (french || wanted.size() > 1 || posting.share >= FoodIndex::frenchPercent));
            found.isOtherName &= posting.isOtherName || posting.weight == FoodIndex::nameWeight ||
                                 (posting.weight == FoodIndex::otherWeight && wanted.size() > 1);
        }
    }
    // "Prosciutto" is one food's other name.
    const bool isUnique = std::count_if(foods.begin(), foods.end(), [](const auto &food) {
                              return food.second.isOtherName && food.second.saysAll();
                          }) == 1;
    std::optional<Called> best;
    float bestScore = 0;
    for (auto &[food, found] : foods) {
        // "Chicken karahi": all of another name
        found.saysWhatItIs |= found.isOtherName && wanted.size() > 1 && found.saysAll();
        // "Homemade" says something about many, and a birthday is no cake.
        const bool isName =
            found.saysWhatItIs ||
            (found.isOtherName && (wanted.size() > 1 || foods.size() == 1 || (isUnique && found.saysAll())));
        // A "diner" is no dinner roll, but "spagetti" are spaghetti.
        if (isMistyped && wanted.size() == 1 && !found.saysAll() && !found.saysWhatItIs)
            continue;
        if (found.words < wanted.size() || found.names == 0 ||
            (!isName && (!found.isInName || (best && best->saysWhatItIs))))
            continue;
        const float score = this->score(food, found.worth);
        const bool isClearer = best && isName && !best->saysWhatItIs;
        if (!best || isClearer || score > bestScore || (score == bestScore && food < best->food)) {
            best = Called{food, found.said, found.foreign, isEveryday, isName};
            bestScore = score;
        }
    }
    return best;
}
