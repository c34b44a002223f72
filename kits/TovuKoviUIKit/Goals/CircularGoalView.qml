import QtQuick
import DesignSystem

// One goal's progress in its colour, with its symbol.
Item {
    id: root

    property real progress: 0
    property real lineWidth: 6
    property string symbol
    property color color: Theme.semantic.goal
    property color ink: Theme.text.primary // of the symbol

    implicitWidth: 72
    implicitHeight: 72

    Ring {
        anchors.fill: parent
        lineWidth: root.lineWidth
        to: Math.min(1, root.progress)
        color: root.color
        trackColor: Qt.alpha(root.color, 0.18)
        Behavior on to { EaseMotion { time: 350 } }
    }
    AppIcon {
        anchors.centerIn: parent
        visible: root.symbol
        name: root.symbol
        size: root.width * 0.44
        color: root.ink
    }
}
