import QtQuick
import TovuKoviUIKit
import Nomivo

// The content of each sheet over home. `destination` says which one, and for what.
Loader {
    id: root

    required property homeSheetDestination destination

    sourceComponent: {
        switch (destination.kind) {
        case HomeCoordinator.AddActivity:
            return addActivity
        case HomeCoordinator.AddWater:
            return addWater
        case HomeCoordinator.ActivityList:
            return activityList
        }
        return null
    }

    Component { id: addActivity; AddActivityView { day: root.destination.day } }
    Component { id: addWater; AddWaterView { } }
    Component { id: activityList; ActivitySheetView { } }
}
