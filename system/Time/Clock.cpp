#include "Clock.h"

#include "ClockJumps.h"
#include "LocalTime.h"

#include <QFile>
#include <QTimeZone>
#include <algorithm>

Clock &Clock::shared()
{
    static Clock clock;
    return clock;
}

Clock::Clock() : m_day(LocalTime::of(QDateTime::currentMSecsSinceEpoch()).date())
{
    m_midnight.setSingleShot(true);
    m_midnight.setTimerType(Qt::VeryCoarseTimer);
    connect(&m_midnight, &QTimer::timeout, this, &Clock::check);
    connect(new ClockJumps(this), &ClockJumps::jumped, this, &Clock::check);
    followTimeZone();
    m_midnight.start(0); // waiting for midnight asks shared(), which stands only after this
}

QDateTime Clock::now()
{
    const Clock &clock = shared();
    return LocalTime::of(clock.m_frozen.value_or(QDateTime::currentMSecsSinceEpoch() + clock.m_offset));
}

QDate Clock::today()
{
    return now().date();
}

void Clock::set(const QDateTime &moment, bool running)
{
    m_offset = running ? moment.toMSecsSinceEpoch() - QDateTime::currentMSecsSinceEpoch() : 0;
    m_frozen = running ? std::nullopt : std::optional(moment.toMSecsSinceEpoch());
    check();
}

void Clock::reset()
{
    m_frozen.reset();
    m_offset = 0;
    check();
}

void Clock::check()
{
    followTimeZone();
    LocalTime::look(now().toMSecsSinceEpoch());
    // One moment for both: were midnight between two, the new day would be seen much later.
    const QDateTime moment = now();
    waitForMidnight(moment);
    if (moment.date() != m_day) {
        m_day = moment.date();
        Q_EMIT dayChanged(m_day);
    }
}

// While the variable is empty, the C library looks at a file whenever it is asked for the time, to learn
// whether the user travelled. Here that is looked up, now and then.
void Clock::followTimeZone()
{
    constexpr const char *variable = "TZ";
    static QByteArray followed; // also one that says the same as the file: this program may have begun anew
    const QString file = QFile::symLinkTarget(QStringLiteral("/etc/localtime"));
    const QByteArray zone = file.section(QStringLiteral("/zoneinfo/"), 1).toLatin1();
    const QByteArray current = qgetenv(variable);
    const bool namesFile = current.endsWith("/etc/localtime"); // which Qt would take for UTC
    if (current != followed && current != zone && !namesFile)
        return; // the user's or a test's own
    // The file may be gone for a moment while it is changed.
    if (!zone.isEmpty() && (zone != followed || namesFile) && QTimeZone(zone).isValid()) {
        followed = zone;
        qputenv(variable, zone);
    }
}

void Clock::waitForMidnight(const QDateTime &moment)
{
    // Nobody tells when the user travels: look at least every ten minutes.
    constexpr qint64 longest = 600'000;
    const qint64 rest = moment.msecsTo(LocalTime::startOf(moment.date().addDays(1))) + 50;
    m_midnight.start(static_cast<int>(std::clamp<qint64>(rest, 50, longest)));
}
