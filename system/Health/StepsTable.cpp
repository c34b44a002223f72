#include "StepsTable.h"

#include "TableCells.h"

#include "system/Time/Clock.h"

#include <QRegularExpression>
#include <QStringDecoder>
#include <algorithm>
#include <ranges>
#include <vector>

namespace {

constexpr int mostSteps = 500'000; // nobody walks farther in a day

struct Row
{
    int line = 0;
    QStringView text;
    QStringList cells;
};

struct Entry
{
    int line = 0;
    TableCells::Moment moment;
    QString time; // where it has a column of its own
    std::optional<double> steps;
    TableCells::Moment end; // the same as the beginning where the line has none
};

struct Day
{
    int line = 0; // the last with it
    std::optional<double> whole;
    int wholeLine = 0;
    double largestPart = 0;
    double parts = 0;

    double steps() const { return whole.value_or(parts); }
};

using Time = std::pair<QDateTime, QDateTime>; // from when to when

struct Stretch
{
    Time time;
    QDate day;
    double steps = 0;
};

tl::unexpected<StepsProblem> problem(StepsProblem::Kind kind, int line = 0)
{
    return tl::unexpected(StepsProblem{kind, line});
}

QString decoded(const QByteArray &table)
{
    QStringDecoder decoder(QStringConverter::encodingForData(table).value_or(QStringConverter::Utf8));
    QString text = decoder(table);
    if (decoder.hasError())
        text = QString::fromLatin1(table);
    return text.replace(QStringLiteral("\r\n"), QStringLiteral("\n")).replace(u'\r', u'\n');
}

// A quoted cell may have several lines, as a heading with its unit below. Their breaks become others, so that
// a row is one line. A stray quote takes no days with it.
QString withWholeRows(QString table)
{
    static const QRegularExpression cell(
        QStringLiteral(R"re((?<![^\n;,\t])"[^"\n]*+(?:""[^"\n]*+)*+\n[^"]*+(?:""[^"]*+)*+"(?![^\n;,\t]))re"));
    static const QRegularExpression day(QStringLiteral(R"(\n\W*\d+[-/.]\d+[-/.]\d)"));
    for (auto found = cell.globalMatch(QString(table)); found.hasNext();) {
        const QRegularExpressionMatch match = found.next();
        if (match.capturedView().contains(day))
            continue;
        for (qsizetype i = match.capturedStart(); i < match.capturedEnd(); ++i) {
            if (table[i] == u'\n')
                table[i] = QChar::LineSeparator;
        }
    }
    return table;
}

// Behind the last cell where none holds a day.
qsizetype dayColumn(const QStringList &cells)
{
    return std::ranges::find_if(cells,
                                [](const QString &cell) { return TableCells::moment(cell).has_value(); }) -
           cells.begin();
}

bool hasDayAndMore(const QStringList &cells)
{
    return cells.size() > 1 && dayColumn(cells) < cells.size();
}

// A comma comes last, as the others may stand beside numbers with one.
QChar partingMark(const QList<QStringView> &lines)
{
    for (const QChar mark : {u';', u'\t'}) {
        if (std::ranges::any_of(lines, [mark](QStringView line) {
                return line.contains(mark) && hasDayAndMore(TableCells::in(line, mark));
            }))
            return mark;
    }
    return u',';
}

// For headings that say a name and, beside it, nothing but such words: "steps_count", but not "Steps per
// minute".
QRegularExpression called(const QString &name, const QString &beside)
{
    return QRegularExpression(QStringLiteral("^(?=.*(?:%1))[\\W_]*(?:(?:%1|%2)[\\W_]*)+$").arg(name, beside),
                              QRegularExpression::CaseInsensitiveOption |
                                  QRegularExpression::UseUnicodePropertiesOption);
}

bool isCalledSteps(const QString &cell)
{
    static const QRegularExpression name =
        called(QStringLiteral("steps?|pas"),
               QStringLiteral("counts?|number|nombre|nb|total|sum|somme|value|valeur|of|des?|du|my|mes|"
                              "taken|walked|effectués|daily|quotidiens|per|par|day|jour|today"));
    return cell.contains(name);
}

