#pragma once

#include <QString>
#include <tl/expected.hpp>

class LocalHealthStore;

// Puts daily steps from a file into the health store, as a phone's step counter would: a day and its steps on
// each line, "2026-01-31,8042". A first line with names is passed over; a second import of a day replaces the
// first. Answers how many days there were, or what is wrong.
tl::expected<int, QString> importSteps(const QString &path, LocalHealthStore &store);
