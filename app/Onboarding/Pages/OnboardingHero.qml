import QtQuick
import QtQuick.Layouts
import DesignSystem

// An illustration, laid out at its design size and shrunk as a whole to the room that the page has left. Below
// `minScale` the page scrolls.
Item {
    id: root

    property size size: Qt.size(335, 200)
    property real minScale: 0.6
    default property alias content: stage.data

    Layout.fillWidth: true
    Layout.fillHeight: true
    Layout.maximumHeight: Math.min(size.height * width / size.width, WindowPosture.low ? 144 : Infinity)
    Layout.preferredHeight: Math.min(size.height * minScale, Layout.maximumHeight)
    Accessible.ignored: true

    Item {
        id: stage
        anchors.centerIn: parent
        width: root.size.width
        height: root.size.height
        scale: Math.min(root.width / width, root.height / height)
    }
}
