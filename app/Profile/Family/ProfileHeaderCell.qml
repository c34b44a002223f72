import QtQuick
import DesignSystem
import Nomivo.Views

// Leads to who one is.
HomeCard {
    id: root

    clickable: true
    text: qsTrId("profile.header.title")
    Accessible.description: qsTrId("profile.header.subtitle")

    Item {
        width: root.availableWidth
        implicitHeight: Math.max(44, texts.height)
        Rectangle {
            id: disc
            anchors.verticalCenter: parent.verticalCenter
            width: 44
            height: 44
            radius: 22
            color: Theme.brand.brand100
            AppIcon { anchors.centerIn: parent; name: "person.fill"; size: 24; color: Theme.brand.brand500 }
        }
        Column {
            id: texts
            anchors { left: disc.right; leftMargin: 12; right: arrow.left; rightMargin: 12; verticalCenter: parent.verticalCenter }
            spacing: 2
            AppText { width: parent.width; text: root.text; style: "headline"; wrapMode: Text.Wrap; Accessible.ignored: true }
            AppText { width: parent.width; text: root.Accessible.description; style: "callout"; color: Theme.text.secondary; wrapMode: Text.Wrap; Accessible.ignored: true }
        }
        AppIcon { id: arrow; anchors { right: parent.right; verticalCenter: parent.verticalCenter } name: "chevron.right"; size: 20; color: Theme.text.tertiary }
    }
}
