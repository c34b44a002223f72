import QtQuick
import DesignSystem

// A round button with a symbol, as bars and sheets carry them. Its text is the accessible name.
PlainButton {
    id: root

    property string symbol
    property real diameter: 37
    property real symbolSize: 20
    property color color: Theme.text.primary
    property color fill: Theme.surface.glass

    implicitWidth: diameter
    implicitHeight: diameter
    opacity: enabled ? 1 : 0.4
    onHoveredChanged: Hints.follow(root)
    scale: down && enabled ? 0.95 : 1
    Behavior on scale { SpringMotion { settlesIn: 0.4; damping: 0.6; velocity: 0.6 } }

    contentItem: Item {
        AppIcon {
            anchors.centerIn: parent
            name: root.symbol
            size: root.symbolSize
            color: root.color
        }
    }
    background: Rectangle {
        radius: height / 2
        color: root.hovered && root.enabled ? Qt.tint(root.fill, Theme.surface.hover) : root.fill
        border.width: 1
        border.color: Theme.surface.glassRim
        FocusRing { shown: root.visualFocus }
    }
}
