#include "LocalTime.h"

#include "Clock.h"

#include <QFile>
#include <QTimeZone>
#include <algorithm>
#include <limits>
#include <vector>

namespace {

constexpr qint64 ever = std::numeric_limits<qint64>::min();
constexpr qint64 never = std::numeric_limits<qint64>::max();

QDateTime utc(qint64 moment)
{
    return QDateTime::fromMSecsSinceEpoch(moment, Qt::UTC);
}

// The user was in this zone from that moment on.
struct Stay
{
    qint64 from;
    QTimeZone zone;
};

// How far clocks were ahead of UTC in a stretch of time without any change.
struct Stretch
{
    qint64 from = never;
    qint64 until = never;
    int offset = 0; // in seconds
};

// From one stay to the next the date never goes back, so each day is one piece of time.
class Journey
{
public:
    Journey() { begin(QTimeZone::systemTimeZone()); }

    void begin(const QTimeZone &zone)
    {
        m_stays = {{ever, zone}};
        m_last = {};
    }
    const Stay &present() const { return m_stays.back(); }

    void add(const Stay &stay)
    {
        while (m_stays.size() > 1 && present().from >= stay.from)
            m_stays.pop_back();
        m_stays.push_back(stay);
        m_last = {};
    }

    // Records are read in their order, so the same stretch answers for many of them.
    int offset(qint64 moment)
    {
        if (moment < m_last.from || moment >= m_last.until) {
            const size_t i = stayAt(moment);
            const QTimeZone &zone = m_stays[i].zone;
            const QDateTime before = zone.previousTransition(utc(moment + 1)).atUtc;
            const QDateTime after = zone.nextTransition(utc(moment)).atUtc;
            m_last = {std::max(m_stays[i].from, before.isValid() ? before.toMSecsSinceEpoch() : ever),
                      std::min(end(i), after.isValid() ? after.toMSecsSinceEpoch() : never),
                      zone.offsetFromUtc(utc(moment))};
        }
        return m_last.offset;
    }

    qint64 startOf(const QDate &day)
    {
        constexpr qint64 farthest = 15 * 3'600'000; // clocks run at most 14 hours ahead
        size_t i = stayAt(day.startOfDay(Qt::UTC).toMSecsSinceEpoch() - farthest);
        for (; i + 1 < m_stays.size() && midnight(day, m_stays[i].zone) >= end(i); ++i) {
        }
        return std::max(m_stays[i].from, midnight(day, m_stays[i].zone));
    }

    // What is written down has most often just happened: where clocks showed it twice, the later place
    // counts.
    qint64 at(const QDate &day, const QTime &time)
    {
        const qint64 start = startOf(day);
        const qint64 last = std::max(start, startOf(day.addDays(1)) - 1);
        for (size_t i = stayAt(last) + 1; i-- > stayAt(start);) {
            const qint64 moment = QDateTime(day, time, m_stays[i].zone).toMSecsSinceEpoch();
            const QDateTime wall = utc(moment + offset(moment) * 1000LL);
            if (stayAt(moment) == i && wall.date() == day && wall.time() == time)
                return moment;
        }
        return std::min(start + time.msecsSinceStartOfDay(), last);
    }

private:
    size_t stayAt(qint64 moment) const
    {
        const auto after = std::upper_bound(m_stays.begin() + 1, m_stays.end(), moment,
                                            [](qint64 value, const Stay &stay) { return value < stay.from; });
        return size_t(after - m_stays.begin()) - 1;
    }
    qint64 end(size_t stay) const { return stay + 1 < m_stays.size() ? m_stays[stay + 1].from : never; }

    static qint64 midnight(const QDate &day, const QTimeZone &zone)
    {
        const QDateTime start = day.startOfDay(zone);
        if (!start.isValid()) // an island that moved to the other side of the date line never had this day
            return day.addDays(1).startOfDay(zone).toMSecsSinceEpoch();
        // Where clocks go back to midnight, the day began an hour before.
        const qint64 moment = start.toMSecsSinceEpoch();
        const int offsetBefore = zone.offsetFromUtc(utc(moment - 1));
        return std::min(moment, day.startOfDay(Qt::UTC).toMSecsSinceEpoch() - offsetBefore * 1000LL);
    }

