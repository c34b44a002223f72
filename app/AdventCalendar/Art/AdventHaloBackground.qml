import QtQuick
import Nomivo.AdventCalendar

// Light that turns slowly on the red of Advent.
Rectangle {
    id: root

    property point center: Qt.point(width / 2, height / 2)
    property real reach: 300
    property real glow: 1
    property real time: 0

    color: AdventPalette.red
    clip: true

    LightRays {
        x: root.center.x - root.reach
        y: root.center.y - root.reach
        width: 2 * root.reach
        height: width
        turn: root.time * 0.07
        opacity: root.glow
    }
}
