#pragma once

#include "HealthValues.h"

#include <optional>

// Tells weights that somebody has from slips: a wrong digit, or pounds among kilograms.
namespace WeighIn {

// `before` was weighed so many days earlier.
bool isDoubtful(double kilograms, double before, qint64 days);
// Where nothing was weighed before: hardly anybody has such a body.
bool isUnusual(double kilograms, double heightCm);

// What somebody really weighed on a day, by all weigh-ins, oldest first. That is the last one up to then, but
// when it was a slip, the one that put it right within a week. None when nothing had been weighed.
std::optional<double> weightOn(const QDate &day, const DaySeries<> &weighIns);

} // namespace WeighIn
