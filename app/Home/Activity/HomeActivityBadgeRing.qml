import QtQuick
import DesignSystem

// A thin ring of progress from the top, around a small symbol if there is one.
Item {
    id: root

    property string symbol
    property real progress: 0
    property color tint: Theme.semantic.steps

    implicitWidth: 32
    implicitHeight: 32

    Ring {
        anchors.fill: parent
        to: Math.max(0, Math.min(1, root.progress))
        lineWidth: 3
        color: root.tint
        trackColor: Qt.alpha(root.tint, 0.25)
    }
    AppIcon {
        anchors.centerIn: parent
        visible: root.symbol
        name: root.symbol
        size: 16
        color: root.tint
    }
}
