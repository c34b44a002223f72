import QtQuick
import DesignSystem
import Nomivo.Settings

// Says that no reminder can arrive, and turns notifications on.
PlainButton {
    id: root

    text: qsTrId("settings.notifications.disabled.title")
    Accessible.description: subtitle.text
    implicitHeight: texts.height + 32

    contentItem: Item {
        AppIcon { id: bell; x: 16; y: 18; name: "bell.slash.fill"; size: 20; color: Theme.default.orange }
        Column {
            id: texts
            anchors { left: bell.right; leftMargin: 12; right: more.left; rightMargin: 8 }
            y: 16
            spacing: 4
            AppText { width: parent.width; text: root.text; style: "headline"; wrapMode: Text.Wrap }
            AppText {
                id: subtitle
                width: parent.width
                text: qsTrId("settings.notifications.disabled.subtitle")
                style: "callout"
                color: Theme.solid.neutral700
                wrapMode: Text.Wrap
            }
        }
        AppIcon { id: more; anchors { right: parent.right; rightMargin: 16 } y: 20; name: "chevron.right"; size: 16; color: Theme.solid.neutral700 }
    }
    background: Rectangle {
        radius: 16
        color: Qt.alpha(Theme.default.orange, root.down || root.hovered ? 0.16 : 0.1)
        FocusRing { shown: root.visualFocus; radius: 16 }
    }
}
