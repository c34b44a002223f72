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
    int calorieDelta = 0;       // what the weight goal adds to a day; negative to lose weight
    bool wouldLessHarm = false; // to eat less than the plan says

    double bmr() const;      // basal metabolic rate
    double floor() const;    // no plan goes below it
    double needs() const;    // keeps the weight
    double uncapped() const; // what the plan says
    double least() const;    // no target of the user's own goes below it
    // What is eaten, with a target of the user's own in place of the plan's.
    double target(std::optional<int> own = {}) const;
    double shortfall() const { return target() - uncapped(); } // what the floor added
};

// What it adds to the energy of each day to change the weight by so many kilograms a week.
int dailyCalorieAdjustment(double weeklyChangeKg);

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
