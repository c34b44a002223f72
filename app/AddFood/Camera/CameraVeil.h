/*
 * Fills one path made of two shapes, the whole item and the hole, with half-transparent black.
 */
#pragma once

#include "DesignSystem/Painting/PaintedItem.h"

#include <QPainter>
#include <QPainterPath>

// Dims all but a window with round corners.
class CameraVeil : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QRectF hole MEMBER m_hole NOTIFY holeChanged)
    Q_PROPERTY(qreal holeRadius MEMBER m_holeRadius NOTIFY holeRadiusChanged)
public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void holeChanged();
    void holeRadiusChanged();

protected:
    void paint(QPainter &painter) const override
    {
        QPainterPath veil;
        veil.addRect(boundingRect());
        // A path fills by the odd-even rule unless told otherwise: points inside both shapes count
        // twice and stay clear.
        veil.addRoundedRect(m_hole, m_holeRadius, m_holeRadius);
        painter.fillPath(veil, QColor(0, 0, 0, 128));
    }

private:
    QRectF m_hole;
    qreal m_holeRadius = 0;
};
