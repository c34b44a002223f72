#pragma once

#include "PaintedItem.h"

// An outline, whole or in part, solid or dashed, and filled where a colour says so.
class PathStroke : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Shape shape MEMBER m_shape NOTIFY shapeChanged)
    // The part of the outline that is drawn, as fractions of its length.
    Q_PROPERTY(qreal from MEMBER m_from NOTIFY fromChanged)
    Q_PROPERTY(qreal to MEMBER m_to NOTIFY toChanged)
    Q_PROPERTY(qreal lineWidth MEMBER m_lineWidth NOTIFY lineWidthChanged)
    // A dash and the room after it, in points. A dash of 0 is a dot.
    Q_PROPERTY(qreal dash MEMBER m_dash NOTIFY dashChanged)
    Q_PROPERTY(qreal space MEMBER m_space NOTIFY spaceChanged)
    Q_PROPERTY(bool flatEnds MEMBER m_flatEnds NOTIFY flatEndsChanged)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
    Q_PROPERTY(QColor fillColor MEMBER m_fillColor NOTIFY fillColorChanged)
public:
    enum Shape { Line, Circle, SoftSquare };
    Q_ENUM(Shape)

    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void shapeChanged();
    void fromChanged();
    void toChanged();
    void lineWidthChanged();
    void dashChanged();
    void spaceChanged();
    void flatEndsChanged();
    void colorChanged();
    void fillColorChanged();

protected:
    void paint(QPainter &painter) const override;

private:
    QPainterPath path() const;

    Shape m_shape = Line;
    qreal m_from = 0;
    qreal m_to = 1;
    qreal m_lineWidth = 2;
    qreal m_dash = 0;
    qreal m_space = 0;
    bool m_flatEnds = false;
    QColor m_color = Qt::black;
    QColor m_fillColor = Qt::transparent;
};
