/*
 * Fills a rounded rectangle with a diagonal gradient that is clear at both ends.
 */
#include "LightBand.h"

#include <QPainter>

void LightBand::paint(QPainter &painter) const
{
    QColor faded = m_color;
    faded.setAlpha(0);
    const qreal whole = (width() + height()) / 2;
    const qreal half = whole * 0.35;
    // For 100 by 100 it runs from -35 to 135, clear of both corners.
    const qreal middle = -half + (whole + 2 * half) * m_at;
    QLinearGradient band(middle - half, middle - half, middle + half, middle + half);
    band.setStops({{0, faded}, {0.5, m_color}, {1, faded}});
    painter.setPen(Qt::NoPen);
    painter.setBrush(band);
    painter.drawRoundedRect(boundingRect(), m_radius, m_radius);
}
