#pragma once

#include "UserManager.h"

#include "Models/User/Pace.h"
#include "Models/User/TargetWeight.h"
#include "TovuKoviKit/Health/DailyCalorieCalculation.h"

// The way from the weight of one day to the target: what it asks of each day, and when it really ends. Its
// pace is chosen once, so that whoever keeps to it arrives on the day that was promised. No day's energy goes
// below what the body needs at rest, so some ways take longer than somebody chose; and none leads to a weight
// that would do harm.
struct WeightPlan
{
    // As it is stored, with a calorie target of the user's own.
    static WeightPlan stored();
    // As it would be, were it chosen today with so many weeks.
    static WeightPlan in(int weeks);

    // What the goal adds to the energy of a day.
    static int dailyAdjustment();
    // See TargetWeight.
    static bool wouldLessHarm();
    static bool judgesExcess();
    static WeightProgress progressBefore(const QDate &day);

    // From `since`, when each day brings what the plan says. None while the weight is to stay, and where the
    // plan leads nowhere.
    std::optional<int> days() const;
    std::optional<QDate> day() const;
    // A scale is right to some hundred grams. Where those are weeks of the way, only the month can be told.
    bool isDayKnown() const;
    double weeklyChange() const; // kilograms on average, negative to lose weight
    QString caution() const { return target.caution(progress); }
    QString explanation() const { return target.explanation(progress, isFollowed()); }
    // Somebody's own target may lead elsewhere, where that does no harm.
    bool isFollowed() const;
    // How fast it really goes, whatever was asked for.
    PaceBucket bucket(PaceFlow flow) const;

    TargetWeight target;
    WeightProgress progress;
    int weeks = 0;
    double change = 0; // kilograms that are left
    double pace = 0;   // kilograms a week, as they were chosen
    DailyCalorieCalculation energy;
    std::optional<int> ownTarget; // kilocalories
    QDate since;                  // the latest weigh-in, or the choice where that is later

private:
    static WeightPlan of(const UserAttributes &body, int weeks);
    int adjustment() const;
    // What the weight of the body becomes on such a day.
    double after(DailyCalorieCalculation &body, const QDate &day) const;
    std::optional<int> daysFrom(double weight) const;
    bool isAtLeastEnergy() const;
    void evenOut(const UserAttributes &body);

    QDate m_birthday;
    int m_weighIns = 1; // that the weight of `since` is known from
};
