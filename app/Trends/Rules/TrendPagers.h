#pragma once

#include "TrendRange.h"
#include "TrendWeek.h"

#include "system/Time/Clock.h"

#include <optional>

// Which week is on screen, and which of its days is picked. It never shows a week that has not begun.
struct TrendWeekPager
{
    TrendWeek week = TrendWeek::current();
    QDate today = Clock::today();
    std::optional<QDate> selection = {};
    std::optional<QDate> earliestDate = {}; // without one there is always a week before

    QDate first() const { return week.first; }
    QDate last() const { return week.last(); }
    bool canGoBack() const { return !earliestDate || week.first > *earliestDate; }
    bool canGoForward() const;
    // False when it stays where it is. A pick does not outlast its week.
    bool move(bool forward);
    // Another day may have begun: what showed the last days goes on with it.
    void followToday();

    // The pick, if that day has begun.
    std::optional<QDate> selectedDay() const;
    // The day that a new entry belongs to.
    QDate displayedDay() const { return selectedDay().value_or(week.defaultSelection()); }
};

// The same for the ranges of the weight chart. Without an earliest date there is nothing before.
struct TrendRangePager
{
    TrendRange range = current(TrendFrequency::thirtyDays);
    std::optional<QDate> selection = {};
    std::optional<QDate> earliestDate = {};

    static TrendRange current(TrendFrequency frequency);

    QDate first() const { return range.first; }
    QDate last() const { return range.last; }
    bool canGoBack() const { return earliestDate && range.first > *earliestDate; }
    bool canGoForward() const { return range.offset < 0; }
    bool move(bool forward);
    void followToday();
    bool setFrequency(TrendFrequency frequency);
    void resetToCurrentPeriod();

    std::optional<QDate> selectedDay() const;
    QDate displayedDay() const;

private:
    void show(const TrendRange &other);
};
