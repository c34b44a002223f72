#include "PhotoItem.h"

#include <QPainter>

void PhotoItem::paint(QPainter &painter) const
{
    const QRectF place = boundingRect();
    const qreal side = std::min(place.width(), place.height());
    if (side <= 0 || m_photo.isNull())
        return;
    QRectF circle(0, 0, side, side);
    circle.moveCenter(place.center());
    QRectF photo(QPointF(), QSizeF(m_photo.size()).scaled(circle.size(), Qt::KeepAspectRatioByExpanding));
    photo.moveCenter(place.center());

    // Scaled in good quality; as a brush it gets a smooth edge.
    const qreal ratio = painter.deviceTransform().m11();
    QBrush brush(
        m_photo.scaled((photo.size() * ratio).toSize(), Qt::IgnoreAspectRatio, Qt::SmoothTransformation));
    brush.setTransform(QTransform::fromTranslate(photo.x(), photo.y()).scale(1 / ratio, 1 / ratio));
    painter.setPen(Qt::NoPen);
    painter.setBrush(brush);
    painter.drawEllipse(circle);
}
