/*
 * Reads the text of table lines into cells, days, times and numbers. in() cuts a line into cells,
 * and moment() takes a date apart without deciding which part is the day; written() and lived() do
 * that once the caller names an order. numberForm() learns from a whole column how its numbers are
 * marked, and number() needs that pattern to read each cell. Text that doesn't fit gives an empty
 * optional.
 */
#include "TableCells.h"

#include "system/Time/LocalTime.h"

#include <algorithm>

namespace {

// Hours alone are a time only where nothing else can be meant.
std::optional<QTime> timeOf(const QString &text, bool canBeHour)
{
    static const QRegularExpression form(
        QStringLiteral(
            "^(\\d\\d?)(?:(?::| ?h ?)(\\d\\d)(?::(\\d\\d)(?:[.,](\\d+))?)?| ?h)?(?: ?([AP])\\.? ?M\\.?)?$"),
        QRegularExpression::CaseInsensitiveOption);
    const QRegularExpressionMatch match = form.match(text);
    // Digits alone, such as "9", pass only with canBeHour; "9h" and "9 AM" always say that they
    // are hours.
    if (!match.hasMatch() || (!canBeHour && match.capturedLength(1) == text.size()))
        return std::nullopt;
    const int hour = match.captured(1).toInt();
    const QString half = match.captured(5).toUpper();
    // 12 AM becomes 0 and 12 PM becomes 12, as 12 % 12 is 0. A fraction is filled or cut to
    // milliseconds: ".5" is 500 and ".123456" is 123.
    const QTime time(half.isEmpty() ? hour : hour % 12 + (half == u"P" ? 12 : 0), match.captured(2).toInt(),
                     match.captured(3).toInt(), match.captured(4).leftJustified(3, u'0', true).toInt());
    return time.isValid() ? std::optional(time) : std::nullopt;
}

} // namespace

QDate TableCells::Moment::written(Order order) const
{
    const auto [first, second, third] = parts;
    const int year = order == Order::YearFirst ? first : third;
    const int day = order == Order::YearFirst ? third : order == Order::DayFirst ? first : second;
    // The parts 3, 4, 24 are 3 April 2024 with DayFirst and 4 March 2024 with MonthFirst. An order
    // that doesn't fit, such as month 31, gives an invalid date.
    return QDate(year < 100 ? year + 2000 : year, order == Order::MonthFirst ? first : second, day);
}

QDateTime TableCells::Moment::lived(Order order) const
{
    // Without an offset the cell's own day and hour stay as written, under an offset of zero; only
    // a known offset lets them move to another day.
    const QDateTime instant(written(order), time.value_or(QTime(0, 0)), Qt::OffsetFromUTC,
                            offset.value_or(0));
    return offset ? LocalTime::of(instant) : instant;
}

QStringList TableCells::in(QStringView line, QChar mark, bool *isOpen)
{
    QStringList cells{QString()};
    bool isQuoted = false;
    for (const QChar letter : line) {
        // A quote opens only at the start of a cell. Inside an unquoted one, as in 15", it is a
        // letter like others.
        if (letter == u'"' && (isQuoted || cells.constLast().isEmpty()))
            isQuoted = !isQuoted;
        else if (letter == mark && !isQuoted)
            cells.append(QString());
        else
            cells.last().append(letter);
    }
    if (isOpen)
        *isOpen = isQuoted;
    for (QString &cell : cells)
        cell = cell.simplified();
    // After the trimming, so that cells of mere spaces go too. Empty cells in the middle stay, as
    // they hold the place of their column.
    while (!cells.isEmpty() && cells.constLast().isEmpty())
        cells.removeLast();
    return cells;
}

