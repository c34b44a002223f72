#pragma once

#include "RecapContext.h"

#include <algorithm>

// What the recap's sentences are made of.
namespace WeeklyRecap {

QString percentText(double percent); // "28%", without what follows the point
// A sentence may begin with the name of a day, which some languages write small.
QString sentence(const QString &text);
QString sentences(const QStringList &texts);

QList<int> indices(const QList<IndexedDay> &days);
double meanKcal(const QList<IndexedDay> &days);
int walkMinutes(double averageSteps); // that are missing to 10,000 steps a day

// Both take the earliest of equal days. The list must hold one.
template<class Value>
IndexedDay lowest(const QList<IndexedDay> &days, Value value)
{
    return *std::min_element(days.begin(), days.end(), [&](const IndexedDay &one, const IndexedDay &other) {
        return value(one.d) < value(other.d);
    });
}
template<class Value>
IndexedDay highest(const QList<IndexedDay> &days, Value value)
{
    return *std::max_element(days.begin(), days.end(), [&](const IndexedDay &one, const IndexedDay &other) {
        return value(one.d) < value(other.d);
    });
}

inline double kcalOf(const Day &day)
{
    return day.kcal;
}
inline double proteinOf(const Day &day)
{
    return day.pp;
}
inline double burnedOf(const Day &day)
{
    return day.burned.value_or(0);
}
inline double stepsOf(const Day &day)
{
    return day.steps.value_or(0);
}

} // namespace WeeklyRecap
