#include "StepsTable.h"

#include "TableCells.h"

#include "system/Time/Clock.h"

#include <QStringDecoder>
#include <algorithm>
#include <ranges>
#include <set>
#include <span>
#include <vector>

namespace {

using TableCells::Moment;
using TableCells::Order;

constexpr int mostSteps = 200'000; // nobody walks farther in a day
constexpr int mostLines = 100'000; // one for each hour of eleven years

struct Row
{
    int line = 0;
    qsizetype marks = 0; // between its cells, also behind the last with a text
    QStringList cells;
    Moment start;
    std::optional<Moment> end;
    std::optional<double> steps;
    QString source; // who counted
};

struct Day
{
    int line = 0; // the last with it
    std::optional<double> whole;
    int wholeLine = 0;
    double parts = 0;
};

using Time = std::pair<QDateTime, QDateTime>; // until when and from when: what ends first comes first

struct Part
{
    QDate day;
    double steps = 0;
};

tl::unexpected<StepsProblem> problem(StepsProblem::Kind kind, int line = 0, const QString &column = {})
{
    return tl::unexpected(StepsProblem{kind, line, column});
}

QString decoded(const QByteArray &table)
{
    QStringDecoder decoder(QStringConverter::encodingForData(table).value_or(QStringConverter::Utf8));
    QString text = decoder(table);
    if (decoder.hasError())
        text = QString::fromLatin1(table);
    return text.replace(QStringLiteral("\r\n"), QStringLiteral("\n")).replace(u'\r', u'\n');
}

bool hasDay(const QStringList &cells)
{
    return cells.size() > 1 &&
           std::ranges::any_of(cells, &std::optional<Moment>::has_value, TableCells::moment);
}

// A comma comes last, as the others may stand beside numbers with one.
QChar partingMark(const QList<QStringView> &lines)
{
    for (const QChar mark : {u';', u'\t'}) {
        if (std::ranges::any_of(lines, [mark](QStringView line) {
                return line.contains(mark) && hasDay(TableCells::in(line, mark));
            }))
            return mark;
    }
    return u',';
}

// A quoted cell may have several lines, as a heading with its unit below. A stray quote takes no days with
// it.
std::vector<Row> rowsIn(const QList<QStringView> &lines, QChar mark)
{
    static const QRegularExpression day(QStringLiteral("\\d[-/.]\\d+[-/.]\\d"));
    std::vector<Row> rows;
    for (qsizetype i = 0; i < lines.size(); ++i) {
        const int line = int(i) + 1;
        QString whole = lines[i].toString();
        bool isOpen = false;
        QStringList cells = TableCells::in(whole, mark, &isOpen);
        if (isOpen) {
            while (isOpen && i + 1 < lines.size() && !lines[i + 1].contains(day)) {
                whole += u' ' + lines[++i].toString();
                isOpen = lines[i].count(u'"') % 2 == 0;
            }
            cells = TableCells::in(whole, mark);
        }
        if (!cells.isEmpty())
            rows.push_back({line, whole.count(mark), cells, {}, {}, {}, {}});
    }
    return rows;
}

// For headings that say a name and, beside it, nothing but such words: "steps_count", but not "Steps per
// minute" or "Steps (%)".
QRegularExpression called(const QString &name, const QString &beside)
{
    return QRegularExpression(QStringLiteral("^(?:(?:%2)%3)*(?:%1)%3(?:(?:%1|%2)%3)*$")
                                  .arg(name, beside, QStringLiteral("[ _\\-/.:()]*")),
                              QRegularExpression::CaseInsensitiveOption);
}

bool isCalledSteps(const QString &cell)
{
    static const QRegularExpression name =
        called(QStringLiteral("steps?|pas"),
               QStringLiteral("counts?|number|nombre|nb|total|sum|somme|value|of|des?|du|my|mes|"
                              "taken|walked|effectués|daily|quotidiens|per|par|day|jour|today"));
    return cell.contains(name);
}

// Which column says what.
struct Columns
{
    qsizetype steps = -1;
    qsizetype day = -1;
    qsizetype start = -1; // of what may be longer than a day
    qsizetype time = -1;  // of that day
    qsizetype minute = -1;
    qsizetype end = -1;
    qsizetype endTime = -1;
    std::vector<qsizetype> sources;
    bool hasOthers = false;
};

tl::expected<Columns, StepsProblem> columnsOf(const QStringList &heading, std::span<const Row> rows)
{
    static const QString beside = QStringLiteral(
        "date|day|jour|activity|activité|calendar|log|summary|of|the|and|et|de|du|la|local|slot|range|"
        "tranche|plage|24h|yy(?:yy)?|aa(?:aa)?|mm|dd|jj");
    static const QRegularExpression day = called(
        QStringLiteral("date|day|jour|journée|time|timestamp|hour|heure|start|begin|from|début"), beside);
    static const QRegularExpression start(QStringLiteral("start|begin|from|début"),
                                          QRegularExpression::CaseInsensitiveOption);
    static const QRegularExpression time(QStringLiteral("time|hour|heure|") + start.pattern(),
                                         QRegularExpression::CaseInsensitiveOption);
    static const QRegularExpression end =
        called(QStringLiteral("end|finish|stop|to|until|fin"), beside + QStringLiteral("|time|hour|heure"));
    static const QRegularExpression minute = called(QStringLiteral("min|minutes?"), beside);
    static const QRegularExpression source = called(QStringLiteral("source|device|app|appareil|application"),
                                                    QStringLiteral("name|nom|data|données|of|de|des"));
    // When something else was done than walking.
    static const QRegularExpression otherDay(
        QStringLiteral("updat|modif|creat|créa|sync|export|import|record|birth|born|naiss"),
        QRegularExpression::CaseInsensitiveOption);

    Columns columns;
    for (qsizetype column = 0; column < heading.size(); ++column) {
        const QString &name = heading[column];
        const bool hasDays = std::ranges::any_of(rows, [column](const Row &row) {
            return TableCells::moment(row.cells.value(column)).has_value();
        });
        qsizetype *found = nullptr;
        if (isCalledSteps(name))
            found = &columns.steps;
        else if (name.contains(end))
            found = hasDays ? &columns.end : &columns.endTime;
        else if (name.contains(day) && hasDays)
            found = name.contains(start) ? &columns.start : &columns.day;
        else if (name.contains(day) && name.contains(time))
            found = &columns.time;
        else if (name.contains(source))
            columns.sources.push_back(column);
        else if (hasDays && !name.contains(otherDay))
            return problem(StepsProblem::UnclearColumn, 0, name);
        else
            columns.hasOthers = true;
        if (name.contains(minute))
            columns.minute = column;
        if (found && *found >= 0)
            return problem(StepsProblem::UnclearColumn, 0, name);
        if (found)
            *found = column;
    }
    if (columns.start >= 0)
        columns.day = columns.start;
    if (columns.day < 0)
        return problem(StepsProblem::UnclearDays);
    const bool hasTimes = std::ranges::any_of(rows, [&columns](const Row &row) {
        const auto moment = TableCells::moment(row.cells.value(columns.day));
        return moment && moment->hasTime();
    });
    if (hasTimes)
        columns.time = -1; // says the same or something else
    else if (columns.time < 0 && columns.endTime >= 0)
        columns.hasOthers = true;
    return columns;
}

// Leaves the lines below the heading, which is the first line that names the steps beside other columns.
// Without one, a table has to have a day and a number on each line, and may have a title that tells of steps.
tl::expected<QStringList, StepsProblem> takeHeading(std::vector<Row> &rows)
{
    static const QRegularExpression steps(QStringLiteral("\\b(?:steps|pas)\\b"),
                                          QRegularExpression::CaseInsensitiveOption);
    const auto first = std::ranges::find_if(rows, hasDay, &Row::cells);
    if (first == rows.end())
        return problem(StepsProblem::NoSteps);
    const bool isDayFirst = TableCells::moment(first->cells[0]).has_value();
    const auto found = std::ranges::find_if(rows, [](const Row &row) {
        return row.cells.size() > 1 && std::ranges::any_of(row.cells, isCalledSteps);
    });
    // "My steps, March 2026" names no columns.
    const bool isTitle =
        found != rows.end() && found + 1 == first && isDayFirst && isCalledSteps(found->cells[0]);
    if (found != rows.end() && !isTitle) {
        if (first < found && isDayFirst)
            return problem(StepsProblem::UnreadableLine, found->line);
        const QStringList heading = found->cells;
        rows.erase(rows.begin(), found + 1);
        return heading;
    }
    const bool isAboutSteps = isTitle || first == rows.begin() ||
                              ((first - 1)->cells.size() == 1 && (first - 1)->cells[0].contains(steps));
    if (!isAboutSteps || first->cells.size() != 2)
        return problem(StepsProblem::UnclearSteps);
    rows.erase(rows.begin(), first);
    QStringList heading{QStringLiteral("day"), QStringLiteral("steps")};
    if (!isDayFirst)
        heading.swapItemsAt(0, 1);
    return heading;
}

// What the cells say. All dates have one form, and so do all steps.
std::optional<StepsProblem> readCells(std::vector<Row> &rows, const Columns &columns, qsizetype width,
                                      QChar mark)
{
    static const QRegularExpression total(
        QStringLiteral("^(?:(?:grand )?totals?|sum|average|mean|somme|moyenne)\\b"),
        QRegularExpression::CaseInsensitiveOption);
    std::erase_if(rows, [&columns](const Row &row) {
        return std::ranges::find_if_not(row.cells, &QString::isEmpty)->contains(total) &&
               !TableCells::moment(row.cells.value(columns.day));
    });
    // "7,100" without quotes is two cells, which may even fit the heading.
    static const QRegularExpression rest(QStringLiteral("^(?:\\d{3})?$"));
    const bool mayBeCut = mark == u',' && std::ranges::all_of(rows, [&columns](const Row &row) {
                              return row.cells.value(columns.steps).size() <= 3 &&
                                     row.cells.value(columns.steps + 1).contains(rest);
                          });
    QStringList numbers;
    for (const Row &row : rows)
        numbers.append(row.cells.value(columns.steps));
    const QRegularExpression form = TableCells::numberForm(numbers);
    for (Row &row : rows) {
        const auto cell = [&row](qsizetype column) { return row.cells.value(column); };
        if (row.cells.size() > width || (row.cells.size() > 1 && row.marks < columns.steps) ||
            (mayBeCut && !cell(columns.steps + 1).isEmpty()))
            return StepsProblem{StepsProblem::UnevenLine, row.line};
        const auto start = TableCells::moment(cell(columns.day));
        row.start = start.value_or(Moment());
        row.end = TableCells::moment(cell(columns.end));
        row.steps = TableCells::number(cell(columns.steps), form);
        const Moment &first = rows.front().start;
        if (!start || start->mark != first.mark || start->offset.has_value() != first.offset.has_value() ||
            (!row.end && !cell(columns.end).isEmpty()) || (!row.steps && !cell(columns.steps).isEmpty()))
            return StepsProblem{StepsProblem::UnreadableLine, row.line};
        if (columns.time >= 0)
            row.start.time = TableCells::time(cell(columns.time), cell(columns.minute));
        if (row.start.time && !cell(columns.endTime).isEmpty()) {
            row.end = row.end.value_or(row.start);
            row.end->time = TableCells::time(cell(columns.endTime));
        }
        for (const qsizetype source : columns.sources)
            row.source += cell(source) + u'\n';
    }
    return std::nullopt;
}

// Whether 05/06/2026 is in June, or 26/03/15 in 2015. Dates that don't exist rule out an order, and so do
// days to come where another one has none and lies as close together. Where several are possible it's the
// usual one, if the days would otherwise be a month or years apart.
tl::expected<Order, StepsProblem> orderOf(const std::vector<Row> &rows, const QLocale &user)
{
    const QString usual = user.dateFormat(QLocale::ShortFormat);
    std::vector<Order> orders{Order::DayFirst, Order::MonthFirst, Order::YearFirst};
    if (usual.indexOf(u'M') < usual.indexOf(u'd'))
        std::swap(orders[0], orders[1]);
    for (const Row &row : rows) {
        std::erase_if(orders, [&row](Order order) {
            return !row.start.written(order).isValid() || (row.end && !row.end->written(order).isValid());
        });
        if (orders.empty())
            return problem(StepsProblem::UnreadableLine, row.line);
    }
    const auto length = [&rows](Order order) {
        const auto day = [order](const Row &row) { return row.start.written(order); };
        const auto [first, last] = std::ranges::minmax_element(rows, {}, day);
        return day(*first).daysTo(day(*last));
    };
    const auto isToCome = [&rows](Order order) {
        return std::ranges::any_of(
            rows, [order](const Row &row) { return row.start.written(order) > Clock::today().addDays(1); });
    };
    const std::vector<Order> possible = orders;
    std::erase_if(orders, [&](Order order) {
        return isToCome(order) && std::ranges::any_of(possible, [&](Order other) {
                   return !isToCome(other) && length(other) <= length(order);
               });
    });
    const qint64 days = length(orders.front());
    for (const Order other : orders | std::views::drop(1)) {
        if (length(other) <= days * (other == Order::YearFirst ? 1 : 12))
            return problem(StepsProblem::UnclearDates);
    }
    return orders.front();
}

// A phone and a watch count the same steps: of parts that overlap, those count that together hold the most
// without overlapping.
void add(const std::map<Time, Part> &all, std::map<QDate, Day> &days)
{
    struct Choice
    {
        double steps = 0; // the most of all parts up to here
        size_t before = 0;
        bool isTaken = false;
    };
    const std::vector<std::pair<Time, Part>> parts(all.begin(), all.end());
    std::vector<Choice> choices(1);
    for (auto part = parts.begin(); part != parts.end(); ++part) {
        const auto end = [](const auto &one) { return one.first.first; };
        const auto before = size_t(
            std::ranges::upper_bound(parts.begin(), part, part->first.second, {}, end) - parts.begin());
        const double steps = choices[before].steps + part->second.steps;
        const Choice without{choices.back().steps, choices.size() - 1, false};
        choices.push_back(steps > without.steps ? Choice{steps, before, true} : without);
    }
    for (size_t i = parts.size(); i > 0; i = choices[i].before) {
        if (choices[i].isTaken)
            days[parts[i - 1].second.day].parts += parts[i - 1].second.steps;
    }
}

// Whether lines are a week or a month apart, as those for whole weeks and months.
bool areLongerThanADay(const std::vector<Row> &rows, Order order)
{
    std::set<QDate> days;
    for (const Row &row : rows)
        days.insert(row.start.written(order));
    return days.size() > 2 && std::ranges::adjacent_find(days, [](const QDate &day, const QDate &next) {
                                  return day.daysTo(next) < 7;
                              }) == days.end();
}

tl::expected<std::map<QDate, int>, StepsProblem> sumsOf(const std::vector<Row> &rows, const Columns &columns,
                                                        Order order)
{
    if (areLongerThanADay(rows, order))
        return problem(StepsProblem::LongLine, rows.front().line);
    // Where all lines say midnight, they mean days, wherever that midnight was.
    const bool hasTimes = std::ranges::any_of(rows, [](const Row &row) { return row.start.hasTime(); });
    std::map<QDate, Day> days;
    std::map<Time, Part> parts;
    std::map<std::pair<QDateTime, QString>, QStringList> counted;
    std::set<std::pair<QDate, QString>> sources;
    size_t lines = 0;
    for (const Row &row : rows) {
        if (!row.steps)
            continue;
        const QDateTime start = row.start.lived(order);
        const QDate date = hasTimes ? start.date() : row.start.written(order);
        if (date > Clock::today().addDays(1)) // where the phone is it may be tomorrow
            return problem(StepsProblem::FutureLine, row.line);
        QDateTime end = row.end.value_or(row.start).lived(order);
        const bool isOverMidnight = columns.end < 0 && end < start;
        const bool isWithItsDay = row.end && !row.end->time && !row.start.time;
        if (isOverMidnight || isWithItsDay)
            end = end.addDays(1);
        // By the clock: a day may have 25 hours.
        if (std::pair(end.date(), end.time()) > std::pair(start.date().addDays(1), start.time()))
            return problem(StepsProblem::LongLine, row.line);
        if (columns.start >= 0 && columns.time < 0 && !hasTimes && !row.end) // may last a week
            return problem(StepsProblem::UnclearDays);
        const bool isEndUnclear = row.start.time && row.end && !row.end->time;
        if (isEndUnclear || end.addSecs(3600) < start) // clocks are put back in autumn
            return problem(StepsProblem::UnreadableTime, row.line);
        // Two lines may be about two walks, unless they are of two devices or there are no other columns.
        const bool mayBeOther =
            columns.hasOthers || !columns.sources.empty() || (columns.time >= 0 && !row.start.time);
        const auto [known, isNew] = counted.try_emplace({start, row.source}, row.cells);
        if (!isNew && !row.end && known->second != row.cells && mayBeOther)
            return problem(StepsProblem::RepeatedLine, row.line);
        Day &found = days[date];
        if (row.start.time) {
            Part &part = parts[{std::max(start, end), start}];
            part = {date, std::max(part.steps, *row.steps)};
        } else if (*row.steps >= found.whole.value_or(0)) {
            found.whole = *row.steps;
            found.wholeLine = row.line;
        }
        found.line = row.line;
        sources.emplace(date, row.source);
        lines += 1;
    }
    if (days.empty())
        return problem(StepsProblem::NoSteps);
    // With one line for each device, its time may be how long that was worn.
    if (columns.time >= 0 && days.size() < lines && lines == sources.size())
        return problem(StepsProblem::RepeatedLine, days.rbegin()->second.line);
    add(parts, days);

    std::map<QDate, int> steps;
    for (const auto &[date, found] : days) {
        // What has fewer steps than its hours is no day: midnight may lack its time. Only where a day has one
        // line there may be anything instead of a time, such as how long somebody walked.
        if (found.whole && (*found.whole < found.parts || (columns.time >= 0 && found.parts > 0)))
            return problem(StepsProblem::UnreadableTime, found.wholeLine);
        const double sum = found.whole.value_or(found.parts);
        if (sum > mostSteps)
            return problem(StepsProblem::TooManySteps, found.line);
        steps[date] = qRound(sum);
    }
    return steps;
}

} // namespace

tl::expected<std::map<QDate, int>, StepsProblem> readStepsTable(const QByteArray &table, const QLocale &user)
{
    const QString text = decoded(table);
    if (text.count(u'\n') > mostLines)
        return problem(StepsProblem::TooLong);
    const QList<QStringView> lines = QStringView(text).split(u'\n');
    const QChar mark = partingMark(lines);
    std::vector<Row> rows = rowsIn(lines, mark);
    const auto heading = takeHeading(rows);
    if (!heading)
        return tl::unexpected(heading.error());
    const auto columns = columnsOf(*heading, rows);
    if (!columns)
        return tl::unexpected(columns.error());
    if (const auto unreadable = readCells(rows, *columns, heading->size(), mark))
        return tl::unexpected(*unreadable);
    const auto order = orderOf(rows, user);
    if (!order)
        return tl::unexpected(order.error());
    return sumsOf(rows, *columns, *order);
}
