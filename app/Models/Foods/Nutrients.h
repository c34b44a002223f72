#pragma once

#include <array>

// Something of each macronutrient: grams, kilocalories or shares.
struct Macros
{
    double carbs = 0;
    double protein = 0;
    double fat = 0;

    constexpr double sum() const { return carbs + protein + fat; }
    bool operator==(const Macros &) const = default;
};

inline constexpr Macros kilocaloriesInAGram{4, 4, 9};

// Energy and macronutrients of an amount of food.
struct Nutrients
{
    double calories = 0; // kilocalories
    double carbs = 0;    // grams, like the next two
    double protein = 0;
    double fat = 0;

    // The kilocalories that each macronutrient gives. Their sum may differ from what the label says.
    constexpr Macros energy() const
    {
        return {carbs * kilocaloriesInAGram.carbs, protein * kilocaloriesInAGram.protein,
                fat * kilocaloriesInAGram.fat};
    }
    // Their parts of that sum, from 0 to 1. All are 0 where there is none.
    constexpr Macros energyShares() const
    {
        const Macros parts = energy();
        const double sum = parts.sum();
        return sum > 0 ? Macros{parts.carbs / sum, parts.protein / sum, parts.fat / sum} : Macros();
    }

    // No label names alcohol: it is what else gives energy. Less than a gram of it is rounding.
    constexpr bool hasAlcohol() const
    {
        constexpr double kilocaloriesInAGramOfAlcohol = 7;
        const double known = energy().sum();
        return known < 0.92 * calories && calories - known >= kilocaloriesInAGramOfAlcohol;
    }

    constexpr Nutrients &operator+=(const Nutrients &other)
    {
        calories += other.calories;
        carbs += other.carbs;
        protein += other.protein;
        fat += other.fat;
        return *this;
    }
    bool operator==(const Nutrients &) const = default;
};

constexpr Nutrients operator*(const Nutrients &one, double factor)
{
    return {one.calories * factor, one.carbs * factor, one.protein * factor, one.fat * factor};
}

struct NutrientField
{
    const char *name; // as services and stored servings call it
    double Nutrients::*amount;
};

inline constexpr std::array nutrientFields{
    NutrientField{"calories", &Nutrients::calories},
    NutrientField{"carbohydrate", &Nutrients::carbs},
    NutrientField{"protein", &Nutrients::protein},
    NutrientField{"fat", &Nutrients::fat},
};
