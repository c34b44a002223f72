#pragma once

#include "TovuCalendarUI/Pager/CalendarPager.h"

#include <QSignalSpy>
#include <QTest>

// Another calendar is turned and comes to rest, twice: whatever the one in question had begun before is over.
inline void awaitCalendarRest()
{
    CalendarWeekViewModel other;
    QSignalSpy settled(&other, &CalendarPager::settled);
    for (int i = 1; i <= 2; ++i) {
        other.hold();
        other.turn(1);
        other.release();
        QTRY_COMPARE(settled.count(), i);
    }
}
