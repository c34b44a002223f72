#pragma once

#include <QDateTime>
#include <QStringList>
#include <optional>

// What the cells of a table say, as spreadsheets, phones and watches of many countries write them.
namespace TableCells {

// A day, and the time of that day where it has one.
struct Moment
{
    int year = 0;
    int first = 0; // of the month and the day
    int second = 0;
    bool isYearFirst = false;
    std::optional<QTime> time;
    std::optional<int> offset; // from UTC, in seconds

    QDate written(bool isDayFirst) const;
    // The same for the same time, however it is written.
    QDateTime instant(bool isDayFirst) const;
    // On the user's own day.
    QDateTime lived(bool isDayFirst) const;
};

// The cells of a line that are parted by this mark; what holds the mark itself is quoted.
QStringList in(QStringView line, QChar mark);

std::optional<Moment> moment(const QString &text);
// This time of the day: "09:00", "9", "9 AM", "9h30" or "9-10".
std::optional<Moment> momentAt(Moment day, const QString &time);
// "8042", "8,042", "8 042" or "8042.5", where the fraction begins with a point; else it begins with a comma.
std::optional<double> number(const QString &cell, bool hasPoint);

} // namespace TableCells