    std::vector<Stay> m_stays;
    Stretch m_last;
};

QString file; // lines as "Asia/Tokyo 2026-06-10T23:15:00.000Z", which are only ever added
qint64 firstLine = never;

Journey &journey()
{
    static Journey made;
    return made;
}

std::vector<Stay> readStays(const QList<QByteArray> &lines)
{
    std::vector<Stay> stays;
    for (const QByteArray &line : lines) {
        if (line.isEmpty())
            continue;
        const QList<QByteArray> words = line.split(' ');
        const QTimeZone zone(words.constFirst());
        const QDateTime from =
            QDateTime::fromString(QString::fromLatin1(words.constLast()), Qt::ISODateWithMs);
        // A line that was cut off has no "Z".
        if (words.size() == 2 && zone.isValid() && from.isValid() && words.constLast().endsWith('Z'))
            stays.push_back({from.toMSecsSinceEpoch(), zone});
        else
            qWarning("A line about time zones can't be read.");
    }
    return stays;
}

void write(const Stay &stay)
{
    QFile stored(file);
    const QByteArray line =
        stay.zone.id() + ' ' + utc(stay.from).toString(Qt::ISODateWithMs).toLatin1() + '\n';
    // An empty line in front ends one that was cut off.
    if (!stored.open(QFile::Append, QFile::ReadOwner | QFile::WriteOwner) ||
        stored.write((stored.size() > 0 ? "\n" : "") + line) < 0 || !stored.flush())
        qWarning("The time zone can't be stored: %ls", qUtf16Printable(stored.errorString()));
}

} // namespace

QDateTime LocalTime::of(qint64 millisecondsSince1970)
{
    return QDateTime::fromMSecsSinceEpoch(millisecondsSince1970, Qt::OffsetFromUTC,
                                          journey().offset(millisecondsSince1970));
}

QDateTime LocalTime::of(const QDateTime &moment)
{
    return moment.isValid() ? of(moment.toMSecsSinceEpoch()) : QDateTime();
}

QDateTime LocalTime::startOf(const QDate &day)
{
    return day.isValid() ? of(journey().startOf(day)) : QDateTime();
}

QDateTime LocalTime::at(const QDate &day, const QTime &time)
{
    return day.isValid() && time.isValid() ? of(journey().at(day, time)) : QDateTime();
}

void LocalTime::keepIn(const QString &path)
{
    file = path;
    journey().begin(QTimeZone::systemTimeZone());
    if (path.isEmpty())
        return;
    QFile stored(path);
    const std::vector<Stay> stays =
        stored.open(QFile::ReadOnly) ? readStays(stored.readAll().split('\n')) : std::vector<Stay>();
    if (stays.empty()) {
        firstLine = Clock::now().toMSecsSinceEpoch();
        write({firstLine, journey().present().zone});
        return;
    }
    firstLine = stays.front().from;
    journey().begin(stays.front().zone);
    for (size_t i = 1; i < stays.size(); ++i)
        journey().add(stays[i]);
    Clock::shared().check();
}

void LocalTime::look(qint64 now)
{
    const Stay present = journey().present();
    const QTimeZone zone = QTimeZone::systemTimeZone();
    // No flight leads so far ahead: the clock did, when this was written down. Before the first line it is
    // the clock of now that is wrong.
    constexpr qint64 longestFlight = 2 * 86'400'000;
    const bool wasClockAhead = now > firstLine && present.from > now + longestFlight;
    if (zone == present.zone && !wasClockAhead)
        return;
    if (file.isEmpty()) {
        journey().begin(zone);
        return;
    }
    // A clock that runs behind says nothing about the days that it has already been through.
    if (now < present.from && !wasClockAhead)
        return;
    // Who flies west over midnight gets some hours of the same day again: then it goes on where it was left.
    const QDate date = utc(now).toTimeZone(zone).date();
    const Stay next{date < of(now).date() ? journey().startOf(date.addDays(1)) : now, zone};
    journey().add(next);
    write(next);
}
