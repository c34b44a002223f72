#include "ClockJumps.h"

#include <sys/timerfd.h>
#include <unistd.h>

// A timer for a day that never comes: the system ends it whenever the clock is set.
ClockJumps::ClockJumps(QObject *parent)
    : QObject(parent), m_timer(timerfd_create(CLOCK_REALTIME, TFD_NONBLOCK | TFD_CLOEXEC)),
      m_notifier(m_timer, QSocketNotifier::Read)
{
    connect(&m_notifier, &QSocketNotifier::activated, this, [this] {
        quint64 rings = 0;
        (void)!read(m_timer, &rings, sizeof rings);
        listen();
        Q_EMIT jumped();
    });
    listen();
}

ClockJumps::~ClockJumps()
{
    m_notifier.setEnabled(false);
    if (m_timer >= 0)
        close(m_timer);
}

void ClockJumps::listen() const
{
    itimerspec never{};
    never.it_value.tv_sec = 7'258'118'400; // the year 2200
    timerfd_settime(m_timer, TFD_TIMER_ABSTIME | TFD_TIMER_CANCEL_ON_SET, &never, nullptr);
}
