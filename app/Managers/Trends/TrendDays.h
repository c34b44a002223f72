#pragma once

#include "Models/Diary/RMTrackedFood.h"
#include "Models/User/TargetWeight.h"

#include "TovuKoviKit/Records/Workout.h"

#include <map>
#include <set>

// What one day looked like, for charts and averages over many. `value` is what a chart draws, `hasValue`
// whether something was recorded. Energy in kilocalories, masses in grams, weights in kilograms, water in
// litres, distances in metres.

struct NutritionDay
{
    QDate date;
    std::map<MealType, Nutrients> meals; // only those that were logged

    // Of one meal, or of all.
    Nutrients totals(std::optional<MealType> meal = {}) const;
    double value() const { return totals().calories; }
    bool hasValue() const { return value() > 0; }
    bool operator==(const NutritionDay &) const = default;
};

struct ExpenditureDay
{
    QDate date;
    int bmr = 0; // what the body needs at rest
    int steps = 0;
    int stepsKcal = 0;
    std::vector<Workout> workouts = {}; // newest first

    int activeKcal() const;
    int totalKcal() const { return bmr + activeKcal(); }
    double value() const; // the sum of its parts as they are shown
    bool hasValue() const { return totalKcal() > 0; }
};

struct BalanceDay
{
    enum class LoggingState { nothingEaten, partial, today, complete };

    QDate date;
    double eaten = 0;
    double burned = 0;
    int mealsLogged = 0;
    double intakeTarget = 0;
    bool isToday = false;
    double usualNeeds = 0; // what counts as burned where less is on record

    LoggingState loggingState() const;
    // Whether it can be told from what was logged how much was eaten.
    bool isComplete() const { return loggingState() == LoggingState::complete; }
    bool countsUsualNeeds() const { return burned <= usualNeeds; }
    double value() const { return eaten - burned; }
    bool hasValue() const { return eaten > 0; }
    bool operator==(const BalanceDay &) const = default;
};

struct StepsDay
{
    QDate date;
    int steps = 0;
    int kcal = 0;
    std::optional<double> meters = {};

    double value() const { return steps; }
    bool hasValue() const { return steps > 0; }
    bool operator==(const StepsDay &) const = default;
};

struct WaterDay
{
    QDate date;
    double liters = 0;

    double value() const { return liters; }
    bool hasValue() const { return liters > 0; }
    bool operator==(const WaterDay &) const = default;
};

struct WeightDay
{
    QDate date;
    double kg = 0;

    double value() const { return kg; }
    bool hasValue() const { return kg > 0; }
    bool operator==(const WeightDay &) const = default;
};

// The foods of a day, newest first.
struct FoodJournalDay
{
    QDate date;
    std::vector<RMTrackedFood> foods;
};

// What the user aims at each day. 0 is no goal, except for the balance.
struct TrendGoals
{
    double calorieTarget = 0;
    double expenditure = 0; // rest and activity together
    // Eaten less burned: below 0 to lose weight. None while somebody wants another weight, but not by a day
    // or with a target of their own that leads away from it. Who isn't judged for eating much has none but a
    // surplus.
    std::optional<double> balance = 0;
    double steps = 0;
    double waterLiters = 0;
    std::optional<double> targetWeightKg = {};
    std::optional<double> currentWeightKg = {};
    WeightGoalType weightGoal = WeightGoalType::lose;
    std::optional<QDate> targetChosenOn = {};
    BodyMeasures body = {};
    bool judgesExcess = true; // nobody else reads that they ate too much

    bool operator==(const TrendGoals &) const = default;
};
