#pragma once

#include "Dates.h"
#include "system/Time/Clock.h"

// The title of a sheet that logs something: with the day, unless that is today ("Log Water · Mar 4").
inline QString titleWithDay(const QString &title, const QDate &day)
{
    return day == Clock::today() ? title
                                 : title + QStringLiteral(" · ") + Dates::text(day, QStringLiteral("MMMd"));
}
