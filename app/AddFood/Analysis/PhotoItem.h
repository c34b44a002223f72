#pragma once

#include "DesignSystem/Painting/DrawnItem.h"

#include <QImage>
#include <QtQml/qqmlregistration.h>

// A photo as it is in memory, whole and in the middle of its place. Only what lies in the largest circle
// shows.
class PhotoItem : public DrawnItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QImage photo MEMBER m_photo NOTIFY photoChanged)

public:
    explicit PhotoItem(QQuickItem *parent = nullptr);

Q_SIGNALS:
    void photoChanged();

private:
    void paint(QPainter *painter) override;
    QImage m_photo;
};
