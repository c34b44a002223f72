/*
 * Strokes the whole track, then the coloured arc over it, half a line width inside the shorter
 * side.
 */
#include "Ring.h"

#include "Outline.h"

#include <QPainter>
#include <algorithm>

void Ring::paint(QPainter &painter) const
{
    const qreal radius = (std::min(width(), height()) - m_lineWidth) / 2;
    const auto draw = [&](qreal from, qreal to, const QColor &color) {
        painter.setPen(QPen(color, m_lineWidth, Qt::SolidLine, m_flatEnds ? Qt::FlatCap : Qt::RoundCap));
        painter.drawPolyline(Outline::arc(boundingRect().center(), radius, from, to));
    };
    draw(0, 1, m_trackColor);
    // One turn at most: 0.25 to 1.5 is drawn up to 1.25.
    if (m_to > m_from)
        draw(m_from, std::min(m_to, m_from + 1), m_color);
}
