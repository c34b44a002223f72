#pragma once

#include "TrendWeekViewModel.h"

#include "Trends/Charts/EnergyCharts.h"

// The energy that was spent in a week, and on what.
class ExpenditureDetailViewModel : public TrendWeekViewModel
{
    Q_OBJECT
    QML_ELEMENT
    // In this week, beside what the body does at rest
    Q_PROPERTY(bool hasActivity READ hasActivity NOTIFY changed)

public:
    explicit ExpenditureDetailViewModel(QObject *parent = nullptr);

    bool hasActivity() const { return m_expenditure.hasActivity(); }

    // The average over seven days, for each day of the week. Days before it count, too.
    static std::vector<TrendPoint> trendLine(const std::vector<ExpenditureDay> &days, const QDate &firstDay);

protected:
    void load() override;
    void show() override;
    QList<TrendJournalRow> journalRows() const override;

private:
    MetricWeek<ExpenditureDay> m_expenditure;
    std::vector<TrendPoint> m_trend;
};
