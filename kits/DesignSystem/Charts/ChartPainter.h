/*
 * Draws one chart with a layout made beforehand. Painter, chart and layout are held by reference
 * and must outlive the object, which suits a temporary that paints at once.
 */
#pragma once

#include "ChartLayout.h"

#include <QBrush>

class QPainter;

// Paints the marks of a chart.
class ChartPainter
{
public:
    ChartPainter(QPainter &painter, const Chart &chart, const ChartLayout &layout, bool dark)
        : m_painter(painter), m_chart(chart), m_layout(layout), m_dark(dark)
    {
    }
    void paint();

private:
    // The public paint visits the variant, so each type in ChartMark needs an overload here, or it
    // does not compile.
    void paint(const ChartBand &band);
    void paint(const ChartBar &bar);
    void paint(const ChartArea &area);
    void paint(const ChartLine &line);
    void paint(const ChartDot &dot);

    QBrush brush(const ChartPaint &paint) const;
    static QBrush stripes(const QColor &color);
    QRectF sharp(const QRectF &place) const;
    QPolygonF mapped(const QPolygonF &values) const;

    QPainter &m_painter;
    const Chart &m_chart;
    const ChartLayout &m_layout;
    bool m_dark;
};