std::optional<TableCells::Moment> TableCells::moment(const QString &cell)
{
    static const QRegularExpression form(
        QStringLiteral("^((?:19|20)\\d\\d|\\d\\d?)([-/.])(\\d\\d?)\\2((?:19|20)\\d\\d|\\d\\d?)"
                       "(?:(T|,? )(\\d.*?)( ?(?:Z|([+-])(0\\d|1[0-4]):?(\\d\\d)?))?)?$"));
    const QRegularExpressionMatch match = form.match(cell);
    // A year in two digits comes last; "1.2.3" has none.
    if (!match.hasMatch() || (match.capturedLength(1) < 4 && match.capturedLength(4) < 2))
        return std::nullopt;
    const auto number = [&match](int part) { return match.captured(part).toInt(); };
    Moment moment{match.captured(2)[0], {number(1), number(3), number(4)}, {}, {}};
    const QString time = match.captured(6);
    if (time.isEmpty())
        return moment;
    // An unreadable time rejects the whole cell: "1.2.2024 9" gives nothing, not just its day.
    moment.time = timeOf(time, false);
    const bool isBehindUtc = match.captured(8) == u"-";
    // "09:00-10:00" is an hour, and no time that is ten hours behind UTC.
    if (!moment.time || (isBehindUtc && match.captured(5) != u"T" && time.count(u':') < 2))
        return std::nullopt;
    // "Z" has no digits and gives 0, which differs from no offset. The sign covers the minutes
    // too: "-05:30" is -60 * 330 = -19800.
    if (match.hasCaptured(7))
        moment.offset = (isBehindUtc ? -60 : 60) * (number(9) * 60 + number(10));
    return moment;
}

std::optional<QTime> TableCells::time(const QString &cell, const QString &minute)
{
    static const QRegularExpression to(QStringLiteral(" ?[-\\x{2013}] ?"));
    if (cell.size() <= 2 && !minute.isEmpty())
        return timeOf(cell + u':' + minute.rightJustified(2, u'0'), false);
    const QStringList ends = cell.split(to);
    // "9-10" must have a time on both sides, though only the first is returned.
    return ends.size() == 1 || (ends.size() == 2 && timeOf(ends[1], true)) ? timeOf(ends[0], true)
                                                                           : std::nullopt;
}

QRegularExpression TableCells::numberForm(const QStringList &column)
{
    // "8,042" has a mark between thousands, as nobody counts thousandths of a step. Only "8042.5" is surely a
    // fraction: "8.04" may lack a digit.
    static const QRegularExpression thousands(QStringLiteral("^\\d{1,3}([.,])\\d{3}(?!\\d)"));
    static const QRegularExpression fraction(QStringLiteral("^\\d{4,}([.,])\\d"));
    const auto markIn = [&column](const QRegularExpression &form) {
        for (const QString &cell : column) {
            if (const auto match = form.match(cell); match.hasMatch())
                return match.captured(1);
        }
        return QString();
    };
    const QString between = markIn(thousands);
    const QString before = markIn(fraction);
    // Without a fraction mark of its own, a column may still end its numbers in ".0" or ".00", but
    // "8.04" doesn't match. If one mark appears in both roles, it parts thousands, and "1234,5" is
    // refused.
    const QString end =
        before.isEmpty() || before == between
            ? QStringLiteral("(?:(?!\\%1)[.,]00?)?").arg(between.isEmpty() ? QStringLiteral(" ") : between)
            : QStringLiteral("(?:\\%1(\\d+))?").arg(before);
    return QRegularExpression(
        QStringLiteral("^(\\d+|[1-9]\\d{0,2}(?:[ '\\x{2019}%1]\\d{3})+)%2$").arg(between, end));
}

std::optional<double> TableCells::number(const QString &cell, const QRegularExpression &form)
{
    const QRegularExpressionMatch match = form.match(cell);
    QString whole = match.captured(1);
    whole.removeIf([](QChar letter) { return !letter.isDigit(); });
    // The added zero lets both forms parse: "8,042" becomes "8042.0" and "8042.5" becomes
    // "8042.50".
    return match.hasMatch() ? std::optional((whole + u'.' + match.captured(2) + u'0').toDouble())
                            : std::nullopt;
}
