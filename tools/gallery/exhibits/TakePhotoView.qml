import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood

// Photographs a meal and nothing else. The photo is what was to be seen, not all that the camera saw.
NavPage {
    id: root
    objectName: "takePhotoView"

    signal takePhoto(var photo)

    extendsBelowBar: true
    leading: CloseButton { color: "white"; fill: "#66000000" }
    StackView.onDeactivating: lens.stop()
    SheetStack.onClosing: lens.stop()
    Component.onCompleted: lens.start()

    FoodCamera {
        id: lens
        cropsToView: true
        onPhotoTaken: photo => root.takePhoto(photo)
    }
    Item {
        anchors.fill: parent

        CameraPreview { id: preview; anchors.fill: parent; camera: lens }
        CameraVeil { anchors.fill: parent; hole: Qt.rect(circle.x, circle.y, circle.width, circle.height); holeRadius: circle.width / 2 }
        Item {
            id: circle
            anchors.centerIn: parent
            anchors.verticalCenterOffset: -24
            width: Math.max(0, Math.min(parent.width - 32, parent.height - 320))
            height: width
        }
        Column {
            anchors { top: circle.bottom; topMargin: 8; horizontalCenter: parent.horizontalCenter }
            width: parent.width - 64
            spacing: 8
            AppText { width: parent.width; text: qsTrId("Scan meal"); style: "title4"; color: "white"; horizontalAlignment: Text.AlignHCenter }
            AppText {
                width: parent.width
                text: qsTrId("Capture a photo of your ingredients or a meal")
                style: "body"
                color: "white"
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
        }
        CameraButton {
            objectName: "takePhoto"
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 32 }
            text: qsTrId("camera_take_photo")
            onClicked: lens.takePhoto()
        }
    }
}
