/*
 * Turns touches, pointer moves and key steps into a picked or pointed day, and redraws. Places on
 * screen become dates through dayAt(), subclasses may move a date to one that has a figure, and
 * select() stores it. Each change ends in refresh(), where show() builds chart and summary and one
 * signal renews all properties. A pick goes before the pointer.
 */
#include "TrendGraph.h"

#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"

TrendSummary::TrendSummary(TrendMetric metric, const QString &shownPeriod, std::optional<double> value,
                           std::optional<double> aim, const TrendStatus &reached)
    : period(shownPeriod), number(value ? numberText(metric, *value) : QString()), unit(unitText(metric)),
      goal(aim ? qtTrId("Trends.goal").arg(numberWithUnitText(metric, *aim)) : QString()), status(reached)
{
}

void TrendGraph::refresh()
{
    // Has to come first: it makes the chart anew, and the trimming below works on the result.
    show();
    if (isEmpty()) { // but a day can be picked
        m_chart.yTicks.clear();
        m_chart.marks.removeIf(
            [](const ChartMark &mark) { return !std::holds_alternative<ChartBand>(mark); });
    }
    Q_EMIT changed();
}

QString TrendGraph::daysText() const
{
    return Dates::datedRangeText(firstDay(), lastDay());
}

int TrendGraph::pickedPlace() const
{
    const std::optional<QDate> day = selectedDay();
    return day ? int(firstDay().daysTo(*day)) : -1;
}

std::optional<QDate> TrendGraph::dayAt(int place) const
{
    const QDate day = firstDay().addDays(place);
    // Days to come cannot be picked: in a week from Monday with today a Wednesday, place 2 is a
    // day and place 3 is none.
    const bool hasBegun = place >= 0 && day <= lastDay() && day <= Clock::today();
    return hasBegun ? std::optional(day) : std::nullopt;
}

std::optional<QDate> TrendGraph::pointedDay() const
{
    const bool isHere = m_pointed && *m_pointed >= firstDay() && *m_pointed <= lastDay();
    return isHere && !selectedDay() ? m_pointed : std::nullopt;
}

void TrendGraph::tap(int place)
{
    std::optional<QDate> day = dayAt(place);
    if (!day)
        return;
    day = nearest(*day);
    // Compared after nearest(), so a tap just beside the picked weigh-in takes the pick back, too.
    select(selectedDay() == day ? std::nullopt : day);
    refresh();
}

void TrendGraph::drag(int place)
{
    std::optional<QDate> day = dayAt(place);
    // Over a day to come or past the end, the pick stays; only a negative place clears it.
    if (!day && place >= 0)
        return;
    if (day)
        day = nearest(*day);
    if (day == selectedDay())
        return;
    select(day);
    refresh();
}

void TrendGraph::point(int place)
{
    const std::optional<QDate> day = dayAt(place);
    if (day == m_pointed)
        return;
    m_pointed = day;
    refresh();
}

void TrendGraph::step(int by)
{
    const std::optional<QDate> picked = selectedDay();
    // Without a pick, it looks back from the day after the displayed one, whatever the direction.
    // So the displayed day itself can be the first to be picked.
    const std::optional<QDate> day =
        picked ? dayBeside(*picked, by) : dayBeside(displayedDay().addDays(1), -1);
    if (!day || *day > Clock::today())
        return;
    // Some days lie between two ranges of months, in neither: then the one beside them is meant.
    const bool isLater = *day > lastDay();
    // The direction is settled before the loop, so a day between two pages cannot send it back and
    // forth.
    while (isLater ? *day > lastDay() : *day < firstDay()) {
        if (!turn(isLater))
            return;
    }
    select(nearest(*day));
    refresh();
}
