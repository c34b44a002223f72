/*
 * Fills one rounded box with a gradient over its full height or width; a negative upper radius
 * takes the common one.
 */
#include "ShadedBox.h"

#include "Outline.h"

#include <QPainter>

void ShadedBox::paint(QPainter &painter) const
{
    const qreal upper = m_upperRadius < 0 ? m_radius : m_upperRadius;
    QLinearGradient shade(0, 0, m_horizontal ? width() : 0, m_horizontal ? 0 : height());
    shade.setStops({{0, m_color}, {1, m_endColor}});
    painter.fillPath(Outline::box(boundingRect(), {upper, upper, m_radius, m_radius}), shade);
}
