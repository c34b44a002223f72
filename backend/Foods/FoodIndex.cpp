/*
 * Collects the words of all foods with their postings and finds words by their beginning, their
 * end or a likeness. The constructor gathers them food by food in a hash map, then judges each
 * word and moves them into a sorted vector. word() and begunWith() bisect that vector; endingIn()
 * and near() walk through it and use the letter bits to skip most of the comparing. What they
 * return points into the index and holds as long as it does.
 */
#include "FoodIndex.h"

#include "SearchText.h"

#include <algorithm>
#include <bit>
#include <unordered_map>

using SearchText::tellingWords;

namespace {

constexpr size_t otherShare = 50; // of another name for it, in hundredths
constexpr float rankValue = 0.1f; // for each step of how everyday a food is
constexpr float oftenEaten = 0.5f;

// A bit for each letter that a word has. Most words are told apart by this alone, without being compared.
quint32 lettersOf(const std::string &word)
{
    // Some characters share a bit, like "1" and "q". So a missing bit proves that a letter is
    // missing, but equal bits don't prove equal letters.
    quint32 letters = 0;
    for (const char c : word)
        letters |= 1u << (static_cast<unsigned char>(c) % 32);
    return letters;
}

// "Tost" lacks one of toast.
bool lacksLetter(const std::string &typed, const std::string &meant)
{
    // "Tost" and "toast" part at "st" and "ast"; without the "a" the rests are equal. The length
    // is compared first, which makes sure that there is a letter to skip.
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
        // The earliest mark wins. One at the very start doesn't count, or nothing would be left of
        // the name.
        if (at > 0)
            end = std::min(end, at);
    }
    return end;
}

} // namespace

