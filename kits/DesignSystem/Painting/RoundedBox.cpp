#include "RoundedBox.h"

#include <algorithm>
#include <cmath>

void RoundedBox::build(Mesh &mesh) const
{
    const auto corner = [this](qreal radius) { return radius < 0 ? m_radius : radius; };
    const std::array<qreal, 4> radii{corner(m_topLeftRadius), corner(m_topRightRadius),
                                     corner(m_bottomRightRadius), corner(m_bottomLeftRadius)};
    const QRectF rect = boundingRect();
    mesh.shadow(rect.translated(0, m_shadowY), radii, m_shadowBlur, m_shadowColor,
                m_color.alpha() == 255 && m_shadowY <= m_shadowBlur / 2);
    mesh.roundedRect(rect, radii, m_color, m_borderWidth, m_borderColor);

    const qreal shadowReach =
        m_shadowColor.alpha() > 0 ? Mesh::shadowReach(m_shadowBlur) + std::abs(m_shadowY) : 0;
    const qreal corners = *std::max_element(radii.begin(), radii.end()) + m_borderWidth + shadowReach;
    mesh.setMonotonous(rect.top() + corners, rect.bottom() - corners);
}
