import QtQuick
import DesignSystem

// White figures on a soft shade, so that they can be read on any picture.
Text {
    id: root

    property real size: 19
    property color shade: "#73123049"

    font: Typography.face("bold", size, -0.5)
    textFormat: Text.PlainText
    color: "white"

    RoundedBox {
        z: -1
        anchors.centerIn: parent
        width: Math.max(parent.implicitWidth, height)
        height: root.size
        radius: height / 2
        color: "transparent"
        shadowColor: root.shade
        shadowBlur: root.size * 0.9
    }
}
