#pragma once

#include "MealWords.h"
#include "backend/Foods/FoodTable.h"

// How much somebody says they had.
struct MealAmount
{
    std::optional<double> number = {};
    const AmountWords::Phrase *measure = nullptr;
    const AmountWords::Phrase *size = nullptr;
    std::optional<size_t> begin = {}; // the first word of it that is shown
    bool isSeveral = false;           // "eggs", without a number

    bool isWeighed() const
    {
        return measure && (measure->role == AmountWords::Gram || measure->role == AmountWords::Millilitre);
    }
    // Nothing worth showing: "a slice of toast" is toast.
    bool isOne() const { return !isWeighed() && number.value_or(1) == 1; }
};

// What amounts weigh, of which food: from its servings, and from "pieces.tsv" and "toppings.tsv".
class MealAmounts
{
public:
    explicit MealAmounts(const QString &folder);

    // below: the food on which this one lies, or the drink that it is in.
    double grams(const FoodTable::Food &food, const MealAmount &amount,
                 const FoodTable::Food *below = nullptr) const;
    bool isTopping(const FoodTable::Food &food) const { return m_toppings.contains(food.kind); }
    // What people usually have of it.
    static double usual(const FoodTable::Food &food);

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
