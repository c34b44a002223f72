#pragma once

#include "ToldDish.h"

#include <QLocale>

// Reads one sentence about a meal, word by word: an amount is kept until its food comes.
class MealSentence
{
public:
    MealSentence(const MealKnowledge &knowledge, const QString &sentence, const QLocale &user);

    std::vector<MealItem> items();

private:
    using Phrase = AmountWords::Phrase;
    static constexpr double heaviest = 10'000; // grams; whoever says more has mistyped

    bool namesAreFrench(bool userIsFrench) const;
    void beginClause(size_t first);
    void count(double number, size_t last);
    void take(const Phrase &phrase, size_t last);
    void attachBehind(size_t next);
    bool specifies(size_t place);
    void attachAlone(size_t next);
    void repeat(double number, size_t last);
    void recount(double count, const MealAmount &amount, const QString &text);
    bool endsFood(size_t next) const;

    // In MealSentenceFoods.cpp
    size_t takeFood(size_t first);
    std::optional<size_t> foodCalled(size_t first, size_t end) const;
    void add(const FoodTable::Food &named, size_t first, size_t end);
    std::optional<ToldDish> takeInside(const FoodTable::Food &dish, size_t first);
    const FoodTable::Food &counted(const FoodTable::Food &dish, size_t first, size_t end) const;
    bool isFilling(const FoodTable::Food &food, size_t first, const std::vector<std::string> &words,
                   const MealAmount &amount);
    void finish();
    bool isPairOf(const FoodTable::Food &food, size_t first, size_t end) const;
    QString asWeighed(const FoodTable::Food &food, const MealAmount &amount) const;
    bool isSeveral(size_t first, size_t end) const;

    std::vector<std::string> tellingWords(size_t first, size_t end) const;
    QString said(size_t first, size_t last) const;

    const MealKnowledge &m_knows;
    const QString m_sentence;
    const std::vector<MealWord> m_words;
    std::vector<MealItem> m_items; // all but those of the last dish
    std::optional<ToldDish> m_told;
    MealAmount m_amount;
    size_t m_clause = 0; // where it begins
    size_t m_numberEnd = 0;
    size_t m_amountEnd = 0;
    size_t m_specified = 0;                   // behind an amount that stands behind its food
    const FoodTable::Food *m_below = nullptr; // on which the toppings lie
    bool m_isTopping = false;
    bool m_isMissing = false;
    bool m_isBetween = false;
    bool m_isAmountBehind = false;
    bool m_isCountless = false;   // nobody said yet how much there was of the last food
    bool m_canTakeAmount = false; // the last food
    double m_lastCount = 1;       // of them: "2 steaks of 150 g"
    const bool m_isBritish;
    bool m_isFrench = false;
};
