#include "HomeTopCalendarViewModel.h"

#include "Analytics/Event.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/Dates.h"

HomeTopCalendarViewModel::HomeTopCalendarViewModel(QObject *parent)
    : DayCalendar(new CalendarWeekViewModel, &CalendarGoalsVisibleRange::week, true, parent)
{
    m_following.setSingleShot(true);
    m_following.setInterval(followingDelay);
    connect(&m_following, &QTimer::timeout, this, [this] {
        // The day that followed the user's pages leaves the keyboard where it went.
        const int cursor = pager()->cursor();
        follow();
        if (selectedDate() == std::exchange(m_turnedTo, {}))
            pager()->setCursor(cursor);
    });
    connect(&health(), &HealthKitManager::selectedDateChanged, &m_following, qOverload<>(&QTimer::start));
    connect(pager(), &CalendarPager::settled, this, &HomeTopCalendarViewModel::moveSelection);
}

void HomeTopCalendarViewModel::select(const QDate &day) const
{
    health().setSelectedDate(day);
    if (day != health().currentDate())
        track(Event::OpenPastCalendarDays{});
}

void HomeTopCalendarViewModel::moveSelection(const QDate &visibleWeek, const QDate &reached)
{
    // Whole weeks, so that the weekday stays the same. From the bridge's day: ours may be about to change.
    const QDate day = health().selectedDate();
    const qint64 days = Dates::startOfWeek(day).daysTo(visibleWeek);
    if (days == 0)
        return;
    m_turnedTo = reached.isValid() ? reached : day.addDays(days);
    health().setSelectedDate(m_turnedTo);
}
