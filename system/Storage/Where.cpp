/*
 * Turns moments into fixed-width UTC text and back, and builds conditions that carry their values
 * beside the SQL. fromText() takes only the 23-character form that toText() writes. When two
 * conditions are joined, their values keep the order of the question marks.
 */
#include "Where.h"

#include "system/Time/LocalTime.h"

#include <QTimeZone>
#include <array>

namespace {

void writeDigits(char *target, int digits, int value)
{
    // Fills from the right: 7 in three digits becomes "007", and digits beyond the width are
    // dropped.
    for (int i = digits - 1; i >= 0; --i, value /= 10)
        target[i] = char('0' + value % 10);
}

} // namespace

std::string SqlDate::toText(const QDateTime &moment)
{
    const QDateTime utc = moment.toUTC();
    const QDate date = utc.date();
    const QTime time = utc.time();
    std::string text = "0000-00-00T00:00:00.000";
    writeDigits(text.data(), 4, date.year());
    writeDigits(text.data() + 5, 2, date.month());
    writeDigits(text.data() + 8, 2, date.day());
    writeDigits(text.data() + 11, 2, time.hour());
    writeDigits(text.data() + 14, 2, time.minute());
    writeDigits(text.data() + 17, 2, time.second());
    writeDigits(text.data() + 20, 3, time.msec());
    return text;
}

QDateTime SqlDate::fromText(const char *text, int length)
{
    constexpr std::string_view form = "0000-00-00T00:00:00.000";
    if (length != int(form.size()))
        return {};
    std::array<int, 7> fields{};
    size_t field = 0;
    // Each separator moves on to the next field: "2026-06-10T23:15:00.000" gives 2026, 6, 10, 23,
    // 15, 0, 0.
    for (size_t i = 0; i < form.size(); ++i) {
        if (form[i] != '0') {
            if (text[i] != form[i])
                return {};
            ++field;
        } else if (text[i] >= '0' && text[i] <= '9') {
            fields[field] = fields[field] * 10 + (text[i] - '0');
        } else {
            return {};
        }
    }
    const QDateTime utc(QDate(fields[0], fields[1], fields[2]),
                        QTime(fields[3], fields[4], fields[5], fields[6]), Qt::UTC);
    return utc.isValid() ? LocalTime::of(utc) : QDateTime();
}

Where operator&&(const Where &one, const Where &other)
{
    // Without the parentheses, an OR inside either condition would bind more loosely than the AND.
    Where both{'(' + one.sql + ") AND (" + other.sql + ')', one.values};
    both.values.insert(both.values.end(), other.values.begin(), other.values.end());
    return both;
}

Where whereDays(const QDate &first, const QDate &last, const std::string &column)
{
    // The end is excluded, so the last day counts whole, also when it has 23 or 25 hours.
    return where(column + " >= ? AND " + column + " < ?", LocalTime::startOf(first),
                 LocalTime::startOf(last.addDays(1)));
}
