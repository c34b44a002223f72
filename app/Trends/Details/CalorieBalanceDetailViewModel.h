#pragma once

#include "TrendWeekViewModel.h"

#include "Trends/Rules/BalanceTrend.h"

#include <QElapsedTimer>

// The average balance over some days, as a row of a table.
struct BalanceTrendRow
{
    Q_GADGET
    QML_VALUE_TYPE(balanceTrendRow)
    Q_PROPERTY(QString period MEMBER period)
    Q_PROPERTY(QString value MEMBER value)
    Q_PROPERTY(TrendStatus verdict MEMBER verdict)
public:
    QString period;
    QString value; // none when too little was logged
    TrendStatus verdict;

    bool operator==(const BalanceTrendRow &) const = default;
};

// What was eaten less what was spent: a week of it, how it went over the last months, and what it means. It
// reports what is looked at, and for how long.
class CalorieBalanceDetailViewModel : public TrendWeekViewModel
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<BalanceTrendRow> trends READ trends NOTIFY changed)
    Q_PROPERTY(QString explanation READ explanation NOTIFY changed)

public:
    explicit CalorieBalanceDetailViewModel(QObject *parent = nullptr);
    ~CalorieBalanceDetailViewModel() override;

    const QList<BalanceTrendRow> &trends() const { return m_trends; }
    // What the balance means for the user's plan.
    QString explanation() const;

    bool turn(bool forward) override;
    // How much of the page has been seen: 1 is all of it.
    Q_INVOKABLE void noteScroll(double progress);
    Q_INVOKABLE void noteExplanationSeen();

protected:
    void load() override;
    void show() override;

private:
    QString goalType() const; // in events
    int weeksBack() const;

    MetricWeek<BalanceDay> m_balance;
    QList<BalanceTrendRow> m_trends;
    bool m_hasTrackedExplainer = false;
    std::optional<double> m_scrolledTo;
    QElapsedTimer m_open;
};
