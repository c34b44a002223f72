import QtQuick
import TovuKoviUIKit
import Nomivo.Home
import Nomivo.Views

// The home tab: one day, and the sheet over it.
Item {
    id: root

    readonly property HomeCoordinator coordinator: HomeCoordinator { }

    HomeView {
        anchors.fill: parent
        coordinator: root.coordinator
    }
    RouteSheet {
        coordinator: root.coordinator
        destinations: [
            RouteDestination {
                name: "activityList"
                source: "Activity/ActivitySheetView.qml"
                kind: Sheet.Medium
                title: qsTrId("Home.activities.section.title")
            }
        ]
    }
}
