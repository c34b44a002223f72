#pragma once

#include "MealItems.h"

// Puts the foods of a sentence on plates: in "sandwich with ham, and a beer" the ham lies in the sandwich,
// the beer beside it.
class MealPlates
{
public:
    MealPlates(const MealKnowledge &knowledge, const MealReading &reading);

    const std::vector<MealPlate> &plates() const { return m_plates; }

private:
    struct Joint
    {
        AmountWords::Role role = AmountWords::Some;
        MealWord::Break mark = MealWord::None;

        bool isNone() const { return role == AmountWords::Some && mark == MealWord::None; }
    };

    void add(const MealPortion &portion);
    void measure(const MealAmount &amount, const MealReading::Part &part);
    bool isOfAll(const MealAmount &amount, double surprise);
    void share(const MealReading::Part &part);
    Joint between(size_t end, const MealPortion &next) const;
    AmountWords::Role notEaten(const MealPortion &portion, const Joint &joint) const;
    void leaveOut(const MealPortion &missing);
    MealPlate *holderOf(const FoodTable::Food &food);
    bool isSame(const MealPlate &plate, const MealPortion &portion, const Joint &joint) const;
    bool isInside(MealPlate &plate, const MealPortion &portion, const Joint &joint) const;
    bool isInSetMeal(const FoodTable::Food &food) const;
    void takeFillings(MealPlate &plate, Joint joint);

    const MealKnowledge &m_knows;
    const MealReading &m_reading;
    std::vector<MealPlate> m_plates;
    size_t m_end = 0;    // of what was added last
    size_t m_clause = 0; // the first plate of it
    double m_share = 1;  // of what follows
    size_t m_shared = 0; // the first plate of that
    bool m_isLeft = false;
    AmountWords::Role m_notEaten = AmountWords::Some; // why that wasn't eaten, if so
};