// Beside the day, the one that the heading calls so. Without a heading it's the only one with numbers.
std::optional<qsizetype> stepsColumn(const QStringList &heading, const std::vector<Row> &rows, qsizetype day)
{
    const auto only = [day](qsizetype columns, const auto &fits) {
        std::optional<qsizetype> found;
        for (qsizetype column = 0; column < columns; ++column) {
            if (column == day || !fits(column))
                continue;
            if (found)
                return std::optional<qsizetype>();
            found = column;
        }
        return found;
    };
    const qsizetype width =
        std::ranges::max(rows | std::views::transform([](const Row &row) { return row.cells.size(); }));
    const auto named = only(heading.size(), [&](qsizetype column) { return isCalledSteps(heading[column]); });
    if (heading.size() >= width)
        return named;
    const auto withNumbers = width == 2 ? 1 - day : only(width, [&](qsizetype column) {
        return std::ranges::any_of(rows, [column](const Row &row) {
            const QString cell = row.cells.value(column);
            return TableCells::number(cell, true) || TableCells::number(cell, false);
        });
    });
    // Where lines are longer than their heading, a mark inside numbers may have parted them.
    return heading.isEmpty() || withNumbers == named ? withNumbers : std::nullopt;
}

// "Week of", but not "Date (month/day/year)"
bool isLongerThanADay(const QString &name)
{
    static const QRegularExpression longer(
        QStringLiteral("^(?!.*\\b(?:day|jour)\\b).*(?:week|month|semaine|mois)"),
        QRegularExpression::CaseInsensitiveOption);
    return name.contains(longer);
}

bool hasTime(const TableCells::Moment &moment)
{
    return moment.time.value_or(QTime(0, 0)) != QTime(0, 0);
}

// When a line ends, if its heading says so. The time may have a column of its own, with the day or without.
class Ends
{
public:
    explicit Ends(const QStringList &heading)
    {
        static const QRegularExpression name =
            called(QStringLiteral("end|fin"), QStringLiteral("date|time|hour|heure|of|de"));
        m_first = heading.indexOf(name);
        m_last = heading.lastIndexOf(name);
    }
    qsizetype column() const { return m_first; }
    std::optional<TableCells::Moment> in(const QStringList &cells, const TableCells::Moment &start) const
    {
        const QString cell = cells.value(m_first);
        const auto day = cell.isEmpty() ? start : TableCells::moment(cell);
        if (!day)
            return TableCells::momentAt(start, cell);
        const QString time = cells.value(m_last > m_first ? m_last : m_first + 1);
        if (cell.isEmpty() || hasTime(*day) || (m_last == m_first && TableCells::number(time, true)))
            return day;
        return TableCells::momentAt(*day, time).value_or(*day);
    }

private:
    qsizetype m_first = -1;
    qsizetype m_last = -1;
};

// The column with the time of the day: its heading says so or, where it has none or stands behind the day,
// its cells do. Else it's the time at which each line ends.
qsizetype timeColumn(const QStringList &heading, const std::vector<Row> &rows, qsizetype day, qsizetype steps)
{
    static const QRegularExpression name =
        called(QStringLiteral("time|hours?|hrs?|hourly|heures?|horaires?|start|begin|from|début"),
               QStringLiteral("of|day|the|local|date|slot|range|ending|de|du|la|jour|journée|tranche|plage"));
    static const QRegularExpression explanation(QStringLiteral("\\([^)]*\\)")); // "Hour (24h)"
    for (qsizetype column = 0; column < heading.size(); ++column) {
        if (column != day && column != steps && QString(heading[column]).remove(explanation).contains(name))
            return column;
    }
    const auto hasTimes = [&](qsizetype column) {
        return column != day && column != steps && std::ranges::any_of(rows, [column](const Row &row) {
                   const QString cell = row.cells.value(column);
                   return !TableCells::number(cell, true) && !TableCells::moment(cell) &&
                          TableCells::momentAt({}, cell);
               });
    };
    if (hasTimes(day + 1))
        return day + 1;
    for (qsizetype column = 0; heading.isEmpty() && column < rows.front().cells.size(); ++column) {
        if (hasTimes(column))
            return column;
    }
    const qsizetype end = Ends(heading).column();
    return hasTimes(end) ? end : -1;
}

