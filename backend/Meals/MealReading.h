#pragma once

#include "MealKnowledge.h"
#include "MealWords.h"

// A food of a sentence with the words that speak of it: "2 big slices of [toast]".
struct MealPortion
{
    const FoodTable::Food *food = nullptr;
    MealAmount amount = {};
    // Places in the sentence: the whole, and the food's name in it.
    size_t begin = 0;
    size_t name = 0;
    size_t nameEnd = 0;
    size_t end = 0;
    bool isPlain = false; // "a sandwich", though the food is one with ham
};

// The most plausible reading of a sentence in one language. A reading covers the sentence with portions of
// food and with words beside them. Each has a cost, and the cheapest reading wins:
//   a food                     as little as possible for a well-known name that is said whole, so that long
//                              names win over short ones
//   an amount                  the more, the further it is from what people have
//   a word that is left over   the more, the more it tells: an amount, or a food
class MealReading
{
public:
    // The longest phrase of "amounts.tsv" that begins at a word.
    struct Said
    {
        const MealAmount::Phrase *phrase = nullptr;
        size_t length = 1;

        AmountWords::Role role() const { return phrase ? phrase->role : AmountWords::Other; }
    };

    // What the reading makes of some words.
    struct Part
    {
        size_t begin;
        size_t end;
        std::optional<MealPortion> portion;
        std::optional<MealAmount> amount; // of the whole dish before it
        AmountWords::Role role;           // of words beside the food
        double value;
        bool isUnknown;
    };

    MealReading(const MealKnowledge &knowledge, const std::vector<MealWord> &words, bool french,
                bool british);

    double cost() const { return std::min(m_best.back()[0].cost, m_best.back()[1].cost); }
    bool hasFood() const
    {
        return std::any_of(m_parts.begin(), m_parts.end(), [](const Part &part) { return part.portion; });
    }
    const std::vector<Part> &parts() const { return m_parts; }
    // Places of words that stand where a food would, but which nobody knows: from there, to there.
    std::vector<std::pair<size_t, size_t>> unknown() const;

    bool isFrench() const { return m_isFrench; }
    const std::vector<MealWord> &words() const { return m_words; }
    const Said &said(size_t place) const { return m_said[place]; }
    bool isParted(size_t place) const
    {
        return place == m_words.size() || m_words[place].before != MealWord::None;
    }
    bool says(AmountWords::Role role) const;
    std::vector<std::string> tellingWords(size_t first, size_t end, bool withoutTalk = false) const;
    // The everyday food that people call so.
    const FoodTable::Food *called(const std::vector<std::string> &words) const;

private:
    struct Named
    {
        const FoodTable::Food *food = nullptr;
        double cost = 0;
        bool isPair = false;     // "eggs and bacon"
        bool isClear = false;    // whoever says this speaks of food
        bool isPlain = false;    // its name says more
        bool isSelfless = false; // only behind a measure: "a glass of red"
    };
    struct Counted
    {
        MealAmount amount;
        size_t end;
        double cost;
    };
    // The cheapest way to read the words before a place, where the last food has its amount, and where not.
    struct Best
    {
        double cost = 1e9;
        size_t from = 0;
        bool wasCounted = false;                 // of the reading up to there
        std::optional<MealPortion> portion = {}; // none: the words are beside the food
        bool isMore = false;                     // it is the last food, of which these words say more
        std::optional<MealAmount> amount = {};   // of the last dish
    };

    void readParts();
    Said longestPhrase(size_t first) const;
    Named named(size_t first, size_t end) const;
    double costOfSkipping(size_t place) const;
    double valueOf(size_t place) const;
    void take(size_t from, bool wasCounted, size_t end, const Best &best);
    void skip(size_t first, bool wasCounted);
    void readPortions(size_t first, bool wasCounted);
    void readMore(size_t first, bool wasCounted);
    const MealPortion *lastFood(size_t end, bool isCounted) const;
    bool beginsFood(size_t place) const;
    bool isAlone(size_t place) const;
    std::vector<Counted> amounts(size_t first) const;

    const MealKnowledge &m_knows;
    const std::vector<MealWord> &m_words;
    const bool m_isFrench;
    const bool m_isBritish;
    std::vector<Said> m_said;
    std::vector<std::vector<Named>> m_names; // by where they begin, then by how many words they have
    std::vector<std::array<Best, 2>> m_best;
    std::vector<Part> m_parts;
};
