/*
 * Draws one stroke for each piece, along a circle or a soft square. segment() gives the ends in
 * turns, which serve both shapes. A piece reached in part gets the rest colour first and the other
 * over it.
 */
#include "SegmentRing.h"

#include "Outline.h"

#include <QPainter>
#include <algorithm>

std::pair<qreal, qreal> SegmentRing::segment(int index, int count)
{
    // Each piece gives up seven degrees to the gap, and then its first and last tenth.
    constexpr qreal gap = 7.0 / 360;
    // The first of 4 pieces has 90 degrees: 83 remain after the gap, and it runs from 11.8 to
    // 78.2.
    const qreal step = 1.0 / count;
    const qreal start = step * index + gap / 2;
    const qreal length = step - gap;
    return {start + length * 0.1, start + length * 0.9};
}

void SegmentRing::paint(QPainter &painter) const
{
    const qreal side = std::min(width(), height()) - 2 * m_lineWidth;
    QRectF place(0, 0, side, side);
    place.moveCenter(boundingRect().center());
    const Outline square(m_square ? Outline::softSquare(place) : QPainterPath());
    for (int i = 0; i < m_count; ++i) {
        const auto [from, to] = segment(i, m_count);
        // From 52 pieces on, the gap is wider than the step and the ends change places.
        if (to <= from)
            continue;
        const QPolygonF line =
            m_square ? square.part(from, to) : Outline::arc(place.center(), side / 2, from, to);
        const auto draw = [&](const QColor &color, qreal opacity) {
            painter.setOpacity(opacity);
            painter.setPen(QPen(color, m_lineWidth, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
            painter.drawPolyline(line);
        };
        // With 2.3 achieved, pieces 0 and 1 give 1, piece 2 gives 0.3 and later ones 0.
        const qreal reached = std::clamp(m_achieved - i, 0.0, 1.0);
        if (reached < 1)
            draw(m_restColor, 1);
        if (reached > 0)
            draw(m_color, reached);
    }
}
