#pragma once

#include "AmountWords.h"
#include "FoodIndex.h"

#include <QLocale>
#include <optional>
#include <string>
#include <unordered_map>

struct FoodQuery;

// Finds foods by what people type, the one they most likely mean first.
//
// Every word that says what it is must be found in the name, its details or the other words of a food: as a
// whole word, as the beginning of one, or, when nothing begins like that, with small slips. "Konjac noodles"
// aren't egg noodles: no answer is better than another food. A food stands the higher the more its name is
// about the typed words and the more everyday it is. Words that only stand in the details of some food don't
// mean it: "bread sauce" is no sandwich with bread and a sauce.
//
// find() and called() rank foods alike. But people see what find() answers and choose, so it may guess from
// parts of words; called() takes whole ones, and only for the name of a food.
class FoodSearch
{
public:
    // folder: where "words.tsv" and "amounts.tsv" lie.
    FoodSearch(const FoodTable &table, const QString &folder);

    const AmountWords &amountWords() const { return m_amountWords; }

    // Places in the table's list, best first. total, if given, becomes the number of all that fit.
    // french: foods without a French name only where there is no other.
    std::vector<size_t> find(const QString &text, size_t most, bool french = false,
                             size_t *total = nullptr) const;

    static constexpr float wholeName = 0.99f; // the shares of its words were rounded
    struct Called
    {
        size_t food;
        float said;  // how much of its name: all of "milk", half of "milk chocolate"
        int foreign; // words that it has in the other language alone
        bool isEveryday;
        bool saysWhatItIs; // "red" doesn't of wine

        bool saysAll() const { return said > wholeName; }
    };
    // The food that people call so, if there is one. words: as SearchText::tellingWords() makes them; each
    // must say something about it.
    std::optional<Called> called(const std::vector<std::string> &words, bool french = false) const;
    // "Organic milk" is milk.
    bool changesNothing(const std::string &word) const;
    // "5 spice chicken" with a phrase of "words.tsv", of several words
    bool beginsPhrase(const std::vector<std::string> &words) const;
    // What a word means there when it is said alone: in Britain "chips" are fries.
    std::string meantIn(QLocale::Territory territory, const std::string &word) const;
    // A food has this word, in either language.
    bool isKnown(const std::string &word) const { return m_index.word(word) != nullptr; }

private:
    // What is to be found: any of these wordings.
    struct Wanted
    {
        std::vector<std::string> wordings;
        size_t typed;                // the place of the word for which they stand
        bool changesNothing = false; // a food without it is what is meant, too
        bool isMistyped = false;     // maybe, though it is a word, too
    };
    struct Match
    {
        enum Part { Whole, Beginning, Ending, Near };
        const FoodIndex::Word *word;
        Part part = Whole;
        float quality = 1;
        bool isSlip = false; // of Near: another letter, not only one doubled
    };
    struct Matches
    {
        std::vector<Match> words;
        bool isAnyWhole; // then the others are less likely meant
    };

    using Meanings = std::unordered_map<std::string, std::vector<std::vector<std::string>>>;

    std::vector<size_t> find(const FoodQuery &query, const std::vector<Wanted> &wanted, size_t most,
                             bool french, size_t *total) const;
    std::optional<Called> called(const std::vector<Wanted> &wanted, bool french, bool isEveryday) const;
    // The phrase of up to three words that stands there in "words.tsv", and how long it is.
    std::pair<Meanings::const_iterator, size_t> longestPhrase(std::span<const std::string> typed) const;
    // One word can stand for several ("oj"), unless it is taken as it was typed.
    std::vector<Wanted> meant(const std::vector<std::string> &typed, bool asTyped = false) const;
    // isLast: it may go on.
    Matches matches(const Wanted &wanted, bool french, bool isLast, bool onlyWhole) const;
    // What a mistyped word may mean: also one that the foods call otherwise.
    std::vector<const FoodIndex::Word *> nearWords(const std::string &typed) const;
    // Those of them that somebody may mean who doesn't see what is found.
    std::vector<const FoodIndex::Word *> meantWords(const std::string &typed) const;
    std::optional<float> worth(const Match &match, const FoodIndex::Posting &posting, size_t words,
                               bool french, bool isLeading) const;
    float score(size_t food, float worth) const;

    const AmountWords m_amountWords;
    const FoodIndex m_index;
    Meanings m_meanings;
    struct LocalMeaning
    {
        std::string words;
        bool isBritish; // or of everywhere but America
    };
    std::unordered_map<std::string, LocalMeaning> m_localMeanings;
};
