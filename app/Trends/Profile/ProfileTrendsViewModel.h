#pragma once

#include "Trends/Rules/MetricWeek.h"
#include "Trends/Rules/TrendStatus.h"

#include "DesignSystem/Charts/Chart.h"
#include "Managers/Trends/LiveTrendsDataSource.h"
#include "Views/Rows.h"
#include "Views/TrendReloader.h"

// A metric's last seven days at a glance.
struct TrendCardRow
{
    Q_GADGET
    QML_VALUE_TYPE(trendCardRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString symbol MEMBER symbol)
    Q_PROPERTY(QString number MEMBER number)
    Q_PROPERTY(QString unit MEMBER unit)
    Q_PROPERTY(TrendStatus status MEMBER status)
    Q_PROPERTY(QString emptyText MEMBER emptyText)
    Q_PROPERTY(Chart chart MEMBER chart)
public:
    int id = 0;   // of its metric
    QString name; // of the metric's case
    QString title;
    QString symbol;
    QString number; // none where nothing was recorded
    QString unit;
    TrendStatus status;
    QString emptyText; // in the place of a status
    Chart chart;

    bool operator==(const TrendCardRow &) const = default;
};

// The cards of the profile. Each shows an average over the days on which something was recorded.
class ProfileTrendsViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString weekLabel READ weekLabel NOTIFY changed)
    Q_PROPERTY(RowsModel *cards READ cards CONSTANT)
    // Whether somebody looks
    Q_PROPERTY(bool isActive READ isActive WRITE setActive NOTIFY isActiveChanged)

public:
    explicit ProfileTrendsViewModel(QObject *parent = nullptr);

    QString weekLabel() const { return m_week.shortLabel(); }
    RowsModel *cards() { return &m_cards; }
    bool isActive() const { return m_reloader.isActive(); }
    void setActive(bool isActive);
    void reload();

Q_SIGNALS:
    void changed();
    void isActiveChanged();

private:
    const LiveTrendsDataSource m_source;
    TrendReloader m_reloader;
    TrendWeek m_week;
    Rows<TrendCardRow> m_cards{"card"};
};
