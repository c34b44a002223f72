#pragma once

#include "DesignSystem/Painting/PaintedItem.h"

#include <QImage>
#include <QtQml/qqmlregistration.h>

// A photo as it is in memory, whole and in the middle of its place. Only what lies in the largest circle
// shows.
class PhotoItem : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QImage photo MEMBER m_photo NOTIFY photoChanged)

public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void photoChanged();

private:
    void paint(QPainter &painter) const override;
    QImage m_photo;
};
