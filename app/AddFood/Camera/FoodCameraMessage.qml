import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// In place of the camera's picture: why there is none, and how it goes on without.
Item {
    id: root

    property bool isPhoto: true
    property bool takesPhotos: true
    property bool isDenied: false
    readonly property bool needsService: isPhoto && !takesPhotos

    signal choosePicture()
    signal switchMethod(int method)

    component Action: PlainButton {
        id: action
        property bool isMain: false
        width: parent.width
        height: 52
        opacity: down ? 0.6 : 1
        contentItem: AppText {
            text: action.text
            style: "headlineEmphasized"
            color: action.isMain ? "black" : "white"
            horizontalAlignment: Text.AlignHCenter
            verticalAlignment: Text.AlignVCenter
            elide: Text.ElideRight
        }
        background: Rectangle {
            radius: 26
            color: action.isMain ? "white" : "#26ffffff"
            FocusRing { shown: action.visualFocus }
        }
    }
    Column {
        anchors.centerIn: parent
        width: Math.min(parent.width - 64, 320)
        spacing: 16

        AppIcon {
            anchors.horizontalCenter: parent.horizontalCenter
            name: root.needsService ? "fork.knife" : root.isPhoto ? "camera.fill" : "barcode.viewfinder"
            size: 44
            color: "white"
        }
        AppText {
            width: parent.width
            text: root.needsService ? qsTrId("photo_service_title")
                  : root.isDenied ? qsTrId("Camera access needed") : qsTrId("camera_missing_title")
            style: "title3"
            color: "white"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        AppText {
            width: parent.width
            text: root.needsService ? qsTrId("photo_service_message")
                  : root.isDenied ? qsTrId("Allow camera access to take photos and scan barcodes")
                  : root.isPhoto ? qsTrId("camera_missing_photo") : qsTrId("camera_missing_barcode")
            style: "body"
            color: "#ccffffff"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        Item { width: 1; height: 1 }
        Column {
            width: parent.width
            spacing: 10
            Action {
                objectName: "describeMeal"
                focus: visible
                visible: root.needsService
                isMain: true
                text: qsTrId("Describe meal")
                onClicked: root.switchMethod(AddFoodMethod.DescribeFood)
            }
            Action {
                objectName: "searchInstead"
                visible: root.needsService
                text: qsTrId("Search food")
                onClicked: root.switchMethod(AddFoodMethod.SearchFood)
            }
            Action {
                objectName: "choosePicture"
                visible: !root.needsService
                focus: visible
                isMain: true
                text: qsTrId("camera_choose_picture")
                onClicked: root.choosePicture()
            }
            Action {
                id: settings
                objectName: "cameraSettings"
                visible: !root.needsService && root.isDenied
                text: qsTrId("common_action_settings")
                onClicked: cameras.openAt(settings)
            }
        }
    }
    LazyMenu {
        id: cameras
        CameraMenu { }
    }
}
