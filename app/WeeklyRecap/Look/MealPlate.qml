import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views
import Nomivo.WeeklyRecap

// A meal as a round picture: the application's own, a photo, or its emoji on a warm ground.
Item {
    id: root

    property string picture
    property url address
    property string emoji

    Rectangle {
        anchors.fill: parent
        radius: width / 2
        color: Theme.dark ? "#4a3a20" : "#fbe7d0"
        border.width: 4
        border.color: Theme.dark ? "#f1f4ef" : "white"
        Emoji {
            anchors.centerIn: parent
            visible: !root.picture && !photo.there
            text: root.emoji
            size: root.width * 0.55
        }
    }
    Picture {
        anchors.fill: parent
        visible: root.picture
        name: root.picture
    }
    Image {
        id: photo
        readonly property bool there: status === Image.Ready && implicitWidth > 1
        anchors { fill: parent; margins: 4 }
        visible: there
        source: root.address.toString() ? RemotePictures.filling(root.address, 0.5) : ""
        sourceSize: Qt.size(width * Screen.devicePixelRatio, height * Screen.devicePixelRatio)
        asynchronous: true
    }
}
