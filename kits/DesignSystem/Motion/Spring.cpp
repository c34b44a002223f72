#include "Spring.h"

#include <QPointF>
#include <QtMath>
#include <algorithm>
#include <cmath>

namespace {

const qreal rest = std::log(1000.0);

} // namespace

Spring::Spring(qreal response, qreal damping, qreal velocity)
    : m_frequency(2 * M_PI / std::max(response, 0.001)), m_damping(std::clamp(damping, 0.05, 1.0)),
      m_velocity(velocity), m_duration(rest / (m_damping * m_frequency))
{
    // Near critical damping the way left falls more slowly than the exponential alone.
    while (std::abs(1 - value(m_duration)) > 0.002)
        m_duration *= 1.1;
}

Spring Spring::settlingIn(qreal seconds, qreal damping, qreal velocity)
{
    const Spring unit(1, damping, 0);
    return Spring(seconds / unit.duration(), damping, velocity);
}

qreal Spring::value(qreal t) const
{
    const qreal decay = m_damping * m_frequency;
    if (m_damping >= 1)
        return 1 - std::exp(-decay * t) * (1 + (decay - m_velocity) * t);
    const qreal swing = m_frequency * std::sqrt(1 - m_damping * m_damping);
    return 1 -
           std::exp(-decay * t) * (std::cos(swing * t) + (decay - m_velocity) / swing * std::sin(swing * t));
}

qreal Spring::speed(qreal t) const
{
    const qreal decay = m_damping * m_frequency;
    if (m_damping >= 1)
        return std::exp(-decay * t) * (m_velocity + decay * (decay - m_velocity) * t);
    const qreal swing = m_frequency * std::sqrt(1 - m_damping * m_damping);
    const qreal part = (decay - m_velocity) / swing;
    return std::exp(-decay * t) *
           ((decay - part * swing) * std::cos(swing * t) + (decay * part + swing) * std::sin(swing * t));
}

QEasingCurve Spring::easing() const
{
    // Cubic pieces that meet the motion's values and speeds. Qt 6.4 writes beyond its memory when there are
    // more than ten, so they are short at the start, where the swings are wide, and grow as these fade.
    constexpr int pieces = 10;
    const qreal decay = m_damping * m_frequency;
    const qreal fading = 1 - std::exp(-decay * m_duration / 4);
    const auto boundary = [&](int piece) {
        return -4 / decay * std::log(1 - fading * piece / pieces) / m_duration;
    };

    QEasingCurve curve(QEasingCurve::BezierSpline);
    qreal from = 0;
    for (int piece = 1; piece <= pieces; ++piece) {
        const bool last = piece == pieces;
        const qreal to = last ? 1 : boundary(piece);
        const qreal end = last ? 1 : value(to * m_duration);
        const qreal third = (to - from) / 3;
        curve.addCubicBezierSegment(
            {from + third, value(from * m_duration) + speed(from * m_duration) * m_duration * third},
            {to - third, end - speed(to * m_duration) * m_duration * third}, {to, end});
        from = to;
    }
    return curve;
}
