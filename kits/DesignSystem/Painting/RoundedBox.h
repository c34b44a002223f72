/*
 * Holds the settings of a box that is painted smaller than the item by what stretch() gives. The
 * properties write their fields directly, and the overrides work everything out from those fields
 * when asked. No derived value is stored, so none can go stale.
 */
#pragma once

#include "Outline.h"
#include "PaintedItem.h"

// A rectangle with a radius for each corner, a border inside its edge and a soft shadow around it.
class RoundedBox : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
    Q_PROPERTY(qreal radius MEMBER m_radius NOTIFY radiusChanged)
    // Below 0 they follow the radius.
    Q_PROPERTY(qreal topLeftRadius MEMBER m_topLeftRadius NOTIFY topLeftRadiusChanged)
    Q_PROPERTY(qreal topRightRadius MEMBER m_topRightRadius NOTIFY topRightRadiusChanged)
    Q_PROPERTY(qreal bottomRightRadius MEMBER m_bottomRightRadius NOTIFY bottomRightRadiusChanged)
    Q_PROPERTY(qreal bottomLeftRadius MEMBER m_bottomLeftRadius NOTIFY bottomLeftRadiusChanged)
    Q_PROPERTY(qreal borderWidth MEMBER m_borderWidth NOTIFY borderWidthChanged)
    Q_PROPERTY(QColor borderColor MEMBER m_borderColor NOTIFY borderColorChanged)
    Q_PROPERTY(QColor shadowColor MEMBER m_shadowColor NOTIFY shadowColorChanged)
    Q_PROPERTY(qreal shadowBlur MEMBER m_shadowBlur NOTIFY shadowBlurChanged)
    Q_PROPERTY(qreal shadowY MEMBER m_shadowY NOTIFY shadowYChanged)
public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void colorChanged();
    void radiusChanged();
    void topLeftRadiusChanged();
    void topRightRadiusChanged();
    void bottomRightRadiusChanged();
    void bottomLeftRadiusChanged();
    void borderWidthChanged();
    void borderColorChanged();
    void shadowColorChanged();
    void shadowBlurChanged();
    void shadowYChanged();

protected:
    void paint(QPainter &painter) const override;
    // Grows by the reach and the offset on all four sides, so a shadow moved up or down stays
    // within it.
    QRectF painted() const override;
    // Has a value in every case, as box() reads it unchecked. It mustn't use box() itself, or the
    // two would call each other without end.
    std::optional<QSizeF> stretch() const override;
    // Holds the reach in place of the blur, since a small item cuts that to half its shorter side.
    QByteArray look() const override;

private:
    // As large as it is painted.
    QRectF box() const { return {{0, 0}, size() - *stretch()}; }
    // From the top left corner clockwise.
    Outline::Radii radii() const;
    // How far the shadow fades to both sides of its edge.
    qreal shadowReach() const;

    QColor m_color = Qt::white;
    qreal m_radius = 0;
    // Unset is -1 and not 0, so that 0 can ask for a square corner.
    qreal m_topLeftRadius = -1;
    qreal m_topRightRadius = -1;
    qreal m_bottomRightRadius = -1;
    qreal m_bottomLeftRadius = -1;
    qreal m_borderWidth = 0;
    QColor m_borderColor = Qt::transparent;
    // With alpha 0 there is no shadow, whatever the blur.
    QColor m_shadowColor = Qt::transparent;
    qreal m_shadowBlur = 0;
    qreal m_shadowY = 0;
};
