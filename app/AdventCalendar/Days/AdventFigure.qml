import QtQuick
import DesignSystem

// White figures on a plate of the night's blue, so that they can be read on snow, too.
Text {
    id: root

    property real size: 19
    property color plate: "#bf123049"

    font: Typography.face("bold", size, -0.5)
    textFormat: Text.PlainText
    color: "white"

    Rectangle {
        z: -1
        anchors.centerIn: parent
        width: Math.max(parent.implicitWidth + root.size * 0.6, height)
        height: root.size * 1.5
        radius: height / 2
        color: root.plate
    }
}
