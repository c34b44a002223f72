#include "PathStroke.h"

#include "Outline.h"

#include <algorithm>

QPainterPath PathStroke::path() const
{
    const qreal inset = m_lineWidth / 2;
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

void PathStroke::build(Mesh &mesh) const
{
    const Outline outline(path());
    if (outline.isEmpty())
        return;
    if (m_fillColor.alpha() > 0 && m_shape != Line)
        mesh.fill(outline.points(), m_fillColor);

    const Mesh::Ends ends = m_flatEnds ? Mesh::Ends::Flat : Mesh::Ends::Round;
    if (m_space <= 0) {
        if (m_to > m_from)
            mesh.stroke(outline.part(m_from, m_to), m_lineWidth, m_color, ends);
        return;
    }
    for (const QPolygonF &dash : outline.dashes(m_dash, m_space, m_from, m_to))
        mesh.stroke(dash, m_lineWidth, m_color, ends);
}
