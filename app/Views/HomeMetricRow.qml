import QtQuick
import DesignSystem

// A figure with what follows it, small, on the same line.
Item {
    property alias value: figure.text
    property alias suffix: rest.text

    implicitWidth: figure.implicitWidth + rest.implicitWidth
    implicitHeight: figure.implicitHeight

    AppText { id: figure; style: "title3Emphasized" }
    AppText {
        id: rest
        anchors { left: figure.right; baseline: figure.baseline }
        style: "callout"
        color: Theme.text.tertiary
    }
}
