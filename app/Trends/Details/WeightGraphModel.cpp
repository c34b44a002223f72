/*
 * Draws the weight graph, both as a small card and as a detail page with a journal. reload() reads
 * history and goals; rebuild() cuts the series for the pager's range out of them; show() makes
 * chart and summary from that series. Turning or changing the frequency therefore starts at
 * rebuild(), a pick at show(). Logging is framed by beginLogging() and finishLogging(), which
 * compare the history before and after to learn whether something was entered.
 */
#include "WeightGraphModel.h"

#include "Trends/Charts/WeightGraphChart.h"

#include "Analytics/Event.h"
#include "TovuUtils/Dates.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <chrono>

namespace {

QStringList textsOf(QString (*text)(TrendFrequency))
{
    QStringList texts;
    for (const TrendFrequency frequency : allCases<TrendFrequency>())
        texts.append(text(frequency));
    return texts;
}

} // namespace

WeightGraphModel::WeightGraphModel(QObject *parent) : PagedTrendGraph(TrendMetric::weight, parent)
{
    m_justLogged.setSingleShot(true);
    m_justLogged.setInterval(std::chrono::milliseconds(2500));
    // The same signal is sent when the timer starts and when it ends, so the state is read again
    // both times.
    connect(&m_justLogged, &QTimer::timeout, this, &WeightGraphModel::justLoggedChanged);
    connect(&m_reloader, &TrendReloader::reload, this, &WeightGraphModel::reload);
}

void WeightGraphModel::setTall(bool isTall)
{
    // Height matters to the chart only, so the series can stay as it is.
    if (std::exchange(m_isTall, isTall) != isTall)
        refresh();
}

void WeightGraphModel::setActive(bool isActive)
{
    if (isActive == m_reloader.isActive())
        return;
    m_reloader.setActive(isActive);
    Q_EMIT isActiveChanged();
}

QStringList WeightGraphModel::frequencies()
{
    return textsOf(&::title);
}

QStringList WeightGraphModel::spokenFrequencies()
{
    return textsOf(&accessibilityLabel);
}

void WeightGraphModel::setFrequency(int frequency)
{
    // A frequency that the pager turns down is neither drawn nor reported.
    if (!m_pager.setFrequency(TrendFrequency(frequency)))
        return;
    rebuild();
    track(Event::ProfileGraphFrequencyChanged{.metric = QStringLiteral("weight"),
                                              .frequency = reportedName(TrendFrequency(frequency)),
                                              .source = m_isDetailed ? QStringLiteral("detail")
                                                                     : QStringLiteral("profile card")});
}

void WeightGraphModel::beginWithFrequency(int frequency)
{
    // Only sets the range, without drawing or an event; it is seen from the next rebuild() on.
    m_pager.range = {TrendFrequency(frequency), offset(), Clock::today()};
}

void WeightGraphModel::beginWithOffset(int offset)
{
    m_pager.range = {m_pager.range.frequency, offset, Clock::today()};
}

bool WeightGraphModel::turn(bool forward)
{
    if (!m_pager.move(forward))
        return false;
    rebuild();
    return true;
}

void WeightGraphModel::reload()
{
    m_history = m_source.weightHistory();
    m_goals = m_source.goals();
    // The history is in order of date, so its front is the oldest. Without weigh-ins, a known
    // current weight lets the graph begin today; with neither, it has no beginning.
    m_pager.earliestDate = !m_history.empty()        ? std::optional(m_history.front().date)
                           : m_goals.currentWeightKg ? std::optional(Clock::today())
                                                     : std::nullopt;
    m_pager.followToday();
    rebuild();
}

void WeightGraphModel::beginLogging()
{
    m_historyBeforeLogging = m_history;
    // Noted now, since the pick may be another one by the time logging ends.
    m_loggedDay = selectedDay().value_or(Clock::today());
}

void WeightGraphModel::finishLogging()
{
    // Emptied on the way, so a second call, or one without beginLogging(), does nothing.
    const auto before = std::exchange(m_historyBeforeLogging, std::nullopt);
    if (!before)
        return;
    reload();
    // Logging was given up or changed nothing, so there is nothing to point out.
    if (*before == m_history)
        return;
    // The new weigh-in may lie outside the range on screen. The series was just built for that
    // range, so it is built again after the reset.
    if (!m_pager.range.contains(m_loggedDay)) {
        m_pager.resetToCurrentPeriod();
        rebuild();
    }
    // Started before the signal, so that whoever looks at the state then finds the timer running.
    m_justLogged.start();
    Q_EMIT justLoggedChanged();
}

void WeightGraphModel::rebuild()
{
    // Goes before refresh(), as show() reads the series.
    m_series = WeightSeries(m_history, m_pager.range, m_goals);
    refresh();
    // The card has no journal to fill.
    if (!m_isDetailed)
        return;
    QList<TrendJournalRow> rows;
    for (auto point = m_series.pointsInRange.rbegin(); point != m_series.pointsInRange.rend(); ++point) {
        TrendJournalRow row(QString::number(point->day.toJulianDay()), metric(), symbol(metric()));
        row.title = Format::capitalizingFirstLetter(Dates::weekdayDayMonthText(point->day));
        row.figure = numberWithUnitText(metric(), point->kg);
        // A valid date here is what lets the row be opened.
        row.weighedOn = point->day;
        rows.append(row);
    }
    m_journal.setRows(rows);
}

