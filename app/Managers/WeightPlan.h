#pragma once

#include "UserManager.h"

#include "TovuKoviKit/Health/DailyCalorieCalculation.h"
#include "TovuKoviKit/Records/UserAttributes.h"

// The way from the present weight to the target: what it asks of each day, and when it really ends. No day's
// energy goes below what the body needs at rest, so some ways take longer than somebody chose.
struct WeightPlan
{
    // As it is stored, with a calorie target of the user's own.
    static WeightPlan stored();
    // As it would be with so many weeks.
    static WeightPlan in(int weeks);

    // What the goal adds to the energy of a day. Who wants to lose weight and has reached the target is not
    // told to gain it again, nor the other way round. Muscle can be gained on the way down, too, where
    // that was chosen.
    static int dailyAdjustment(SettingsGoalType goal, const UserAttributes &body, int weeks);

    // None while the weight is to stay, and where the plan leads nowhere.
    std::optional<int> days() const { return energy.daysToGoal(weeks, eaten); }
    std::optional<QDate> day() const;
    double weeklyChange() const; // kilograms, negative to lose weight

    int weeks = 0;
    double change = 0; // kilograms
    DailyCalorieCalculation energy;
    double eaten = 0; // kilocalories a day
};
