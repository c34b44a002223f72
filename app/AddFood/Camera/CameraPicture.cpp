/*
 * Draws the sink's latest video frame as a texture in the Qt Quick scene; each new frame asks for
 * a repaint.
 */
#include "CameraPicture.h"

#include <QQuickWindow>
#include <QSGImageNode>

CameraPicture::CameraPicture(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
    connect(&m_sink, &QVideoSink::videoFrameChanged, this, &QQuickItem::update);
}

QSGNode *CameraPicture::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    const QImage picture = m_sink.videoFrame().toImage();
    if (picture.isNull() || width() <= 0 || height() <= 0) {
        delete old;
        return nullptr;
    }
    auto *node = old ? static_cast<QSGImageNode *>(old) : window()->createImageNode();
    // The node deletes the former texture when it gets the next one.
    node->setOwnsTexture(true);
    node->setTexture(window()->createTextureFromImage(picture, QQuickWindow::TextureIsOpaque));
    // For a view of 300 by 600 and a picture of 1920 by 1080, the middle 540 by 1080 is shown.
    QRectF part(QPointF(), size().scaled(picture.size(), Qt::KeepAspectRatio));
    part.moveCenter(QRectF(picture.rect()).center());
    node->setSourceRect(part);
    node->setRect(boundingRect());
    return node;
}
