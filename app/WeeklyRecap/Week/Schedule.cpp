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
    const QString dayAndMonth = QStringLiteral("dMMM");
    const QDate first = date(joinedIndex.value_or(0));
    const QDate last = date(6);
    const QString begin = Dates::text(first, dayAndMonth);
    const QString end = Dates::text(last, dayAndMonth);
    if (!Dates::isSameMonth(first, last))
        return begin + u'–' + end;
    // Some languages name the month first, others the day; in French the first is "1er".
    const QString firstDay = begin.startsWith(u"1er") ? QStringLiteral("1er") : QString::number(first.day());
    return QString(end).replace(QString::number(last.day()), firstDay + u'–' + QString::number(last.day()));
}

QString WeeklyRecap::WeekCalendar::datedLabel() const
{
    const QDate last = date(6);
    if (last.year() == Clock::today().year())
        return rangeLabel();
    // The year stands where the language puts it.
    return Dates::text(last, QStringLiteral("yMMMd"))
        .replace(Dates::text(last, QStringLiteral("dMMM")), rangeLabel());
}
