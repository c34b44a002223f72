import QtQuick
import DesignSystem

// Moves a number on a damped spring: Behavior on x { SpringMotion { response: 0.3; damping: 0.85 } }
NumberAnimation {
    property real response: 0.4
    property real damping: 1
    property real velocity: 0
    // When set, the seconds after which the spring rests; the response follows from it.
    property real settlesIn: 0
    readonly property springCurve curve: settlesIn > 0 ? Motion.springSettlingIn(settlesIn, damping, velocity)
                                                       : Motion.spring(response, damping, velocity)

    duration: Motion.reduced ? 0 : curve.duration
    easing: curve.easing
}
