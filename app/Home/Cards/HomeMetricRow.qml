import QtQuick
import DesignSystem

// A figure with what follows it, small, on the same line.
Item {
    property alias value: figure.text
    property alias suffix: rest.text

    implicitWidth: rest.x + rest.implicitWidth
    implicitHeight: figure.implicitHeight

    RollingNumber { id: figure; style: "title3Emphasized" }
    AppText {
        id: rest
        anchors { left: figure.right; leftMargin: 2; baseline: figure.baseline }
        style: "callout"
        color: Theme.text.tertiary
    }
}
