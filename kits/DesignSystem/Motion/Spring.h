#pragma once

#include <QEasingCurve>

// A damped oscillator that runs from 0 to 1 and comes to rest there.
class Spring
{
public:
    // The response is the period of the undamped swing in seconds; a damping of 1 doesn't overshoot.
    // The velocity at the start counts in whole ways a second.
    Spring(qreal response, qreal damping, qreal velocity = 0);
    // The spring with this damping that rests after so many seconds.
    static Spring settlingIn(qreal seconds, qreal damping, qreal velocity = 0);

    qreal value(qreal seconds) const;
    qreal speed(qreal seconds) const;
    // Seconds until less than a thousandth of the way is left.
    qreal duration() const { return m_duration; }
    // The same motion as an easing over that duration.
    QEasingCurve easing() const;

private:
    qreal m_frequency;
    qreal m_damping;
    qreal m_velocity;
    qreal m_duration;
};
