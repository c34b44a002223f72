#pragma once

#include "UserManager.h"

#include "Models/User/TargetWeight.h"
#include "TovuKoviKit/Health/DailyCalorieCalculation.h"

// The way from the weight of one day to the target: what it asks of each day, and when it really ends. Its
// pace is chosen once, so that whoever keeps to it arrives on the day that was promised. No day's energy goes
// below what the body needs at rest, so some ways take longer than somebody chose.
struct WeightPlan
{
    // As it is stored, with a calorie target of the user's own.
    static WeightPlan stored();
    // As it would be, were it chosen today with so many weeks.
    static WeightPlan in(int weeks);

    // What the goal adds to the energy of a day.
    static int dailyAdjustment();

    // From `since`, when each day brings what the plan says. None while the weight is to stay, and where the
    // plan leads nowhere.
    std::optional<int> days() const;
    std::optional<QDate> day() const;
    double weeklyChange() const; // kilograms on average, negative to lose weight

    WeightGoalType goal = WeightGoalType::maintain;
    bool isReached = false;
    int weeks = 0;
    double change = 0; // kilograms that are left
    double pace = 0;   // kilograms a week, as they were chosen
    DailyCalorieCalculation energy;
    std::optional<int> ownTarget; // kilocalories
    QDate since;                  // the latest weigh-in, or the choice where that is later

private:
    static WeightPlan of(const UserAttributes &body, int weeks);
    int adjustment() const;
};
