#pragma once

#include "PaintedItem.h"

// A ring cut into one piece a goal; the reached ones, from the top clockwise, stand out.
class SegmentRing : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int count MEMBER m_count NOTIFY changed)
    // A number between two whole ones shows the next piece on its way.
    Q_PROPERTY(qreal achieved MEMBER m_achieved NOTIFY changed)
    Q_PROPERTY(qreal lineWidth MEMBER m_lineWidth NOTIFY changed)
    // Follows the soft square in place of the circle.
    Q_PROPERTY(bool square MEMBER m_square NOTIFY changed)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY changed)
    Q_PROPERTY(QColor restColor MEMBER m_restColor NOTIFY changed)
public:
    using PaintedItem::PaintedItem;

    // Where a piece begins and ends, in turns from the top.
    static std::pair<qreal, qreal> segment(int index, int count);

protected:
    void build(Mesh &mesh) const override;

private:
    int m_count = 0;
    qreal m_achieved = 0;
    qreal m_lineWidth = 2;
    bool m_square = false;
    QColor m_color = Qt::black;
    QColor m_restColor = Qt::gray;
};
