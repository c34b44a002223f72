/*
 * Runs a page that shows one week at a time. Whatever changes the week or the data goes through
 * reload(), which has subclasses read, then show, then list.
 */
#include "TrendWeekViewModel.h"

#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"

TrendWeekViewModel::TrendWeekViewModel(TrendMetric metric, QObject *parent) : PagedTrendGraph(metric, parent)
{
    connect(&m_reloader, &TrendReloader::reload, this, &TrendWeekViewModel::reload);
}

bool TrendWeekViewModel::turn(bool forward)
{
    if (!m_pager.move(forward))
        return false;
    reload();
    return true;
}

void TrendWeekViewModel::showWeekOf(const QDate &day)
{
    const TrendWeek present = TrendWeek::current();
    // A day to come also leads to the present week.
    const TrendWeek week = day < present.first ? TrendWeek(present.period, day) : present;
    if (week == m_pager.week)
        return;
    // Sets the pager's other members back to their defaults, the pick included.
    m_pager = {.week = week};
    reload();
}

void TrendWeekViewModel::showDay(const QDate &day)
{
    showWeekOf(day);
    if (day < Clock::today())
        select(day);
    // Needed when the week stayed the same, as showWeekOf() then returns without drawing.
    refresh();
}

void TrendWeekViewModel::reload()
{
    // Goals and pager come before load(), which reads the pager's week and puts the goal into it.
    m_goals = m_source.goals();
    m_pager.followToday();
    load();
    refresh();
    showJournal();
}

QString TrendWeekViewModel::periodText(const char *average) const
{
    const std::optional<QDate> day = shownDay();
    return day ? Format::capitalizingFirstLetter(Dates::text(*day, QStringLiteral("EEEEdMMMM")))
               : qtTrId(average);
}

int TrendWeekViewModel::suggestedMealType() const
{
    return int(mealAt(Clock::now().time()));
}
