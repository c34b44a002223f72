#pragma once

#include "PaintedItem.h"

// A ring cut into one piece a goal; the reached ones, from the top clockwise, stand out.
class SegmentRing : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int count MEMBER m_count NOTIFY countChanged)
    // A number between two whole ones shows the next piece on its way.
    Q_PROPERTY(qreal achieved MEMBER m_achieved NOTIFY achievedChanged)
    Q_PROPERTY(qreal lineWidth MEMBER m_lineWidth NOTIFY lineWidthChanged)
    // Follows the soft square in place of the circle.
    Q_PROPERTY(bool square MEMBER m_square NOTIFY squareChanged)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
    Q_PROPERTY(QColor restColor MEMBER m_restColor NOTIFY restColorChanged)
public:
    using PaintedItem::PaintedItem;

    // Where a piece begins and ends, in turns from the top.
    static std::pair<qreal, qreal> segment(int index, int count);

Q_SIGNALS:
    void countChanged();
    void achievedChanged();
    void lineWidthChanged();
    void squareChanged();
    void colorChanged();
    void restColorChanged();

protected:
    void paint(QPainter &painter) const override;

private:
    int m_count = 0;
    qreal m_achieved = 0;
    qreal m_lineWidth = 2;
    bool m_square = false;
    QColor m_color = Qt::black;
    QColor m_restColor = Qt::gray;
};
