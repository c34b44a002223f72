#pragma once

#include "backend/Foods/AmountWords.h"
#include "backend/Foods/FoodTable.h"

// How much somebody says they had.
struct MealAmount
{
    using Phrase = AmountWords::Phrase;

    double times = 1; // "2 times 150 g"
    std::optional<double> number = {};
    const Phrase *measure = nullptr;
    double size = 1;
    bool isRange = false;   // "2 to", before the second number
    bool isAdded = false;   // "and a half"
    bool isRough = false;   // "a few"
    bool isSeveral = false; // "eggs", without a number

    // False when this doesn't belong to an amount.
    bool take(const Phrase &phrase);
    void count(double value, bool isAdded);
    // What is said behind the food; false when this is no amount of it.
    bool add(const MealAmount &more, bool isParted);

    double count() const { return times * number.value_or(1); }
    bool isSaid() const { return number || measure; }
    bool isWeighed() const { return measure && measure->role <= AmountWords::Kilocalorie; }
    // Nothing worth showing: "a slice of toast" is toast.
    bool isOne() const { return !isWeighed() && count() == 1; }
};

// What amounts weigh, of which food: from its servings, and from "pieces.tsv" and "toppings.tsv".
class MealAmounts
{
public:
    explicit MealAmounts(const QString &folder);

    double grams(const FoodTable::Food &food, const MealAmount &amount) const;
    bool isTopping(const FoodTable::Food &food) const { return m_toppings.contains(food.kind); }
    // What people take of it on so much of another food, or in a drink; none: as much as without that.
    std::optional<double> topping(const FoodTable::Food &food, const FoodTable::Food &below,
                                  const MealAmount &amountBelow) const;
    // How far this is from what people have, in doublings; nothing for what they do have.
    double surprise(const FoodTable::Food &food, const MealAmount &amount) const;
    // What people usually have of it.
    static double usual(const FoodTable::Food &food) { return food.servings.front().grams; }

private:
    struct Topping
    {
        double inDrink;
        double onFood;
    };

    double measured(const FoodTable::Food &food, const AmountWords::Phrase &measure) const;
    double ofOne(const FoodTable::Food &food) const;

    // Grams, by the name of the food, or by its kind and a measure
    QHash<std::pair<QString, QString>, double> m_pieces;
    QHash<QString, Topping> m_toppings; // by the food's kind
};
