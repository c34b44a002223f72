/*
 * Finds the week that a recap is about and writes its dates. Schedule steps back from the present
 * week, and WeekCalendar begins its labels at the joining day.
 */
#include "Schedule.h"

#include "TovuUtils/Dates.h"
#include "TovuUtils/UserLocale.h"

WeeklyRecap::Region WeeklyRecap::currentRegion()
{
    return UserLocale::firstWeekday() == Qt::Sunday ? Region::us : Region::eu;
}

QDate WeeklyRecap::Schedule::currentWeekStart() const
{
    const QDate today = now.date();
    // Qt counts Monday as 1 and Sunday as 7. With weeks from Sunday, 7 % 7 = 0 keeps a Sunday;
    // with weeks from Monday, 1 - 7 goes back six days.
    return today.addDays(region == Region::us ? -(today.dayOfWeek() % 7) : 1 - today.dayOfWeek());
}

QDate WeeklyRecap::Schedule::recapWeekStart() const
{
    const QDate current = currentWeekStart();
    const bool isReleased = now.date() > current || now.time() >= QTime(6, 0);
    return current.addDays(isReleased ? -7 : -14);
}

QString WeeklyRecap::WeekCalendar::rangeLabel() const
{
    return Dates::rangeText(date(joinedIndex.value_or(0)), date(6));
}

QString WeeklyRecap::WeekCalendar::datedLabel() const
{
    return date(6).year() == Clock::today().year()
               ? rangeLabel()
               : Dates::datedRangeText(date(joinedIndex.value_or(0)), date(6));
}
