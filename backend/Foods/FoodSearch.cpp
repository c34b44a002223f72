#include "FoodSearch.h"

#include "FoodQuery.h"
#include "SearchText.h"
#include "system/Storage/TabbedFile.h"

#include <algorithm>
#include <bit>
#include <cmath>
#include <unordered_set>

using SearchText::tellingWords;

namespace {

// What a word is worth by where it stands, in hundredths.
constexpr quint8 headWeight = 100;  // "milk" in "whole milk"
constexpr quint8 nameWeight = 60;   // "whole" in it
constexpr quint8 pairWeight = 75;   // each one in "chicken and rice"
constexpr quint8 kindWeight = 45;   // "cereal" for a food that is one
constexpr quint8 detailWeight = 40; // behind the first comma, or the maker
constexpr quint8 otherWeight = 30;  // what the name doesn't say
constexpr size_t otherShare = 50;   // of another name for it, in hundredths
constexpr int frenchPercent = 75;   // below English, where a word belongs to both: "steak", "corn flakes"
constexpr quint8 frenchHeadWeight = headWeight * frenchPercent / 100;
constexpr float firstWordValue = 0.1f;
constexpr float headValue = 0.25f;     // where the typed words and the name are about the same
constexpr float ownLanguage = 1.8f;    // as much above English in a French sentence
constexpr float foreignValue = 0.5f;   // of a word that the food has in the other language alone
constexpr float shareValue = 0.6f;     // of a name that is about nothing else
constexpr float rankValue = 0.1f;      // for each step of how everyday a food is
constexpr float oftenEaten = 5;        // from this step on
constexpr float lengthCost = 0.01f;    // for each word of the name
constexpr float slipQuality = 0.8f;    // of a word that is spelled nearly so
constexpr float endQuality = 0.4f;     // of a word that is the end of another one
constexpr float partOfWordCost = 1.5f; // where others have the whole word
constexpr float apartCost = 0.3f;      // of words that no single name of the food has

// A bit for each letter that a word has. Most words are told apart by this alone, without being compared.
quint32 lettersOf(const std::string &word)
{
    quint32 letters = 0;
    for (const char c : word)
        letters |= 1u << (static_cast<unsigned char>(c) % 32);
    return letters;
}

// "Tost" lacks one of toast.
bool lacksLetter(const std::string &typed, const std::string &meant)
{
    const auto differs = std::mismatch(typed.begin(), typed.end(), meant.begin(), meant.end());
    return meant.size() == typed.size() + 1 &&
           std::equal(differs.first, typed.end(), differs.second + 1, meant.end());
}

// What the name is about: "Ham sandwich" of "Ham sandwich on white bread, toasted".
qsizetype endOfSubject(const QString &name)
{
    qsizetype end = name.size();
    for (const auto &mark : {QLatin1String(","), QLatin1String(" ("), QLatin1String(" with "),
                             QLatin1String(" in "), QLatin1String(" on ")}) {
        const qsizetype at = name.indexOf(mark);
        if (at > 0)
            end = std::min(end, at);
    }
    return end;
}

} // namespace

