#pragma once

#include <QObject>
#include <QQmlEngine>
#include <QUrl>

// Addresses for Image items that show a picture from the network. It is loaded beside the interface,
// kept on disk, and arrives scaled and with round corners. Only http, https and the application's own cache
// are read. Where there is no picture, the image becomes ready with a single empty point.
class RemotePictures : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static RemotePictures *create(QQmlEngine *engine, QJSEngine *);

    // The whole picture on white. Padding and radius are shares of the width, so that they fit every
    // pixel density; the image needs a sourceSize.
    Q_INVOKABLE static QUrl whole(const QUrl &address, qreal padding, qreal radius);
    // As much of the picture as fills the image.
    Q_INVOKABLE static QUrl filling(const QUrl &address, qreal radius);

private:
    explicit RemotePictures(QObject *parent) : QObject(parent) {}
};
