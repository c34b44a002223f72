#include "LightBand.h"

#include <QLineF>
#include <QPainterPath>

void LightBand::build(Mesh &mesh) const
{
    // Its edge isn't smooth, so it stays within that of the place below.
    const QRectF rect = boundingRect().adjusted(0.5, 0.5, -0.5, -0.5);
    if (rect.isEmpty())
        return;
    QPainterPath place;
    place.addRoundedRect(rect, m_radius, m_radius);
    QPolygonF outline = place.toFillPolygon();
    outline.removeLast();

    QColor faded = m_color;
    faded.setAlpha(0);
    const qreal whole = (width() + height()) / 2;
    const qreal half = whole * 0.35;
    const qreal middle = -half + (whole + 2 * half) * m_at;
    const auto point = [](qreal distance) { return QPointF(distance, distance); };
    mesh.fillAcross(outline, {point(middle - half), point(middle)}, faded, m_color);
    mesh.fillAcross(outline, {point(middle), point(middle + half)}, m_color, faded);
}
