/*
 * Draws the grid lines and then the marks in their order, with one overload for each kind of mark.
 * Values become points on screen through the layout, where y grows downwards, so a higher value
 * has a smaller y. Pen and brush stay set on the painter from one mark to the next, so a method
 * that draws with them sets them first.
 */
#include "ChartPainter.h"

#include "DesignSystem/Painting/Outline.h"

#include <QPainter>
#include <algorithm>
#include <cmath>

void ChartPainter::paint()
{
    // Without width or height there is nothing to see, and heights would fall together in the
    // gradients.
    if (m_layout.plot().isEmpty())
        return;
    const ChartColor grid("Gray/30");
    // The grid goes first, so that the marks lie over it.
    for (const double value : m_layout.lines())
        paint(ChartLine{{{m_chart.x.lower, value}, {m_chart.x.upper, value}}, 1, grid});
    for (const ChartMark &mark : m_chart.marks)
        std::visit([this](const auto &one) { paint(one); }, mark);
}

QBrush ChartPainter::brush(const ChartPaint &paint) const
{
    // A single colour fills everything, whatever height it was given.
    if (paint.stops.size() == 1)
        return paint.stops.constFirst().second.color(m_dark);
    const qreal foot = m_layout.y(paint.stops.constFirst().first);
    const qreal top = m_layout.y(paint.stops.constLast().first);
    QLinearGradient gradient(0, foot, 0, top);
    qreal before = -1;
    for (const auto &[value, color] : paint.stops) {
        // Both differences are negative on screen, so the share runs from 0 at the lowest stop to
        // 1 at the highest. Stops at 0, 50, 50 and 100 land at 0, 0.5, 0.500001 and 1. They must
        // come from the lowest up.
        const qreal share = (m_layout.y(value) - foot) / (top - foot);
        // Two at the same height meet sharply, but a gradient keeps only one of them there.
        before = std::clamp(share > before ? share : before + 1e-6, 0.0, 1.0);
        gradient.setColorAt(before, color.color(m_dark));
    }
    return gradient;
}

QPolygonF ChartPainter::mapped(const QPolygonF &values) const
{
    QPolygonF points;
    points.reserve(values.size());
    for (const QPointF &value : values)
        points.append(m_layout.at(value));
    return points;
}

// Its edges keep to whole pixels.
QRectF ChartPainter::sharp(const QRectF &place) const
{
    // Rounding has to happen in device pixels: at a scale of 2, a left edge of 10.3 is 20.6 there,
    // becomes 21 and returns as 10.5.
    const QTransform toPixels = m_painter.deviceTransform();
    return toPixels.inverted().mapRect(QRectF(toPixels.mapRect(place).toRect()));
}

void ChartPainter::paint(const ChartBand &band)
{
    const QRectF &plot = m_layout.plot();
    const qreal top = band.y ? m_layout.y(band.y->upper) : plot.top();
    const qreal foot = band.y ? m_layout.y(band.y->lower) : plot.bottom();
    const qreal left = m_layout.x(band.x.lower);
    m_painter.fillRect(sharp({left, top, m_layout.x(band.x.upper) - left, foot - top}), brush(band.paint));
}

void ChartPainter::paint(const ChartBar &bar)
{
    // The top comes from bar.to and the foot from bar.from, while width and shift are points
    // already and bypass the scale.
    const qreal top = m_layout.y(bar.to);
    const QRectF place(m_layout.x(bar.x) + bar.shift - bar.width / 2, top, bar.width,
                       m_layout.y(bar.from) - top);
    const qreal radius = bar.radius < 0 ? bar.width / 2 : bar.radius;
    if (bar.isDashed) {
        QPen pen(brush(bar.paint), 1.5, Qt::CustomDashLine, Qt::FlatCap);
        // A pen counts its dashes in pen widths; the division makes them 4 points long.
        pen.setDashPattern({4 / 1.5, 4 / 1.5});
        m_painter.strokePath(Outline::box(place, {radius, radius, radius, radius}, -0.75), pen);
        return;
    }
    // The feet are square unless asked for, so that the bar stands flat on its base.
    const qreal foot = bar.hasRoundFoot ? radius : 0;
    const QPainterPath outline = Outline::box(sharp(place), {radius, radius, foot, foot});
    m_painter.fillPath(outline, brush(bar.paint));
    if (bar.stripes)
        m_painter.fillPath(outline, stripes(bar.stripes->color(m_dark)));
}

// Rising to the right, with soft edges.
QBrush ChartPainter::stripes(const QColor &color)
{
    constexpr qreal distance = 5;
    // The gradient runs down to the right, so its stripes, at right angles to it, rise to the
    // right.
    QLinearGradient stripes({0, 0}, QPointF(M_SQRT1_2, M_SQRT1_2) * distance);
    const QColor none(color.red(), color.green(), color.blue(), 0);
    // Of every 5 points, 0.7 to 2.3 have the full colour and 3 to 5 have none; the rest blends.
    stripes.setStops({{0, none}, {0.14, color}, {0.46, color}, {0.6, none}});
    stripes.setSpread(QGradient::RepeatSpread);
    return stripes;
}

void ChartPainter::paint(const ChartArea &area)
{
    // One point encloses nothing, and the corners below need a first and a last.
    if (area.line.size() < 2)
        return;
    const qreal foot = m_layout.plot().bottom();
    QPolygonF outline = mapped(area.line);
    // Two corners at the foot close the shape, below the last point and then below the first.
    outline << QPointF(outline.constLast().x(), foot) << QPointF(outline.constFirst().x(), foot);
    m_painter.setPen(Qt::NoPen);
    m_painter.setBrush(brush(area.paint));
    m_painter.drawPolygon(outline);
}

void ChartPainter::paint(const ChartLine &line)
{
    QPen pen(brush(line.paint), line.width, Qt::SolidLine, line.hasRoundEnds ? Qt::RoundCap : Qt::FlatCap,
             Qt::RoundJoin);
    if (line.space > 0)
        pen.setDashPattern({line.dash / line.width, line.space / line.width});
    m_painter.setPen(pen);
    m_painter.drawPolyline(mapped(line.line));
}

void ChartPainter::paint(const ChartDot &dot)
{
    const QPointF middle = m_layout.at(dot.at);
    if (dot.pointsTo != 0) {
        // Off the line at which the scale ends, with round corners
        const QPointF foot = middle - QPointF(0, dot.pointsTo * 5);
        // The pen, 2 wide, adds the missing point on each side.
        const qreal half = dot.diameter / 2 - 1;
        m_painter.setPen(QPen(dot.color.color(m_dark), 2, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
        m_painter.setBrush(dot.color.color(m_dark));
        m_painter.drawPolygon(QPolygonF{foot - QPointF(half, 0), foot + QPointF(half, 0),
                                        foot - QPointF(0, dot.pointsTo * half)});
        return;
    }
    const auto disc = [&](qreal diameter, const ChartColor &color) {
        m_painter.setPen(Qt::NoPen);
        m_painter.setBrush(color.color(m_dark));
        m_painter.drawEllipse(middle, diameter / 2, diameter / 2);
    };
    // The rim is a larger disc beneath: diameter 10 and rim 2 give discs of 12 and 8, which leaves
    // a ring 2 wide.
    if (dot.rimWidth > 0)
        disc(dot.diameter + dot.rimWidth, dot.rimColor);
    disc(dot.diameter - dot.rimWidth, dot.color);
}
