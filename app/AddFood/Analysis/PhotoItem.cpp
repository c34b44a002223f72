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
    // The square that shows: what lies beside it in a long picture could fill the memory once it is enlarged.
    const int narrow = std::min(m_photo.width(), m_photo.height());
    QRect shown(0, 0, narrow, narrow);
    shown.moveCenter(m_photo.rect().center());

    // Scaled in good quality; as a brush it gets a smooth edge.
    const qreal ratio = painter.deviceTransform().m11();
    QBrush brush(m_photo.copy(shown).scaled((circle.size() * ratio).toSize(), Qt::IgnoreAspectRatio,
                                            Qt::SmoothTransformation));
    brush.setTransform(QTransform::fromTranslate(circle.x(), circle.y()).scale(1 / ratio, 1 / ratio));
    painter.setPen(Qt::NoPen);
    painter.setBrush(brush);
    painter.drawEllipse(circle);
}
