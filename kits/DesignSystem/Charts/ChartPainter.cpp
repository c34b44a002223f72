#include "ChartPainter.h"

#include "DesignSystem/Painting/Outline.h"

#include <QPainterPath>
#include <QtMath>
#include <algorithm>

void ChartPainter::paint()
{
    if (m_layout.plot().isEmpty())
        return;
    const ChartColor grid("Gray/30");
    for (const double value : m_layout.lines())
        paint(ChartLine{{{m_chart.x.lower, value}, {m_chart.x.upper, value}}, 1, grid});
    for (const ChartMark &mark : m_chart.marks)
        std::visit([this](const auto &one) { paint(one); }, mark);
}

Shades ChartPainter::shades(const ChartPaint &paint) const
{
    Shades shades;
    for (auto stop = paint.stops.rbegin(); stop != paint.stops.rend(); ++stop)
        shades.append(m_layout.y(stop->first), stop->second.color(m_dark));
    return shades;
}

QPolygonF ChartPainter::mapped(const QPolygonF &values) const
{
    QPolygonF points;
    points.reserve(values.size());
    for (const QPointF &value : values)
        points.append(m_layout.at(value));
    return points;
}

void ChartPainter::paint(const ChartBand &band)
{
    const QRectF &plot = m_layout.plot();
    const qreal top = band.y ? m_layout.y(band.y->upper) : plot.top();
    const qreal foot = band.y ? m_layout.y(band.y->lower) : plot.bottom();
    const qreal left = m_layout.x(band.x.lower);
    m_mesh.column(QRectF(left, top, m_layout.x(band.x.upper) - left, foot - top), 0, shades(band.paint));
}

void ChartPainter::paint(const ChartBar &bar)
{
    const qreal top = m_layout.y(bar.to);
    const QRectF place(m_layout.x(bar.x) + bar.shift - bar.width / 2, top, bar.width,
                       m_layout.y(bar.from) - top);
    const qreal radius = bar.radius < 0 ? bar.width / 2 : bar.radius;
    if (bar.isDashed) {
        QPainterPath path;
        path.addRoundedRect(place.adjusted(0.75, 0.75, -0.75, -0.75), radius, radius);
        for (const QPolygonF &dash : Outline(path).dashes(4, 4))
            m_mesh.stroke(dash, 1.5, shades(bar.paint), Mesh::Ends::Flat);
        return;
    }
    m_mesh.column(place, radius, shades(bar.paint), bar.hasRoundFoot ? radius : 0);
    if (bar.stripes)
        paintStripes(place, radius, bar.stripes->color(m_dark));
}

// Rising to the right, with soft edges.
void ChartPainter::paintStripes(const QRectF &place, qreal radius, const QColor &color)
{
    constexpr qreal width = 3;
    constexpr qreal distance = 5;
    constexpr qreal soft = 0.7;
    QPainterPath path;
    path.addRoundedRect(place, radius, radius);
    QPolygonF outline = path.toFillPolygon();
    outline.removeLast();
    const QPointF across(M_SQRT1_2, M_SQRT1_2);
    const QColor faded(color.red(), color.green(), color.blue(), 0);
    const qreal length = (place.width() + place.height()) * M_SQRT1_2;
    for (qreal at = 0; at < length; at += distance) {
        const auto point = [&](qreal way) { return place.topLeft() + across * (at + way); };
        m_mesh.fillAcross(outline, {point(0), point(soft)}, faded, color);
        m_mesh.fillAcross(outline, {point(soft), point(width - soft)}, color, color);
        m_mesh.fillAcross(outline, {point(width - soft), point(width)}, color, faded);
    }
}

void ChartPainter::paint(const ChartArea &area)
{
    m_mesh.fillBelow(mapped(area.line), m_layout.plot().bottom(), shades(area.paint));
}

void ChartPainter::paint(const ChartLine &line)
{
    const Mesh::Ends ends = line.hasRoundEnds ? Mesh::Ends::Round : Mesh::Ends::Flat;
    const QPolygonF points = mapped(line.line);
    if (line.space <= 0) {
        m_mesh.stroke(points, line.width, shades(line.paint), ends);
        return;
    }
    const Outline outline(points);
    for (const QPolygonF &dash : outline.dashes(line.dash, line.space))
        m_mesh.stroke(dash, line.width, shades(line.paint), ends);
}

void ChartPainter::paint(const ChartDot &dot)
{
    const qreal size = dot.diameter + dot.rimWidth;
    const QRectF place(m_layout.at(dot.at) - QPointF(size, size) / 2, QSizeF(size, size));
    m_mesh.roundedRect(place, {size / 2, size / 2, size / 2, size / 2}, dot.color.color(m_dark), dot.rimWidth,
                       dot.rimColor.color(m_dark));
}
