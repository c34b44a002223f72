/*
 * Calculates with calendar days and turns dates and times into text for a locale. Most texts take
 * one path: text() hands over the figures of the wall clock as a UDate, textOfFields() fetches an
 * ICU format from a cache, and a French first of the month is adjusted afterwards. Range texts are
 * made by replacing a part of a finished text, so they depend on how the shorter texts are
 * written. The start and end of a week rest on weekdayPosition(), and thus on the user's first
 * weekday.
 */
#include "Dates.h"

#include "Icu.h"
#include "UserLocale.h"

#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <QHash>
#include <QRegularExpression>
#include <cmath>
#include <memory>
#include <unicode/dtptngen.h>
#include <unicode/gregocal.h>
#include <unicode/smpdtfmt.h>

namespace {

// ICU gets the figures of the clock on the wall as if they were UTC: so it needs no time zone of its own.
const icu::TimeZone &wallClock()
{
    // ICU keeps ownership of this zone, so it must not be deleted.
    return *icu::TimeZone::getGMT();
}

UDate wallTime(const QDate &day, const QTime &time = QTime(0, 0))
{
    return double(QDateTime(day, time, Qt::UTC).toMSecsSinceEpoch());
}

QString formatted(icu::DateFormat &format, UDate moment)
{
    icu::UnicodeString text;
    return Icu::text(format.format(moment, text));
}

// Making a format takes far longer than using it, and calendars show hundreds of dates.
// "1er janvier": ICU knows no ordinals within a date.
QString withFrenchFirst(QString text, const QDate &day, const QString &locale)
{
    // The 1 must begin a word and stand before a space and three letters: "1 mai" becomes "1er
    // mai", while "01/05" stays as it is.
    static const QRegularExpression first(QStringLiteral("\\b1(?=[ \u00a0]\\p{L}{3})"));
    return day.day() == 1 && locale.startsWith(QLatin1String("fr"))
               ? text.replace(first, QStringLiteral("1er"))
               : text;
}

// datedRangeText() looks for this text inside the full date, so the month needs the same width,
// MMM, in both.
const QString dayAndMonth = QStringLiteral("dMMM");

using Formats = QHash<QString, std::shared_ptr<icu::DateFormat>>;

template<class Make>
std::shared_ptr<icu::DateFormat> format(const QString &locale, const QString &kind, const Make &make)
{
    // One cache for each thread: no lock is needed, and two threads do not use the same format
    // object.
    static thread_local Formats made;
    // A key looks like "fr/dMMM". The reference leads into the hash, so a new format is stored by
    // assigning to it; after a failure the entry stays null and the next call tries again.
    std::shared_ptr<icu::DateFormat> &format = made[locale + QLatin1Char('/') + kind];
    if (!format) {
        format.reset(make(Icu::locale(locale)));
        if (format)
            format->setTimeZone(wallClock());
    }
    return format;
}

icu::DateFormat *formatOfFields(const icu::Locale &locale, const QString &fields)
{
    UErrorCode error = U_ZERO_ERROR;
    const std::unique_ptr<icu::DateTimePatternGenerator> generator(
        icu::DateTimePatternGenerator::createInstance(locale, error));
    // Checked before the generator is used below. Later failures can wait until the end, because
    // ICU calls do nothing once the error is set.
    if (U_FAILURE(error))
        return nullptr;
    // The fields say what to show, not in which order: "dMMM" gives "Mar 7" in American and "7
    // Mar" in British English.
    const icu::UnicodeString skeleton =
        icu::DateTimePatternGenerator::staticGetSkeleton(Icu::text(fields), error);
    const icu::UnicodeString pattern = generator->getBestPattern(skeleton, error);
    auto format = std::make_unique<icu::SimpleDateFormat>(pattern, locale, error);
    return U_SUCCESS(error) ? format.release() : nullptr;
}

QString textOfFields(UDate moment, const QString &fields, const QString &locale)
{
    const auto found =
        format(locale.isEmpty() ? UserLocale::dateLocale() : locale, fields,
               [&](const icu::Locale &icuLocale) { return formatOfFields(icuLocale, fields); });
    return found ? formatted(*found, moment) : QString();
}

// Counts by calendar day and time of day, so a day of 23 or 25 hours is still one day. Monday
// 18:00 to Wednesday 09:00 spans two dates but gives 1, and the way back gives -1. Division drops
// the remainder towards zero: 13 days are one week.
qint64 wholeSteps(const QDateTime &from, const QDateTime &to, int days)
{
    const qint64 between = from.date().daysTo(to.date());
    // The last step counts only when the time of day is reached, too.
    if (between > 0 && to.time() < from.time())
        return (between - 1) / days;
    if (between < 0 && to.time() > from.time())
        return (between + 1) / days;
    return between / days;
}

} // namespace

