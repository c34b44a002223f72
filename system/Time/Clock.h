#pragma once

#include <QDateTime>
#include <QObject>
#include <QTimer>

// The one place that knows what time it is. Whatever depends on today listens to dayChanged.
class Clock : public QObject
{
    Q_OBJECT
public:
    static Clock &shared();

    static QDateTime now();
    static QDate today();
    // Only a day that is over can be judged: until then everything about it may still change.
    static bool isOver(const QDate &day) { return day < today(); }

    // From now on the clock shows this moment: frozen, or running on from there.
    void set(const QDateTime &moment, bool running = false);
    void reset();

    // Looks whether another day began; also called when the window comes back or the computer wakes.
    void check();

    // Takes the computer's time zone, unless the user named one for this program. First before there are
    // other threads: what they read of the environment mustn't change meanwhile.
    static void followTimeZone();

Q_SIGNALS:
    void dayChanged(QDate today);

private:
    Clock();
    void waitForMidnight(const QDateTime &moment);

    QTimer m_midnight;
    QDate m_day;
    std::optional<qint64> m_frozen; // in milliseconds since 1970
    qint64 m_offset = 0;            // milliseconds that a running set clock is ahead of the computer's
};
