#pragma once

#include "TovuKoviKit/Records/Workout.h"

#include <QDate>

// The value types that the health bridge hands out.

template<class T = double>
struct DayValue
{
    QDate day;
    T value{};

    bool operator==(const DayValue &) const = default;
};

// One value a day, in order.
template<class T = double>
using DaySeries = std::vector<DayValue<T>>;

struct StepSegment
{
    QDateTime time;
    double stepsCount = 0;

    bool operator==(const StepSegment &) const = default;
};

// An answer of the health store. Without access there is no data; `empty` means that there is access and
// nothing was recorded, the data then holds zeros.
template<class T>
struct HealthKitDataResult
{
    enum class State { data, empty, notDetermined, denied };

    State state = State::notDetermined;
    T data{};

    bool hasAccess() const { return state == State::data || state == State::empty; }
    bool operator==(const HealthKitDataResult &) const = default;
};

// The figures of a made-up day for home.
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
