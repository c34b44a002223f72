#pragma once

#include <QImage>
#include <QQuickPaintedItem>
#include <QtQml/qqmlregistration.h>

// A photo as it is in memory, whole and in the middle of its place. Only what lies in the largest circle
// shows.
class PhotoItem : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QImage photo MEMBER m_photo NOTIFY photoChanged)

public:
    explicit PhotoItem(QQuickItem *parent = nullptr);

    void paint(QPainter *painter) override;

Q_SIGNALS:
    void photoChanged();

private:
    QImage m_photo;
};
