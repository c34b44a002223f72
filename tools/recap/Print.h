#pragma once

#include "WeeklyRecap/Week/RecapContext.h"

// Everything that a recap says, on the standard output: its rules first, then page by page.
void print(const WeeklyRecap::RecapContext &recap);
