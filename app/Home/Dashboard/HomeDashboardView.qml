import QtQuick
import DesignSystem
import Nomivo.Home
import Nomivo.Views

// The day's figures: calories, water and activity.
Column {
    id: root

    required property HomeCoordinator coordinator

    readonly property HomeDashboardViewModel viewModel: HomeDashboardViewModel { }

    // Large figures, to be read from a chair
    readonly property bool isRoomy: WindowPosture.wide && width >= 532

    spacing: 12

    HomeCaloriesCard {
        objectName: "calories"
        width: parent.width
        viewModel: root.viewModel
        isRoomy: root.isRoomy
        onAddFood: method => root.coordinator.showAddFoodToJournal(method)
    }
    Item {
        width: parent.width
        height: Math.max(water.implicitHeight, activity.implicitHeight)

        HomeWaterCard {
            id: water
            objectName: "water"
            width: (parent.width - 12) / 2
            height: parent.height
            viewModel: root.viewModel
            isRoomy: root.isRoomy
            onAddClicked: Storing.succeeded(root.viewModel.addGlass())
            onClicked: root.coordinator.showAddWater()
        }
        HomeActivityCard {
            id: activity
            objectName: "activity"
            x: width + 12
            width: water.width
            height: parent.height
            viewModel: root.viewModel
            isRoomy: root.isRoomy
            onAddClicked: root.coordinator.showAddActivity()
            onClicked: root.coordinator.showActivityList()
        }
    }
    Loader {
        width: parent.width
        active: root.viewModel.showHealthConnectCard
        visible: active
        sourceComponent: HomeHealthConnectCard {
            objectName: "connectHealth"
            onClicked: root.viewModel.connectHealthData()
        }
    }
    Connections {
        target: root.viewModel
        function onStepsWanted() { root.coordinator.show("stepsTrend") }
    }
}
