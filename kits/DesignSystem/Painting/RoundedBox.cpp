/*
 * Paints the shadow as shrinking layers, then the box over it and the border last. The box is just
 * large enough for its corners, border and shadow; stretch() reports the rest of the item's size.
 * radii() and shadowReach() feed the painting, the measures and look() alike.
 */
#include "RoundedBox.h"

#include <QDataStream>
#include <QPainter>
#include <QtMath>
#include <algorithm>
#include <cmath>

Outline::Radii RoundedBox::radii() const
{
    const auto corner = [this](qreal radius) { return radius < 0 ? m_radius : radius; };
    return {corner(m_topLeftRadius), corner(m_topRightRadius), corner(m_bottomRightRadius),
            corner(m_bottomLeftRadius)};
}

qreal RoundedBox::shadowReach() const
{
    return m_shadowColor.alpha() > 0 ? std::min(2.2 * m_shadowBlur, std::min(width(), height()) / 2) : 0;
}

QRectF RoundedBox::painted() const
{
    const qreal beyond = shadowReach() + std::abs(m_shadowY);
    return box().adjusted(-beyond, -beyond, beyond, beyond);
}

std::optional<QSizeF> RoundedBox::stretch() const
{
    const Outline::Radii all = radii();
    const qreal corner = std::max(*std::max_element(all.begin(), all.end()), shadowReach()) +
                         std::abs(m_shadowY) + m_borderWidth;
    // A width of 200 with radius 12, border 1 and no shadow has a corner of 13: 200 - 26 - 4 = 170
    // can stretch, and box() is 30 wide.
    const auto beyond = [corner](qreal length) { return std::max(0.0, length - 2 * std::ceil(corner) - 4); };
    return QSizeF(beyond(width()), beyond(height()));
}

QByteArray RoundedBox::look() const
{
    QByteArray all;
    QDataStream stream(&all, QIODevice::WriteOnly);
    for (const qreal radius : radii())
        stream << radius;
    stream << m_color << m_borderWidth << m_borderColor << m_shadowColor << shadowReach() << m_shadowY;
    return all;
}

void RoundedBox::paint(QPainter &painter) const
{
    const QRectF place = box();
    const qreal reach = shadowReach();
    // Each smaller layer replaces the alpha under it; blended, the layers would add up.
    painter.setCompositionMode(QPainter::CompositionMode_Source);
    const qreal step = std::max(0.5, reach / 20);
    // Without a shadow the reach is 0: the loop doesn't run, and nothing is divided by 0.
    for (qreal distance = reach; distance > -reach; distance -= step) {
        // The profile of a blurred edge
        QColor color = m_shadowColor;
        // About 1 % of the alpha at the outer end, half at the edge, 99 % inside.
        color.setAlphaF(color.alphaF() * float(std::erfc(distance / reach * 2.2 * M_SQRT1_2) / 2));
        painter.fillPath(Outline::box(place.translated(0, m_shadowY), radii(), distance), color);
    }
    painter.setCompositionMode(QPainter::CompositionMode_SourceOver);
    painter.fillPath(Outline::box(place, radii()), m_color);
    if (m_borderWidth > 0) {
        QPainterPath border = Outline::box(place, radii());
        border.addPath(Outline::box(place, radii(), -m_borderWidth));
        painter.fillPath(border, m_borderColor);
    }
}
