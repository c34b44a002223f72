#pragma once

#include "MealReading.h"

// A food that somebody had.
struct MealItem
{
    const FoodTable::Food *food = nullptr;
    double grams = 0;  // below nothing: it was left out of what stands before
    QString text = {}; // as it was said, with the number in digits: "2 eggs"; empty: the one before says it
    QString kind = {}; // what it was said to be, where that is another food: a sandwich, now bread
};

// A dish with all that was said about it.
struct MealPlate
{
    struct Filling
    {
        MealPortion portion;
        bool isOnTop = false; // not « yaourt à la banane »
    };

    MealPortion dish;
    const MealDishes::Dish *made = nullptr;
    size_t begin = 0; // of the words that say it
    size_t end = 0;
    std::vector<Filling> inside = {}; // what was said to be in it
    std::vector<MealPortion> missing = {};
    std::optional<MealPortion> below = {};        // on which it lies
    AmountWords::Role opened = AmountWords::Some; // how what comes next is in it, if it can be
    bool isList = false;                          // behind a colon or in brackets
    bool isListed = false;                        // ... and what comes next is in it, too
    double share = 1;                             // others had the rest
};

// What lies on a plate, by weight, and what it was called: of a sandwich with ham the bread and the ham, of
// an omelette with 3 eggs these eggs.
class MealItems
{
public:
    MealItems(const MealKnowledge &knowledge, const MealReading &reading, const QString &sentence);

    std::vector<MealItem> of(const MealPlate &plate) const;

private:
    std::vector<MealItem> weighed(const MealPlate &plate) const;
    const FoodTable::Food *called(const MealPlate &plate) const;
    void leaveOut(const MealPlate &plate, std::vector<MealItem> &items) const;
    double gramsOf(const MealPortion &portion, const std::optional<MealPortion> &below) const;
    QString text(const MealPlate &plate) const;
    QString asWeighed(const MealPortion &portion) const;

    const MealKnowledge &m_knows;
    const MealReading &m_reading;
    const QString &m_sentence;
};
