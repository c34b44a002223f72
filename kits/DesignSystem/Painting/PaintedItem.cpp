/*
 * Paints an item on the processor and hands the picture to a PictureNode. Changes of properties,
 * size or pixel ratio call update(), after which the scene graph runs updatePaintNode(). That
 * settles the size in whole pixels, then takes a shared picture or has draw() make one.
 */
#include "PaintedItem.h"

#include "PictureNode.h"

#include <QCache>
#include <QDataStream>
#include <QMetaMethod>
#include <QPainter>
#include <QQuickWindow>

namespace {

constexpr int mostBytes = 4 << 20; // of pictures that items share

} // namespace

PaintedItem::PaintedItem(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
}

void PaintedItem::componentComplete()
{
    QQuickItem::componentComplete();
    static const QMetaMethod redraw = staticMetaObject.method(staticMetaObject.indexOfSlot("update()"));
    const QMetaObject *type = metaObject();
    // A type made in QML has properties of its own on top, which are not painted.
    while (QLatin1String(type->className()).contains(QLatin1String("_QML")))
        type = type->superClass();
    // Starting behind the properties of this base keeps inherited ones, such as opacity, from
    // causing a repaint.
    for (int i = staticMetaObject.propertyCount(); i < type->propertyCount(); ++i)
        connect(this, type->property(i).notifySignal(), this, redraw);
}

void PaintedItem::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    // A mere move needs no new picture, as the node finds its position itself.
    if (now.size() != before.size())
        update();
}

void PaintedItem::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    if (change == ItemDevicePixelRatioHasChanged)
        update();
}

QImage PaintedItem::draw(const QRect &place, const QTransform &scale) const
{
    // With a clear pixel all around, into which the edge fades when it is turned.
    QImage picture(place.size() + QSize(2, 2), QImage::Format_ARGB32_Premultiplied);
    picture.fill(Qt::transparent);
    QPainter painter(&picture);
    painter.setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
    painter.setClipRect(QRect({1, 1}, place.size()));
    // Scales first, then shifts in pixels, so that the corner of the place lands at (1, 1), inside
    // the clear margin.
    painter.setTransform(scale * QTransform::fromTranslate(1 - place.x(), 1 - place.y()));
    paint(painter);
    return picture;
}

QSGNode *PaintedItem::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    const qreal ratio = window()->effectiveDevicePixelRatio();
    const QSizeF size = this->size() - stretch().value_or(QSizeF(0, 0));
    // A width of 10.3 at a ratio of 1.5 is 15.45 and becomes 15 pixels; the scale is then 15 /
    // 10.3 rather than 1.5.
    const QSize pixels = (size * ratio).toSize(); // whole ones, which the item fills
    const QTransform scale =
        QTransform::fromScale(pixels.width() / size.width(), pixels.height() / size.height());
    // Without pixels the scale may come from a division by zero, so it is not used then.
    const QRect place = pixels.isEmpty() ? QRect() : scale.mapRect(painted()).toAlignedRect();
    if (place.isEmpty()) {
        delete old;
        return nullptr;
    }
    QImage picture;
    if (QByteArray key = look(); key.isEmpty()) {
        picture = draw(place, scale);
    } else {
        static QCache<QByteArray, QImage> pictures(mostBytes);
        QDataStream stream(&key, QIODevice::Append);
        // Both sizes belong to the key, since look() need not tell them and the same size takes
        // other pixels on another screen.
        stream << size << pixels;
        if (const QImage *known = pictures.object(key)) {
            picture = *known;
        } else {
            picture = draw(place, scale);
            // The cache owns this copy and may delete it at once if it is too large; `picture`
            // still shares the pixels.
            pictures.insert(key, new QImage(picture), int(picture.sizeInBytes()));
        }
    }
    auto *node = old ? static_cast<PictureNode *>(old) : new PictureNode(window(), stretch().has_value());
    node->show(picture, place.topLeft(), pixels, this->size());
    return node;
}
