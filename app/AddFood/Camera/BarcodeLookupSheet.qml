import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// While the food of a code is looked for, and what to do when there is none.
Sheet {
    id: root

    required property AddFoodCoordinator coordinator
    readonly property int lookup: coordinator.barcodeLookup
    // Another method goes on in place of the scanner.
    property var chosen: null

    signal takePhoto()

    name: qsTrId("barcode")
    item: lookup === AddFoodCoordinator.NoLookup ? undefined : "lookup"
    color: "#1c2520"
    onAboutToOpen: chosen = null
    onDismissed: coordinator.closeLookup()
    onClosed: if (chosen) chosen()

    FocusScope {
        id: content

        readonly property bool isSearching: root.lookup === AddFoodCoordinator.Searching || root.lookup === AddFoodCoordinator.NoLookup
        readonly property bool hasFailed: root.lookup === AddFoodCoordinator.LookupFailed

        focus: true
        implicitHeight: isSearching ? 180 : message.implicitHeight

        Spinner {
            objectName: "lookingUp"
            anchors.centerIn: parent
            width: 40
            height: 40
            running: content.isSearching
            color: "white"
        }
        IconButton {
            objectName: "cancelLookup"
            anchors { top: parent.top; topMargin: 16; right: parent.right; rightMargin: 16 }
            visible: content.isSearching
            symbol: "xmark"
            text: qsTrId("Cancel")
            color: "white"
            fill: "#26ffffff"
            onClicked: root.coordinator.closeLookup()
        }
        FoodAnalysisErrorSheetContent {
            id: message
            objectName: "lookupMessage"
            width: parent.width
            visible: !content.isSearching
            focus: visible
            isDark: true
            symbol: content.hasFailed ? "network.slash" : "barcode.viewfinder"
            title: content.hasFailed ? qsTrId("barcode_failed_title") : qsTrId("barcode_nomatches_title")
            subtitle: content.hasFailed ? qsTrId("barcode_failed_subtitle") : qsTrId("barcode_nomatches_subtitle")
            primaryTitle: content.hasFailed ? qsTrId("Try again")
                          : root.coordinator.understandsPhotos() ? qsTrId("barcode_nomatches_take_photo") : qsTrId("Describe meal")
            secondaryTitle: qsTrId("barcode_nomatches_close")
            onPrimaryClicked: {
                if (content.hasFailed)
                    return root.coordinator.lookUpAgain()
                if (root.coordinator.understandsPhotos())
                    root.takePhoto()
                else
                    root.chosen = () => root.coordinator.open(AddFoodMethod.DescribeFood)
                root.coordinator.closeLookup()
            }
            onSecondaryClicked: root.coordinator.closeLookup()
        }
    }
}
