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
    QStringList cells;
};

struct Entry
{
    int line = 0;
    TableCells::Moment moment;
    TableCells::Moment end; // the same where the line has none
    std::optional<double> steps;
};

struct Day
{
    int line = 0; // the last with it
    std::optional<double> whole;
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

// Of a table that says from when to when each line counts; else -1.
qsizetype endColumn(const QStringList &heading)
{
    static const QRegularExpression name =
        called(QStringLiteral("end|fin"), QStringLiteral("date|time|heure|of|de"));
    return heading.indexOf(name);
}

// The time may have a column of its own.
std::optional<TableCells::Moment> momentAt(const QStringList &cells, qsizetype column)
{
    const auto moment = TableCells::moment(cells.value(column) + u' ' + cells.value(column + 1));
    return moment ? moment : TableCells::moment(cells.value(column));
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
    const QString text = decoded(table);
    const QList<QStringView> lines = QStringView(text).split(u'\n');
    const QChar mark = partingMark(lines);
    std::vector<Row> rows;
    for (qsizetype i = 0; i < lines.size(); ++i) {
        if (const QStringList cells = TableCells::in(lines[i], mark); !cells.isEmpty())
            rows.push_back({int(i) + 1, cells});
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
    if (heading.size() == 1 ? !lines[(first - 1)->line - 1].contains(mark) || heading[0].contains(anySteps)
                            : isCalledSteps(heading.value(day)))
        heading.clear();
    rows.erase(std::find_if(rows.rbegin(), rows.rend(), isMeantAsDay).base(), rows.end());
    rows.erase(rows.begin(), first);

    const auto column = stepsColumn(heading, rows, day);
    if (!column) {
        const bool isNamed = std::ranges::any_of(heading, isCalledSteps);
        const auto longer = std::ranges::find_if(
            rows, [&](const Row &row) { return isNamed && row.cells.size() > heading.size(); });
        return longer == rows.end() ? problem(StepsProblem::UnclearColumn)
                                    : problem(StepsProblem::UnreadableLine, longer->line);
    }
    const qsizetype endAt = endColumn(heading);
    const bool isWithPoint = hasPoint(rows, *column);
    static const QRegularExpression dateEnd(QStringLiteral("[ T]"));
    std::vector<Entry> entries;
    for (const Row &row : rows) {
        const QString date = row.cells.value(day);
        const QString steps = row.cells.value(*column);
        const auto moment = momentAt(row.cells, day);
        auto until = row.cells.value(endAt).isEmpty() ? moment : momentAt(row.cells, endAt);
        if (!until) // a time alone
            until = TableCells::moment(date.section(dateEnd, 0, 0) + u' ' + row.cells.value(endAt));
        const auto number = TableCells::number(steps, isWithPoint);
        if (!moment || !until || (!number && !steps.isEmpty()))
            return problem(StepsProblem::UnreadableLine, row.line);
        entries.push_back({row.line, *moment, *until, number});
    }

    const auto order = isDayFirst(entries, user);
    if (!order)
        return tl::unexpected(order.error());
    // Where all lines say midnight, they mean days, wherever that midnight was.
    const bool hasTimes = std::ranges::any_of(
        entries, [](const Entry &entry) { return entry.moment.time.value_or(QTime(0, 0)) != QTime(0, 0); });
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
        } else {
            found.whole = std::max(found.whole.value_or(0), *entry.steps);
        }
        found.line = entry.line;
    }
    if (days.empty())
        return problem(StepsProblem::NoSteps);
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
