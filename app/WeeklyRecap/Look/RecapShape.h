#pragma once

#include "DesignSystem/Painting/PaintedItem.h"

// The drawn pieces of the recap: a crown, a star with four round tips and a sparkle.
class RecapShape : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Shape shape MEMBER m_shape NOTIFY shapeChanged)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
public:
    enum Shape { Crown, Star, Sparkle };
    Q_ENUM(Shape)

    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void shapeChanged();
    void colorChanged();

protected:
    void paint(QPainter &painter) const override;

private:
    Shape m_shape = Star;
    QColor m_color = Qt::white;
};
