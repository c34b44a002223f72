#pragma once

#include <QDate>

// Which of so many recipes is that of the day: the same one all day long, and another one on most others.
// None when there are none.
std::optional<size_t> dailyPick(size_t count, QDate day);

// The same, but the next one where the day before drew that place, too.
std::optional<size_t> dailyTurn(size_t count, QDate day);
