import QtQuick
import DesignSystem

// Turns while something is on its way.
Item {
    id: root

    property bool running: true
    property color color: Theme.text.tertiary

    implicitWidth: 24
    implicitHeight: 24
    visible: running
    Accessible.role: Accessible.Animation

    Ring {
        anchors.fill: parent
        lineWidth: Math.max(2, root.width / 10)
        to: 0.72
        color: root.color
        trackColor: Qt.alpha(root.color, 0.15)
        RotationAnimator on rotation {
            running: root.visible && root.running && !Motion.reduced
            from: 0
            to: 360
            duration: 900
            loops: Animation.Infinite
        }
    }
}
