#pragma once

#include "MealAmounts.h"
#include "MealDishes.h"
#include "backend/Foods/FoodSearch.h"

// A food that somebody had.
struct MealItem
{
    const FoodTable::Food *food;
    double grams;
    QString text; // as it was said, with the number in digits: "2 eggs"; empty: the one before says it
    bool isCounted = false; // somebody said how much
};

// What it takes to understand a sentence.
struct MealKnowledge
{
    const FoodTable &table;
    const FoodSearch &search;
    MealPhrases phrases;
    MealAmounts amounts;
    MealDishes dishes;
};

// Reads one sentence about a meal, word by word: an amount is kept until its food comes.
class MealSentence
{
public:
    MealSentence(const MealKnowledge &knowledge, const QString &sentence);

    std::vector<MealItem> items();

private:
    using Phrase = MealPhrases::Phrase;
    // A dish behind which may be said what is in it.
    struct Dish
    {
        const MealDishes::Dish *made;
        size_t place; // among the items; its fillings stand behind it
        MealAmount amount;
        std::vector<std::string> words; // its own and those of its fillings
        size_t ownWords;
        size_t end;            // behind its last word
        QString joint = {};    // "with"
        bool isOpen = false;   // a word like that was said
        bool isMadeOf = false; // what follows next is in it, whatever it is
    };

    bool namesAreFrench() const;
    void beginClause(size_t first);
    void count(double number, size_t last);
    void take(const Phrase &phrase, size_t last);
    void attachBehind(size_t next);
    bool endsFood(size_t next) const;
    size_t takeFood(size_t first);
    std::optional<size_t> foodCalled(size_t first, size_t end) const;
    void add(const FoodTable::Food &named, size_t first, size_t end);
    const FoodTable::Food &counted(const FoodTable::Food &dish, size_t first, size_t end) const;
    bool isFilling(const FoodTable::Food &food, size_t first, size_t end, const MealAmount &amount);
    void finishDish();
    bool isPairOf(const FoodTable::Food &food, size_t first, size_t end) const;
    QString asWeighed(const FoodTable::Food &food, const MealAmount &amount) const;
    bool isSeveral(size_t first, size_t end) const;
    std::vector<std::string> tellingWords(size_t first, size_t end) const;
    QString said(size_t first, size_t last) const;

    const MealKnowledge &m_knows;
    const QString m_sentence;
    const std::vector<MealWord> m_words;
    std::vector<MealItem> m_items;
    MealAmount m_amount;
    size_t m_numberEnd = 0;
    std::optional<Dish> m_dish;
    const FoodTable::Food *m_below = nullptr; // on which the toppings lie
    bool m_isTopping = false;
    bool m_isMissing = false;
    bool m_isBetween = false;
    bool m_isAmountBehind = false;
    bool m_canTakeAmount = false; // the last food
    double m_lastCount = 1;       // of them: "2 steaks of 150 g"
    bool m_isFrench = false;
};
