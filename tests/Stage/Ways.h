#pragma once

#include "Stage.h"

// Ways through the application that pass every screen there is. A new screen joins one that passes by, or gets one of
// its own.
namespace Ways {

// Rows for a test, with the column "way".
void all();
// From home. `look` is called there and after each step.
void walk(Stage &stage, const QString &way, const std::function<void(const QString &step)> &look);

} // namespace Ways
