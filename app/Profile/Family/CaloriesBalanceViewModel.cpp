/*
 * Keeps one selected day and the summaries of the week around it. Days chosen directly and turns
 * of the pager both end in select, which reads the rows anew when the week changes and otherwise
 * asks for a row. turnTo first holds the week within its limits, then sets the pager to the
 * result.
 */
#include "CaloriesBalanceViewModel.h"

#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"

#include <algorithm>

CaloriesBalanceViewModel::CaloriesBalanceViewModel(QObject *parent)
    : QObject(parent), m_selectedDate(Clock::today())
{
    m_pager.show(m_selectedDate);
    connect(&m_pager, &CalendarPager::settled, this, &CaloriesBalanceViewModel::turnTo);
    connect(&m_reloader, &TrendReloader::reload, this, &CaloriesBalanceViewModel::load);
    load();
}

QString CaloriesBalanceViewModel::title() const
{
    return Dates::rangeText(Dates::startOfWeek(m_selectedDate), Dates::endOfWeek(m_selectedDate));
}

void CaloriesBalanceViewModel::select(const QDate &day)
{
    const bool isOtherWeek = Dates::startOfWeek(day) != Dates::startOfWeek(m_selectedDate);
    m_selectedDate = day;
    // The rows are read before the signals go out, so that listeners find the new week in place.
    if (isOtherWeek)
        load();
    Q_EMIT selectedDateChanged();
    if (isOtherWeek) {
        Q_EMIT weekChanged();
        return;
    }
    const QList<ActivitySummary> rows = m_summaries.rows();
    // A day may lack a row: with rows for the 3rd and the 6th, the 4th leads to the 6th.
    const auto found = std::find_if(rows.begin(), rows.end(), [&day](const ActivitySummary &summary) {
        return summary.date.date() >= day;
    });
    if (found != rows.end())
        Q_EMIT rowWanted(int(found - rows.begin()));
}

void CaloriesBalanceViewModel::turnTo(const QDate &week)
{
    const QDate today = Clock::today();
    QDate earliest = today.addYears(-1);
    const auto firstUse = AppUsage::firstUseDate().value_or(std::nullopt);
    if (firstUse)
        earliest = std::min(earliest, firstUse->date());
    // 364 days are 52 whole weeks, so the upper limit is a start of a week, too.
    const QDate wanted =
        std::clamp(week, Dates::startOfWeek(earliest), Dates::startOfWeek(today).addDays(364));
    // The same weekday of the other week
    select(wanted.addDays(Dates::startOfWeek(m_selectedDate).daysTo(m_selectedDate)));
    m_pager.show(m_selectedDate);
}

void CaloriesBalanceViewModel::load()
{
    const QDate first = Dates::startOfWeek(m_selectedDate);
    const QDate last = Dates::endOfWeek(m_selectedDate);
    // A read that fails counts as empty and doesn't hold back the other.
    m_summaries.setRows(ActivitySummary::of(
        Meal::fetch(first, last).value_or(std::vector<Meal>()),
        HealthKitHistory::shared().workouts(first, last).value_or(std::vector<Workout>())));
}
