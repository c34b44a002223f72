#pragma once

#include "DesignSystem/Painting/PaintedItem.h"

// Rays of warm light around the item's middle, fading towards its edge.
class LightRays : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal turn MEMBER m_turn NOTIFY turnChanged) // in radians
public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void turnChanged();

protected:
    void paint(QPainter &painter) const override;
    QRectF painted() const override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    qreal m_turn = 0;
};
