#pragma once

#include <QObject>
#include <QQmlEngine>

// What a few foods add up to, as the texts of a FoodNutritionSummaryView.
struct FoodNutritionSummary
{
    Q_GADGET
    QML_VALUE_TYPE(foodNutritionSummary)
    Q_PROPERTY(QString calories MEMBER calories)
    Q_PROPERTY(QString protein MEMBER protein)
    Q_PROPERTY(QString carbs MEMBER carbs)
    Q_PROPERTY(QString fat MEMBER fat)

public:
    QString calories;
    QString protein;
    QString carbs;
    QString fat;

    FoodNutritionSummary() = default;
    // Kilocalories and grams.
    FoodNutritionSummary(double energy, double proteinGrams, double carbsGrams, double fatGrams);
    // Foods as the diary, a draft or a favourite holds them.
    template<class Foods>
    static FoodNutritionSummary of(const Foods &foods);

    bool operator==(const FoodNutritionSummary &) const = default;
};

template<class Foods>
FoodNutritionSummary FoodNutritionSummary::of(const Foods &foods)
{
    double energy = 0, proteinGrams = 0, carbsGrams = 0, fatGrams = 0;
    for (const auto &food : foods) {
        energy += food.totalCalories();
        proteinGrams += food.totalProtein();
        carbsGrams += food.totalCarbs();
        fatGrams += food.totalFat();
    }
    return {energy, proteinGrams, carbsGrams, fatGrams};
}
