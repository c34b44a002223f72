#pragma once

#include "DesignSystem/Charts/Chart.h"

#include <QObject>
#include <QVariant>

// The charts of a short series of values, as BarChartView and LineChartView draw them. A goal that is no
// number is none.
class KitCharts : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    using QObject::QObject;

    // One bar for each value, in a drawing that is so high. While one is selected the others step back.
    Q_INVOKABLE static Chart bars(const QList<double> &values, const QStringList &labels,
                                  const QVariant &goal, qreal height, int selected, const QColor &color,
                                  const QColor &pale);
    // How high a bar of them is, in points.
    Q_INVOKABLE static qreal barHeight(const Chart &bars, int index);
    // A smooth line, on to the goal when there is one.
    Q_INVOKABLE static Chart line(const QList<double> &values, const QStringList &labels,
                                  const QVariant &goal, const QVariant &lowest, int mostLabels,
                                  const QColor &color, const QColor &fill);

    // Of many labels the first, the last and some in even steps; each text once.
    static QStringList axisLabels(const QStringList &labels, int count);
};