FoodIndex::FoodIndex(const FoodTable &table)
{
    std::unordered_map<std::string, Word> words;
    quint64 names = 0; // those that are read
    const auto add = [&](const std::string &text, size_t food, quint8 weight, quint8 share,
                         bool isFrench = false, size_t saidOf = 0) -> Posting & {
        Word &word = words[text];
        word.isWritten = true;
        // Foods come in the order of the table, so a posting of this food can only be the last
        // one. The place is kept in 16 bits, which limits the table to 65536 foods. The returned
        // reference holds until the same word is added for another food.
        if (word.postings.empty() || word.postings.back().food != food)
            word.postings.push_back({quint16(food)});
        Posting &posting = word.postings.back();
        const auto keepBest = [=](quint8 &ofWeight, quint8 &ofShare) {
            // Weight and share are replaced together, by the better sum, so they always come from
            // the same place in the food.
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
        // Rounded up, so that all words of a name together reach 100: each of three gets 34. Zero
        // means that the word isn't counted as part of a name.
        if (saidOf > 0)
            posting.said = std::max(posting.said, quint8(100 / saidOf + 1));
        posting.isCalled |= weight > kindWeight || isFrench;
        // The first word of a French name weighs 75, just as much as pairWeight. With a lower
        // frenchPercent it would no longer pass here.
        posting.saysWhatItIs |= weight >= pairWeight;
        return posting;
    };
    const auto addAll = [&](const QString &text, size_t food, quint8 weight) {
        for (const std::string &word : tellingWords(text))
            add(word, food, weight, 0);
    };

    m_standings.reserve(table.foods().size());
    for (size_t i = 0; i < table.foods().size(); ++i) {
        const FoodTable::Food &food = table.foods()[i];
        // add() reads this variable by reference, so it must be set before the words of each name
        // are added.
        names = englishName;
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
            // The last word is the head: in "whole milk", milk gets 100 and whole 60, with a share
            // of 50 each.
            add(subject[at], i,
                pair                       ? pairWeight
                : at + 1 == subject.size() ? headWeight
                                           : nameWeight,
                quint8(100 / said), false, said)
                .isFirst |= at == 0;
            if (at > 0 && !pair) { // some write "hotdog" and "peanutbutter"
                const std::string both = subject[at - 1] + subject[at];
                // add() marks each word as written, but the joined one stands in no name by this.
                // So the flag is put back, and it stays set if another food does write the word
                // that way.
                const bool isWritten = words[both].isWritten;
                add(both, i, nameWeight, quint8(200 / said));
                words[both].isWritten = isWritten;
            }
        }
        // In French the first word says what it is.
        const auto next = [&names] { names = names << 1 ? names << 1 : frenchName << 1; };
        for (const QString &name : food.frenchNames) {
            // Each name gets the next bit, the first French one 2 and the second 4. After the
            // highest bit it goes on with 4, so that bits 1 and 2 stay with the first names.
            next();
            const std::vector<std::string> all = tellingWords(name);
            // Of two words the first gets 75 and the second 45, each with a share of 37.
            for (size_t at = 0; at < all.size(); ++at)
                add(all[at], i, at == 0 ? frenchHeadWeight : quint8(nameWeight * frenchPercent / 100),
                    quint8(size_t(frenchPercent) / all.size()), true, all.size());
        }
        const quint64 lastFrench = std::exchange(names, ~quint64(0)); // what follows goes with any of them
        // What follows " with " or " on " up to the comma still has a share in the name. For other
        // names both ends are the same here, and all the rest goes to the details below.
        const qsizetype comma = goesOn ? food.name.indexOf(QLatin1Char(','), end) : end;
        for (const std::string &word : tellingWords(food.name.mid(end, comma - end)))
            add(word, i, detailWeight, quint8(100 / said), false, goesOn ? said : 0);
        addAll(comma < 0 ? QString() : food.name.mid(comma), i, detailWeight);
        const std::vector<std::string> kind = tellingWords(food.kind);
        // Only the last word of the kind can say what the food is, and not for a food ranked below
        // 0.
        for (const std::string &word : kind) // who wants baby food says so
            add(word, i, kindWeight, 0).saysWhatItIs |= word == kind.back() && food.rank >= 0;
        // The maker weighs no more than a detail, but people call the food by it, so the flag is
        // set by hand.
        for (const std::string &word : tellingWords(food.brand))
            add(word, i, detailWeight, 0).isCalled = true;
        // Without French names this steps over their first bit, so other names begin at 4 and
        // judge() doesn't take them for a French one.
        names = std::max(lastFrench, frenchName);
        for (const QString &name : food.otherWords.split(QStringLiteral(", "))) {
            next();
            const std::vector<std::string> all = tellingWords(name);
            for (const std::string &word : all) {
                Posting &posting =
                    add(word, i, otherWeight, quint8(otherShare / all.size()), false, all.size());
                posting.isOtherName |= all.size() == 1;
                posting.isCalled = true;
                posting.saysWhatItIs |= word == all.back();
            }
        }
        // One entry for each food, in the order of the table, since postings find it by the place
        // of their food. A rank of 9 gives 0.9. The length counts blanks, one less than the words.
        m_standings.push_back({rankValue * float(food.rank), float(food.name.count(QLatin1Char(' '))),
                               !food.frenchNames.isEmpty(), !food.brand.isEmpty(),
                               food.gramsPerMillilitre.has_value()});
    }
    m_words.reserve(words.size());
    for (auto &[text, word] : words) {
        word.text = text;
        // Reads m_standings, so it has to wait until all foods are through.
        judge(word);
        m_words.push_back(std::move(word));
    }
    std::sort(m_words.begin(), m_words.end(), [](const Word &a, const Word &b) { return a.text < b.text; });
    // Only after sorting, as both vectors are read by the same position.
    for (const Word &word : m_words)
        m_letters.push_back(lettersOf(word.text));
}

