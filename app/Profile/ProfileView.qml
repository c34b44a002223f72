import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Profile
import Nomivo.Views

// How one is doing: the weight, the last seven days, and how regularly days are complete.
NavPage {
    id: root

    required property SheetCoordinator coordinator

    signal settingsWanted()

    title: qsTrId("profile_tabbar_item_title")
    largeTitle: true
    flickable: page
    leftInset: page.columnMargin
    rightInset: leftInset
    trailing: [
        // By its file: only testers see it.
        Loader {
            anchors.verticalCenter: parent?.verticalCenter
            active: TesterTools.mockProfile
            source: active ? "MockProfileDebugButton.qml" : ""
        },
        NavigationButton {
            id: gear
            objectName: "settings"
            symbol: "gearshape"
            text: qsTrId("settings_navigation_title")
            onHoveredChanged: Hints.follow(gear, "Ctrl+,")
            onClicked: root.settingsWanted()
        }
    ]

    AdaptiveColumns {
        id: page
        anchors.fill: parent
        columnsLimit: 1200
        overlap: 16
        primary: Column {
            topPadding: 8
            bottomPadding: 24
            spacing: 24
            HomeSection {
                width: parent.width
                RouteView {
                    name: "weightCard"
                    width: parent.width
                    properties: ({ coordinator: root.coordinator })
                }
            }
            RouteView {
                name: "profileRecap"
                width: parent.width
                visible: item?.active ?? false
                properties: ({ coordinator: root.coordinator })
            }
            RouteView { name: "habits"; width: parent.width }
        }
        secondary: RouteView {
            name: "trendCards"
            properties: ({ coordinator: root.coordinator })
        }
    }
}
