import QtQuick
import DesignSystem

// One goal's progress in white, for dark and colourful grounds.
Item {
    id: root

    property real progress: 0
    property real lineWidth: 6
    property string symbol

    implicitWidth: 72
    implicitHeight: 72

    Ring {
        anchors.fill: parent
        lineWidth: root.lineWidth
        to: Math.min(1, root.progress)
        color: "white"
        trackColor: "#26ffffff"
        Behavior on to { EaseMotion { time: 350 } }
    }
    AppIcon {
        anchors.centerIn: parent
        visible: root.symbol
        name: root.symbol
        size: root.width * 0.5
        color: "white"
    }
}
