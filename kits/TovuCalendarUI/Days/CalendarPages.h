#pragma once

#include <QDate>
#include <QList>

// A page's number is counted from a fixed day, not from today: it stays right when a new week or month
// begins.

// One page of a week calendar.
struct Week
{
    int number = 0; // weeks since a fixed one
    QDate startOfWeek;

    explicit Week(int page);
    explicit Week(const QDate &day);

    QList<QDate> days() const;
};

// One page of a month calendar.
struct Month
{
    int number = 0; // year × 12 + months
    QDate startOfMonth;

    explicit Month(int page);
    explicit Month(const QDate &day);

    // From the week of the first day to that of the last: four, five or six.
    QList<Week> weeks() const;
};
