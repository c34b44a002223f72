#pragma once

#include "TrendWeekViewModel.h"

// The steps of a week, if the user lets us see them.
class StepsDetailViewModel : public TrendWeekViewModel
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool hasAccess READ hasAccess NOTIFY changed)

public:
    explicit StepsDetailViewModel(QObject *parent = nullptr);

    bool hasAccess() const { return m_hasAccess; }
    Q_INVOKABLE static void requestAccess();
    // A table with a day and its steps on each line. Answers what came of it.
    Q_INVOKABLE static QString importFrom(const QUrl &file);

protected:
    void load() override;
    void show() override;
    QList<TrendJournalRow> journalRows() const override;

private:
    bool m_hasAccess = true;
    MetricWeek<StepsDay> m_steps;
};

// The water that was drunk in a week.
class WaterDetailViewModel : public TrendWeekViewModel
{
    Q_OBJECT
    QML_ELEMENT

public:
    explicit WaterDetailViewModel(QObject *parent = nullptr);

protected:
    void load() override;
    void show() override;
    QList<TrendJournalRow> journalRows() const override;

private:
    MetricWeek<WaterDay> m_water;
};
