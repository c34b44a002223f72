#pragma once

#include "TrendGraph.h"

#include "Trends/Rules/TrendPagers.h"
#include "Trends/Rules/WeightSeries.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "Views/TrendReloader.h"

#include <QTimer>

// The weight over a week, a month, half a year or a year: on its card, and on a page of its own with the
// weigh-ins behind it.
class WeightGraphModel : public PagedTrendGraph<TrendRangePager>
{
    Q_OBJECT
    QML_ELEMENT
    // A page with its journal, else a card
    Q_PROPERTY(bool isDetailed READ isDetailed WRITE setDetailed NOTIFY changed)
    // Whether somebody looks
    Q_PROPERTY(bool isActive READ isActive WRITE setActive NOTIFY isActiveChanged)
    Q_PROPERTY(int frequency READ frequency NOTIFY changed) // of a TrendFrequency
    Q_PROPERTY(int offset READ offset NOTIFY changed)
    Q_PROPERTY(QStringList frequencies READ frequencies CONSTANT)
    Q_PROPERTY(QStringList spokenFrequencies READ spokenFrequencies CONSTANT)
    Q_PROPERTY(QString message READ message NOTIFY changed)
    // The share of the chart that is free for the message
    Q_PROPERTY(double messageWidth READ messageWidth NOTIFY changed)
    // Nothing was ever weighed
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY changed)
    Q_PROPERTY(bool justLogged READ justLogged NOTIFY justLoggedChanged)

public:
    explicit WeightGraphModel(QObject *parent = nullptr);

    bool isDetailed() const { return m_style == TrendChartStyle::detailed; }
    void setDetailed(bool isDetailed);
    bool isActive() const { return m_reloader.isActive(); }
    void setActive(bool isActive);
    int frequency() const { return int(m_pager.range.frequency); }
    int offset() const { return m_pager.range.offset; }
    static QStringList frequencies();
    static QStringList spokenFrequencies();
    QString message() const;
    double messageWidth() const;
    bool isEmpty() const { return !m_series.firstDay; }
    bool justLogged() const { return m_justLogged.isActive(); }

    Q_INVOKABLE void setFrequency(int frequency);
    // The range that another graph shows.
    Q_INVOKABLE void showRange(int frequency, int offset);
    bool turn(bool forward) override;
    void reload();
    // Around the sheet that logs a weigh-in: a new one is brought into view and celebrated for a moment.
    Q_INVOKABLE void beginLogging() { m_historyBeforeLogging = m_history; }
    Q_INVOKABLE void finishLogging();

Q_SIGNALS:
    void justLoggedChanged();
    void isActiveChanged();

protected:
    QDate nearest(const QDate &day) const override;
    void show() override;

private:
    void rebuild(); // the series, with all that shows it
    std::optional<WeightSeries::Point> weighInNear(const QDate &day, int reach) const;
    bool showsDate(const WeightSeries::Point &point) const;

    const LiveTrendsDataSource m_source;
    TrendReloader m_reloader;
    TrendChartStyle m_style = TrendChartStyle::compact;
    std::vector<WeightDay> m_history;
    std::optional<std::vector<WeightDay>> m_historyBeforeLogging;
    TrendGoals m_goals;
    WeightSeries m_series;
    QTimer m_justLogged;
};
