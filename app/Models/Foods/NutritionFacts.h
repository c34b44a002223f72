#pragma once

#include "Micronutrients.h"
#include "Nutrients.h"

// All that a label says of an amount of food.
struct NutritionFacts : Nutrients, Micronutrients
{
    // What a food doesn't say adds nothing.
    NutritionFacts &operator+=(const NutritionFacts &other)
    {
        Nutrients::operator+=(other);
        for (const MicronutrientField &field : micronutrientFields) {
            if (const auto amount = other.*field.amount)
                this->*field.amount = (this->*field.amount).value_or(0) + *amount;
        }
        return *this;
    }
    bool operator==(const NutritionFacts &) const = default;
};

inline NutritionFacts operator*(const NutritionFacts &one, double factor)
{
    NutritionFacts product{static_cast<const Nutrients &>(one) * factor, one};
    for (const MicronutrientField &field : micronutrientFields) {
        if (auto &amount = product.*field.amount)
            *amount *= factor;
    }
    return product;
}
