#pragma once

#include "Services/Recipes/PublicAPICollection.h"

#include <set>

enum class AdventDayState { unlocked, today, missed, upcoming };

// A collection of recipes as a calendar: day 1 is the first on which it is featured, and each day has the
// recipe at its place.
struct AdventCalendar
{
    PublicAPICollection collection;
    QDate firstDay;

    // None for a collection that doesn't say when it begins.
    static std::optional<AdventCalendar> from(const PublicAPICollection &collection);

    int numberOfDays() const;
    std::optional<int> day(QDate date) const;
    QDate date(int day) const { return firstDay.addDays(day - 1); }
    const PublicAPIRecipeSummary *recipe(int day) const;
    std::optional<int> dayOfRecipe(int id) const;
    // Without a current day the calendar is yet to come, or over.
    AdventDayState state(int day, std::optional<int> currentDay, const std::set<int> &unlockedDays) const;
};
