#pragma once

#include "TrendGraph.h"

#include "Trends/Rules/TrendPagers.h"
#include "Trends/Rules/WeightSeries.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "Views/TrendReloader.h"

#include <QQmlParserStatus>
#include <QTimer>

// The weight over a week, a month, half a year or a year: on its card, and on a page of its own with the
// weigh-ins behind it.
class WeightGraphModel : public PagedTrendGraph<TrendRangePager>, public QQmlParserStatus
{
    Q_OBJECT
    Q_INTERFACES(QQmlParserStatus)
    QML_ELEMENT
    // A page with its journal, else a card
    Q_PROPERTY(bool isDetailed MEMBER m_isDetailed NOTIFY changed)
    // Whether its chart is much higher than that of a card
    Q_PROPERTY(bool isTall READ isTall WRITE setTall NOTIFY changed)
    // Whether somebody looks
    Q_PROPERTY(bool isActive READ isActive WRITE setActive NOTIFY isActiveChanged)
    // The range, of a TrendFrequency; another one may be given to begin with
    Q_PROPERTY(int frequency READ frequency WRITE beginWithFrequency NOTIFY changed)
    Q_PROPERTY(int offset READ offset WRITE beginWithOffset NOTIFY changed)
    Q_PROPERTY(QStringList frequencies READ frequencies CONSTANT)
    Q_PROPERTY(QStringList spokenFrequencies READ spokenFrequencies CONSTANT)
    Q_PROPERTY(QString message READ message NOTIFY changed)
    // The share of the chart that is free for the message
    Q_PROPERTY(double messageWidth READ messageWidth NOTIFY changed)
    Q_PROPERTY(bool justLogged READ justLogged NOTIFY justLoggedChanged)

public:
    explicit WeightGraphModel(QObject *parent = nullptr);

    bool isTall() const { return m_isTall; }
    void setTall(bool isTall);
    bool isActive() const { return m_reloader.isActive(); }
    void setActive(bool isActive);
    int frequency() const { return int(m_pager.range.frequency); }
    void beginWithFrequency(int frequency);
    int offset() const { return m_pager.range.offset; }
    void beginWithOffset(int offset);
    static QStringList frequencies();
    static QStringList spokenFrequencies();
    QString message() const;
    double messageWidth() const;
    bool isEmpty() const override { return !m_series.firstDay; }
    bool justLogged() const { return m_justLogged.isActive(); }

    Q_INVOKABLE void setFrequency(int frequency);
    bool turn(bool forward) override;
    void reload() override;
    void classBegin() override {}
    void componentComplete() override { reload(); }
    // Around the sheet that logs a weigh-in: a new one is brought into view and celebrated for a moment.
    Q_INVOKABLE void beginLogging();
    Q_INVOKABLE void finishLogging();

Q_SIGNALS:
    void justLoggedChanged();
    void isActiveChanged();

protected:
    QDate nearest(const QDate &day) const override;
    std::optional<QDate> dayBeside(const QDate &day, int by) const override;
    void show() override;

private:
    void rebuild(); // the series, with all that shows it
    std::optional<WeightSeries::Point> weighInNear(const QDate &day, int reach) const;
    bool showsDate(const WeightSeries::Point &point) const;

    const LiveTrendsDataSource m_source;
    TrendReloader m_reloader;
    bool m_isDetailed = false;
    bool m_isTall = false;
    std::vector<WeightDay> m_history;
    std::optional<std::vector<WeightDay>> m_historyBeforeLogging;
    QDate m_loggedDay;
    TrendGoals m_goals;
    WeightSeries m_series;
    QTimer m_justLogged;
};
