import QtQuick
import TovuKoviUIKit
import Nomivo

// The sheet over home, and what home offers: for everything else there is no screen.
Sheet {
    id: root

    required property HomeCoordinator coordinator
    property bool addsFood: true
    property bool opensMeals: true
    property bool editsFoods: true

    item: coordinator.sheet
    onDismissed: coordinator.closeSheet()
    kind: {
        switch (presentedItem?.kind) {
        case HomeCoordinator.AddActivity:
        case HomeCoordinator.ActivityList:
            return Sheet.Medium
        case HomeCoordinator.AddWater:
            return Sheet.Fitted
        }
        return Sheet.Large
    }

    // None of these screens costs anything before one is opened.
    Loader {
        focus: true
        Component.onCompleted: setSource("HomeSheetContent.qml", { destination: root.presentedItem })
    }
}
