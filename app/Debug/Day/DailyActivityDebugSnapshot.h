#pragma once

#include "Models/Diary/RMTrackedFood.h"
#include "Models/User/MacroSplit.h"
#include "TovuKoviKit/Health/DailyCalorieCalculation.h"

// All that goes into the figures that home shows for a day.
struct DailyActivityDebugSnapshot
{
    struct WorkoutRow
    {
        QString activityType;
        int calories = 0;
        int durationMinutes = 0;

        bool operator==(const WorkoutRow &) const = default;
    };
    struct Amounts
    {
        int calories = 0;
        int carbs = 0;
        int protein = 0;
        int fat = 0;

        bool operator==(const Amounts &) const = default;
    };

    QDate selectedDate;
    DailyCalorieCalculation calorie;
    SettingsGoalType goal = SettingsGoalType::loseWeight;
    double startWeightKg = 0; // on the day on which target and weeks were chosen
    double endWeightKg = 0;   // of the plan
    int weeksToGoal = 0;      // as stored
    std::vector<RMTrackedFood> trackedFoods;
    Amounts eaten;
    // As home shows it, with what the user set in place of the calculation.
    int shownTarget = 0;
    std::optional<int> calorieTargetOverride;
    std::optional<MacroSplit> macroSplitOverride;

    // Of the day that the application shows.
    static DailyActivityDebugSnapshot current();

    MacroSplit split; // as it is recommended
    int target() const { return int(calorie.target()); }
    Amounts needs() const; // what the calculation gives to each
    Amounts shownNeeds() const;
};
