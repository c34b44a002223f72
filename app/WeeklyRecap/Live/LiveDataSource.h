#pragma once

#include "WeeklyRecap/Week/Input.h"

#include <set>

struct FoodJournalDay;

namespace WeeklyRecap {

// The user's own week, read from the diary and the daily records. Each call reads them anew.
Input liveInput(const QDate &weekStart);

// Of the days from `first` to `last`, those on which food was logged.
int loggedDays(const QDate &first, const QDate &last);
// All of them before a day.
std::set<QDate> loggedDaysBefore(const QDate &end);

// The meal of 300 to 900 kcal without alcohol that comes closest to the targets, the earliest of equal ones.
std::optional<BestMeal> bestMeal(const std::vector<FoodJournalDay> &journal, const MacroTargets &targets);

} // namespace WeeklyRecap
