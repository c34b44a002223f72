/*
 * Moves the tilt towards its target with each advance() and turns that movement, or a shake, into
 * whirling snow that calms down again.
 */
#include "AdventSnowGlobeTilt.h"

#include <algorithm>
#include <cmath>

void AdventSnowGlobeTilt::aim(qreal x, qreal y)
{
    m_targetX = std::clamp(x, -1.0, 1.0);
    m_targetY = std::clamp(y, -1.0, 1.0);
}

void AdventSnowGlobeTilt::shake()
{
    m_whirl = 1;
}

void AdventSnowGlobeTilt::advance(qreal seconds)
{
    // 15 % of the way that is left, sixty times a second
    const qreal share = 1 - std::pow(0.85, seconds * 60);
    // Measured before the position changes. The share is 0.15 after 1/60 s and 0.2775 after 1/30
    // s, the same as two short steps.
    const qreal moved = std::hypot(m_targetX - m_x, m_targetY - m_y) * share;
    m_x += (m_targetX - m_x) * share;
    m_y += (m_targetY - m_y) * share;
    m_whirl = std::min(1.0, m_whirl * std::exp(-seconds * 1.1) + moved * 0.6);
    m_snowTime += seconds * (1 + 9 * m_whirl);
    Q_EMIT changed();
}

void AdventSnowGlobeTilt::level()
{
    m_x = m_y = m_targetX = m_targetY = m_whirl = 0;
    Q_EMIT changed();
}
