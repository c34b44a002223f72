#pragma once

#include <QString>

namespace RecipeTimes {

// How long a step takes, in seconds, as a cook says it: "1 min 30 s", "12 min", "1 h 15 min".
QString text(int seconds);

// All that a dish takes. Long waiting stands for itself, since nobody stands beside it: "5 min + 8 h".
QString wholeText(int working, int waiting);

} // namespace RecipeTimes
