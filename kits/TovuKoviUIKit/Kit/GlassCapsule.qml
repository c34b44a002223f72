import QtQuick
import DesignSystem
import TovuKoviUIKit

// A short label on a capsule, with a picture or a symbol if it has one.
RoundedBox {
    id: root

    property string picture
    property color tint // of a symbol
    property string text
    property real fontSize: 14
    property bool bold: false
    property real horizontalPadding: fontSize * 0.8
    property real verticalPadding: fontSize * 0.4

    implicitWidth: row.width + 2 * horizontalPadding
    implicitHeight: row.height + 2 * verticalPadding
    width: implicitWidth
    height: implicitHeight
    radius: height / 2
    color: Theme.surface.cardBackground
    shadowColor: Theme.surface.shadow
    shadowBlur: 9
    shadowY: 2
    Spoken.text: text

    Row {
        id: row
        anchors.centerIn: parent
        spacing: 7
        Picture {
            anchors.verticalCenter: parent.verticalCenter
            visible: root.picture
            width: root.fontSize * 1.6
            height: width
            name: root.picture
            tint: root.tint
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
