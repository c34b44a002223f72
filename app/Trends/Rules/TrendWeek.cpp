#include "TrendWeek.h"

#include "TovuKoviKit/Records/Values.h"
#include "TovuUtils/ApplicationEnvironment.h"
#include "TovuUtils/Dates.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"

#include <algorithm>

namespace {

QString label(const TrendWeek &week, const QString &lastFields)
{
    return Dates::text(week.first, QStringLiteral("MMMd")) + QStringLiteral(" – ") +
           Dates::text(week.last(), lastFields);
}

} // namespace

TrendPeriod currentTrendPeriod()
{
    if (ApplicationEnvironment::current() == ApplicationEnvironment::Production)
        return TrendPeriod::lastSevenDays;
    const QVariant chosen = Settings::shared().value(QStringLiteral("DebugPreferences.trendPeriod"));
    return fromRawText<TrendPeriod>(chosen.toString()).value_or(TrendPeriod::lastSevenDays);
}

TrendWeek::TrendWeek(TrendPeriod trendPeriod, const QDate &day)
    : period(trendPeriod),
      first(period == TrendPeriod::calendarWeek ? Dates::startOfWeek(day) : day.addDays(-6))
{
}

TrendWeek TrendWeek::current()
{
    return {currentTrendPeriod(), Clock::today()};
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
