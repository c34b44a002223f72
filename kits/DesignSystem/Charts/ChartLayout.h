#pragma once

#include "Chart.h"

#include <QRectF>

// A text of a chart at its place.
struct ChartText
{
    Q_GADGET
    QML_VALUE_TYPE(chartText)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(qreal x MEMBER x)
    Q_PROPERTY(qreal y MEMBER y)
    Q_PROPERTY(QColor color MEMBER color)
    Q_PROPERTY(bool isStrong MEMBER isStrong)
    // It stands on the drawing, which is not to shine through.
    Q_PROPERTY(bool isOnMarks MEMBER isOnMarks)
public:
    QString text;
    qreal x = 0;
    qreal y = 0;
    QColor color;
    bool isStrong = false;
    bool isOnMarks = false;

    bool operator==(const ChartText &) const = default;
};

// Where things lie in a chart of a given size.
class ChartLayout
{
public:
    static constexpr int usualTextSize = 11;

    ChartLayout() = default;
    ChartLayout(const Chart &chart, const QSizeF &size, bool dark, int textSize = usualTextSize);

    const QRectF &plot() const { return m_plot; } // where the marks are
    const QList<ChartText> &texts() const { return m_texts; }
    // The values whose lines run through the plot
    const QList<double> &lines() const { return m_lines; }

    qreal x(double value) const { return m_plot.left() + m_x.share(value) * m_plot.width(); }
    qreal y(double value) const { return m_plot.bottom() - m_y.share(value) * m_plot.height(); }
    QPointF at(const QPointF &value) const { return {x(value.x()), y(value.y())}; }
    double valueAt(qreal x) const
    {
        return m_plot.width() > 0 ? m_x.value((x - m_plot.left()) / m_plot.width()) : 0;
    }

private:
    ChartScale m_x;
    ChartScale m_y;
    QRectF m_plot;
    QList<ChartText> m_texts;
    QList<double> m_lines;
};
