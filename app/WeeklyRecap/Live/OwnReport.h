#pragma once

#include "WeeklyRecap/Week/MentorReport.h"

#include <vector>

struct FoodJournalDay;

namespace WeeklyRecap {

// What the mentor finds in the user's own foods and plan, for days of so many kilocalories. The verdict on
// the week is the recap's.
KoviPlusReport ownReport(const std::vector<FoodJournalDay> &journal, double dayGoal);

} // namespace WeeklyRecap
