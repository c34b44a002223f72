import QtQuick
import DesignSystem
import Nomivo.WeeklyRecap

// A round tick that pops in.
Item {
    id: root

    property bool on: false
    property real size: 22
    property real shown: on ? 1 : 0
    Behavior on shown { SpringMotion { response: 0.3; damping: 0.55 } }

    implicitWidth: size
    implicitHeight: size
    Accessible.ignored: true

    Rectangle {
        anchors.fill: parent
        radius: width / 2
        color: "transparent"
        border.width: 1.5
        border.color: Theme.text.quaternary
        opacity: Math.max(0, 1 - root.shown)
    }
    Rectangle {
        anchors.fill: parent
        radius: width / 2
        color: Theme.brand.brand500
        opacity: Math.min(1, root.shown)
        scale: 0.3 + 0.7 * root.shown
        AppIcon {
            anchors.centerIn: parent
            name: "checkmark"
            size: root.size * 0.7
            color: Theme.text.contrast
        }
    }
}
