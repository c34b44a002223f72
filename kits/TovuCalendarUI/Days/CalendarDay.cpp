/*
 * Builds a calendar day and words it through Dates.
 */
#include "CalendarDay.h"

#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"

// Compared with the clock just once, here: a day kept past midnight must be built anew.
CalendarDay::CalendarDay(const QDate &day, bool inMonth)
    : date(day), isToday(day == Clock::today()), hasStarted(day <= Clock::today()), isInMonth(inMonth)
{
}

QString CalendarDay::weekday() const
{
    return Dates::shortWeekday(date);
}

QString CalendarDay::letter() const
{
    return Dates::narrowWeekday(date);
}

QString CalendarDay::name() const
{
    return Dates::text(date, QStringLiteral("EEEEdMMMMy"));
}
