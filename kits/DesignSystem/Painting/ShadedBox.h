#pragma once

#include "PaintedItem.h"

// A rectangle with round corners whose colour changes from the top to the foot, or from left to right.
class ShadedBox : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
    Q_PROPERTY(QColor endColor MEMBER m_endColor NOTIFY endColorChanged)
    Q_PROPERTY(bool horizontal MEMBER m_horizontal NOTIFY horizontalChanged)
    Q_PROPERTY(qreal radius MEMBER m_radius NOTIFY radiusChanged)
    // Below 0 it follows the radius.
    Q_PROPERTY(qreal upperRadius MEMBER m_upperRadius NOTIFY upperRadiusChanged)
public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void colorChanged();
    void endColorChanged();
    void horizontalChanged();
    void radiusChanged();
    void upperRadiusChanged();

protected:
    void paint(QPainter &painter) const override;

private:
    QColor m_color = Qt::white;
    QColor m_endColor = Qt::white;
    bool m_horizontal = false;
    qreal m_radius = 0;
    qreal m_upperRadius = -1;
};
