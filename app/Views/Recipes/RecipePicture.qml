import QtQuick
import DesignSystem
import Nomivo.Views

// The picture of a dish fills its place; where there is none, a plate stands for it.
Item {
    id: root

    property url imageUrl
    property real cornerRadius: 16
    // Of a card that still loads
    property bool isLoading: false
    readonly property bool showsPicture: photo.there

    Accessible.ignored: true

    Rectangle {
        anchors.fill: parent
        radius: root.cornerRadius
        visible: !photo.there
        color: Theme.brand.brand100
        AppIcon {
            anchors.centerIn: parent
            visible: photo.status === Image.Ready || photo.status === Image.Null && !root.isLoading
            name: "fork.knife"
            size: Math.min(48, root.height * 0.3)
            color: Theme.brand.brand500
            opacity: 0.5
        }
    }
    Image {
        id: photo
        readonly property bool there: status === Image.Ready && implicitWidth > 1
        anchors.fill: parent
        source: root.width > 0 && root.height > 0 ? RemotePictures.filling(root.imageUrl, root.cornerRadius / root.width) : ""
        sourceSize: Qt.size(Math.round(root.width * Screen.devicePixelRatio), Math.round(root.height * Screen.devicePixelRatio))
        asynchronous: true
        opacity: there ? 1 : 0
        Behavior on opacity { EaseMotion { time: 200 } }
    }
    Loader {
        anchors.fill: parent
        active: root.isLoading
        sourceComponent: Shimmer { radius: root.cornerRadius }
    }
}
