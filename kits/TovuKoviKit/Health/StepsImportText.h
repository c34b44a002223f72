#pragma once

#include "system/Health/StepsImport.h"

// How many days of steps came in, or why none did.
QString stepsImportText(const tl::expected<int, StepsProblem> &days);
