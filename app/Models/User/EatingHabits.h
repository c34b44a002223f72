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

// What somebody does not eat.
struct FoodExclusions
{
    Q_GADGET
public:
    QList<SettingsAllergyType> allergies;
    QList<SettingsAversionType> aversions;

    bool operator==(const FoodExclusions &) const = default;
};
