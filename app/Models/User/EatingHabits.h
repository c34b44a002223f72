#pragma once

#include "OnboardingItems.h"

#include <QMap>
#include <QTime>

// The meals that somebody has, and when.
struct MealTimes
{
    Q_GADGET
public:
    QMap<MealType, QTime> times;

    bool operator==(const MealTimes &) const = default;
};

// When somebody wants a note from Nomivo. Those about meals come at the meals' own times.
struct Reminders
{
    std::optional<QTime> morning;
    bool beforeMeals = true;
    std::optional<QTime> afterDinner;

    bool operator==(const Reminders &) const = default;
};

// What somebody does not eat.
struct FoodExclusions
{
    Q_GADGET
public:
    QList<SettingsAllergyType> allergies;
    QList<SettingsAversionType> aversions;

    bool operator==(const FoodExclusions &) const = default;
};
