/*
 * Shows the application's selected day in a month calendar, with a title for the day and one for
 * the month on screen. The day is read from and written to the shared HealthKitManager, and no
 * copy is held here, so a choice made elsewhere arrives through its signal. The visible month
 * belongs to the pager and changes on its own.
 */
#include "KoviCalendarViewModel.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"

KoviCalendarViewModel::KoviCalendarViewModel(QObject *parent)
    : QObject(parent), m_pager(new CalendarMonthViewModel(this))
{
    const HealthKitManager &health = HealthKitManager::shared();
    m_pager->show(health.selectedDate());
    connect(&health, &HealthKitManager::selectedDateChanged, this,
            &KoviCalendarViewModel::selectedDayChanged);
    // The day's title depends on the current date too: at midnight "Today" can become wrong
    // although the selection stays.
    connect(&health, &HealthKitManager::currentDateChanged, this, &KoviCalendarViewModel::selectedDayChanged);
    connect(m_pager, &CalendarPager::pageChanged, this, &KoviCalendarViewModel::monthChanged);
}

QDate KoviCalendarViewModel::selectedDay() const
{
    return HealthKitManager::shared().selectedDate();
}

QString KoviCalendarViewModel::dayTitle() const
{
    const HealthKitManager &health = HealthKitManager::shared();
    if (health.selectedDate() == health.currentDate())
        return qtTrId("common.today");
    return Format::capitalizingFirstLetter(Dates::text(health.selectedDate(), QStringLiteral("EEEEdMMM")));
}

QString KoviCalendarViewModel::month() const
{
    return Format::capitalizingFirstLetter(Dates::monthTitle(m_pager->visibleDate()));
}

void KoviCalendarViewModel::selectDay(const QDate &day)
{
    HealthKitManager::shared().setSelectedDate(day);
}