// Its minute and its half of the day may have cells of their own, too.
QString timeIn(const QStringList &heading, const QStringList &cells, qsizetype column)
{
    static const QRegularExpression hour(QStringLiteral("^\\d\\d?$"));
    static const QRegularExpression half(QStringLiteral("^[AP]\\.?M\\.?$"),
                                         QRegularExpression::CaseInsensitiveOption);
    QString time = cells.value(column);
    if (!time.contains(hour))
        return time;
    if (heading.value(++column).compare(QStringLiteral("minute"), Qt::CaseInsensitive) == 0)
        time += u':' + cells.value(column++).rightJustified(2, u'0');
    return cells.value(column).contains(half) ? time + cells.value(column) : time;
}

// Where a day has several lines, their times tell them apart. With one line a day there may be anything, such
// as how long somebody walked.
std::optional<StepsProblem> addTimes(std::vector<Entry> &entries)
{
    std::map<std::tuple<int, int, int>, std::vector<Entry *>> days;
    for (Entry &entry : entries) {
        if (entry.steps)
            days[{entry.moment.year, entry.moment.first, entry.moment.second}].push_back(&entry);
    }
    const auto hasSeveral = [](const auto &day) { return day.second.size() > 1; };
    if (std::ranges::none_of(days, hasSeveral))
        return std::nullopt;
    for (const auto &day : days) {
        const bool areApart = hasSeveral(day) && std::ranges::any_of(day.second, [](const Entry *entry) {
                                  return !entry->time.isEmpty();
                              });
        for (Entry *entry : day.second) {
            if (const auto moment = TableCells::momentAt(entry->moment, entry->time))
                entry->moment = *moment;
            else if (areApart)
                return StepsProblem{StepsProblem::UnreadableTime, entry->line};
        }
    }
    return std::nullopt;
}

// A phone and a watch count the same steps: of stretches that overlap, those count that together hold the
// most without overlapping.
std::vector<Stretch> withoutOverlaps(std::vector<Stretch> stretches)
{
    const auto end = [](const Stretch &one) { return one.time.second; };
    std::ranges::sort(stretches, {}, [&](const Stretch &one) { return Time(end(one), one.time.first); });
    struct Choice
    {
        double steps = 0; // the most of all stretches up to here
        size_t before = 0;
        bool isTaken = false;
    };
    std::vector<Choice> choices(1);
    for (size_t i = 0; i < stretches.size(); ++i) {
        const auto before = std::ranges::upper_bound(stretches.begin(), stretches.begin() + std::ptrdiff_t(i),
                                                     stretches[i].time.first, {}, end) -
                            stretches.begin();
        const double steps = choices[size_t(before)].steps + stretches[i].steps;
        const double without = choices.back().steps;
        choices.push_back(steps > without ? Choice{steps, size_t(before), true} : Choice{without, i, false});
    }
    std::vector<Stretch> result;
    for (size_t i = stretches.size(); i > 0; i = choices[i].before) {
        if (choices[i].isTaken)
            result.push_back(stretches[i - 1]);
    }
    return result;
}

// Whether "7100.5" is a number here, and not "7100,5". Where both can be, as with "7.100", it's a mark
// between thousands: nobody counts thousandths of a step.
bool hasPoint(const std::vector<Row> &rows, qsizetype column)
{
    const auto areNumbers = [&](bool hasPoint) {
        return std::ranges::all_of(rows, [&](const Row &row) {
            const QString cell = row.cells.value(column);
            return cell.isEmpty() || TableCells::number(cell, hasPoint);
        });
    };
    const bool canHavePoint = areNumbers(true);
    if (canHavePoint != areNumbers(false))
        return canHavePoint;
    return std::ranges::none_of(rows, [&](const Row &row) { return row.cells.value(column).contains(u'.'); });
}

