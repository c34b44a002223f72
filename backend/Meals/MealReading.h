#pragma once

#include "MealKnowledge.h"
#include "MealWords.h"

// The most plausible reading of a sentence in one language. A reading covers the sentence with portions of
// food and with words beside them. Each has a cost, and the cheapest reading wins:
//   a food                     as little as possible for a well-known name that is said whole, so that long
//                              names win over short ones
//   an amount                  the more, the further it is from what people have
//   a word that is left over   the more, the more it tells: an amount, or a food
class MealReading
{
public:
    // The longest phrase of "amounts.tsv" that begins at a word, or a number.
    struct Said : MealAmount::Phrase
    {
        size_t length = 1;
    };
    // What the reading makes of some words.
    struct Part
    {
        size_t begin;
        size_t end;
        std::optional<MealPortion> portion = {};
        std::optional<MealAmount> amount = {};      // of the whole dish before it
        AmountWords::Role role = AmountWords::Some; // of words beside the food
        double value = 0;
        bool isUnknown = false;
    };

    MealReading(const MealKnowledge &knowledge, std::vector<MealWord> words, bool french,
                QLocale::Territory territory);

    MealReading(MealReading &&) = default; // no copies: amounts refer to what is said here
    double cost() const { return m_best.back().cost; }
    const std::vector<Part> &parts() const { return m_best.back().parts; }
    // Places of words that stand where a food would, but which nobody knows: from there, to there.
    std::vector<std::pair<size_t, size_t>> unknown() const;

    bool isFrench() const { return m_isFrench; }
    const std::vector<MealWord> &words() const { return m_words; }
    const Said &said(size_t place) const { return m_said[place]; }
    // The food of which these words are a whole name, in any order, if there is one: "salad with ranch".
    const FoodTable::Food *called(size_t first, size_t end) const;
    bool isParted(size_t place) const { return place == m_words.size() || !m_words[place].mark.isEmpty(); }

private:
    struct Named
    {
        const FoodTable::Food *food = nullptr;
        double cost = 0;
        bool isClear = false; // whoever says this speaks of food
        bool isPlain = false; // its name says more
        bool isWhole = false; // its name of several words says no more
        bool isPair = false;  // "eggs and bacon"
    };
    struct Counted
    {
        MealAmount amount;
        size_t end;
        double cost;
    };
    struct Reading
    {
        double cost = 1e9;
        std::vector<Part> parts = {};

        MealPortion *lastFood();
    };

    Said longestPhrase(size_t first) const;
    std::vector<std::string> tellingWords(size_t first, size_t end) const;
    Named named(size_t first, size_t end) const;
    bool isList(const FoodTable::Food &dish, size_t first, size_t end) const;
    bool isToldTwice(const FoodTable::Food &dish, size_t first, size_t joint, size_t end) const;
    void partCounted(size_t first);
    bool isOneDish(size_t first, size_t next, size_t least, const FoodTable::Food &counted) const;
    void take(const Part &part, double cost, const MealPortion *last = nullptr);
    double costOfSkipping(size_t place) const;
    void skip(size_t first);
    void readPortions(size_t first);
    void readDry(size_t first);
    void readMore(size_t first);
    std::vector<Counted> amounts(size_t first) const;

    const MealKnowledge &m_knows;
    std::vector<MealWord> m_words;
    const bool m_isFrench;
    const QLocale::Territory m_territory; // of the user
    std::vector<Said> m_said;
    std::vector<std::vector<Named>> m_names; // by where they begin, then by how many words they have
    std::vector<Reading> m_best;             // of the words before each place
};
