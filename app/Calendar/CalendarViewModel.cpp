/*
 * Puts the month calendar on the application's selected day and writes its titles. A choice goes
 * to the health manager first; the manager's change signal then runs follow, which updates the day
 * and the page here, so select leaves its own state alone.
 */
#include "CalendarViewModel.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"

CalendarViewModel::CalendarViewModel(QObject *parent)
    : DayCalendar(new CalendarMonthViewModel, &CalendarGoalsVisibleRange::month, false, parent)
{
    connect(&health(), &HealthKitManager::selectedDateChanged, this, &CalendarViewModel::follow);
    connect(pager(), &CalendarPager::pageChanged, this, &CalendarViewModel::monthTitleChanged);
}

QString CalendarViewModel::monthTitle() const
{
    return Format::capitalizingFirstLetter(Dates::monthTitle(pager()->visibleDate()));
}

QString CalendarViewModel::dayTitle() const
{
    return Format::capitalizingFirstLetter(Dates::weekdayDayMonthText(selectedDate()));
}

void CalendarViewModel::select(const QDate &day)
{
    health().setSelectedDate(day);
}
