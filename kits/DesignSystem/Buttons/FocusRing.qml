import QtQuick
import DesignSystem

// The outline of the control that the keyboard is on. Lies around its parent.
Rectangle {
    property bool shown: parent && parent.visualFocus === true
    property real gap: 3

    anchors.fill: parent
    anchors.margins: -gap
    radius: (parent && parent.radius !== undefined ? parent.radius : Math.min(width, height) / 2) + gap
    color: "transparent"
    border.width: 2
    border.color: Theme.brand.brand500
    visible: shown

    // On a ground that is strong itself
    Rectangle {
        anchors { fill: parent; margins: -1.5 }
        radius: parent.radius + 1.5
        color: "transparent"
        border { width: 1.5; color: Theme.background.primary }
    }
}
