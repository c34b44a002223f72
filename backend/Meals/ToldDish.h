#pragma once

#include "MealKnowledge.h"

// A food that somebody had.
struct MealItem
{
    const FoodTable::Food *food = nullptr;
    double grams = 0;
    QString text = {}; // as it was said, with the number in digits: "2 eggs"; empty: the one before says it
    bool isCounted = false; // somebody said how much
    QString kind = {};      // what it was said to be, where that is another food: a sandwich, now bread
};

// A food of a sentence, and what was said to be in it.
struct ToldDish
{
    const MealDishes::Dish *made; // none: whatever comes with it lies beside it
    MealAmount amount;
    std::vector<std::string> words; // its own and those of its fillings
    size_t ownWords;
    size_t end;                  // the place in the sentence behind its name
    std::vector<MealItem> items; // itself, then its fillings
    QString joint = {};          // what stands between them: "with"
    bool saysAmounts = false;    // of what is in it
    // What comes next is in it if it can be, for sure, or since "of" was said.
    bool isOpen = false;
    bool isMadeOf = false;
    bool isOf = false;

    const FoodTable::Food &food() const { return *items.front().food; }

    // Each thing once: "sandwich with ham and cheese" is a sandwich, an omelette with 3 eggs these eggs.
    std::vector<MealItem> counted(const MealKnowledge &knows, bool isFrench) const;

private:
    QString text(bool isFrench) const;
    const FoodTable::Food *named(const MealKnowledge &knows, bool isFrench) const;
    std::vector<MealItem> ownFillings(const MealKnowledge &knows, bool isFrench) const;
};
