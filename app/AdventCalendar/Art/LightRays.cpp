#include "LightRays.h"

#include <QPainter>
#include <QtMath>
#include <algorithm>
#include <cmath>

void LightRays::geometryChange(const QRectF &now, const QRectF &before)
{
    PaintedItem::geometryChange(now, before);
    update(); // another part of it is seen
}

// What the frame around it shows may be a small part of it.
QRectF LightRays::painted() const
{
    const QQuickItem *frame = parentItem();
    return frame && frame->clip() ? mapRectFromItem(frame, frame->boundingRect()) & boundingRect()
                                  : boundingRect();
}

void LightRays::paint(QPainter &painter) const
{
    constexpr int rays = 16;
    const QPointF middle = boundingRect().center();
    const qreal reach = std::min(width(), height()) / 2;
    painter.setRenderHint(QPainter::Antialiasing, false); // soft edges would leave lines between the wedges
    painter.setPen(Qt::NoPen);
    for (int wedge = 0; wedge < 2 * rays; ++wedge) {
        const auto rim = [&](qreal place) {
            const qreal angle = m_turn + M_PI * (wedge + place) / rays;
            return middle + reach * QPointF(std::cos(angle), std::sin(angle));
        };
        // Every second wedge is a ray on the glow that all share.
        QLinearGradient light(middle, (rim(0) + rim(1)) / 2);
        light.setStops({{0, QColor(255, 205, 92, wedge % 2 == 0 ? 235 : 135)}, {1, QColor(255, 184, 0, 0)}});
        painter.setBrush(light);
        painter.drawConvexPolygon(QPolygonF({middle, rim(0), rim(1)}));
    }
}
