/*
 * Keeps the testers' choices in the app's settings. The setters write in any environment, while
 * the getters look at the environment on each call and answer in production as if nothing had been
 * chosen. A stored choice therefore survives there without effect.
 */
#include "DebugPreferences.h"

#include "TovuUtils/ApplicationEnvironment.h"
#include "system/Storage/Settings.h"

namespace {

const QString dayKey = QStringLiteral("DebugPreferences.adventCalendarSimulatedDay");
const QString standInKey = QStringLiteral("DebugPreferences.adventCalendarStandInCollection");
const QString overKey = QStringLiteral("DebugPreferences.adventCalendarSimulatedOver");

const QString lastSevenDays = QStringLiteral("lastSevenDays");
const QString calendarWeek = QStringLiteral("calendarWeek");

bool isForTesters()
{
    return ApplicationEnvironment::current() != ApplicationEnvironment::Production;
}

} // namespace

TrendPeriod DebugPreferences::trendPeriod()
{
    // Only the exact text for the calendar week switches over; a missing or unknown text means the
    // last seven days.
    const bool isCalendarWeek =
        isForTesters() &&
        Settings::shared().value(DebugPreferences::trendPeriodKey).toString() == calendarWeek;
    return isCalendarWeek ? TrendPeriod::calendarWeek : TrendPeriod::lastSevenDays;
}

void DebugPreferences::setTrendPeriod(TrendPeriod period)
{
    Settings::shared().set(DebugPreferences::trendPeriodKey,
                           period == TrendPeriod::calendarWeek ? calendarWeek : lastSevenDays);
}

std::optional<int> DebugPreferences::adventCalendarSimulatedDay()
{
    // toInt() gives 0 for a missing value or one that is no number, which is also what stands for
    // no simulated day.
    const int day = Settings::shared().value(dayKey).toInt();
    return day > 0 && isForTesters() ? std::optional(day) : std::nullopt;
}

void DebugPreferences::setAdventCalendarSimulatedDay(int day)
{
    // A negative day is stored as 0 and so turns the simulation off.
    Settings::shared().set(dayKey, std::max(0, day));
}

std::optional<QString> DebugPreferences::adventCalendarStandInCollection()
{
    const QString stored = Settings::shared().value(standInKey).toString();
    return !stored.isEmpty() && isForTesters() ? std::optional(stored) : std::nullopt;
}

void DebugPreferences::setAdventCalendarStandInCollection(const QString &nameOrId)
{
    // Removing the key leaves no empty text behind; the getter would read either as no collection.
    if (nameOrId.isEmpty())
        Settings::shared().remove(standInKey);
    else
        Settings::shared().set(standInKey, nameOrId);
}

bool DebugPreferences::adventCalendarSimulatedOver()
{
    return isForTesters() && Settings::shared().value(overKey).toBool();
}

void DebugPreferences::setAdventCalendarSimulatedOver(bool isOver)
{
    Settings::shared().set(overKey, isOver);
}
