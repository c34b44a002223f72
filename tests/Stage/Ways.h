#pragma once

#include "Stage.h"

// Ways through the application that pass every screen there is. A new screen joins one that passes by, or gets one of
// its own.
namespace Ways {

// Rows for a test, with the column "way".
void all();
// From home. `look` is called there and after each step.
void walk(Stage &stage, const QString &way, const std::function<void(const QString &step)> &look);
// Every page of the questionnaire, and all stories, each alone in the window. The stage is one of a first start.
void questions(Stage &stage, const QSize &size, const std::function<void(const QString &page)> &look);
void stories(Stage &stage, const QSize &size, const std::function<void(const QString &story)> &look);

} // namespace Ways
