#include "TableCells.h"

#include "system/Time/LocalTime.h"

#include <QRegularExpression>

namespace {

QRegularExpression form(const QString &pattern)
{
    return QRegularExpression(pattern, QRegularExpression::CaseInsensitiveOption |
                                           QRegularExpression::UseUnicodePropertiesOption);
}

} // namespace

QDate TableCells::Moment::written(bool isDayFirst) const
{
    return isDayFirst && !isYearFirst ? QDate(year, second, first) : QDate(year, first, second);
}

QDateTime TableCells::Moment::instant(bool isDayFirst) const
{
    return QDateTime(written(isDayFirst), time.value_or(QTime(0, 0)), Qt::OffsetFromUTC, offset.value_or(0));
}

QDateTime TableCells::Moment::lived(bool isDayFirst) const
{
    return offset ? LocalTime::of(instant(isDayFirst)) : instant(isDayFirst);
}

QStringList TableCells::in(QStringView line, QChar mark)
{
    QStringList cells{QString()};
    bool isQuoted = false;
    for (const QChar letter : line) {
        if (letter == u'"')
            isQuoted = !isQuoted;
        else if (letter == mark && !isQuoted)
            cells.append(QString());
        else
            cells.last().append(letter);
    }
    for (QString &cell : cells)
        cell = cell.trimmed();
    while (!cells.isEmpty() && cells.constLast().isEmpty())
        cells.removeLast();
    return cells;
}

std::optional<TableCells::Moment> TableCells::moment(const QString &text)
{
    // "09:00-10:00" is an hour, and no time that is ten hours behind UTC.
    static const QString time = QStringLiteral("\\d\\d?(?::\\d\\d|\\s?h(?:\\s?\\d\\d)?)?");
    static const QRegularExpression stretch =
        form(QStringLiteral("^(\\S+\\s+%1)\\s*[-\\x{2013}]\\s*%1$").arg(time));
    const QString cell = QString(text).replace(stretch, QStringLiteral("\\1"));

    static const QString withTime = QStringLiteral(
        "(?:(?:T|,?\\s+)(?<hour>\\d\\d?)(?:(?::|\\s?h\\s?)(?<minute>\\d\\d)"
        "(?::(?<second>\\d\\d)(?:[.,](?<fraction>\\d+))?)?|\\s?h)?(?:\\s*(?<half>[AP])\\.?\\s?M\\.?)?"
        "(?:\\s*(?<zone>Z|(?<sign>[+-])(?<ahead>\\d\\d):?(?<minutesAhead>\\d\\d)?))?)?$");
    static const QRegularExpression yearFirst =
        form(QStringLiteral("^(?<year>(?:19|20)\\d\\d)([-/.])(?<a>\\d\\d?)\\2(?<b>\\d\\d?)") + withTime);
    static const QRegularExpression yearLast =
        form(QStringLiteral("^(?<a>\\d\\d?)([-/.])(?<b>\\d\\d?)\\2(?<year>(?:19|20)\\d\\d|(?<!-)\\d\\d)") +
             withTime);
    QRegularExpressionMatch match = yearFirst.match(cell);
    const bool isYearFirst = match.hasMatch();
    if (!isYearFirst)
        match = yearLast.match(cell);
    if (!match.hasMatch())
        return std::nullopt;
    const auto part = [&match](const char *name) { return match.captured(QLatin1StringView(name)); };
    const auto number = [&part](const char *name) { return part(name).toInt(); };

    const int year = number("year");
    Moment moment{year < 100 ? year + 2000 : year, number("a"), number("b"), isYearFirst, {}, {}};
    if (part("hour").isEmpty())
        return moment;
    const QString half = part("half").toUpper();
    const int hour = half.isEmpty() ? number("hour") : number("hour") % 12 + (half == u"P" ? 12 : 0);
    moment.time = QTime(hour, number("minute"), number("second"),
                        part("fraction").leftJustified(3, u'0', true).toInt());
    if (!part("zone").isEmpty())
        moment.offset = (part("sign") == u"-" ? -60 : 60) * (number("ahead") * 60 + number("minutesAhead"));
    return moment.time->isValid() ? std::optional(moment) : std::nullopt;
}

std::optional<TableCells::Moment> TableCells::momentAt(Moment day, const QString &time)
{
    if (const auto said = moment(time); said && said->time) // with its day
        return said;
    const auto found = moment(QStringLiteral("2000-01-01 ") + time);
    if (!found)
        return std::nullopt;
    day.time = found->time;
    day.offset = found->offset ? found->offset : day.offset;
    return day;
}

std::optional<double> TableCells::number(const QString &cell, bool hasPoint)
{
    static const QString pattern =
        QStringLiteral("^(\\d+|\\d{1,3}(?:[\\s'\\x{2019}%1]\\d{3})+)(?:%2(\\d+))?$");
    static const QRegularExpression withPoint = form(pattern.arg(QStringLiteral(","), QStringLiteral("\\.")));
    static const QRegularExpression withComma = form(pattern.arg(QStringLiteral("."), QStringLiteral(",")));
    static const QRegularExpression marks(QStringLiteral("\\D"));
    const QRegularExpressionMatch match = (hasPoint ? withPoint : withComma).match(cell);
    if (!match.hasMatch())
        return std::nullopt;
    return (match.captured(1).remove(marks) + u'.' + match.captured(2) + u'0').toDouble();
}
