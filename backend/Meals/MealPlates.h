#pragma once

#include "MealReading.h"

// A food that somebody had; below nothing: it was left out of what stands before.
struct MealItem : MealDishes::Part
{
    const FoodTable::Food *dish = nullptr; // of which it is a part, or itself
    QString text = {};                     // what was said of the dish; empty: the one before says it
};

// A dish with what was said to be in it or on it.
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
    std::vector<Change> changes = {};
    double share = 1; // others had the rest

    std::vector<MealItem> items(const MealKnowledge &knowledge) const;
    // Who says "sandwich" doesn't speak of the ham in ours.
    MealDishes::Recipe recipe(const MealKnowledge &knowledge) const;
};

// Puts the foods of a sentence on plates: in "sandwich with ham, and a beer" the ham lies in the sandwich,
// the beer beside it. "joints.tsv" says how.
class MealPlates
{
public:
    // Why a food came where it is.
    struct Decision
    {
        QStringList facts;
        const MealJoints::Row &row;
    };

    MealPlates(const MealKnowledge &knowledge, const MealReading &reading);

    const std::vector<MealPlate> &plates() const { return m_plates; }
    // Of each food of the reading.
    const std::vector<Decision> &decisions() const { return m_decisions; }

private:
    void add(const MealPortion &food);
    void put(const MealPortion &food, MealJoints::Outcome outcome);
    void leaveOut(const MealPortion &food);
    void measure(const MealReading::Part &part);
    bool weighTogether(const MealReading::Part &part);
    bool shareTogether(const MealAmount &amount);

    bool has(const MealPortion &dish, const FoodTable::Food &food) const;
    QStringList wordsBefore(const MealPortion &food) const;
    QStringList factsOf(const MealPortion &food) const;

    const MealKnowledge &m_knows;
    const MealReading &m_reading;
    std::vector<MealPlate> m_plates;
    std::vector<Decision> m_decisions;
    QString m_list;   // "with" or "never", where a comma or an "and" may go on with such foods
    size_t m_end = 0; // of what was said last
};
