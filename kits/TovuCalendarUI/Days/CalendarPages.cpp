/*
 * Converts between dates and the page numbers of weeks and months by plain arithmetic, without
 * looking at today.
 */
#include "CalendarPages.h"

#include "TovuUtils/Dates.h"
#include "TovuUtils/UserLocale.h"

namespace {

// The day with the number 0 was a Monday.
int daysAfterMonday()
{
    // A week from Monday, 1, gives 0 and one from Sunday, 7, gives 6.
    return int(UserLocale::firstWeekday()) - 1;
}

} // namespace

Week::Week(int page) : number(page), startOfWeek(QDate::fromJulianDay(qint64(page) * 7 + daysAfterMonday()))
{
}

// The division drops the rest: with weeks from Monday, Julian days 21 to 27 are all page 3.
Week::Week(const QDate &day) : Week(int((day.toJulianDay() - daysAfterMonday()) / 7)) {}

QList<QDate> Week::days() const
{
    return Dates::days(startOfWeek, startOfWeek.addDays(6));
}

// June 2026 is 2026 × 12 + 5 = 24317, and back: 24317 / 12 is 2026, the rest 5 is June.
Month::Month(int page) : number(page), startOfMonth(page / 12, page % 12 + 1, 1) {}

Month::Month(const QDate &day) : Month(day.year() * 12 + day.month() - 1) {}

QList<Week> Month::weeks() const
{
    QList<Week> weeks;
    const int last = Week(Dates::endOfMonth(startOfMonth)).number;
    for (int week = Week(startOfMonth).number; week <= last; ++week)
        weeks.append(Week(week));
    return weeks;
}
