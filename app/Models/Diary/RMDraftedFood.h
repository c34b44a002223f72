#pragma once

#include "FoodDescriptor.h"

#include "system/Time/Clock.h"

// A new key for a record: a UUID in capital letters.
QString newRecordId();

// A food that was found or chosen and waits to be reviewed before it enters the diary.
struct RMDraftedFood : FoodDescriptor
{
    QString id = newRecordId();
    QDateTime createdDate = Clock::now(); // on the day that it is for

    RMDraftedFood() = default;
    // For the meal of the hour, until someone says another.
    RMDraftedFood(const Food &food, const std::optional<FoodServing> &serving, double multiplier);

    bool operator==(const RMDraftedFood &) const = default;
};

// What the review edits is the draft itself.
using DraftedFood = RMDraftedFood;
