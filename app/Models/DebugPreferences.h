#pragma once

#include <QString>
#include <optional>

// Which days a trend's week holds.
enum class TrendPeriod { lastSevenDays, calendarWeek };

// What testers set in place of the real thing. Read anew each time; none of it holds in production.
namespace DebugPreferences {

inline const QString trendPeriodKey = QStringLiteral("DebugPreferences.trendPeriod"); // of the settings
TrendPeriod trendPeriod(); // the last seven days unless chosen otherwise
void setTrendPeriod(TrendPeriod period);

// The advent calendar's day, whatever the date; the collection that stands in for one that is not published;
// and a season that is over.
std::optional<int> adventCalendarSimulatedDay();
void setAdventCalendarSimulatedDay(int day); // 0: none
std::optional<QString> adventCalendarStandInCollection();
void setAdventCalendarStandInCollection(const QString &nameOrId); // empty: none
bool adventCalendarSimulatedOver();
void setAdventCalendarSimulatedOver(bool isOver);

} // namespace DebugPreferences
