#pragma once

#include "MealReading.h"

// A food that somebody had; below nothing: it was left out of what stands before.
struct MealItem : MealDishes::Part
{
    QString text = {}; // what was said of the dish; empty: the one before says it
};

// A dish with all that was said about it.
struct MealPlate
{
    struct Change
    {
        MealPortion food;
        bool isAdded = false;
        double without = 0; // this share of what the dish has of such
    };

    MealPortion dish;
    size_t begin = 0; // of the words that say it
    size_t end = 0;
    std::vector<std::string> words = {};   // its names
    std::vector<Change> changes = {};      // ... to what it usually has
    bool isFilled = false;                 // ... or to a plain one
    std::optional<MealPortion> below = {}; // on which it lies
    double share = 1;                      // others had the rest

    std::vector<MealItem> items(const MealKnowledge &knowledge) const;
};

// Puts the foods of a sentence on plates: in "sandwich with ham, and a beer" the ham lies in the sandwich,
// the beer beside it. "joints.tsv" says how.
class MealPlates
{
public:
    MealPlates(const MealKnowledge &knowledge, const MealReading &reading);

    const std::vector<MealPlate> &plates() const { return m_plates; }

private:
    void add(const MealPortion &portion);
    void hold(MealPlate &plate, const MealPlate &other, const QByteArray &how) const;
    MealPlate *holderOf(const FoodTable::Food &food);
    void measure(const MealReading::Part &part);
    MealFacts between(size_t end, const MealPortion &next) const;
    MealFacts factsOf(const MealPlate &plate, const MealPlate &beside, const QByteArray &who) const;
    MealFacts factsOf(const MealPlate &dish, const MealPlate &food) const;
    const FoodTable::Food *together(const MealPlate &one, const MealPlate &other) const;

    const MealKnowledge &m_knows;
    const MealReading &m_reading;
    std::vector<MealPlate> m_plates;
    QByteArray m_last; // what became of the food before
    size_t m_end = 0;  // of what was added last
};
