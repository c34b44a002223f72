/*
 * Smooths the points, cuts the curve at m_to and adds the fill, the shadow and the line in that
 * order.
 */
#include "SmoothLine.h"

#include "Outline.h"

void SmoothLine::build(Mesh &mesh) const
{
    if (m_points.isEmpty())
        return;
    const QPolygonF points(m_points);
    const Outline outline(Outline::smooth(points, m_curvature));
    // The raw points serve where smoothing yields no outline; m_to has no effect on them.
    const QPolygonF line = outline.isEmpty() ? points : outline.part(0, m_to);
    if (m_fillTop.alpha() > 0 || m_fillFoot.alpha() > 0) {
        Shades fill;
        fill.append(points.boundingRect().top(), m_fillTop);
        fill.append(height(), m_fillFoot);
        mesh.fillBelow(line, height(), fill);
    }
    if (m_shadowColor.alpha() > 0)
        mesh.stroke(line.translated(0, 2), m_lineWidth, m_shadowColor, Mesh::Ends::Round, 4);
    mesh.stroke(line, m_lineWidth, m_color);
}
