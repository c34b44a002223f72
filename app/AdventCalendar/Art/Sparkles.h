#pragma once

#include "DesignSystem/Painting/PaintedItem.h"

// Small stars that come and go at their places, as they are at a moment.
class Sparkles : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal time MEMBER m_time NOTIFY timeChanged) // in seconds
    Q_PROPERTY(int stars MEMBER m_stars NOTIFY starsChanged)
    Q_PROPERTY(qreal size MEMBER m_size NOTIFY sizeChanged) // of the largest, in points
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void timeChanged();
    void starsChanged();
    void sizeChanged();
    void colorChanged();

protected:
    void paint(QPainter &painter) const override;
    QRectF painted() const override
    {
        return boundingRect().adjusted(-m_size / 2, -m_size / 2, m_size / 2, m_size / 2);
    }

private:
    qreal m_time = 0;
    int m_stars = 14;
    qreal m_size = 18;
    QColor m_color = Qt::white;
};
