#pragma once

#include "StepsTable.h"

class LocalHealthStore;

// Puts daily steps from a file with a table into the health store, as a phone's step counter would. What an
// earlier table had on these days is replaced. Answers how many days there were.
tl::expected<int, StepsProblem> importSteps(const QString &path, LocalHealthStore &store,
                                            const QLocale &user = QLocale::system());
