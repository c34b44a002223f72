/*
 * Draws each flake from its index and m_time alone: scatter() gives it a fixed nearness, pace and
 * place, so nothing is kept between frames. Near flakes are larger, faster and more opaque.
 */
#include "Snowfall.h"

#include "Scatter.h"

#include <QPainter>
#include <cmath>

namespace {

// Into the range from 0 to `length`, from wherever it is.
qreal wrapped(qreal place, qreal length)
{
    return place - std::floor(place / length) * length;
}

} // namespace

void Snowfall::paint(QPainter &painter) const
{
    // The field reaches m_size beyond the item on each side, so a flake, at most half of m_size in
    // radius, jumps back to the start out of sight.
    const qreal width = this->width() + 2 * m_size;
    const qreal height = this->height() + 2 * m_size;
    if (width <= 2 * m_size || height <= 2 * m_size)
        return;
    painter.setPen(Qt::NoPen);
    for (int flake = 0; flake < m_flakes; ++flake) {
        const qreal nearness = scatter(flake, 0);
        const qreal radius = m_size * (0.2 + 0.3 * nearness * nearness);
        const qreal speed = m_size * (3 + 6 * nearness);
        const qreal sway =
            std::sin(m_time * (0.4 + scatter(flake, 1)) + 6 * scatter(flake, 2)) * m_size * 1.5;
        const QPointF middle(wrapped(scatter(flake, 3) * width + sway + m_drift * nearness, width) - m_size,
                             wrapped(scatter(flake, 4) * height + m_time * speed, height) - m_size);
        // With m_melts 0.25, a flake at 90% of the height keeps (1 - 0.9) / 0.25 = 0.4 of its
        // opacity.
        const qreal left = m_melts > 0 ? std::min(1.0, (1 - middle.y() / this->height()) / m_melts) : 1;
        if (left <= 0.05)
            continue;
        painter.setBrush(QColor::fromRgbF(1, 1, 1, float((0.45 + 0.5 * nearness) * left)));
        painter.drawEllipse(middle, radius, radius);
    }
}
