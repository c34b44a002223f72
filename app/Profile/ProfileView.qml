import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Profile
import Nomivo.Views

// How one is doing: the weight, and how regularly days are complete.
NavPage {
    id: root

    required property SheetCoordinator coordinator

    signal settingsWanted()

    title: qsTrId("profile_tabbar_item_title")
    largeTitle: true
    flickable: page
    trailing: NavigationButton {
        objectName: "settings"
        symbol: "gearshape"
        text: qsTrId("settings_navigation_title")
        onClicked: root.settingsWanted()
    }

    AdaptiveColumns {
        id: page
        anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; bottom: parent.bottom }
        width: Math.min(parent.width, 1200)
        primary: HomeSection {
            topPadding: 8
            bottomPadding: 24
            WeightCard {
                width: parent.width
                onAddClicked: root.coordinator.show("updateWeight")
            }
        }
        secondary: Item {
            implicitHeight: habits.height + 32
            height: implicitHeight
            RouteView {
                id: habits
                name: "habits"
                y: 8
                width: parent.width
            }
        }
    }
}
