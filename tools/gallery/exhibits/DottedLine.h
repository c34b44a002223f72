#pragma once

#include "DesignSystem/Painting/PaintedItem.h"

#include <QPainter>

// A row of round dots as high as the item, a dot and a half apart at both ends.
class DottedLine : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void colorChanged();

protected:
    void paint(QPainter &painter) const override
    {
        painter.setPen(Qt::NoPen);
        painter.setBrush(m_color);
        for (qreal x = height(); height() > 0 && x <= width() - height(); x += 3 * height())
            painter.drawEllipse(QPointF(x, height() / 2), height() / 2, height() / 2);
    }

private:
    QColor m_color = Qt::gray;
};
