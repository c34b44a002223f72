#pragma once

#include "Models/DebugPreferences.h"

#include <QDate>

// Seven days.
struct TrendWeek
{
    TrendPeriod period = TrendPeriod::lastSevenDays;
    QDate first;

    TrendWeek() = default;
    // The calendar week around a day, or the seven days that end with it.
    TrendWeek(TrendPeriod trendPeriod, const QDate &day);
    static TrendWeek current();

    QDate last() const { return first.addDays(6); }
    QDate day(int index) const { return first.addDays(index); }
    bool contains(const QDate &day) const { return day >= first && day <= last(); }
    TrendWeek previous() const { return moved(-1); }
    TrendWeek next() const { return moved(1); }
    // The last day that has begun; the first one of a week that is yet to come.
    QDate defaultSelection() const;

    QString shortLabel() const; // "Mar 3–9"
    QString longLabel() const;  // "Mar 3–9, 2025"

    bool operator==(const TrendWeek &) const = default;

private:
    TrendWeek moved(int weeks) const;
};
