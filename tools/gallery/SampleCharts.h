#pragma once

#include "Trends/Charts/ChartPieces.h"

#include <QObject>

// The charts of a made-up week for the gallery: SampleCharts.chart("water", false)
class SampleCharts : public QObject
{
    Q_OBJECT
public:
    using QObject::QObject;

    Q_INVOKABLE static Chart chart(const QString &metric, bool onCard, bool isEmpty = false);
};
