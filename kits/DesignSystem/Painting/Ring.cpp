#include "Ring.h"

#include "Outline.h"

#include <algorithm>

void Ring::build(Mesh &mesh) const
{
    const QPointF center = boundingRect().center();
    const qreal radius = (std::min(width(), height()) - m_lineWidth) / 2;
    if (m_trackColor.alpha() > 0)
        mesh.stroke(Outline::arc(center, radius, 0, 1), m_lineWidth, m_trackColor);
    if (m_to > m_from)
        mesh.stroke(Outline::arc(center, radius, m_from, std::min(m_to, m_from + 1)), m_lineWidth, m_color,
                    m_flatEnds ? Mesh::Ends::Flat : Mesh::Ends::Round);
}
