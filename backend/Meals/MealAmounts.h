#pragma once

#include "MealDishes.h"
#include "backend/Foods/AmountWords.h"

// How much somebody says they had.
struct MealAmount
{
    using Phrase = AmountWords::Phrase;

    double times = 1; // "2 times 150 g"
    std::optional<double> number = {};
    const Phrase *measure = nullptr;
    double size = 1;
    double eaten = 1;       // others had the rest
    bool isRough = false;   // "a few"
    bool isAdded = false;   // "and a half"
    bool isDry = false;     // weighed before it was cooked
    bool isSeveral = false; // "eggs", without a number

    // False when this doesn't belong to an amount.
    bool take(const Phrase &phrase);
    // What is said behind the food; false when this is no amount of it.
    bool add(const MealAmount &more, bool isParted);

    double count() const { return times * number.value_or(1); }
    bool isSaid() const { return number || measure; }
    bool isWeighed() const { return measure && measure->role <= AmountWords::Kilocalorie; }
    // "6 oz in the morning, 4 oz at night"
    bool goesOnWith(const MealAmount &more) const
    {
        return isWeighed() && more.isWeighed() && measure->role == more.measure->role &&
               measure->value == more.measure->value;
    }
    bool isShare() const { return eaten < 1 || (!measure && count() < 1); }
    bool isOne() const { return !isWeighed() && count() == 1; } // "a slice of toast"
};

// A food of a sentence with the words that speak of it: "2 big slices of [toast]".
struct MealPortion
{
    const FoodTable::Food *food = nullptr;
    MealAmount amount = {};
    // Places in the sentence: the whole, and the food's name in it.
    size_t begin = 0;
    size_t name = 0;
    size_t nameEnd = 0;
    size_t end = 0;
    bool isPlain = false; // "a sandwich", though the food is one with ham
};

// What amounts weigh, of which food: from its servings, and from "pieces.tsv".
class MealAmounts
{
public:
    MealAmounts(const QString &folder, const MealDishes &dishes);

    double grams(const MealPortion &portion) const;
    // On or in another one: "tea with milk"
    double grams(const MealPortion &portion, const MealPortion &below) const;
    bool isTopping(const FoodTable::Food &food) const { return piece(food, QStringLiteral("on top")) > 0; }
    // How far this is from what people have, in doublings; nothing for what they do have.
    double surprise(const FoodTable::Food &food, const MealAmount &amount) const;
    // What people usually have of it.
    static double usual(const FoodTable::Food &food) { return food.servings.front().grams; }

private:
    double measured(const FoodTable::Food &food, const AmountWords::Phrase &measure) const;
    double piece(const FoodTable::Food &food, const QString &measure, double otherwise = 0) const;
    double ofOne(const FoodTable::Food &food, double count = 1) const;

    const MealDishes &m_dishes;
    // Grams, by the name of the food or by its kind, and the measure
    QHash<std::pair<QString, QString>, double> m_pieces;
};
