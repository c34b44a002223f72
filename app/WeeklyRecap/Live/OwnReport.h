#pragma once

#include "WeeklyRecap/Week/Input.h"

struct FoodJournalDay;

namespace WeeklyRecap {

// What the mentor has to say about the user's own week, in the user's language and units. What there is
// nothing to say about stays empty.
KoviPlusReport ownReport(const Input &week, const std::vector<FoodJournalDay> &journal);

} // namespace WeeklyRecap
