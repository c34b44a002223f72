import QtQuick
import DesignSystem

// How many good things are in a dish, and which; opens more about them.
PlainButton {
    id: root

    property string title
    property string names

    text: title + ", " + names
    implicitHeight: Math.max(68, texts.height + 16)
    scale: down ? 0.98 : 1
    Behavior on scale { SpringMotion { response: 0.15; damping: 0.85 } }

    contentItem: Item {
        Rectangle {
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            width: 36
            height: 36
            radius: 18
            color: Theme.brand.brand100
            AppIcon { anchors.centerIn: parent; name: "leaf.fill"; size: 20; color: Theme.brand.brand500 }
        }
        Column {
            id: texts
            x: 64
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - x - 48
            spacing: 2
            AppText { width: parent.width; text: root.title; style: "calloutEmphasized"; wrapMode: Text.Wrap }
            AppText { width: parent.width; text: root.names; style: "callout"; color: Theme.text.secondary; wrapMode: Text.Wrap }
        }
        AppIcon {
            anchors { right: parent.right; rightMargin: 16; verticalCenter: parent.verticalCenter }
            name: "chevron.right"
            size: 20
            color: Theme.text.tertiary
        }
    }
    background: Item { FocusRing { shown: root.visualFocus; gap: -4; radius: 12 } }
}
