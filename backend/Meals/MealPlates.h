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

// Puts the foods of a sentence on plates, each thing once: "sandwich with ham and cheese" is a sandwich, an
// omelette with 3 eggs these eggs.
class MealPlates
{
public:
    MealPlates(const MealKnowledge &knowledge, const MealReading &reading, const QString &sentence);

    std::vector<MealItem> items() const;

private:
    struct Filling
    {
        MealPortion portion;
        bool isOnTop = false; // not « yaourt à la banane »
    };
    struct Plate
    {
        MealPortion dish;
        const MealDishes::Dish *made = nullptr;
        size_t begin = 0; // of the words that say it
        size_t end = 0;
        std::vector<Filling> inside = {}; // what was said to be in it
        std::vector<MealPortion> missing = {};
        std::optional<MealPortion> below = {};        // on which it lies
        AmountWords::Role opened = AmountWords::Some; // how what comes next is in it, if it can be
        bool isList = false;                          // behind a colon or in brackets
        double share = 1;                             // others had the rest
    };
    struct Joint
    {
        AmountWords::Role role = AmountWords::Some;
        MealWord::Break mark = MealWord::None;
        bool isTold = false; // something else is told in between

        bool isNone() const { return role == AmountWords::Some && mark == MealWord::None; }
    };

    void add(const MealPortion &portion);
    void measure(const MealAmount &amount, const MealReading::Part &part);
    void share(const MealReading::Part &part);
    Joint between(size_t end, const MealPortion &next) const;
    AmountWords::Role notEaten(const MealPortion &portion, const Joint &joint) const;
    void leaveOut(const MealPortion &missing);
    bool isSame(const Plate &plate, const MealPortion &portion, const Joint &joint) const;
    bool isInside(Plate &plate, const MealPortion &portion, const Joint &joint) const;
    void takeFillings(Plate &plate, Joint joint);

    std::vector<MealItem> itemsOf(const Plate &plate) const;
    const FoodTable::Food *called(const Plate &plate) const;
    void leaveOut(const Plate &plate, std::vector<MealItem> &items) const;
    double gramsOf(const MealPortion &portion, const std::optional<MealPortion> &below) const;

    std::vector<std::string> wordsOf(const MealPortion &portion) const
    {
        return m_reading.tellingWords(portion.name, portion.nameEnd);
    }
    QString text(const Plate &plate) const;
    QString asWeighed(const MealPortion &portion) const;

    const MealKnowledge &m_knows;
    const MealReading &m_reading;
    const QString &m_sentence;
    std::vector<Plate> m_plates;
    size_t m_end = 0;    // of what was added last
    size_t m_clause = 0; // the first plate of it
    double m_share = 1;  // of what follows
    size_t m_shared = 0; // the first plate of that
    bool m_isLeft = false;
    AmountWords::Role m_notEaten = AmountWords::Some; // why that wasn't eaten, if so
};
