/*
 * Lets a subclass paint into an image of the item's size in device pixels and shows that as a
 * textured rectangle. updatePaintNode() paints the picture anew each time it runs, so a change of
 * pixel density asks for an update too.
 */
#include "DrawnItem.h"

#include <QPainter>
#include <QQuickWindow>
#include <QSGImageNode>
#include <cmath>

DrawnItem::DrawnItem(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
}

void DrawnItem::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    if (change == ItemDevicePixelRatioHasChanged)
        update();
}

QSGNode *DrawnItem::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    const qreal ratio = window()->effectiveDevicePixelRatio();
    const QSize pixels(int(std::ceil(width() * ratio)), int(std::ceil(height() * ratio)));
    if (pixels.isEmpty()) {
        delete old;
        return nullptr;
    }
    // With a clear pixel all around, into which the edge fades.
    QImage picture(pixels + QSize(2, 2), QImage::Format_ARGB32_Premultiplied);
    picture.fill(Qt::transparent);
    picture.setDevicePixelRatio(ratio);
    QPainter painter(&picture);
    painter.translate(1 / ratio, 1 / ratio);
    painter.setClipRect(QRectF(0, 0, pixels.width() / ratio, pixels.height() / ratio));
    paint(&painter);
    painter.end();

    auto *node = old ? static_cast<QSGImageNode *>(old) : window()->createImageNode();
    // The node deletes the texture it had when it gets the next one.
    node->setOwnsTexture(true);
    node->setTexture(window()->createTextureFromImage(picture));
    node->setFiltering(QSGTexture::Linear);
    // Starts a pixel outside the item, where the clear rim lies, so the drawing itself stays in
    // place.
    node->setRect(-1 / ratio, -1 / ratio, picture.width() / ratio, picture.height() / ratio);
    return node;
}
