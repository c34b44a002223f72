import QtQuick
import DesignSystem
import Nomivo.Views

// An ingredient on a tile of the page's own light.
Rectangle {
    id: root

    property url imageUrl
    readonly property real room: width - 2 * Math.round(width * 0.06)

    radius: width / 4
    color: Theme.surface.cardBackground
    Accessible.ignored: true

    Image {
        anchors.centerIn: parent
        width: root.room
        height: root.room
        source: RemotePictures.filling(root.imageUrl, 0.2)
        sourceSize: Qt.size(root.room * Screen.devicePixelRatio, root.room * Screen.devicePixelRatio)
        asynchronous: true
    }
}
