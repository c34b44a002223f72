import QtQuick
import DesignSystem

// A place that waits for its picture: a light band runs over it from corner to corner.
Rectangle {
    id: root

    radius: 12
    color: Theme.solid.neutral300

    LightBand {
        anchors.fill: parent
        radius: root.radius
        color: Theme.dark ? "#1fffffff" : "#8cffffff"
        NumberAnimation on at {
            from: 0
            to: 1
            duration: 1250
            loops: Animation.Infinite
            running: root.visible && !Motion.reduced
        }
    }
}
