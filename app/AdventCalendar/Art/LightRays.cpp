#include "LightRays.h"

#include <QLineF>
#include <QtMath>
#include <algorithm>
#include <cmath>

void LightRays::geometryChange(const QRectF &now, const QRectF &before)
{
    PaintedItem::geometryChange(now, before);
    update(); // another part of it is seen
}

void LightRays::build(Mesh &mesh) const
{
    constexpr int rays = 16;
    const QPointF middle = boundingRect().center();
    const qreal reach = std::min(width(), height()) / 2;
    if (reach <= 0)
        return;
    if (const QQuickItem *frame = parentItem(); frame && frame->clip())
        mesh.setSeen(mapRectFromItem(frame, frame->boundingRect())); // which may be a small part of it
    for (int wedge = 0; wedge < 2 * rays; ++wedge) {
        const auto rim = [&](qreal place) {
            const qreal angle = m_turn + M_PI * (wedge + place) / rays;
            return middle + reach * QPointF(std::cos(angle), std::sin(angle));
        };
        // Every second wedge is a ray on the glow that all share.
        const QColor light(255, 205, 92, wedge % 2 == 0 ? 235 : 135);
        mesh.fillAcross({middle, rim(0), rim(1)}, {middle, (rim(0) + rim(1)) / 2}, light,
                        QColor(255, 184, 0, 0));
    }
}
