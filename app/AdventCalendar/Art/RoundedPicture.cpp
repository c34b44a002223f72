/*
 * Paints the picture into an image of its own, then fills the rounded windows with that image.
 * Without places, the whole item is the only window.
 */
#include "RoundedPicture.h"

#include <QPainter>
#include <QPainterPath>

RoundedPicture::RoundedPicture(QQuickItem *parent) : Picture(parent)
{
    setProperty("fills", true);
}

void RoundedPicture::paint(QPainter &painter) const
{
    // At scale 2 an item 100 points wide gets an image of 200 pixels, which the brush shrinks by
    // half again.
    const qreal scale = painter.deviceTransform().m11();
    const QSize pixels = (size() * scale).toSize();
    // Also catches a scale of 0, by which the brush is divided below.
    if (pixels.isEmpty())
        return;
    QImage whole(pixels, QImage::Format_ARGB32_Premultiplied);
    whole.fill(Qt::transparent);
    {
        QPainter inside(&whole);
        inside.setRenderHints(painter.renderHints());
        inside.scale(scale, scale);
        Picture::paint(inside);
    }
    QPainterPath windows;
    for (const QRectF &place : m_places.isEmpty() ? QList<QRectF>{boundingRect()} : m_places)
        windows.addRoundedRect(place, m_radius, m_radius);
    // As a brush it gets smooth edges, which clipping would not give.
    QBrush brush(whole);
    brush.setTransform(QTransform::fromScale(1 / scale, 1 / scale));
    painter.fillPath(windows, brush);
}
