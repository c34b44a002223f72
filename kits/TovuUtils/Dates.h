#pragma once

#include <QDateTime>
#include <QList>
#include <QStringList>
#include <optional>

// Days, weeks and months of the user's calendar, and dates as texts. A day is a QDate, a moment a QDateTime.
namespace Dates {

// The last second of the day, also when the clocks change on it.
QDateTime endOfDay(const QDate &day);

QDate startOfWeek(const QDate &day); // by the region's first weekday
QDate endOfWeek(const QDate &day);   // the last day
QDate startOfMonth(const QDate &day);
QDate endOfMonth(const QDate &day);

// 1 to 7 in the region's week: a Sunday is 1 in the United States and 7 in France.
int weekdayPosition(const QDate &day);
int weekOfYear(const QDate &day); // as the region counts

// Every day, both ends included; empty when the last lies before the first.
QList<QDate> days(const QDate &first, const QDate &last);

// Whole days or weeks that passed between two moments; negative when `to` is earlier.
qint64 wholeDays(const QDateTime &from, const QDateTime &to);
qint64 wholeWeeks(const QDateTime &from, const QDateTime &to);

bool isSameMonth(const QDate &one, const QDate &other);
// The same day in another year; 29 February becomes 1 March where there is none.
QDate addingYears(const QDate &day, int years);
QDateTime sameTimeToday(const QDateTime &moment);

// Whole years from the birthday to today, or to the given day.
int age(const QDate &birthday);
int age(const QDate &birthday, const QDate &day);

// Milliseconds since 1970, as some services send them.
std::optional<QDateTime> fromMillisecondsText(const QString &text);

// Texts in the user's language and order, here for Monday 25 March 2024 in the United States.
// `fields` says what the text holds, in any order: "EEEEdMMM" gives "Monday, Mar 25", in France "lundi 25
// mars". `locale` is an ICU name such as "en_US"; empty is the user's.
QString text(const QDate &day, const QString &fields, const QString &locale = {});
QString text(const QDateTime &moment, const QString &fields, const QString &locale = {});

QString longDateText(const QDate &day);        // "March 25, 2024"
QString dayMonthText(const QDate &day);        // "03/25"
QString weekdayDayMonthText(const QDate &day); // "Monday, Mar 25", long ago "Sat, Mar 25, 2023"
// Days that follow each other: "Mar 3–9", "Mar 31–Apr 6"; in France "3–9 mars".
QString rangeText(const QDate &first, const QDate &last);
QString datedRangeText(const QDate &first, const QDate &last); // with the year, or both
QString monthName(const QDate &day);                           // "March"
QString monthTitle(const QDate &day);                          // "March", in another year "March 2023"
QString shortWeekday(const QDate &day);                        // "Mon"
QString narrowWeekday(const QDate &day);                       // "M"
QStringList shortWeekdays();                                   // all seven, as the region's week runs
QString shortTimeText(const QDateTime &moment);                // "2:05 PM"
QString shortTimeText(const QTime &time);

// The same everywhere.
QString isoDayText(const QDate &day);      // "2024-03-25"
QString timeText(const QDateTime &moment); // "14:05:09"
QString hourText(const QDateTime &moment); // "14:00"

} // namespace Dates
