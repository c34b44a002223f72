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
                name: "addWater"
                source: "Home/Water/AddWaterView.qml"
                kind: Sheet.Fitted
                title: qsTrId("Log Water")
            },
            RouteDestination {
                name: "addActivity"
                source: "../TovuKoviUIKit/Activity/AddActivityView.qml"
                kind: Sheet.Medium
                title: qsTrId("Home.activities.add")
            },
            RouteDestination {
                name: "activityList"
                source: "Home/Activity/ActivitySheetView.qml"
                kind: Sheet.Medium
                title: qsTrId("Home.activities.section.title")
            }
        ]
    }
    HealthQuestionSheet { }
}
