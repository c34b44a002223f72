/*
 * Fits a line, circle or soft square into the item, fills the closed ones and then draws the
 * wanted part of the outline, whole or in dashes.
 */
#include "PathStroke.h"

#include "Outline.h"

#include <QPainter>
#include <algorithm>

QPainterPath PathStroke::path() const
{
    const qreal inset = m_lineWidth / 2;
    // Half of the line lies outside its path. An item of 40 by 30 with a line of 4 gets a side of
    // 26 at (7, 2), so the line just touches the upper edge.
    const qreal side = std::min(width(), height()) - m_lineWidth;
    const QRectF square((width() - side) / 2, (height() - side) / 2, side, side);
    switch (m_shape) {
    case Circle: {
        QPainterPath circle;
        circle.addPolygon(Outline::arc(square.center(), side / 2, 0, 1));
        return circle;
    }
    case SoftSquare:
        return Outline::softSquare(square);
    case Line:
        break;
    }
    QPainterPath line({inset, height() / 2});
    line.lineTo(width() - inset, height() / 2);
    return line;
}

void PathStroke::paint(QPainter &painter) const
{
    const Outline outline(path());
    if (outline.isEmpty())
        return;
    if (m_shape != Line) {
        painter.setPen(Qt::NoPen);
        painter.setBrush(m_fillColor);
        // The fill covers the whole shape, whatever part of the outline is drawn.
        painter.drawPolygon(outline.points());
    }
    if (m_lineWidth <= 0)
        return;
    painter.setPen(
        QPen(m_color, m_lineWidth, Qt::SolidLine, m_flatEnds ? Qt::FlatCap : Qt::RoundCap, Qt::RoundJoin));
    if (m_space <= 0) {
        // An empty part would otherwise still go to the painter as two equal points.
        if (m_to > m_from)
            painter.drawPolyline(outline.part(m_from, m_to));
        return;
    }
    for (const QPolygonF &dash : outline.dashes(m_dash, m_space, m_from, m_to))
        painter.drawPolyline(dash);
}
