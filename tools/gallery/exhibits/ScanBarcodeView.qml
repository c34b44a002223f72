import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import Exhibits
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// Reads one code and nothing else, anywhere in the picture.
NavPage {
    id: root
    objectName: "scanBarcodeView"

    signal barcodeFound(string code)

    extendsBelowBar: true
    leading: CloseButton { color: "white"; fill: "#66000000" }
    StackView.onDeactivating: lens.stop()
    SheetStack.onClosing: lens.stop()
    Component.onCompleted: lens.start()

    FoodCamera {
        id: lens
        mode: FoodCameraMode.Barcode
        scanRegion: Qt.rect(0, 0, preview.width, preview.height)
        onBarcodeFound: code => root.barcodeFound(code)
        onStatusChanged: {
            if (status === FoodCamera.Restricted || status === FoodCamera.Denied)
                problem.open()
        }
    }
    Item {
        anchors.fill: parent

        CameraPreview {
            id: preview
            anchors.fill: parent
            camera: lens
            opacity: lens.status === FoodCamera.Authorized ? 1 : 0
            Behavior on opacity { EaseMotion { time: 400 } }
        }
        CameraVeil { anchors.fill: parent; hole: Qt.rect(square.x, square.y, square.width, square.height); holeRadius: 30 }
        Item { id: square; anchors.centerIn: parent; width: Math.min(275, parent.width - 32); height: width }
    }
    PopupView {
        id: problem
        readonly property bool isDenied: lens.status === FoodCamera.Denied
        title: qsTrId("barcode.scan.error.title")
        subtitle: isDenied ? qsTrId("barcode.scan.error.settings") : qsTrId("barcode.scan.error.device")
        primary: isDenied ? qsTrId("common_action_settings") : qsTrId("common_action_close")
        tertiary: isDenied ? qsTrId("common_action_close") : ""
        onPopupDidClose: (type, action) => {
            if (isDenied && action === PopupView.Primary)
                cameras.openAt(root)
            else
                root.SheetStack.dismiss()
        }
    }
    LazyMenu {
        id: cameras
        CameraMenu { }
    }
}
