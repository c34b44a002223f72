import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// The meal camera: it photographs a meal, or reads the code on a pack. A picture that is chosen or dropped here does the
// same.
NavPage {
    id: root
    objectName: "foodCamera"

    required property AddFoodCoordinator coordinator
    property alias mode: lens.mode
    readonly property bool isPhoto: lens.mode === FoodCameraMode.Photo
    // What there is to see: the picture, or in words why not.
    readonly property bool isReady: lens.status === FoodCamera.Authorized && isUseful
    readonly property bool takesPhotos: coordinator.understandsPhotos()
    readonly property bool isUseful: !isPhoto || takesPhotos
    // The camera is on, and its lamp with it, only while somebody needs what it sees.
    property bool isShown: false
    readonly property bool isOn: isShown && isUseful
    onIsOnChanged: isOn ? lens.start() : lens.stop()

    function takePhoto() {
        if (isReady && isPhoto)
            lens.takePhoto()
    }
    function choosePicture() {
        root.coordinator.reportPhotoLibrary()
        dialog.open()
    }

    extendsBelowBar: true
    leading: CloseButton { color: "white"; fill: "#66000000" }
    titleView: Component {
        Item {
            implicitHeight: 42
            FoodCameraModeToggle {
                anchors.centerIn: parent
                mode: lens.mode
                onSelected: mode => lens.selectMode(mode)
            }
        }
    }
    trailing: FoodCameraLightButton {
        isOn: lens.isLightOn
        enabled: lens.hasLight
        onClicked: lens.isLightOn = !lens.isLightOn
    }
    Keys.onSpacePressed: takePhoto()
    Keys.onReturnPressed: takePhoto()
    Keys.onEnterPressed: takePhoto()
    StackView.onActivating: isShown = true
    StackView.onDeactivating: isShown = false
    SheetStack.onClosing: {
        isShown = false
        coordinator.closeLookup()
    }
    Component.onDestruction: lens.stop()

    FoodCamera {
        id: lens
        scanRegion: framing.scanRegion
        onPhotoTaken: photo => root.coordinator.analyzePhoto(photo)
        onBarcodeFound: code => root.coordinator.lookUpBarcode(code)
        onNoCodeInPicture: ToastQueue.showText(qsTrId("barcode_picture_nothing"), "barcode.viewfinder")
        onUnreadablePicture: ToastQueue.showText(qsTrId("picture_unreadable"), "photo.badge.exclamationmark")
    }
    Masked {
        anchors.fill: parent
        // In a wide window the sheet rounds its corners itself.
        masks: !WindowPosture.wide
        upperRadius: 24
        lowerRadius: 0

        Rectangle { anchors.fill: parent; color: "black" }
        CameraPreview { anchors.fill: parent; visible: root.isReady; camera: lens }
        FoodCameraFramingOverlay {
            id: framing
            anchors.fill: parent
            visible: root.isReady
            topInset: root.barHeight
            mode: lens.mode
        }
        FoodCameraMessage {
            anchors { fill: parent; topMargin: root.barHeight }
            visible: !root.isReady && (!root.isUseful || lens.status !== FoodCamera.NotDetermined)
            isPhoto: root.isPhoto
            takesPhotos: root.takesPhotos
            isDenied: lens.status === FoodCamera.Denied
            onChoosePicture: root.choosePicture()
            onSwitchMethod: method => root.coordinator.open(method)
        }
        Item {
            id: controls
            anchors { bottom: parent.bottom; bottomMargin: 32; horizontalCenter: parent.horizontalCenter }
            width: parent.width - 64
            height: 72
            visible: root.isReady
            CameraButton {
                objectName: "takePhoto"
                anchors.verticalCenter: parent.verticalCenter
                x: framing.isLow ? parent.width - width : Math.ceil(parent.width / 2) - width / 2
                shown: root.isPhoto
                text: qsTrId("camera_take_photo")
                onClicked: root.takePhoto()
            }
            IconButton {
                objectName: "choosePicture"
                anchors.verticalCenter: parent.verticalCenter
                diameter: 48
                symbolSize: 22
                symbol: "photo.badge.plus"
                text: qsTrId("camera_choose_picture")
                color: "white"
                fill: "#66000000"
                onClicked: root.choosePicture()
            }
        }
        Rectangle {
            anchors { fill: parent; margins: 12 }
            visible: drop.containsDrag
            radius: 16
            color: "#33ffffff"
            border { width: 2; color: "white" }
        }
        DropArea {
            id: drop
            anchors.fill: parent
            enabled: !root.isPhoto || root.takesPhotos
            keys: ["text/uri-list"]
            onDropped: event => {
                event.accept(Qt.CopyAction)
                lens.openPicture(event.urls[0])
            }
        }
    }
    FileChooser {
        id: dialog
        title: qsTrId("camera_choose_picture")
        folder: UserFiles.pictures
        kind: qsTrId("pictures_filter")
        patterns: UserFiles.picturePatterns
        arePictures: true
        onPicked: file => lens.openPicture(file)
    }
    BarcodeLookupSheet {
        coordinator: root.coordinator
        onTakePhoto: lens.selectMode(FoodCameraMode.Photo)
        onClosed: lens.resumeScanning()
    }
}
