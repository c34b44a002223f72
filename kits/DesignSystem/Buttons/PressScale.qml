import QtQuick
import DesignSystem

// Makes anything a button that shrinks a little while it is held: what stands inside is its look.
// Buttons inside keep their presses to themselves. Give it a text: it is the accessible name.
PlainButton {
    id: root

    default property alias content: holder.data
    property real pressedScale: 0.95
    property real radius: 16
    // How far down it answers the pointer: texts below a picture stand on the page.
    property real hoverHeight: height

    scale: down && enabled ? pressedScale : 1
    Behavior on scale { SpringMotion { response: 0.15; damping: 0.85 } }

    contentItem: Item {
        id: holder
        implicitWidth: childrenRect.width
        implicitHeight: childrenRect.height
    }

    // It answers the pointer, more softly than a button: a whole card in that shade looks disabled.
    Rectangle {
        width: parent.width
        height: root.hoverHeight
        visible: root.hovered && root.enabled
        radius: root.radius
        color: Theme.surface.hover
        opacity: 0.6
    }
    FocusRing { shown: root.visualFocus; radius: root.radius + gap }
}
