#pragma once

#include "TrendGraph.h"

#include "Trends/Rules/TrendPagers.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "Views/TrendReloader.h"

// The page of a metric that is seen week by week: its chart, its figure and what is behind them. It reads
// again when something changed, and for each week that it turns to.
class TrendWeekViewModel : public PagedTrendGraph<TrendWeekPager>
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Each metric has one of its own.")
    Q_PROPERTY(QString weekLabel READ weekLabel NOTIFY changed)

public:
    // The metric's own constructor ends with reload().
    TrendWeekViewModel(TrendMetric metric, QObject *parent);

    QString weekLabel() const { return m_pager.week.longLabel(); }
    bool isEmpty() const override { return m_isEmpty; }
    bool turn(bool forward) override;
    // To a week with that day: the present one, if it has it.
    Q_INVOKABLE void showWeekOf(const QDate &day);
    // The same, and a past day is picked.
    Q_INVOKABLE void showDay(const QDate &day);
    void reload() override;
    // The meal that a new food belongs to
    Q_INVOKABLE virtual int suggestedMealType() const;

protected:
    // Reads the pager's week.
    virtual void load() = 0;
    virtual QList<TrendJournalRow> journalRows() const { return {}; }
    void showJournal() { m_journal.setRows(journalRows()); }

    template<class Day>
    MetricWeek<Day> weekOf(std::vector<Day> days) const
    {
        return {m_pager.week, std::move(days), goal(metric(), m_goals)};
    }
    // The pager's week, of one of the source's series. Where it has nothing, the years before tell whether
    // anything was ever recorded. What the body spends at rest is not.
    template<class Read>
    auto readWeek(Read read)
    {
        const auto days = [&](const QDate &first, const QDate &last) {
            return weekOf(std::invoke(read, m_source, first, last));
        };
        const auto isEmpty = [](const auto &week) { return !week.average() || !week.hasActivity(); };
        const auto week = days(m_pager.first(), m_pager.last());
        const QDate today = Clock::today();
        m_isEmpty = isEmpty(week) && isEmpty(days(today.addYears(-5), today));
        return week;
    }
    // The figure of the shown day or of the week, against today's goals.
    template<class Day>
    TrendSummary summaryOf(const MetricWeek<Day> &data) const
    {
        return {metric(), periodText(data.hasToday() ? "Trends.weekAverage.withToday" : "Trends.weekAverage"),
                data.value(shownDay()), data.goal, data.status(metric(), m_goals, shownDay())};
    }
    // The shown day, or what the figure of the week is.
    QString periodText(const char *average) const;

    const LiveTrendsDataSource m_source;
    TrendGoals m_goals;

private:
    TrendReloader m_reloader;
    bool m_isEmpty = false;
};
