#include "SegmentRing.h"

#include "Outline.h"

#include <algorithm>

std::pair<qreal, qreal> SegmentRing::segment(int index, int count)
{
    // Each piece gives up seven degrees to the gap, and then its first and last tenth.
    constexpr qreal gap = 7.0 / 360;
    const qreal step = 1.0 / count;
    const qreal start = step * index + gap / 2;
    const qreal length = step - gap;
    return {start + length * 0.1, start + length * 0.9};
}

void SegmentRing::build(Mesh &mesh) const
{
    const qreal side = std::min(width(), height());
    const QPointF center = boundingRect().center();
    const qreal inset = m_lineWidth;
    const Outline square(
        m_square ? Outline::softSquare({center.x() - side / 2 + inset, center.y() - side / 2 + inset,
                                        side - 2 * inset, side - 2 * inset})
                 : QPainterPath());
    for (int i = 0; i < m_count; ++i) {
        const auto [from, to] = segment(i, m_count);
        if (to <= from)
            continue;
        const QPolygonF line =
            m_square ? square.part(from, to) : Outline::arc(center, side / 2 - inset, from, to);
        mesh.stroke(line, m_lineWidth, Mesh::between(m_restColor, m_color, m_achieved - i));
    }
}
