#include "ShadedBox.h"

#include <QLineF>

void ShadedBox::build(Mesh &mesh) const
{
    const QRectF rect = boundingRect();
    const qreal upper = m_upperRadius < 0 ? m_radius : m_upperRadius;
    mesh.roundedRect(rect, {upper, upper, m_radius, m_radius}, Qt::white);
    if (rect.isEmpty())
        return;
    mesh.shade({rect.topLeft(), m_horizontal ? rect.topRight() : rect.bottomLeft()}, m_color, m_endColor);
    if (m_horizontal)
        mesh.setMonotonous(rect.top() + upper, rect.bottom() - m_radius);
}
