import QtQuick
import DesignSystem

// The round shutter.
PlainButton {
    id: root

    property bool shown: true

    implicitWidth: 72
    implicitHeight: 72
    visible: opacity > 0
    enabled: shown
    opacity: shown ? 1 : 0
    scale: shown ? 1 : 0.5
    Behavior on opacity { EaseMotion { time: 200 } }
    Behavior on scale { SpringMotion { response: 0.3; damping: 0.85 } }

    contentItem: Item {
        Rectangle {
            anchors.centerIn: parent
            width: 56
            height: 56
            radius: 28
            color: "white"
            opacity: root.down ? 0.5 : 1
        }
    }
    background: Rectangle {
        radius: 36
        color: "transparent"
        border { width: 4; color: "#80ffffff" }
        FocusRing { shown: root.visualFocus }
    }
}
