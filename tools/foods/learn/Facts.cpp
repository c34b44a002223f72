/*
 * Gives each fact the next free bit when it first comes up, under a lock that threads share while
 * they just look facts up.
 */
#include "Facts.h"

#include <mutex>

size_t FactNames::bitOf(const QByteArray &fact)
{
    {
        const std::shared_lock lock(m_lock);
        const auto known = m_bits.constFind(fact);
        if (known != m_bits.constEnd())
            return *known;
    }
    const std::unique_lock lock(m_lock);
    if (!m_bits.contains(fact)) { // nor did another thread add it meanwhile
        if (m_count == m_names.size())
            qFatal("There are more than %zu facts", m_names.size());
        // The name is stored before the count grows, so each bit in all() has its name.
        m_names[m_count] = fact;
        m_bits.insert(fact, m_count++);
    }
    return m_bits.value(fact);
}

Facts bitsOf(const MealFacts &facts)
{
    Facts bits;
    for (const QByteArray &fact : facts)
        bits.set(factNames.bitOf(fact));
    return bits;
}
