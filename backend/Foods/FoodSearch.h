#pragma once

#include "AmountWords.h"
#include "FoodTable.h"

#include <optional>
#include <string>
#include <unordered_map>
#include <unordered_set>

struct FoodQuery;

// Finds foods by what people type, the one they most likely mean first.
//
// Every word that says what it is must be found in the name, its details or the other words of a food: as a
// whole word, as the beginning of one, or, when nothing begins like that, with small slips. "Konjac noodles"
// aren't egg noodles: no answer is better than another food. A food stands the higher the more its name is
// about the typed words and the more everyday it is. Words that only stand in the details of some food don't
// mean it: "bread sauce" is no sandwich with bread and a sauce.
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
    // What a word means in Britain when it is said alone: "chips" are fries.
    std::string inBritain(const std::string &word) const;
    // A food has this word, in either language.
    bool isKnown(const std::string &word) const { return this->word(word) != nullptr; }

private:
    // One word of one food. Both numbers in hundredths.
    struct Posting
    {
        quint16 food;
        quint8 weight; // how much the food is about this word
        quint8 share;  // of the wording that this word makes up: all of "milk", half of "milk chocolate"
        bool isFrench; // it stands in a French name
        bool isEnglish = false;
        quint8 frenchWeight = 0; // the same in it alone
        quint8 frenchShare = 0;
        bool isOtherName = false; // the whole of one: "prosciutto"
        quint8 said = 0;          // the share of any name, in whichever language
        bool isCalled = false;    // it stands in a name, not only in the details
        bool saysWhatItIs = false;
        quint64 names = 0; // a bit for each name that has it

        // Of a word in a search of so many; as French has it, or anybody.
        float worth(size_t words, bool asFrench) const;
    };
    struct Word
    {
        std::string text;
        std::vector<Posting> postings;
        bool isJoined;   // nobody writes it so in a name: "hotdog"
        bool isEveryday; // it says what some everyday food is
    };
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
        const Word *word;
        float quality; // 1: the word itself
        bool whole;
        bool isSlip = false; // another letter, not only one doubled
    };
    struct Standing
    {
        float everyday;
        float length;
        bool hasFrenchName;
        bool isBrand;
    };

    void index(const FoodTable &table);
    std::vector<size_t> find(const FoodQuery &query, const std::vector<Wanted> &wanted, size_t most,
                             bool french, size_t *total) const;
    std::optional<Called> called(const std::vector<Wanted> &wanted, bool french, bool isEveryday) const;
    // One word can stand for several ("oj"), unless it is taken as it was typed.
    std::vector<Wanted> meant(const std::vector<std::string> &typed, bool asTyped = false) const;
    std::vector<Match> matches(const std::string &typed) const;
    const Word *word(const std::string &text) const;
    std::vector<const Word *> nearWords(const std::string &typed) const;
    // Those of them that somebody may mean who doesn't see what is found.
    std::vector<const Word *> meantWords(const std::string &typed) const;
    std::optional<float> worth(const Match &match, const Posting &posting, size_t words, bool french,
                               bool isLeading) const;
    float score(size_t food, float worth) const;

    const AmountWords m_amountWords;
    std::vector<Word> m_words;      // sorted
    std::vector<quint32> m_letters; // of each word
    std::vector<Standing> m_standings;
    std::unordered_map<std::string, std::vector<std::vector<std::string>>> m_meanings;
    std::unordered_map<std::string, std::string> m_britishMeanings;
};
