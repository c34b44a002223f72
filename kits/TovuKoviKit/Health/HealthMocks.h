#pragma once

#include "TovuKoviKit/Records/Workout.h"

// Figures that a debug tool makes up.

// Those of one day, for home.
struct HomeDashboardPreviewValues
{
    int calorieTarget = 0;
    int caloriesEaten = 0;
    int proteinEatenGrams = 0;
    int carbsEatenGrams = 0;
    int fatEatenGrams = 0;
    double waterLiters = 0;
    double waterGoalLiters = 0;
    int caloriesBurned = 0;
    int caloriesBurnedGoal = 0;
    int stepsCount = 0;
    std::vector<Workout> workouts;
};

enum class MockHealthMetric { steps, activeEnergy, walkingDistance };

// Health data made up by a debug tool.
class HealthDataMocking
{
public:
    virtual ~HealthDataMocking() = default;

    virtual bool isHealthDataAvailable() const = 0;
    // The total of the day that holds this moment.
    virtual std::optional<double> value(MockHealthMetric metric, const QDateTime &date) const = 0;
};
