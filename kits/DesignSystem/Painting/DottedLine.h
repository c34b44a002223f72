#pragma once

#include "PaintedItem.h"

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
    void build(Mesh &mesh) const override
    {
        for (qreal x = height(); height() > 0 && x <= width() - height(); x += 3 * height())
            mesh.stroke({{x, height() / 2}}, height(), m_color);
    }

private:
    QColor m_color = Qt::gray;
};
