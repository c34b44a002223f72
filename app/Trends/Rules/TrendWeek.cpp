#include "TrendWeek.h"

#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"

#include <algorithm>

namespace {

QString label(const TrendWeek &week, const QString &lastFields)
{
    return Dates::text(week.first, QStringLiteral("MMMd")) + QStringLiteral(" – ") +
           Dates::text(week.last(), lastFields);
}

} // namespace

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
    return label(*this, QStringLiteral("MMMd"));
}

QString TrendWeek::longLabel() const
{
    return label(*this, QStringLiteral("yMMMd"));
}