QDateTime Dates::endOfDay(const QDate &day)
{
    // The last whole second of the day, found from the next day's start so that the length of the
    // day does not matter. A moment within that second's fraction is later than this result.
    return LocalTime::startOf(day.addDays(1)).addSecs(-1);
}

QDate Dates::startOfWeek(const QDate &day)
{
    return day.addDays(1 - weekdayPosition(day));
}

QDate Dates::endOfWeek(const QDate &day)
{
    return startOfWeek(day).addDays(6);
}

QDate Dates::startOfMonth(const QDate &day)
{
    return QDate(day.year(), day.month(), 1);
}

QDate Dates::endOfMonth(const QDate &day)
{
    return QDate(day.year(), day.month(), day.daysInMonth());
}

int Dates::weekdayPosition(const QDate &day)
{
    // Gives 1 to 7. With Monday (1) first, Sunday (7) gives 13 % 7 + 1 = 7; with Sunday first,
    // Monday gives 1 % 7 + 1 = 2. Adding 7 keeps the remainder from turning negative.
    return (day.dayOfWeek() - int(UserLocale::firstWeekday()) + 7) % 7 + 1;
}

int Dates::weekOfYear(const QDate &day)
{
    UErrorCode error = U_ZERO_ERROR;
    icu::GregorianCalendar calendar(wallClock(), Icu::locale(UserLocale::numberLocale()), error);
    // Qt counts Monday as 1 and Sunday as 7, ICU Sunday as 1 and Monday as 2. How many days the
    // first week of a year needs still comes from the locale above.
    calendar.setFirstDayOfWeek(UCalendarDaysOfWeek(int(UserLocale::firstWeekday()) % 7 + 1)); // 1 is Sunday
    calendar.setTime(wallTime(day), error);
    return calendar.get(UCAL_WEEK_OF_YEAR, error);
}

QList<QDate> Dates::days(const QDate &first, const QDate &last)
{
    QList<QDate> days;
    // Both ends are included. An invalid first day, or a last day before it, gives an empty list.
    for (QDate day = first; day.isValid() && day <= last; day = day.addDays(1))
        days.append(day);
    return days;
}

qint64 Dates::wholeDays(const QDateTime &from, const QDateTime &to)
{
    return wholeSteps(from, to, 1);
}

qint64 Dates::wholeWeeks(const QDateTime &from, const QDateTime &to)
{
    return wholeSteps(from, to, 7);
}

bool Dates::isSameMonth(const QDate &one, const QDate &other)
{
    // Without the checks two invalid dates would count as the same month.
    return one.isValid() && other.isValid() && startOfMonth(one) == startOfMonth(other);
}

QDate Dates::addingYears(const QDate &day, int years)
{
    const QDate same(day.year() + years, day.month(), day.day());
    // 29 February 2024 plus one year does not exist and becomes 1 March 2025; plus four years it
    // stays 29 February.
    return same.isValid() ? same : QDate(day.year() + years, 3, 1);
}

QDateTime Dates::sameTimeToday(const QDateTime &moment)
{
    const QTime time = moment.time();
    // Milliseconds are dropped.
    return LocalTime::at(Clock::today(), QTime(time.hour(), time.minute(), time.second()));
}

int Dates::age(const QDate &birthday)
{
    return age(birthday, Clock::today());
}

int Dates::age(const QDate &birthday, const QDate &day)
{
    // Comparing month and day as a pair avoids counting days. Someone born on 29 February 2000 is
    // 22 on 28 February 2023 and 23 on 1 March.
    const bool before = std::pair(day.month(), day.day()) < std::pair(birthday.month(), birthday.day());
    return day.year() - birthday.year() - (before ? 1 : 0);
}

std::optional<QDateTime> Dates::fromMillisecondsText(const QString &text)
{
    bool isNumber = false;
    const double milliseconds = text.toDouble(&isNumber);
    constexpr double farthest = 8.64e15; // a quarter of a million years: beyond it Qt has no dates
    if (!isNumber || text.trimmed() != text || !(std::abs(milliseconds) <= farthest))
        return std::nullopt;
    return LocalTime::of(qint64(milliseconds));
}

QString Dates::text(const QDate &day, const QString &fields, const QString &locale)
{
    return day.isValid() ? withFrenchFirst(textOfFields(wallTime(day), fields, locale), day,
                                           locale.isEmpty() ? UserLocale::dateLocale() : locale)
                         : QString();
}

