#pragma once

#include "PaintedItem.h"

// A part of a circle over its faint track. Positions are turns from the top, clockwise.
class Ring : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal from MEMBER m_from NOTIFY fromChanged)
    // Nothing is drawn until this lies beyond "from".
    Q_PROPERTY(qreal to MEMBER m_to NOTIFY toChanged)
    Q_PROPERTY(qreal lineWidth MEMBER m_lineWidth NOTIFY lineWidthChanged)
    Q_PROPERTY(bool flatEnds MEMBER m_flatEnds NOTIFY flatEndsChanged)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
    Q_PROPERTY(QColor trackColor MEMBER m_trackColor NOTIFY trackColorChanged)
public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void fromChanged();
    void toChanged();
    void lineWidthChanged();
    void flatEndsChanged();
    void colorChanged();
    void trackColorChanged();

protected:
    void paint(QPainter &painter) const override;

private:
    qreal m_from = 0;
    qreal m_to = 0;
    qreal m_lineWidth = 3;
    bool m_flatEnds = false;
    QColor m_color = Qt::black;
    QColor m_trackColor = Qt::transparent;
};