// Whether 05/06/2026 is in June. Only dates that don't exist rule out an order. Where both are possible it's
// the usual one, if the days then lie in one month: in the other order they would be a month apart.
tl::expected<bool, StepsProblem> isDayFirst(const std::vector<Entry> &entries, const QLocale &user)
{
    bool canBeDayFirst = true;
    bool canBeMonthFirst = true;
    bool isSame = true;
    for (const Entry &entry : entries) {
        const QDate dayFirst = entry.moment.written(true);
        const QDate monthFirst = entry.moment.written(false);
        canBeDayFirst = canBeDayFirst && dayFirst.isValid();
        canBeMonthFirst = canBeMonthFirst && monthFirst.isValid();
        if (!canBeDayFirst && !canBeMonthFirst)
            return problem(StepsProblem::UnreadableLine, entry.line);
        isSame = isSame && dayFirst == monthFirst;
    }
    if (isSame || canBeDayFirst != canBeMonthFirst)
        return canBeDayFirst;
    const QString usual = user.dateFormat(QLocale::ShortFormat);
    const bool isUsual = usual.indexOf(u'd') < usual.indexOf(u'M');
    const auto date = [isUsual](const Entry &entry) { return entry.moment.written(isUsual); };
    const auto [first, last] = std::ranges::minmax_element(entries, {}, date);
    const qint64 length = date(*first).daysTo(date(*last));
    return length > 0 && length < 12 ? tl::expected<bool, StepsProblem>(isUsual)
                                     : problem(StepsProblem::UnclearDates);
}

} // namespace

