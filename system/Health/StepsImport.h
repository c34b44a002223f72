#pragma once

#include <QString>
#include <tl/expected.hpp>

class LocalHealthStore;

// Puts daily steps from a table into the health store, as a phone's step counter would: a day and its steps
// on each line, "2026-01-31,8042", in the forms in which spreadsheets and phones save it. What an earlier
// table had on these days is replaced. Answers how many days there were, or what is wrong.
tl::expected<int, QString> importSteps(const QString &path, LocalHealthStore &store);
