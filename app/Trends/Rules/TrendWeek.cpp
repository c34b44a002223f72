/*
 * Builds spans of seven days, from a calendar week or from a day and the six before it, and moves
 * them by whole weeks.
 */
#include "TrendWeek.h"

#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"

#include <algorithm>

TrendWeek::TrendWeek(TrendPeriod trendPeriod, const QDate &day)
    : period(trendPeriod),
      first(period == TrendPeriod::calendarWeek ? Dates::startOfWeek(day) : day.addDays(-6))
{
}

TrendWeek TrendWeek::current()
{
    return {DebugPreferences::trendPeriod(), Clock::today()};
}

TrendWeek TrendWeek::moved(int weeks) const
{
    // A copy keeps the period, so that only the start has to move.
    TrendWeek week = *this;
    week.first = first.addDays(7 * weeks);
    return week;
}

QDate TrendWeek::defaultSelection() const
{
    return std::clamp(Clock::today(), first, last());
}

QString TrendWeek::shortLabel() const
{
    return Dates::rangeText(first, last());
}

QString TrendWeek::longLabel() const
{
    return Dates::datedRangeText(first, last());
}
