import QtQuick
import DesignSystem

// A light line around a FocusRing, which is then seen on a ground that is strong itself.
Rectangle {
    anchors { fill: parent; margins: -1.5 }
    radius: parent.radius + 1.5
    color: "transparent"
    border { width: 1.5; color: Theme.background.primary }
}
