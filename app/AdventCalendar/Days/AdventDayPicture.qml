import QtQuick
import DesignSystem
import Nomivo.AdventCalendar
import Nomivo.Views

// The photo of an unlocked day, on its colour until it is there.
RoundedBox {
    id: root

    property url address

    color: AdventPalette.photo

    Image {
        readonly property bool isThere: status === Image.Ready && implicitWidth > 1
        anchors.fill: parent
        source: RemotePictures.filling(root.address, root.width > 0 ? root.radius / root.width : 0)
        sourceSize: Qt.size(root.width * Screen.devicePixelRatio, root.height * Screen.devicePixelRatio)
        asynchronous: true
        opacity: isThere ? 1 : 0
        Behavior on opacity { EaseMotion { time: 200 } }
    }
}
