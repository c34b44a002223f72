#pragma once

#include "Managers/UserManager.h"
#include "Models/User/EatingHabits.h"

#include <QJsonObject>

// The person behind answers that were given on the web, as far as the answers can be understood.
struct WebFunnelProfile
{
    std::optional<QString> firstName;
    std::optional<SettingsGoalType> goal;
    std::optional<int> age;
    std::optional<UserGender> gender;
    std::optional<double> heightCm;
    std::optional<double> weightKg;
    std::optional<double> targetWeightKg;
    std::optional<int> timeToGoalWeeks;
    std::optional<UserActivity> activityLevel;
    std::optional<UserFoodDiet> diet;
    std::optional<ExerciseFrequency> exerciseFrequency;
    FoodExclusions exclusions;
    bool hasUnknownAllergy = false; // which is missing in the exclusions
    QList<OnboardingOtherGoalsItem> otherGoals;

    explicit WebFunnelProfile(const QJsonObject &answers);

    // Without these there is no plan.
    bool isSufficient() const { return age && heightCm && weightKg; }
    // Absent answers and empty lists leave what is stored.
    DatabaseResult<> store(UserManager &user) const;
};
