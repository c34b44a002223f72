#pragma once

#include "MealKnowledge.h"
#include "MealWords.h"

// A sentence about a meal in one language, and what its words can be: phrases about amounts, and names of
// foods.
class MealText
{
public:
    // The longest phrase of "amounts.tsv" that begins at a word.
    struct Said
    {
        const MealAmount::Phrase *phrase = nullptr;
        size_t length = 1;

        AmountWords::Role role() const { return phrase ? phrase->role : AmountWords::Other; }
    };

    MealText(const MealKnowledge &knowledge, const std::vector<MealWord> &words, bool french, bool british);

    bool isFrench() const { return m_isFrench; }
    const std::vector<MealWord> &words() const { return m_words; }
    const Said &said(size_t place) const { return m_said[place]; }
    bool isParted(size_t place) const
    {
        return place == m_words.size() || m_words[place].before != MealWord::None;
    }
    bool isArticle(size_t place) const
    {
        return !m_words[place].number &&
               (said(place).role() == AmountWords::Some || said(place).role() == AmountWords::Of ||
                (said(place).role() == AmountWords::Number && said(place).phrase->value == 1));
    }
    // How much heavier than it was weighed something is when cooked, as said from there to the next mark
    // behind it; nothing: nobody said.
    double soaks(size_t begin, size_t end) const;
    std::vector<std::string> tellingWords(size_t first, size_t end) const;
    // The everyday food that people call so.
    const FoodTable::Food *called(const std::vector<std::string> &words) const;

protected:
    struct Named
    {
        const FoodTable::Food *food = nullptr;
        double cost = 0;
        bool isPair = false;     // "eggs and bacon"
        bool isClear = false;    // whoever says this speaks of food
        bool isPlain = false;    // its name says more
        bool isSelfless = false; // only behind a measure: "a glass of red"
    };
    static constexpr double joinedFoods = 2; // what it costs to take "rice and salad" for a rice salad

    bool beginsFood(size_t place) const;

    const MealKnowledge &m_knows;
    const std::vector<MealWord> &m_words;
    const bool m_isFrench;
    const bool m_isBritish;
    std::vector<Said> m_said;
    std::vector<std::vector<Named>> m_names; // by where they begin, then by how many words they have

private:
    Said longestPhrase(size_t first) const;
    Named named(size_t first, size_t end) const;
};
