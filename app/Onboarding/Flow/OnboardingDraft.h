#pragma once

#include "Models/User/EatingHabits.h"

// The answers of one run, for the pages and the plan that look at them again. Each was stored when it was
// given. Lists are in the order of their cases.
struct OnboardingDraft
{
    std::optional<QString> name;
    std::optional<OnboardingGoalItem> goal;
    QList<OnboardingOtherGoalsItem> otherGoals;
    QList<OnboardingObstaclesItem> obstacles;
    QList<OnboardingChangeHabitsItem> changeHabits;
    std::optional<OnboardingCaloriesTrackingItem> caloriesTracking;
    std::optional<OnboardingWaterItem> water;
    std::optional<OnboardingMacronutrientsItem> macronutrients;
    std::optional<OnboardingGenderItem> gender;
    std::optional<OnboardingSmartWatchItem> smartWatch;
    std::optional<OnboardingSmartWatchModelItem> smartWatchModel;
    std::optional<OnboardingDietItem> diet;
    QList<OnboardingCookingItem> cooking;
    FoodExclusions allergies;
    QList<MealType> meals{MealType::dinner, MealType::snack};
    MealTimes mealTimes;
    QList<OnboardingRemindersItem> reminders;
    std::optional<OnboardingActivityLevelItem> activityLevel;
    std::optional<OnboardingExerciseFrequencyItem> exerciseFrequency;
};
