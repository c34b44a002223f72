#pragma once

#include "ChartLayout.h"

#include "DesignSystem/Painting/Mesh.h"

// Turns the marks of a chart into coloured triangles.
class ChartPainter
{
public:
    ChartPainter(Mesh &mesh, const Chart &chart, const ChartLayout &layout, bool dark)
        : m_mesh(mesh), m_chart(chart), m_layout(layout), m_dark(dark)
    {
    }
    void paint();

private:
    void paint(const ChartBand &band);
    void paint(const ChartBar &bar);
    void paint(const ChartArea &area);
    void paint(const ChartLine &line);
    void paint(const ChartDot &dot);

    void paintStripes(const QRectF &place, qreal radius, const QColor &color);

    Shades shades(const ChartPaint &paint) const;
    QPolygonF mapped(const QPolygonF &values) const;

    Mesh &m_mesh;
    const Chart &m_chart;
    const ChartLayout &m_layout;
    bool m_dark;
};