QString Dates::text(const QDateTime &moment, const QString &fields, const QString &locale)
{
    // Shows the date and time that the moment carries in its own time zone, without converting it.
    return moment.isValid() ? textOfFields(wallTime(moment.date(), moment.time()), fields, locale)
                            : QString();
}

QString Dates::longDateText(const QDate &day)
{
    const auto found =
        format(UserLocale::dateLocale(), QStringLiteral("long date"), [](const icu::Locale &locale) {
            return icu::DateFormat::createDateInstance(icu::DateFormat::kLong, locale);
        });
    return found && day.isValid()
               ? withFrenchFirst(formatted(*found, wallTime(day)), day, UserLocale::dateLocale())
               : QString();
}

QString Dates::dayMonthText(const QDate &day)
{
    return text(day, QStringLiteral("ddMM"));
}

QString Dates::weekdayDayMonthText(const QDate &day)
{
    // In January nobody takes last week for another year's.
    const QDate today = Clock::today();
    // On 10 January 2025, 28 December 2024 is 13 days away and needs no year. From 180 days on, a
    // date of another year shows it, with a shorter weekday to make room.
    const bool isClear = day.year() == today.year() || std::abs(day.daysTo(today)) < 180;
    return text(day, isClear ? QStringLiteral("EEEEdMMM") : QStringLiteral("yEEEdMMM"));
}

QString Dates::rangeText(const QDate &first, const QDate &last)
{
    const QString begin = text(first, dayAndMonth);
    const QString end = text(last, dayAndMonth);
    if (first == last)
        return end;
    if (!isSameMonth(first, last))
        return begin + u'–' + end;
    // Some languages name the month first, others the day; in French the first is "1er".
    const QString firstDay = begin.startsWith(u"1er") ? QStringLiteral("1er") : QString::number(first.day());
    // 3 to 7 March: "Mar 7" becomes "Mar 3–7", and "7 Mar" becomes "3–7 Mar".
    return QString(end).replace(QString::number(last.day()), firstDay + u'–' + QString::number(last.day()));
}

QString Dates::datedRangeText(const QDate &first, const QDate &last)
{
    const QString end = text(last, QStringLiteral("yMMMd"));
    // Within one year, "Mar 7" inside "Mar 7, 2025" is replaced by "Mar 3–7", which gives "Mar
    // 3–7, 2025".
    if (first.year() != last.year())
        return text(first, QStringLiteral("yMMMd")) + QStringLiteral(" – ") + end;
    // The year stands where the language puts it.
    return QString(end).replace(text(last, dayAndMonth), rangeText(first, last));
}

QString Dates::monthName(const QDate &day)
{
    // LLLL asks for the form of a month that stands alone; in Polish or Russian it differs from
    // the one within a date.
    return text(day, QStringLiteral("LLLL"));
}

QString Dates::monthTitle(const QDate &day)
{
    if (day.year() == Clock::today().year())
        return monthName(day);
    return monthName(day) + QLatin1Char(' ') + QString::number(day.year());
}

QString Dates::shortWeekday(const QDate &day)
{
    return text(day, QStringLiteral("ccc"));
}

QString Dates::narrowWeekday(const QDate &day)
{
    // Often a single letter, so different days can look alike: Tuesday and Thursday are both "T"
    // in English.
    return text(day, QStringLiteral("ccccc"));
}

QStringList Dates::shortWeekdays()
{
    QStringList names;
    // Any date would do, since only weekday names are shown. This one is a Monday; where weeks
    // begin on Sunday, the list starts from 31 December 2023.
    const QDate first = startOfWeek(QDate(2024, 1, 1));
    for (const QDate &day : days(first, first.addDays(6)))
        names.append(shortWeekday(day));
    return names;
}

QString Dates::shortTimeText(const QDateTime &moment)
{
    return shortTimeText(moment.time());
}

QString Dates::shortTimeText(const QTime &time)
{
    const auto found =
        format(UserLocale::dateLocale(), QStringLiteral("short time"), [](const icu::Locale &locale) {
            return icu::DateFormat::createTimeInstance(icu::DateFormat::kShort, locale);
        });
    // The day is only there to complete the UDate; the format shows the time alone.
    return found && time.isValid() ? formatted(*found, wallTime(QDate(2024, 1, 1), time)) : QString();
}

QString Dates::isoDayText(const QDate &day)
{
    return day.toString(Qt::ISODate);
}

QString Dates::timeText(const QDateTime &moment)
{
    return moment.toString(QStringLiteral("HH:mm:ss"));
}

QString Dates::hourText(const QDateTime &moment)
{
    // The zeros are literal text, so the hour is cut, not rounded: 14:45 gives "14:00".
    return moment.toString(QStringLiteral("HH:00"));
}
