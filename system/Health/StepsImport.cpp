#include "StepsImport.h"

#include "LocalHealthStore.h"

#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <QFile>
#include <QRegularExpression>
#include <QTextStream>
#include <algorithm>
#include <map>
#include <numeric>

namespace {

constexpr int mostSteps = 500'000; // nobody walks farther in a day

// Parted by the mark that a country doesn't need for its numbers; what holds it is quoted.
QStringList fieldsOf(const QString &line)
{
    const QChar mark = line.contains(u';') ? u';' : line.contains(u'\t') ? u'\t' : u',';
    QStringList fields{QString()};
    bool isQuoted = false;
    for (const QChar letter : line) {
        if (letter == u'"')
            isQuoted = !isQuoted;
        else if (letter == mark && !isQuoted)
            fields.append(QString());
        else
            fields.last().append(letter);
    }
    for (QString &field : fields)
        field = field.trimmed();
    while (!fields.isEmpty() && fields.constLast().isEmpty())
        fields.removeLast();
    return fields;
}

// "8042", "8,042", "8 042" or "8042.0"
std::optional<int> stepsIn(const QString &field)
{
    static const QRegularExpression form(
        QStringLiteral("^(\\d+|\\d{1,3}(?:[\\s.,'\\x{2019}]\\d{3})+)(?:[.,]0{1,2})?$"),
        QRegularExpression::UseUnicodePropertiesOption);
    static const QRegularExpression marks(QStringLiteral("\\D"));
    bool isNumber = false;
    const int steps = form.match(field).captured(1).remove(marks).toInt(&isNumber);
    return isNumber && steps <= mostSteps ? std::optional(steps) : std::nullopt;
}

// A day as a table writes it, and the time of that day where it has one.
struct Moment
{
    int year = 0;
    int first = 0; // of the month and the day
    int second = 0;
    bool isYearFirst = false;
    QString time;

    QDate date(bool isDayFirst) const
    {
        return isDayFirst && !isYearFirst ? QDate(year, second, first) : QDate(year, first, second);
    }
};

std::optional<Moment> momentIn(const QString &field)
{
    static const QString time =
        QStringLiteral("(?:(?:T|,?\\s+)(?<time>\\d\\d?:\\d\\d(?::\\d\\d(?:[.,]\\d+)?)?"
                       "(?:\\s*[AP]M)?(?:\\s*(?:Z|[+-]\\d\\d:?\\d\\d))?))?$");
    static const QRegularExpression yearFirst(
        QStringLiteral("^(?<year>\\d{4})([-/.])(?<first>\\d\\d?)\\2(?<second>\\d\\d?)") + time,
        QRegularExpression::CaseInsensitiveOption);
    static const QRegularExpression yearLast(
        QStringLiteral("^(?<first>\\d\\d?)([-/.])(?<second>\\d\\d?)\\2(?<year>\\d{4}|(?<!-)\\d\\d)") + time,
        QRegularExpression::CaseInsensitiveOption);
    QRegularExpressionMatch match = yearFirst.match(field);
    const bool isYearFirst = match.hasMatch();
    if (!isYearFirst)
        match = yearLast.match(field);
    if (!match.hasMatch())
        return std::nullopt;
    const auto number = [&match](const char *name) {
        return match.captured(QLatin1StringView(name)).toInt();
    };
    const int year = number("year");
    return Moment{year < 100 ? year + 2000 : year, number("first"), number("second"), isYearFirst,
                  match.captured(QStringLiteral("time"))};
}

// A table with 05/06/2026 can be one of days in June, or one in May.
struct Reading
{
    struct Day
    {
        std::optional<int> whole;
        std::map<QString, int> parts; // by their time

        double steps() const
        {
            return whole ? *whole
                         : std::accumulate(parts.begin(), parts.end(), 0.,
                                           [](double sum, const auto &part) { return sum + part.second; });
        }
        bool operator==(const Day &) const = default;
    };

    bool isDayFirst = false;
    std::map<QDate, Day> days = {};
    bool isPossible = true;

    void add(const Moment &moment, int steps)
    {
        const QDate latest = Clock::today().addDays(1); // where the phone is it may be tomorrow
        const QDate date = moment.date(isDayFirst);
        isPossible = isPossible && date.isValid() && date <= latest;
        if (!isPossible)
            return;
        if (moment.time.isEmpty())
            days[date].whole = steps;
        else
            days[date].parts[moment.time] = steps;
    }
};

tl::expected<std::map<QDate, Reading::Day>, QString> readDays(QTextStream &table)
{
    constexpr qint64 longestLine = 1000;
    Reading dayFirst{true};
    Reading monthFirst{false};
    for (int line = 1; !table.atEnd(); ++line) {
        const QStringList fields = fieldsOf(table.readLine(longestLine));
        const bool isHeading = dayFirst.days.empty() && monthFirst.days.empty() &&
                               std::ranges::none_of(fields, [](const QString &field) {
                                   return !field.isEmpty() && field.front().isDigit();
                               });
        if (isHeading || fields.isEmpty())
            continue;
        const auto moment = momentIn(fields.front());
        const auto steps = stepsIn(fields.back());
        const bool isDay = fields.size() == 2 && moment && steps;
        if (isDay) {
            dayFirst.add(*moment, *steps);
            monthFirst.add(*moment, *steps);
        }
        if (!isDay || (!dayFirst.isPossible && !monthFirst.isPossible))
            return tl::unexpected(QStringLiteral("Line %1 is no day with its steps").arg(line));
    }
    if (dayFirst.isPossible && monthFirst.isPossible && dayFirst.days != monthFirst.days)
        return tl::unexpected(QStringLiteral("The days can be read in two ways"));
    const Reading &reading = dayFirst.isPossible ? dayFirst : monthFirst;
    if (reading.days.empty())
        return tl::unexpected(QStringLiteral("No line holds a day and its steps"));
    return reading.days;
}

} // namespace

tl::expected<int, QString> importSteps(const QString &path, LocalHealthStore &store)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return tl::unexpected(file.errorString());
    QTextStream table(&file);
    const auto days = readDays(table);
    if (!days)
        return tl::unexpected(
            days.error() +
            QStringLiteral(
                ". Nothing was imported: each line needs a day and its steps, as 2026-01-31,8042"));

    std::vector<HealthSample> samples;
    for (const auto &[date, day] : *days) {
        if (day.steps() > mostSteps)
            return tl::unexpected(date.toString(Qt::ISODate) +
                                  QStringLiteral(" has more steps than anybody walks."));
        samples.push_back({HealthDataKind::stepCount,
                           LocalTime::startOf(date),
                           LocalTime::startOf(date.addDays(1)),
                           day.steps(),
                           {},
                           date.toString(Qt::ISODate),
                           {},
                           {}});
    }
    if (!store.bringIn(QStringLiteral("import-steps"), samples))
        return tl::unexpected(QStringLiteral("The health store took none of it."));
    return int(samples.size());
}
