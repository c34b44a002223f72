/*
 * Derives home's title and the button back to today by comparing the selected date with the
 * current date, both held by HealthKitManager.
 */
#include "HomeViewModel.h"

#include "Analytics/Event.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"

HomeViewModel::HomeViewModel(QObject *parent) : QObject(parent), m_health(HealthKitManager::shared())
{
    connect(&m_health, &HealthKitManager::selectedDateChanged, this, &HomeViewModel::dayChanged);
    // The current date matters too: when it moves on while the selected one stays, the title
    // changes from the plain one to a weekday and date.
    connect(&m_health, &HealthKitManager::currentDateChanged, this, &HomeViewModel::dayChanged);
}

QDate HomeViewModel::day() const
{
    return m_health.selectedDate();
}

QString HomeViewModel::dateTitle() const
{
    if (!showBackToTodayButton())
        return qtTrId("Home.navigation.title");
    return Format::capitalizingFirstLetter(Dates::weekdayDayMonthText(m_health.selectedDate()));
}

bool HomeViewModel::showBackToTodayButton() const
{
    return m_health.selectedDate() != m_health.currentDate();
}

void HomeViewModel::backToToday()
{
    m_health.resetToToday();
}

void HomeViewModel::reportOpeningCalendar()
{
    track(Event::OpenCalendar{});
}
