import QtQuick
import DesignSystem
import TovuKoviUIKit

// A small label on an illustration, with a picture if it has one.
RoundedBox {
    id: root

    property string picture
    property string text
    property real fontSize: 14
    property bool bold: false

    implicitWidth: row.width + 2 * fontSize * 0.8
    implicitHeight: row.height + fontSize * 0.8
    width: implicitWidth
    height: implicitHeight
    radius: height / 2
    color: Theme.background.secondary
    borderWidth: 1
    borderColor: Theme.surface.glassRim
    shadowColor: Theme.surface.shadow
    shadowBlur: 9
    shadowY: 2

    Row {
        id: row
        anchors.centerIn: parent
        spacing: 6
        Picture {
            anchors.verticalCenter: parent.verticalCenter
            visible: root.picture
            width: root.fontSize * 1.6
            height: width
            name: root.picture
        }
        Text {
            anchors.verticalCenter: parent.verticalCenter
            text: root.text
            textFormat: Text.PlainText
            font: Typography.face(root.bold ? "bold" : "semiBold", root.fontSize + Theme.textGrowth)
            color: Theme.text.primary
        }
    }
}
