#pragma once

#include <mutex>
#include <utility>

// A value that any thread may read and write.
template<class Value>
class Atomic
{
public:
    explicit Atomic(Value value = {}) : m_value(std::move(value)) {}

    Value value() const
    {
        const std::lock_guard lock(m_mutex);
        return m_value;
    }
    void set(Value value)
    {
        const std::lock_guard lock(m_mutex);
        m_value = std::move(value);
    }
    // Nobody writes between what `change` reads and what it leaves.
    template<class Change>
    void change(Change &&change)
    {
        const std::lock_guard lock(m_mutex);
        change(m_value);
    }

private:
    mutable std::mutex m_mutex;
    Value m_value;
};
