#pragma once

#include "MealAmounts.h"
#include "backend/Foods/FoodSearch.h"

// A food that somebody had.
struct MealItem
{
    const FoodTable::Food *food;
    double grams;
    QString text; // as it was said, with the number in digits: "2 eggs"
};

// What it takes to understand a sentence.
struct MealKnowledge
{
    const FoodTable &table;
    const FoodSearch &search;
    MealPhrases phrases;
    MealAmounts amounts;
};

// Reads one sentence about a meal, word by word: an amount is kept until its food comes.
class MealSentence
{
public:
    MealSentence(const MealKnowledge &knowledge, const QString &sentence);

    std::vector<MealItem> items();

private:
    using Phrase = MealPhrases::Phrase;

    void beginClause(size_t first);
    void count(double number, size_t last);
    void take(const Phrase &phrase, size_t last);
    void attachBehind(size_t next);
    size_t takeFood(size_t first);
    std::optional<size_t> foodCalled(size_t first, size_t end) const;
    void add(const FoodTable::Food &food, size_t first, size_t end);
    bool isPartOfLast(size_t first, size_t end) const;
    std::vector<std::string> tellingWords(size_t first, size_t end) const;
    QString said(size_t first, size_t last) const;

    const MealKnowledge &m_knows;
    const QString m_sentence;
    const std::vector<MealWord> m_words;
    std::vector<MealItem> m_items;
    MealAmount m_amount;
    size_t m_numberEnd = 0;
    size_t m_lastFirst = 0;                   // the first word of the last food
    const FoodTable::Food *m_below = nullptr; // on which the toppings lie
    bool m_isTopping = false;
    bool m_isMissing = false;
    bool m_isBetween = false;
    bool m_isAmountBehind = false;
    bool m_canTakeAmount = false; // the last food
    bool m_isFrench = false;
};
