#pragma once

#include <QDateTime>
#include <QRegularExpression>
#include <QStringList>
#include <array>
#include <optional>

// What the cells of a table say, as spreadsheets, phones and watches of many countries write them.
namespace TableCells {

enum class Order { YearFirst, DayFirst, MonthFirst };

// A day, and the time of that day where it has one.
struct Moment
{
    QChar mark; // between the parts of the date
    std::array<int, 3> parts{};
    std::optional<QTime> time;
    std::optional<int> offset; // from UTC, in seconds

    bool hasTime() const { return time.value_or(QTime(0, 0)) != QTime(0, 0); }
    QDate written(Order order) const;
    // On the user's own day.
    QDateTime lived(Order order) const;
};

// The cells of a line that are parted by this mark; what holds the mark itself is quoted. A quote that isn't
// closed may go on in the next line.
QStringList in(QStringView line, QChar mark, bool *isOpen = nullptr);

std::optional<Moment> moment(const QString &cell);
// In a cell of its own: "09:00", "9", "9 AM", "9h30", or "9-10", which begins at nine. An hour may have its
// minute in another one.
std::optional<QTime> time(const QString &cell, const QString &minute = {});

// What fits the numbers of a column, which are all written in one way: "8,042", "8.042" or "8042.5".
QRegularExpression numberForm(const QStringList &column);
std::optional<double> number(const QString &cell, const QRegularExpression &form);

} // namespace TableCells
