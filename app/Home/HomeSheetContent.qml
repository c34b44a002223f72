import QtQuick
import TovuKoviUIKit
import Nomivo

// The content of each sheet over home. `destination` says which one, and for what.
Loader {
    id: root

    required property homeSheetDestination destination

    focus: true
    sourceComponent: {
        switch (destination.kind) {
        case HomeCoordinator.AddActivity:
            return addActivity
        case HomeCoordinator.AddFood:
            return addFood
        case HomeCoordinator.AddFoodToJournal:
            return addFoodToJournal
        case HomeCoordinator.AddWater:
            return addWater
        case HomeCoordinator.ActivityList:
            return activityList
        case HomeCoordinator.ProductDetails:
            return productDetails
        case HomeCoordinator.MealRecap:
            return mealRecap
        }
        return null
    }

    Component { id: addActivity; AddActivityView { day: root.destination.day } }
    Component {
        id: addFood
        AddFoodCoordinatorView {
            behavior: AddFoodBehavior.StraightToMeal
            method: root.destination.method
            mealType: root.destination.mealType
            day: root.destination.day
            origin: "home"
        }
    }
    Component {
        id: addFoodToJournal
        AddFoodCoordinatorView {
            behavior: AddFoodBehavior.ResultConfirmation
            method: root.destination.method
            origin: "home"
        }
    }
    Component { id: addWater; AddWaterView { } }
    Component { id: activityList; ActivitySheetView { } }
    Component { id: productDetails; EditTrackedFoodView { trackedFoodId: root.destination.trackedFoodId } }
    Component { id: mealRecap; MealRecapView { meal: root.destination.mealType; day: root.destination.day } }
}
