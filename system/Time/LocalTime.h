#pragma once

#include <QDateTime>

// Days as they were lived. In which time zone the user was, and since when, is kept in a file beside the
// records: a moment stays on its day, at its time, wherever one travels later. Whoever turns moments into
// days, or days into moments, asks here; Qt knows the present zone alone.
class LocalTime
{
public:
    // The same moment, with the date and the time that clocks showed there.
    static QDateTime of(const QDateTime &moment);
    static QDateTime of(qint64 millisecondsSince1970);

    // When the day began: usually at midnight, in some places an hour later, and after a flight on arrival.
    static QDateTime startOf(const QDate &day);
    // This time of that day. Where clocks left it out, as long after the day's start as it says.
    static QDateTime at(const QDate &day, const QTime &time);

    // Without a file (tests, made-up lives) every day is seen from the present zone.
    static void keepIn(const QString &path);
    // Looks whether the user travelled. The clock does it now and then.
    static void look(qint64 now);
};
