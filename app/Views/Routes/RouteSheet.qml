import QtQuick
import TovuKoviUIKit
import Nomivo.Views

// The sheet of a coordinator, with whatever screen that one shows:
//
//     RouteSheet {
//         coordinator: root.coordinator
//         destinations: [ // only what is opened from nowhere else; the others stand in Base/RouteTable.qml
//             RouteDestination { name: "addWater"; source: "Home/Water/AddWaterView.qml"; kind: Sheet.Fitted }
//         ]
//     }
//
// and anywhere: coordinator.show("addWater", { date: day })
//
// A screen that has a `nextRoute` ({ name, properties }) when it goes is followed by that one.
Sheet {
    id: root

    property SheetCoordinator coordinator: SheetCoordinator { }
    property list<RouteDestination> destinations
    property Item screen: null
    readonly property RouteDestination destination: presentedItem ? Routes.find(presentedItem.name, destinations) : null
    // What the screen itself says.
    property string contentTitle

    item: coordinator.sheet
    onDismissed: {
        const next = screen?.nextRoute
        if (next)
            coordinator.show(next.name, next.properties)
        else
            coordinator.closeSheet()
    }
    kind: destination?.kind ?? Sheet.Large
    name: contentTitle || destination?.title || ""
    sheetHeight: destination?.sheetHeight ?? 0

    Loader {
        focus: true
        onLoaded: {
            root.contentTitle = Qt.binding(() => item?.heading || item?.title || "")
            root.screen = item
        }
        Component.onCompleted: setSource(root.destination.address, root.presentedItem.properties)
    }
}
