#pragma once

#include "MealText.h"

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
class MealReading : public MealText
{
public:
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
    const std::vector<Part> &parts() const { return m_parts; }
    std::vector<std::string> wordsOf(const MealPortion &portion) const
    {
        return tellingWords(portion.name, portion.nameEnd);
    }
    // What both are called together.
    const FoodTable::Food *called(std::vector<std::string> words, const MealPortion &more) const;
    using MealText::called;
    // Places of words that stand where a food would, but which nobody knows: from there, to there.
    std::vector<std::pair<size_t, size_t>> unknown() const;

private:
    struct Counted
    {
        MealAmount amount;
        size_t end;
        double cost;
    };
    // What stands between a food and an amount behind it.
    struct Gap
    {
        AmountWords::Role before; // of the word before the amount
        bool isNone;
        bool isTimes; // "x 2"
        bool isParted;
        bool isElsewhere = false; // "an apple at my desk about 4"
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
    double costOfSkipping(size_t place) const;
    double valueOf(size_t place) const;
    void take(size_t from, bool wasCounted, size_t end, const Best &best);
    void skip(size_t first, bool wasCounted);
    void readPortions(size_t first, bool wasCounted);
    void readMore(size_t first, bool wasCounted);
    bool isOf(const MealPortion &food, const Counted &more, const Gap &gap) const;
    const MealPortion *lastFood(size_t end, bool isCounted) const;
    bool isAlone(size_t place) const;
    std::vector<Counted> amounts(size_t first) const;

    std::vector<std::array<Best, 2>> m_best;
    std::vector<Part> m_parts;
};