FoodSearch::FoodSearch(const FoodTable &table, const QString &folder) : m_amountWords(folder)
{
    for (const QStringList &row : readTabbedFile(folder + QStringLiteral("/words.tsv"))) {
        if (row.value(2) == QLatin1String("uk")) {
            m_britishMeanings[row[0].toStdString()] = row[1].toStdString();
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
    index(table);
}

void FoodSearch::index(const FoodTable &table)
{
    std::unordered_map<std::string, std::vector<Posting>> postings;
    std::unordered_set<std::string> joined;
    quint64 names = 0; // those that are read
    const auto add = [&](const std::string &word, size_t food, quint8 weight, quint8 share,
                         bool isFrench = false, size_t saidOf = 0) {
        std::vector<Posting> &list = postings[word];
        if (list.empty() || list.back().food != food)
            list.push_back({quint16(food), 0, 0, false});
        Posting &posting = list.back();
        const auto keepBest = [=](quint8 &ofWeight, quint8 &ofShare) {
            if (ofWeight + ofShare < weight + share) {
                ofWeight = weight;
                ofShare = share;
            }
        };
        keepBest(posting.weight, posting.share);
        if (isFrench)
            keepBest(posting.frenchWeight, posting.frenchShare);
        posting.names |= names;
        posting.isFrench |= isFrench;
        posting.isEnglish |= !isFrench;
        if (saidOf > 0)
            posting.said = std::max(posting.said, quint8(100 / saidOf + 1));
        posting.isCalled |= weight > kindWeight || isFrench;
        posting.saysWhatItIs |= weight >= pairWeight;
    };
    const auto addAll = [&](const QString &text, size_t food, quint8 weight) {
        for (const std::string &word : tellingWords(text))
            add(word, food, weight, 0);
    };

    m_standings.reserve(table.foods().size());
    for (size_t i = 0; i < table.foods().size(); ++i) {
        const FoodTable::Food &food = table.foods()[i];
        names = 1;
        const qsizetype end = endOfSubject(food.name);
        const QString about = food.name.left(end);
        const bool pair = about.contains(QLatin1String(" and "));
        const std::vector<std::string> subject = tellingWords(about);
        // "Pasta with pesto" is half about pasta; "tuna in water" is tuna.
        const QStringView rest = QStringView(food.name).mid(end);
        const bool goesOn =
            rest.startsWith(QLatin1String(" with ")) || rest.startsWith(QLatin1String(" on "));
        const size_t said = goesOn ? tellingWords(food.name).size() : subject.size();
        for (size_t at = 0; at < subject.size(); ++at) {
            add(subject[at], i,
                pair                       ? pairWeight
                : at + 1 == subject.size() ? headWeight
                                           : nameWeight,
                quint8(100 / said), false, said);
            if (at > 0) { // some write "hotdog" and "peanutbutter"
                const std::string both = subject[at - 1] + subject[at];
                if (!postings.count(both))
                    joined.insert(both);
                add(both, i, nameWeight, quint8(200 / said));
            }
        }
        // In French the first word says what it is.
        const auto next = [&names] { names = std::max(names << 1, quint64(2)); };
        for (const QString &name : food.frenchNames) {
            next();
            const std::vector<std::string> words = tellingWords(name);
            for (size_t at = 0; at < words.size(); ++at)
                add(words[at], i, at == 0 ? frenchHeadWeight : quint8(nameWeight * frenchPercent / 100),
                    quint8(size_t(frenchPercent) / words.size()), true, words.size());
        }
        const quint64 lastFrench = std::exchange(names, ~quint64(0)); // what follows goes with any of them
        const qsizetype comma = goesOn ? food.name.indexOf(QLatin1Char(','), end) : end;
        for (const std::string &word : tellingWords(food.name.mid(end, comma - end)))
            add(word, i, detailWeight, quint8(100 / said), false, goesOn ? said : 0);
        addAll(comma < 0 ? QString() : food.name.mid(comma), i, detailWeight);
        const std::vector<std::string> kind = tellingWords(food.kind);
        for (const std::string &word : kind) {
            add(word, i, kindWeight, 0);
            // Who wants baby food says so.
            postings[word].back().saysWhatItIs |= word == kind.back() && food.rank >= 0;
        }
        for (const std::string &word : tellingWords(food.brand)) {
            add(word, i, detailWeight, 0);
            postings[word].back().isCalled = true;
        }
        names = lastFrench;
        for (const QString &name : food.otherWords.split(QStringLiteral(", "))) {
            next();
            const std::vector<std::string> words = tellingWords(name);
            for (const std::string &word : words) {
                add(word, i, otherWeight, quint8(otherShare / words.size()), false, words.size());
                Posting &posting = postings[word].back();
                posting.isOtherName |= words.size() == 1;
                posting.isCalled = true;
                posting.saysWhatItIs |= word == words.back();
            }
        }
        m_standings.push_back({rankValue * float(food.rank),
                               lengthCost * float(food.name.count(QLatin1Char(' '))),
                               !food.frenchNames.isEmpty(), !food.brand.isEmpty()});
    }
    m_words.reserve(postings.size());
    for (auto &[word, list] : postings) {
        const bool isEveryday = std::any_of(list.begin(), list.end(), [this](const Posting &posting) {
            return posting.saysWhatItIs && m_standings[posting.food].everyday >= rankValue * oftenEaten;
        });
        m_words.push_back({word, std::move(list), joined.count(word) > 0, isEveryday});
    }
    std::sort(m_words.begin(), m_words.end(), [](const Word &a, const Word &b) { return a.text < b.text; });
    for (const Word &word : m_words)
        m_letters.push_back(lettersOf(word.text));
}

std::vector<FoodSearch::Wanted> FoodSearch::meant(const std::vector<std::string> &typed, bool asTyped) const
{
    std::vector<Wanted> result;
    for (size_t i = 0; i < typed.size(); ++i) {
        // The longest phrase of up to three words
        size_t length = std::min<size_t>(3, typed.size() - i);
        auto found = m_meanings.end();
        for (; length > 0 && found == m_meanings.end(); --length) {
            std::string phrase = typed[i];
            for (size_t at = i + 1; at < i + length; ++at)
                phrase += ' ' + typed[at];
            found = m_meanings.find(phrase);
        }
        const size_t last = i + length; // of the phrase, as length was counted down once more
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

std::vector<FoodSearch::Match> FoodSearch::matches(const std::string &typed) const
{
    std::vector<Match> result;
    auto at = std::lower_bound(m_words.begin(), m_words.end(), typed,
                               [](const Word &word, const std::string &text) { return word.text < text; });
    for (; at != m_words.end() && at->text.compare(0, typed.size(), typed) == 0; ++at) {
        const bool whole = at->text.size() == typed.size();
        result.push_back(
            {&*at, whole ? 1.f : 0.5f + 0.4f * float(typed.size()) / float(at->text.size()), whole});
    }
    const quint32 letters = lettersOf(typed);
    if (typed.size() >= 4) {
        for (size_t i = 0; i < m_words.size(); ++i) {
            const Word &word = m_words[i];
            if (word.isJoined || letters & ~m_letters[i])
                continue;
            // "Burger" in "cheeseburger", but no "ritz" in "spritz"
            if (word.text.size() >= typed.size() + 3 &&
                word.text.compare(word.text.size() - typed.size(), typed.size(), typed) == 0 &&
                this->word(word.text.substr(0, word.text.size() - typed.size())))
                result.push_back({&word, endQuality, false});
        }
    }
    return result;
}

// The nearest words, with one slip or, in longer ones, two.
std::vector<const FoodSearch::Word *> FoodSearch::nearWords(const std::string &typed) const
{
    std::vector<const Word *> result;
    if (typed.size() < 4 || std::isdigit(static_cast<unsigned char>(typed[0])))
        return result;
    const quint32 letters = lettersOf(typed);
    // A slip makes another word of a short one: "soju" isn't soja, but "tost" lacks a letter.
    constexpr size_t longWords = 18; // together
    int fewest = typed.size() < longWords / 2 ? 1 : 2;
    for (size_t i = 0; i < m_words.size(); ++i) {
        // A slip adds one letter to either word at most.
        if (std::popcount(letters & ~m_letters[i]) > fewest ||
            std::popcount(m_letters[i] & ~letters) > fewest)
            continue;
        const Word &word = m_words[i];
        if (word.text[0] != typed[0] || word.text.size() < 4 || word.text == typed ||
            (typed.size() < 5 && !lacksLetter(typed, word.text)))
            continue;
        const int slips = SearchText::slips(typed, word.text, fewest);
        const size_t both = typed.size() + word.text.size();
        if (slips > fewest || (slips > 1 && both < longWords))
            continue;
        // A short word with a letter more is another one: a "saucer" is no sauce.
        if (slips > 0 && typed.size() > word.text.size() && both < 13)
            continue;
        if (slips < fewest) {
            fewest = slips;
            result.clear();
        }
        result.push_back(&word);
    }
    return result;
}

std::vector<size_t> FoodSearch::find(const QString &text, size_t most, bool french, size_t *total) const
{
    const FoodQuery query(text, french, m_amountWords);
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
    const size_t count = m_standings.size();
    std::vector<float> scores(count, 0.f);
    struct Now
    {
        float score = 0;
        bool isCalled = false;
        bool saysWhatItIs = false;
        quint64 names = 0;
    };
    std::vector<Now> now(count);
    std::vector<quint64> names(count, ~quint64(0)); // those that have each word
    std::vector<quint8> said(count, 0);             // what it is, or else not in its name
    constexpr quint8 whatItIs = 1, notCalled = 2;
    // A needed word counts more than all others together.
    constexpr quint32 needed = 1 << 16;
    std::vector<quint32> found(count, 0);
    std::vector<quint16> touched;
    quint32 least = 0;
    for (const Wanted &one : wanted) {
        const quint32 value = !isAnyNeeded || isNeeded(one) ? needed : 1;
        least += value == needed ? needed : 0;
        // What tells little counts only as it is: a "pint" is no pinto bean.
        const bool isMeasure = one.typed < query.subject;
        const bool tellsLittle = value != needed && (one.changesNothing || isMeasure);
        touched.clear();
        std::vector<Match> all;
        for (const std::string &wording : one.wordings) {
            std::vector<Match> some = matches(wording);
            if ((some.empty() || one.isMistyped) && one.wordings.size() == 1 && !one.changesNothing &&
                !tellsLittle) {
                for (const Word *word : nearWords(wording))
                    some.push_back({word, slipQuality, false, SearchText::slips(wording, word->text, 0) > 0});
            }
            std::copy_if(some.begin(), some.end(), std::back_inserter(all),
                         [&](const Match &match) { return match.whole || !tellsLittle; });
        }
        // "Cap" is a cappuccino on its way, though a rare cut of beef is called so.
        const bool anyWhole = std::any_of(all.begin(), all.end(), [this](const Match &match) {
            return match.whole && std::any_of(match.word->postings.begin(), match.word->postings.end(),
                                              [this](const Posting &posting) {
                                                  return m_standings[posting.food].everyday > 0.f;
                                              });
        });
        for (const Match &match : all) {
            const bool isPart = anyWhole && !match.whole;
            const float cost = isPart ? partOfWordCost : 0.f;
            for (const Posting &posting : match.word->postings) {
                // "Pho" isn't "baking powder, with phosphate", and "a bottle of water" none of its flavored
                // ones.
                if ((isPart || isMeasure) && posting.weight <= kindWeight)
                    continue;
                const bool isLeading = french ? &one == wanted.data() : one.typed + 1 == query.subjectEnd;
                const auto worth = this->worth(match, posting, wanted.size(), french, isLeading);
                if (!worth)
                    continue;
                // Moved up, so that 0 keeps meaning "not found".
                const float score = *worth - cost + 2 * partOfWordCost;
                Now &best = now[posting.food];
                if (best.score == 0.f)
                    touched.push_back(posting.food);
                best.score = std::max(best.score, score);
                // Who mistypes what it is means an everyday food: « rouget » isn't « vin rouge ».
                best.isCalled |= posting.isCalled && !match.isSlip;
                best.names |= posting.names;
                best.saysWhatItIs |= posting.saysWhatItIs && (!match.isSlip || match.word->isEveryday);
            }
        }
        for (const quint16 food : touched) {
            scores[food] += now[food].score - 2 * partOfWordCost;
            names[food] &= now[food].names;
            if (value == needed)
                said[food] |= (now[food].saysWhatItIs ? whatItIs : 0) | (now[food].isCalled ? 0 : notCalled);
            // "Steak with mushrooms" is a steak rather than some maker's soup.
            if (value == needed || !m_standings[food].isBrand)
                found[food] += value;
            now[food] = {};
        }
    }
    // "Bread sauce" is no sandwich on bread with some sauce.
    for (size_t food = 0; food < count; ++food) {
        if (said[food] == notCalled)
            found[food] = 0;
    }

    const quint32 mostFound = found.empty() ? 0 : *std::max_element(found.begin(), found.end());
    std::vector<size_t> result;
    if (mostFound == 0 || mostFound < least) {
        if (total)
            *total = 0;
        return result;
    }
    for (size_t food = 0; food < count; ++food) {
        if (found[food] == mostFound) {
            // A cheesecake is called « tarte au fromage blanc », and « au citron », but no « tarte au citron
            // ».
            scores[food] = score(food, scores[food]) - (names[food] ? 0 : apartCost);
            result.push_back(food);
        }
    }
    if (french) {
        // Names of makers' products are the same everywhere, but the user's own language is enough.
        const auto others = std::partition(result.begin(), result.end(),
                                           [this](size_t food) { return m_standings[food].hasFrenchName; });
        if (others != result.begin())
            result.erase(others, result.end());
    }
    if (total)
        *total = result.size();
    const size_t kept = std::min(most, result.size());
    std::partial_sort(
        result.begin(), result.begin() + std::ptrdiff_t(kept), result.end(),
        [&](size_t a, size_t b) { return scores[a] != scores[b] ? scores[a] > scores[b] : a < b; });
    result.resize(kept);
    return result;
}

float FoodSearch::Posting::worth(size_t words, bool asFrench) const
{
    return (float(asFrench ? frenchWeight : weight) / float(words) +
            shareValue * float(asFrench ? frenchShare : share)) /
           100.f;
}

// None when the word is another one. isLeading: the typed word is the one that says what it is.
std::optional<float> FoodSearch::worth(const Match &match, const Posting &posting, size_t words, bool french,
                                       bool isLeading) const
{
    // « Raisins » are grapes, though English has them dried, and a "lion" is no dandelion.
    const bool isForeign = french ? !posting.isFrench : !posting.isEnglish;
    if (isForeign && (match.quality == endQuality || match.quality == slipQuality))
        return std::nullopt;
    // "Butter tart" has nothing of « tartine au beurre ». But French speakers begin to type many English
    // names.
    if (isForeign && !french && !match.whole)
        return std::nullopt;
    const bool isFrench = french && posting.isFrench;
    // « Riz au lait » isn't « lait de riz », nor chocolate milk milk chocolate.
    const bool isHead = isFrench ? posting.frenchWeight == frenchHeadWeight
                                 : !french && words > 1 && posting.weight == headWeight;
    return match.quality * (isForeign ? foreignValue : 1) * posting.worth(words, isFrench) +
           (isHead && isLeading ? headValue : 0);
}

// An everyday food that only mentions the words isn't what is meant.
float FoodSearch::score(size_t food, float worth) const
{
    return worth + m_standings[food].everyday * std::min(1.f, 0.4f + 0.6f * worth) - m_standings[food].length;
}

const FoodSearch::Word *FoodSearch::word(const std::string &text) const
{
    const auto at =
        std::lower_bound(m_words.begin(), m_words.end(), text,
                         [](const Word &word, const std::string &other) { return word.text < other; });
    return at != m_words.end() && at->text == text ? &*at : nullptr;
}

std::vector<const FoodSearch::Word *> FoodSearch::meantWords(const std::string &typed) const
{
    if (typed.size() > 4 && (typed.front() == 'd' || typed.front() == 'l')) { // « dorange »
        if (const Word *elided = word(typed.substr(1)))
            return {elided};
    }
    // In short words a slip makes another word: a "chair" isn't chai.
    std::vector<const Word *> result = nearWords(typed);
    std::erase_if(result, [&typed](const Word *word) {
        return typed.size() >= 5 && typed.size() + word->text.size() < 11 &&
               SearchText::slips(typed, word->text, 0) > 0;
    });
    constexpr size_t longWord = 6; // "yoghert" is yoghurt, which the foods call yogurt
    for (auto other = m_meanings.begin();
         result.empty() && typed.size() >= longWord && other != m_meanings.end(); ++other) {
        if (other->first[0] == typed[0] && other->second.size() == 1 && other->second[0].size() == 1 &&
            SearchText::slips(typed, other->first, 1) == 1 && word(other->second[0][0]))
            result.push_back(word(other->second[0][0]));
    }
    return result;
}

bool FoodSearch::changesNothing(const std::string &word) const
{
    const auto meaning = m_meanings.find(word);
    return meaning != m_meanings.end() && meaning->second.empty();
}

std::string FoodSearch::inBritain(const std::string &word) const
{
    const auto found = m_britishMeanings.find(word);
    return found == m_britishMeanings.end() ? word : found->second;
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
            const Posting *posting = nullptr;
            quint64 names = 0;
        };
        std::unordered_map<quint16, Best> now;
        const auto look = [&](const std::vector<const Word *> &meant) {
            for (const Word *word : meant) {
                for (const Posting &posting : word->postings) {
                    const Standing &standing = m_standings[posting.food];
                    const bool isMeant =
                        isEveryday ? standing.everyday > 0 : standing.everyday == 0 && !standing.isBrand;
                    if (!isMeant || (i > 0 && !foods.count(posting.food)))
                        continue;
                    // Said in French, a French name is what is meant: "biscuit" is a cookie there.
                    const bool isOwn = french && posting.isFrench;
                    const float worth = (isOwn ? ownLanguage : 1) * posting.worth(wanted.size(), isOwn);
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
            if (const Word *same = word(wording)) {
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
            // « Riz au lait » isn't « lait de riz », nor chocolate milk milk chocolate.
            if (french && i == 0 && match.posting->isFrench && match.posting->weight == frenchHeadWeight)
                found.worth += firstWordValue;
            if (!french && wanted.size() > 1 && i + 1 == wanted.size() && match.posting->weight == headWeight)
                found.worth += headValue;
            found.foreign += french ? !match.posting->isFrench : !match.posting->isEnglish;
            // The first word of a French name does, but "Red" of "Red Bull" doesn't.
            const Posting &posting = *match.posting;
            found.said += float(posting.said) / 100;
            found.isInName &= posting.said > 0;
            found.saysWhatItIs |= posting.weight >= headWeight ||
                                  (posting.weight >= pairWeight &&
                                   (french || wanted.size() > 1 || posting.share >= frenchPercent));
            found.isOtherName &= posting.isOtherName || posting.weight == nameWeight ||
                                 (posting.weight == otherWeight && wanted.size() > 1);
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