tl::expected<std::map<QDate, int>, StepsProblem> readStepsTable(const QByteArray &table, const QLocale &user)
{
    const QString text = withWholeRows(decoded(table));
    const QList<QStringView> lines = QStringView(text).split(u'\n');
    const QChar mark = partingMark(lines);
    std::vector<Row> rows;
    int count = 1;
    for (const QStringView line : lines) {
        if (const QStringList cells = TableCells::in(line, mark); !cells.isEmpty())
            rows.push_back({count, line, cells});
        count += 1 + int(line.count(QChar::LineSeparator));
    }
    const auto complete = std::ranges::find_if(rows, hasDayAndMore, &Row::cells);
    if (complete == rows.end())
        return problem(StepsProblem::NoSteps);
    const qsizetype day = dayColumn(complete->cells);

    // Headings and totals stand around the days. A mistyped day is none of them.
    const auto isMeantAsDay = [day](const Row &row) {
        static const QRegularExpression form(QStringLiteral("^\\d|^\\S*\\d[-/.]\\d"));
        return row.cells.value(day).contains(form);
    };
    const auto first = std::ranges::find_if(rows, isMeantAsDay);
    QStringList heading = first == rows.begin() ? QStringList() : (first - 1)->cells;
    // A title is none: "My steps, March 2026". What stands alone above columns, as "Date,", names the first.
    static const QRegularExpression anySteps(QStringLiteral("step|\\bpas\\b"),
                                             QRegularExpression::CaseInsensitiveOption);
    if (heading.size() == 1 ? !(first - 1)->text.contains(mark) || heading[0].contains(anySteps)
                            : isCalledSteps(heading.value(day)))
        heading.clear();
    const auto last = std::find_if(rows.rbegin(), rows.rend(), isMeantAsDay).base();
    const std::vector<Row> below(last, rows.end());
    rows.erase(last, rows.end());
    rows.erase(rows.begin(), first);
    if (isLongerThanADay(heading.value(day)))
        return problem(StepsProblem::LongLine, rows.front().line);

    const auto column = stepsColumn(heading, rows, day);
    if (!column) {
        const bool isNamed = std::ranges::any_of(heading, isCalledSteps);
        const auto longer = std::ranges::find_if(
            rows, [&](const Row &row) { return isNamed && row.cells.size() > heading.size(); });
        return longer == rows.end() ? problem(StepsProblem::UnclearColumn)
                                    : problem(StepsProblem::UnreadableLine, longer->line);
    }
    const qsizetype timeAt = timeColumn(heading, rows, day, *column);
    // A day that is written once for all its lines
    const auto withoutDay = std::ranges::find_if(below, [&](const Row &row) {
        return row.cells.value(day).isEmpty() && TableCells::momentAt({}, row.cells.value(timeAt));
    });
    if (withoutDay != below.end())
        return problem(StepsProblem::UnreadableLine, withoutDay->line);

    const bool isWithPoint = hasPoint(rows, *column);
    std::vector<Entry> entries;
    for (const Row &row : rows) {
        const QString steps = row.cells.value(*column);
        const auto moment = TableCells::moment(row.cells.value(day));
        const auto number = TableCells::number(steps, isWithPoint);
        if (!moment || (!number && !steps.isEmpty()))
            return problem(StepsProblem::UnreadableLine, row.line);
        entries.push_back({row.line, *moment, timeIn(heading, row.cells, timeAt), number, {}});
    }
    if (std::ranges::none_of(entries, hasTime, &Entry::moment)) {
        if (const auto found = addTimes(entries))
            return tl::unexpected(*found);
    }
    const Ends ends(heading);
    for (size_t i = 0; i < rows.size(); ++i) {
        const auto end = ends.in(rows[i].cells, entries[i].moment);
        if (!end)
            return problem(StepsProblem::UnreadableLine, rows[i].line);
        entries[i].end = *end;
    }

    const auto order = isDayFirst(entries, user);
    if (!order)
        return tl::unexpected(order.error());
    // Where all lines say midnight, they mean days, wherever that midnight was.
    const bool hasTimes = std::ranges::any_of(entries, hasTime, &Entry::moment);
    std::map<QDate, Day> days;
    std::map<Time, Stretch> parts;
    for (const Entry &entry : entries) {
        if (!entry.steps)
            continue;
        const QDateTime start = entry.moment.lived(*order);
        const QDate date = hasTimes ? start.date() : entry.moment.written(*order);
        if (date > Clock::today().addDays(1)) // where the phone is it may be tomorrow
            return problem(StepsProblem::FutureLine, entry.line);
        const QDateTime end = entry.end.lived(*order);
        if (!end.isValid())
            return problem(StepsProblem::UnreadableLine, entry.line);
        // By the clock: a day may have 25 hours.
        if (std::pair(end.date(), end.time()) > std::pair(start.date().addDays(1), start.time()))
            return problem(StepsProblem::LongLine, entry.line);
        Day &found = days[date];
        if (entry.moment.time) {
            const Time time(start, std::max(start, end)); // clocks are put back in autumn
            parts[time] = {time, date, std::max(parts[time].steps, *entry.steps)};
            found.largestPart = std::max(found.largestPart, *entry.steps);
        } else if (*entry.steps >= found.whole.value_or(0)) {
            found.whole = *entry.steps;
            found.wholeLine = entry.line;
        }
        found.line = entry.line;
    }
    if (days.empty())
        return problem(StepsProblem::NoSteps);
    // What has fewer steps than one of its hours is no day: midnight may lack its time.
    const auto shrunk = std::ranges::find_if(
        days, [](const Day &found) { return found.whole && *found.whole < found.largestPart; },
        &std::pair<const QDate, Day>::second);
    if (shrunk != days.end())
        return problem(StepsProblem::UnreadableTime, shrunk->second.wholeLine);
    std::vector<Stretch> stretches;
    for (const auto &[time, part] : parts) {
        if (!days[part.day].whole)
            stretches.push_back(part);
    }
    for (const Stretch &stretch : withoutOverlaps(std::move(stretches)))
        days[stretch.day].parts += stretch.steps;
    std::map<QDate, int> steps;
    for (const auto &[date, found] : days) {
        if (found.steps() > mostSteps)
            return problem(StepsProblem::TooManySteps, found.line);
        steps[date] = qRound(found.steps());
    }
    return steps;
}
