#pragma once

#include <QDateTime>
#include <vector>

// The value types that the health bridge hands out.

template<class T = double>
struct DayValue
{
    QDate day;
    T value{};

    bool operator==(const DayValue &) const = default;
};

// One value a day, in order.
template<class T = double>
using DaySeries = std::vector<DayValue<T>>;

struct StepSegment
{
    QDateTime time;
    double stepsCount = 0;

    bool operator==(const StepSegment &) const = default;
};

// An answer of the health store. Without access there is no data; `empty` means that there is access and
// nothing was recorded, the data then holds zeros.
template<class T>
struct HealthKitDataResult
{
    enum class State { data, empty, notDetermined, denied };

    State state = State::notDetermined;
    T data{};

    bool hasAccess() const { return state == State::data || state == State::empty; }
    bool operator==(const HealthKitDataResult &) const = default;
};
