/*
 * Keeps the page on screen and the keyboard's day together and decides when a turned page is
 * reported. Both change through setPage(), which sends the signals. The user's turning runs from
 * hold() through turn() to release(), which starts a timer if the page is a new one; report() then
 * sends settled(). Subclasses supply the arithmetic of weeks or months.
 */
#include "CalendarPager.h"

#include "TovuCalendarUI/Days/CalendarPages.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

CalendarPager::CalendarPager(QObject *parent) : QObject(parent)
{
    m_rest.setSingleShot(true);
    m_rest.setInterval(restingTime);
    connect(&m_rest, &QTimer::timeout, this, &CalendarPager::report);
}

void CalendarPager::start()
{
    m_cursor = Clock::today();
    // The first page counts as known, so it is not reported.
    m_page = m_knownPage = pageOf(m_cursor);
}

int CalendarPager::cursor() const
{
    // Counted from the start of the page's first week, not from the 1st: with weeks from Sunday,
    // June 2026 begins on May 31 and June 10 has place 10.
    return int(Week(firstDay(m_page)).startOfWeek.daysTo(m_cursor));
}

void CalendarPager::setCursor(int place)
{
    setPage(m_page, Week(firstDay(m_page)).startOfWeek.addDays(place));
}

QStringList CalendarPager::weekdays() const
{
    return Dates::shortWeekdays();
}

QList<CalendarDay> CalendarPager::days(int page) const
{
    QList<CalendarDay> days;
    const QDate first = Week(firstDay(page)).startOfWeek;
    for (int i = 0; i < 7 * weekCount(page); ++i) {
        const QDate day = first.addDays(i);
        // In a month's outer weeks this is false for the neighbours' days; in a week it is true
        // for all seven.
        days.append(CalendarDay(day, pageOf(day) == page));
    }
    return days;
}

void CalendarPager::show(const QDate &day)
{
    if (!day.isValid())
        return;
    if (m_held || m_rest.isActive()) {
        // A later request replaces an earlier one.
        m_awaited = day;
        return;
    }
    // Marked as known before it is shown, so release() does not report it as the user's turn.
    m_knownPage = pageOf(day);
    setPage(m_knownPage, day);
}

void CalendarPager::hold()
{
    m_held = true;
    // A new touch within the resting time puts off the report.
    m_rest.stop();
}

void CalendarPager::turn(int pages)
{
    // In a week calendar the keyboard stays on the same weekday.
    const QDate next = firstDay(m_page + pages);
    // From June 10 one month on is 30 days, July 10. From January 31 it is 31 days, which passes
    // February, so February 1 is taken.
    const QDate same = m_cursor.addDays(firstDay(m_page).daysTo(next));
    setPage(m_page + pages, pageOf(same) == m_page + pages ? same : next);
    m_isLed = false;
    Q_EMIT turned(pages);
}

void CalendarPager::release()
{
    m_held = false;
    // Back on the known page there is nothing to report, and a day asked for meanwhile is shown
    // now.
    if (m_page != m_knownPage) {
        m_rest.start();
    } else if (m_awaited) {
        const QDate day = *m_awaited;
        m_awaited.reset();
        show(day);
    }
}

void CalendarPager::moveCursor(int days)
{
    const QDate day = m_cursor.addDays(days);
    const int pages = pageOf(day) - m_page;
    if (pages != 0) {
        // The pager stays held after this, until release() is called and the rest begins.
        hold();
        turn(pages);
        // Set after turn(), which clears it.
        m_isLed = true;
    }
    // turn() chose a day of its own; this puts the keyboard on the exact one.
    setPage(m_page, day);
}

void CalendarPager::setPage(int page, const QDate &cursor)
{
    const bool turns = page != m_page;
    // A new page moves the cursor's place even if the day is the same. Both fields are set before
    // any signal, so listeners see a matching pair.
    const bool moves = turns || cursor != m_cursor;
    m_page = page;
    m_cursor = cursor;
    if (turns)
        Q_EMIT pageChanged();
    if (moves)
        Q_EMIT cursorChanged();
}

void CalendarPager::report()
{
    // The user ended up elsewhere, so the day that was asked for is dropped.
    m_awaited.reset();
    m_knownPage = m_page;
    Q_EMIT settled(visibleDate(), m_isLed ? m_cursor : QDate());
}

CalendarWeekViewModel::CalendarWeekViewModel(QObject *parent) : CalendarPager(parent)
{
    // Called here and not in the base constructor, where pageOf() would still be pure virtual.
    start();
}

int CalendarWeekViewModel::pageOf(const QDate &day) const
{
    return Week(day).number;
}

QDate CalendarWeekViewModel::firstDay(int page) const
{
    return Week(page).startOfWeek;
}

CalendarMonthViewModel::CalendarMonthViewModel(QObject *parent) : CalendarPager(parent)
{
    start();
}

QString CalendarMonthViewModel::title() const
{
    // Some languages write month names in lower case.
    return Format::capitalizingFirstLetter(Dates::text(visibleDate(), QStringLiteral("yMMMM")));
}

int CalendarMonthViewModel::pageOf(const QDate &day) const
{
    return Month(day).number;
}

QDate CalendarMonthViewModel::firstDay(int page) const
{
    return Month(page).startOfMonth;
}

int CalendarMonthViewModel::weekCount(int page) const
{
    return int(Month(page).weeks().size());
}