// People begin to type what everyday foods are called.
void FoodIndex::judge(Word &word) const
{
    constexpr float inside = 0.1f, foreign = 0.02f;
    for (const Posting &posting : word.postings) {
        // The third power below sets everyday foods far apart from rare ones: 0.9 gives 0.729 and
        // 0.3 gives 0.027. The lower limit keeps foods ranked 0 or less from giving nothing or a
        // negative value.
        const float everyday = std::max(0.01f, m_standings[posting.food].everyday);
        word.isEaten |= m_standings[posting.food].everyday > 0;
        word.isEveryday |= posting.saysWhatItIs && everyday >= oftenEaten;
        // Keeps the larger value and adds a tenth of the smaller: 0.5 and 0.2 make 0.52. The
        // factor 0.3 is for words that stand only in further names; details carry all bits and
        // aren't reduced.
        const auto count = [&](float &usual, float byPlace) {
            const float value = everyday * everyday * everyday * byPlace *
                                (posting.names & (englishName | frenchName) ? 1 : 0.3f);
            // One food of every day counts more than many that are rare.
            usual = std::max(usual, value) + 0.1f * std::min(usual, value);
        };
        if (posting.isEnglish)
            count(word.usual[0], posting.isFirst || posting.weight == headWeight ? 1 : inside);
        // Each posting counts in French, even one from English words alone, though with just a
        // fiftieth of its value.
        count(word.usual[1], posting.frenchWeight == frenchHeadWeight ? 1
                             : posting.isFrench                       ? inside
                                                                      : foreign);
    }
}

const FoodIndex::Word *FoodIndex::word(const std::string &text) const
{
    const std::span<const Word> begun = begunWith(text);
    // In sorted order a word comes before all longer ones that begin with it, so the first is the
    // only one to check.
    return !begun.empty() && begun.front().text == text ? &begun.front() : nullptr;
}

std::span<const FoodIndex::Word> FoodIndex::begunWith(const std::string &typed) const
{
    // Words with the same beginning are neighbours in the sorted vector, so two bisections find
    // them all. An empty text gives every word.
    const auto first =
        std::lower_bound(m_words.begin(), m_words.end(), typed,
                         [](const Word &word, const std::string &text) { return word.text < text; });
    const auto last = std::partition_point(
        first, m_words.end(), [&typed](const Word &word) { return word.text.starts_with(typed); });
    return {first, last};
}

std::vector<const FoodIndex::Word *> FoodIndex::endingIn(const std::string &typed) const
{
    std::vector<const Word *> result;
    constexpr size_t shortest = 4, shortestRest = 3;
    if (typed.size() < shortest)
        return result;
    const quint32 letters = lettersOf(typed);
    for (size_t i = 0; i < m_words.size(); ++i) {
        const Word &word = m_words[i];
        // The cheap tests come first, the lookup last. The part in front must have three letters
        // and be a word itself: "cheese" is one, while "spritz" leaves only "sp" for "ritz".
        if (!(letters & ~m_letters[i]) && word.isWritten && word.text.size() >= typed.size() + shortestRest &&
            word.text.ends_with(typed) && this->word(word.text.substr(0, word.text.size() - typed.size())))
            result.push_back(&word);
    }
    return result;
}

std::vector<const FoodIndex::Word *> FoodIndex::near(const std::string &typed) const
{
    std::vector<const Word *> result;
    if (typed.size() < 4 || std::isdigit(static_cast<unsigned char>(typed[0])))
        return result;
    const quint32 letters = lettersOf(typed);
    // A slip makes another word of a short one: "soju" isn't soja, but "tost" lacks a letter.
    constexpr size_t longWords = 18; // together
    // One slip below nine letters, two from there on.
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
        // A second slip is allowed only when both words together have 18 letters.
        if (slips > fewest || (slips > 1 && both < longWords))
            continue;
        // A short word with a letter more is another one: a "saucer" is no sauce.
        if (slips > 0 && typed.size() > word.text.size() && both < 13)
            continue;
        // A nearer word throws out those found before and lowers the limit for the rest, so all
        // results have the same number of slips.
        if (slips < fewest) {
            fewest = slips;
            result.clear();
        }
        result.push_back(&word);
    }
    return result;
}