std::optional<WeightSeries::Point> WeightGraphModel::weighInNear(const QDate &day, int reach) const
{
    const std::vector<WeightSeries::Point> &points = m_series.pointsInRange;
    const auto distance = [&day](const WeightSeries::Point &point) {
        return std::abs(point.day.daysTo(day));
    };
    const auto found =
        std::min_element(points.begin(), points.end(),
                         [&](const auto &one, const auto &other) { return distance(one) < distance(other); });
    // Without points, found is the end and must not be looked into, hence the order of the tests.
    // Of two equally near, the earlier wins: for the 10th between the 8th and the 12th, the 8th. A
    // reach of 0 accepts that very day only.
    return found != points.end() && distance(*found) <= reach ? std::optional(*found) : std::nullopt;
}

QDate WeightGraphModel::nearest(const QDate &day) const
{
    // Where days stand closer than a finger can tell, the weigh-in beside it is meant.
    constexpr int days = 60;
    const int count = m_pager.range.dayCount();
    // Up to 60 days the reach is 0, so the day stays as it is. In a range of 90 days it is 90,
    // more than any two days of the range are apart, so a weigh-in is found if there is one.
    const std::optional<WeightSeries::Point> point = weighInNear(day, count > days ? count : 0);
    return point ? point->day : day;
}

std::optional<QDate> WeightGraphModel::dayBeside(const QDate &day, int by) const
{
    const auto isBefore = [](const auto &weighIn, const QDate &than) { return weighIn.date < than; };
    // Only the sign of the step counts. With weigh-ins on the 3rd, 8th and 12th, a step on from
    // the 8th searches from the 9th and finds the 12th; a step back finds the 8th itself and takes
    // the one before, the 3rd. It goes through the whole history, so step() may have to turn the
    // page.
    const auto next =
        std::lower_bound(m_history.begin(), m_history.end(), by > 0 ? day.addDays(1) : day, isBefore);
    if (by > 0)
        return next != m_history.end() ? std::optional(next->date) : std::nullopt;
    return next != m_history.begin() ? std::optional(std::prev(next)->date) : std::nullopt;
}

bool WeightGraphModel::showsDate(const WeightSeries::Point &point) const
{
    // In the present range, a weigh-in of up to 7 days ago is called the latest; from 8 days on,
    // its date is given.
    return m_pager.range.offset != 0 || point.day.daysTo(m_pager.range.today) > 7;
}

void WeightGraphModel::show()
{
    // The pointer follows the line; a pick is that very day, weighed or not.
    std::optional<WeightSeries::Point> shown = m_series.reference;
    QString period;
    if (const std::optional<QDate> day = shownDay()) {
        // For the pointer the reach is the whole range, for a pick 0. A picked day without a
        // weigh-in thus has no number, but its date is still named.
        shown = weighInNear(*day, pointedDay() ? m_pager.range.dayCount() : 0);
        period = Dates::text(shown ? shown->day : *day, QStringLiteral("yMMMd"));
    } else if (shown) {
        period = showsDate(*shown) ? Dates::text(shown->day, QStringLiteral("yMMMd"))
                                   : qtTrId("Trends.weight.latest");
    }
    // The reference goes into the summary only; the chart marks a point just when a day is shown.
    m_chart = weightGraphChart(m_series, m_isDetailed ? TrendChartStyle::detailed : TrendChartStyle::compact,
                               shownDay() ? shown : std::nullopt,
                               pointedDay() && shown ? shown->day : shownDay(), m_isTall);
    m_summary = {metric(), period, shown ? std::optional(shown->kg) : std::nullopt, m_series.goalKg, {}};
    // Without a goal, the summary keeps its empty goal text and status.
    if (!m_series.goalKg)
        return;
    if (m_series.goalType == WeightGoalType::maintain)
        m_summary.goal =
            qtTrId("Trends.weight.goalMaintain").arg(numberWithUnitText(metric(), *m_series.goalKg));
    if (shown)
        m_summary.status = WeightGoalStatus(m_series.target(), shown->kg, shown->progress).trendStatus();
}

QString WeightGraphModel::message() const
{
    switch (m_series.message) {
    case WeightSeries::Message::none:
        break;
    case WeightSeries::Message::noWeighIn:
        return m_pager.range.frequency == TrendFrequency::sevenDays
                   ? qtTrId("Trends.weight.noWeighIn.week")
                   : qtTrId("Trends.weight.noWeighIn.period");
    // Counts on the series to have a first day whenever it gives this message, as messageWidth()
    // does.
    case WeightSeries::Message::firstWeighInOn:
        return qtTrId("Trends.weight.firstWeighInOn")
            .arg(Dates::text(*m_series.firstDay, QStringLiteral("MMMd")));
    case WeightSeries::Message::firstWeighIn:
        return qtTrId("Trends.weight.firstWeighIn");
    }
    return {};
}

double WeightGraphModel::messageWidth() const
{
    // As wide as the part of the chart before the first weigh-in, as a share of 1; other messages
    // take the full width.
    return m_series.message == WeightSeries::Message::firstWeighInOn
               ? m_series.x.share(m_series.position(*m_series.firstDay))
               : 1;
}
