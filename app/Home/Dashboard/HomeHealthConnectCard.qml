import QtQuick
import DesignSystem
import Nomivo.Home
import Nomivo.Views

// Invites the user to let the application use the health data of the device.
HomeCard {
    id: root

    clickable: true
    text: qsTrId("Home.healthConnect.title")
    Accessible.description: qsTrId("Home.healthConnect.subtitle")

    Item {
        width: root.availableWidth
        implicitHeight: Math.max(44, texts.height)

        Rectangle {
            id: icon
            anchors.verticalCenter: parent.verticalCenter
            width: 44
            height: 44
            radius: 10
            color: Theme.goals["pink-background"]
            AppIcon { anchors.centerIn: parent; name: "Common/healthkit-ico"; size: 24; color: Theme.favorite }
        }
        Column {
            id: texts
            anchors {
                left: icon.right
                leftMargin: 12
                right: arrow.left
                rightMargin: 12
                verticalCenter: parent.verticalCenter
            }
            spacing: 2
            AppText {
                width: parent.width
                text: qsTrId("Home.healthConnect.title")
                style: "headline"
                wrapMode: Text.Wrap
            }
            AppText {
                width: parent.width
                text: qsTrId("Home.healthConnect.subtitle")
                style: "callout"
                color: Theme.text.secondary
                wrapMode: Text.Wrap
            }
        }
        AppIcon {
            id: arrow
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            name: "chevron.right"
            size: 20
            color: Theme.text.tertiary
        }
    }
}
