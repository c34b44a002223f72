#pragma once

#include "Choices.h"

#include "system/Time/Clock.h"

namespace WeeklyRecap {

// How the user's weeks run. Where they start on neither Sunday nor Monday, the recap's start on Monday.
Region currentRegion();

// Which week is recapped: the last one, from six in the morning after it.
struct Schedule
{
    Region region = currentRegion();
    QDateTime now = Clock::now();

    QDate currentWeekStart() const;
    QDate recapWeekStart() const;
};

// The days of a recapped week.
struct WeekCalendar
{
    Region region = currentRegion();
    QDate weekStart;
    std::optional<int> joinedIndex;

    QDate date(int dayIndex) const { return weekStart.addDays(dayIndex); }
    // "Mar 3–9", "Mar 31–Apr 6"; from the day on which the user joined.
    QString rangeLabel() const;
    QString datedLabel() const; // with the year, unless that is the present one
};

} // namespace WeeklyRecap
