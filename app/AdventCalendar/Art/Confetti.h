#pragma once

#include "DesignSystem/Painting/PaintedItem.h"

// Paper that bursts out of the item's middle, so long after the bang.
class Confetti : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal time MEMBER m_time NOTIFY timeChanged) // in seconds; all has fallen after lasts()
public:
    using PaintedItem::PaintedItem;

    Q_INVOKABLE static qreal lasts() { return 2.6; }

Q_SIGNALS:
    void timeChanged();

protected:
    void paint(QPainter &painter) const override;

private:
    qreal m_time = 0;
};
