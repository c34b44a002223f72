#pragma once

#include "backend/Meals/MealRules.h"

#include <QHash>
#include <array>
#include <atomic>
#include <bitset>
#include <shared_mutex>

// What is known where something has to be decided: MealFacts with a bit for each, as they are compared all
// the time.
using Facts = std::bitset<192>;

// Which fact a bit stands for. Nobody lists the facts: each gets the next bit when it first comes up, in
// whichever thread that is.
class FactNames
{
public:
    size_t bitOf(const QByteArray &fact);
    const QByteArray &operator[](size_t bit) const { return m_names[bit]; }
    // Those that came up so far.
    Facts all() const { return ~(~Facts() << m_count); }

private:
    std::shared_mutex m_lock;
    QHash<QByteArray, size_t> m_bits;
    std::array<QByteArray, Facts().size()> m_names;
    std::atomic<size_t> m_count = 0;
};
inline FactNames factNames;

Facts bitsOf(const MealFacts &facts);
