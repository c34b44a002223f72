#pragma once

#include "PaintedItem.h"

// A soft band of light on a rounded place, on its way from the top left corner to the bottom right one.
class LightBand : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    // The share of the way that it has behind it: at 0 it is about to come in, at 1 it has left.
    Q_PROPERTY(qreal at MEMBER m_at NOTIFY atChanged)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
    Q_PROPERTY(qreal radius MEMBER m_radius NOTIFY radiusChanged)
public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void atChanged();
    void colorChanged();
    void radiusChanged();

protected:
    void paint(QPainter &painter) const override;

private:
    qreal m_at = 0;
    QColor m_color = Qt::white;
    qreal m_radius = 0;
};
