#pragma once

#include <QQuickItem>
#include <QVideoFrame>
#include <QVideoSink>

// What a camera sees, for machines without a graphics card: it fills its place, and the rest is cut off.
class CameraPicture : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVideoSink *videoSink READ videoSink CONSTANT)
public:
    explicit CameraPicture(QQuickItem *parent = nullptr);

    QVideoSink *videoSink() { return &m_sink; }

private:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;

    QVideoSink m_sink;
};
