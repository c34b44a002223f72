/*
 * Steps through weeks and ranges and keeps the picked day in line with them. A step that is
 * refused changes nothing, while one that succeeds drops the pick. The present period is stored as
 * dates, so followToday() has to move it on when another day begins.
 */
#include "TrendPagers.h"

#include <algorithm>

bool TrendWeekPager::canGoForward() const
{
    return week.last() < Clock::today();
}

bool TrendWeekPager::move(bool forward)
{
    if (!(forward ? canGoForward() : canGoBack()))
        return false;
    week = forward ? week.next() : week.previous();
    if (week.last() > today)
        week = TrendWeek(week.period, today); // which has moved on since the way back
    selection.reset();
    return true;
}

void TrendWeekPager::followToday()
{
    // Must be compared before today is overwritten: against the new day, the week that was present
    // could look like a past one and stay behind.
    const bool isPresent = week == TrendWeek(week.period, today);
    today = Clock::today();
    if (isPresent)
        week = TrendWeek(week.period, today);
}

std::optional<QDate> TrendWeekPager::selectedDay() const
{
    // followToday() moves the week but keeps the pick, so one that has fallen outside is ignored
    // here.
    const bool isThere = selection && week.contains(*selection) && *selection <= Clock::today();
    return isThere ? selection : std::nullopt;
}

TrendRange TrendRangePager::current(TrendFrequency frequency)
{
    return {frequency, 0, Clock::today()};
}

void TrendRangePager::show(const TrendRange &other)
{
    range = other;
    selection.reset();
}

bool TrendRangePager::move(bool forward)
{
    if (!(forward ? canGoForward() : canGoBack()))
        return false;
    show(forward ? range.next() : range.previous());
    // Back at offset 0 the range is built anew from the clock, as a day may have passed meanwhile.
    followToday();
    return true;
}

void TrendRangePager::followToday()
{
    if (range.offset == 0)
        range = current(range.frequency);
}

bool TrendRangePager::setFrequency(TrendFrequency frequency)
{
    if (frequency == range.frequency)
        return false;
    // Another frequency starts at the present again, even from a range far back.
    show(current(frequency));
    return true;
}

void TrendRangePager::resetToCurrentPeriod()
{
    show(current(range.frequency));
}

std::optional<QDate> TrendRangePager::selectedDay() const
{
    const bool isThere = selection && range.contains(*selection) && *selection <= Clock::today();
    return isThere ? selection : std::nullopt;
}

QDate TrendRangePager::displayedDay() const
{
    return selectedDay().value_or(std::min(Clock::today(), range.last));
}
