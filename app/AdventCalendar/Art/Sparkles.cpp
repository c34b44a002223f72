/*
 * Draws each star from its index and m_time: scatter() fixes its place, pace and largest size, and
 * a sine wave lets it grow and shrink.
 */
#include "Sparkles.h"

#include "Scatter.h"

#include <QPainter>
#include <QtMath>
#include <cmath>

void Sparkles::paint(QPainter &painter) const
{
    painter.setPen(Qt::NoPen);
    painter.setBrush(m_color);
    for (int star = 0; star < m_stars; ++star) {
        // While the sine is negative the radius is 0 and the star is skipped.
        const qreal glow = std::sin(m_time * (0.8 + scatter(star, 0)) + 6.3 * scatter(star, 1));
        const qreal radius = m_size / 2 * (0.4 + 0.6 * scatter(star, 2)) * std::max(0.0, glow);
        if (radius < 1)
            continue;
        const QPointF middle(scatter(star, 3) * width(), scatter(star, 4) * height());
        QPolygonF outline;
        // Long and short corners alternate, which makes four points.
        for (int corner = 0; corner < 8; ++corner) {
            const qreal reach = corner % 2 == 0 ? radius : radius * 0.26;
            const qreal angle = M_PI * corner / 4;
            outline.append(middle + reach * QPointF(std::sin(angle), std::cos(angle)));
        }
        painter.drawPolygon(outline);
    }
}
