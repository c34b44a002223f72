#pragma once

#include <array>
#include <cmath>
#include <optional>

// What a label may leave out. Absent means unknown, which is not zero. Fiber, sugars and fats are in grams,
// vitamins in micrograms, all others in milligrams.
struct Micronutrients
{
    std::optional<double> calcium;
    std::optional<double> cholesterol;
    std::optional<double> fiber;
    std::optional<double> iron;
    std::optional<double> potassium;
    std::optional<double> sodium;
    std::optional<double> sugar;
    std::optional<double> addedSugar;
    std::optional<double> monounsaturatedFat;
    std::optional<double> polyunsaturatedFat;
    std::optional<double> transFat;
    std::optional<double> saturatedFat;
    std::optional<double> vitaminA;
    std::optional<double> vitaminC;
    std::optional<double> vitaminD;

    bool operator==(const Micronutrients &) const = default;
};

struct MicronutrientField
{
    const char *name;
    std::optional<double> Micronutrients::*amount;
};

// All of them, to copy, scale, store or read them in one loop.
inline constexpr std::array micronutrientFields{
    MicronutrientField{"calcium", &Micronutrients::calcium},
    MicronutrientField{"cholesterol", &Micronutrients::cholesterol},
    MicronutrientField{"fiber", &Micronutrients::fiber},
    MicronutrientField{"iron", &Micronutrients::iron},
    MicronutrientField{"potassium", &Micronutrients::potassium},
    MicronutrientField{"sodium", &Micronutrients::sodium},
    MicronutrientField{"sugar", &Micronutrients::sugar},
    MicronutrientField{"addedSugar", &Micronutrients::addedSugar},
    MicronutrientField{"monounsaturatedFat", &Micronutrients::monounsaturatedFat},
    MicronutrientField{"polyunsaturatedFat", &Micronutrients::polyunsaturatedFat},
    MicronutrientField{"transFat", &Micronutrients::transFat},
    MicronutrientField{"saturatedFat", &Micronutrients::saturatedFat},
    MicronutrientField{"vitaminA", &Micronutrients::vitaminA},
    MicronutrientField{"vitaminC", &Micronutrients::vitaminC},
    MicronutrientField{"vitaminD", &Micronutrients::vitaminD},
};

// Services write "unknown" as -1, "nan" or worse: only an amount that can be eaten is one.
inline bool isAmount(double value)
{
    return std::isfinite(value) && value >= 0;
}

// In kilocalories or grams. Whoever has more at once mistyped, or a service did.
inline bool canBeEaten(double amount)
{
    constexpr double most = 100'000;
    return isAmount(amount) && amount <= most;
}
