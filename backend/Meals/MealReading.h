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
        std::optional<MealPortion> portion = {};
        std::optional<MealAmount> amount = {};      // of the whole dish before it
        AmountWords::Role role = AmountWords::Some; // of words beside the food
        double value = 0;
        bool isUnknown = false;
    };

    MealReading(const MealKnowledge &knowledge, const std::vector<MealWord> &words, bool french,
                bool british);

    double cost() const { return m_best.back().cost; }
    const std::vector<Part> &parts() const { return m_best.back().parts; }
    std::vector<std::string> wordsOf(const MealPortion &portion) const
    {
        return tellingWords(portion.name, portion.nameEnd);
    }
    // Places of words that stand where a food would, but which nobody knows: from there, to there.
    std::vector<std::pair<size_t, size_t>> unknown() const;

private:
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

    void take(const Part &part, double cost, const MealPortion *last = nullptr);
    double costOfSkipping(size_t place) const;
    void skip(size_t first);
    void readPortions(size_t first);
    void readMore(size_t first);
    void readName(size_t first);
    bool isAlone(size_t place) const;
    std::vector<Counted> amounts(size_t first) const;

    std::vector<Reading> m_best; // of the words before each place
};
