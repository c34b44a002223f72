#pragma once

#include "MealPlates.h"

// A food that somebody had.
struct MealItem
{
    const FoodTable::Food *food = nullptr;
    double grams = 0;  // below nothing: it was left out of what stands before
    QString text = {}; // what was said of the dish; empty: the one before says it

    // What lies on a plate, by weight: of a Greek salad with 80 g of feta the salad, its own feta taken out,
    // and this one.
    static std::vector<MealItem> of(const MealPlate &plate, const MealKnowledge &knowledge,
                                    const MealReading &reading);
};
