#pragma once

#include "Trends/Rules/TrendMetric.h"

#include "DesignSystem/Charts/Chart.h"
#include "Views/Rows.h"

#include <QColor>
#include <QDate>
#include <QUrl>

// One entry of what lies behind the figures of a chart.
struct TrendJournalRow
{
    Q_GADGET
    QML_VALUE_TYPE(trendJournalRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString heading MEMBER heading)
    Q_PROPERTY(QString overline MEMBER overline)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QString figure MEMBER figure)
    Q_PROPERTY(QString symbol MEMBER symbol)
    Q_PROPERTY(double foodId MEMBER foodId)
    Q_PROPERTY(QDate weighedOn MEMBER weighedOn)
    Q_PROPERTY(bool canBeOpened READ canBeOpened)
    Q_PROPERTY(QUrl imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QColor categoryColor MEMBER categoryColor)

public:
    QString id;
    QString heading; // the day, above its first entry
    QString overline;
    QString title;
    QString subtitle;
    QString figure;
    QString symbol; // in the colour of its metric; a food has a picture instead
    TrendMetric metric{};
    double foodId = 0; // of the diary
    QDate weighedOn;
    QUrl imageUrl;
    QString emoji;
    QColor categoryColor;

    TrendJournalRow() = default;
    TrendJournalRow(const QString &rowId, TrendMetric ofMetric, const QString &rowSymbol)
        : id(rowId), symbol(rowSymbol), metric(ofMetric)
    {
    }

    Q_INVOKABLE QColor color(bool dark) const { return ChartColor(inkName(metric)).color(dark); }
    bool canBeOpened() const { return foodId > 0 || weighedOn.isValid(); }

    bool operator==(const TrendJournalRow &) const = default;
};

using TrendJournal = Rows<TrendJournalRow>;
