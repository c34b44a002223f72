import QtQuick
import DesignSystem

// A figure with what follows it, small, on the same line. What is too long for the line gets smaller.
Item {
    id: root

    property alias value: figure.text
    property alias suffix: rest.text
    property alias style: figure.style

    implicitWidth: line.width
    implicitHeight: figure.implicitHeight

    Item {
        id: line
        width: rest.x + rest.implicitWidth
        height: parent.height
        transformOrigin: Item.Left
        scale: Math.min(1, root.width / Math.max(1, width))

        RollingNumber { id: figure; style: "title3Emphasized" }
        AppText {
            id: rest
            anchors { left: figure.right; leftMargin: 2; baseline: figure.baseline }
            style: "callout"
            color: Theme.text.tertiary
        }
    }
}
