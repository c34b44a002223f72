#pragma once

#include "TovuKoviKit/Records/Values.h"

// From a person's body, activity and plan to the energy of a day, in kilocalories. Nothing is rounded here.
struct DailyCalorieCalculation
{
    static constexpr double minimumCalories = 1200;
    static constexpr double maximumCalories = 10'000; // nobody is asked to eat more

    UserGender gender = UserGender::nonBinary;
    double weightKg = 0;
    double heightCm = 0;
    int age = 0;
    UserActivity activity = UserActivity::sedentary;
    int calorieDelta = 0; // what the weight goal adds to a day; negative to lose weight

    double bmr() const;   // basal metabolic rate
    double floor() const; // no target goes below it
    double needs() const; // keeps the weight
    double uncapped() const { return needs() + calorieDelta; }
    double target() const;
    double shortfall() const { return target() - uncapped(); } // what the floor added

    // How long the way to a weight goal takes that was to take so many weeks, when this is eaten each day. As
    // long as was chosen, unless the energy that is missing or left over is less than the goal asks for. None
    // when that leads nowhere.
    std::optional<int> daysToGoal(int weeks, double eaten) const;
};

// What a weight goal adds to the energy of each day, to get from one weight to the other in so many weeks.
// Without a plan of at least two weeks nothing is added.
int dailyCalorieAdjustment(double weightKg, double targetWeightKg, int weeks);

// What the user set in place of the recommended targets.
struct DailyTargetOverrides
{
    std::optional<int> calorieTarget = {};      // kilocalories
    std::optional<int> caloriesBurnedGoal = {}; // kilocalories
    std::optional<int> stepsGoal = {};
    std::optional<double> waterGoalLiters = {};
    // How the energy is shared. Only all three together replace the recommended shares.
    std::optional<int> proteinPercent = {};
    std::optional<int> carbsPercent = {};
    std::optional<int> fatPercent = {};

    bool operator==(const DailyTargetOverrides &) const = default;
};

// What home shows of the calculation, with the user's own target.
struct DailyCalorieFigures
{
    int baseMetabolism = 0;
    int needs = 0;
    int target = 0;
    int shortfall = 0;

    bool operator==(const DailyCalorieFigures &) const = default;
};
