#pragma once

#include "MealReading.h"

// A dish with all that was said about it.
struct MealPlate
{
    struct Filling
    {
        MealPortion portion;
        bool isInstead = false; // of what the dish has of such
    };

    MealPortion dish;
    size_t begin = 0; // of the words that say it
    size_t end = 0;
    std::vector<std::string> words = {};                      // its names
    std::vector<Filling> inside = {};                         // what it has more than usual
    bool isFilled = false;                                    // ... or than a plain one
    std::vector<std::pair<MealPortion, double>> missing = {}; // what share of it
    std::optional<MealPortion> below = {};                    // on which it lies
    double share = 1;                                         // others had the rest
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
    void measure(const MealAmount &amount);
    void share(const MealReading::Part &part, double eaten);
    static void takeShare(MealPlate &plate, double eaten, bool isForMore);
    MealFacts between(size_t end, const MealPortion &next) const;
    MealFacts factsOf(const MealPlate &plate, const QByteArray &who) const;
    MealFacts factsOf(const MealPlate &dish, const MealPlate &food, MealFacts facts) const;
    const FoodTable::Food *together(const MealPlate &one, const MealPlate &other) const;

    const MealKnowledge &m_knows;
    const MealReading &m_reading;
    std::vector<MealPlate> m_plates;
    QByteArray m_last;   // what became of the food before
    size_t m_end = 0;    // of what was added last
    size_t m_clause = 0; // the first plate of it
    double m_share = 1;  // of what follows
    size_t m_shareBegin = 0;
};
