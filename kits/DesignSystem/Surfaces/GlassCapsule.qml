import QtQuick
import DesignSystem

// A short label, with a symbol if it has one, on translucent glass.
RoundedBox {
    id: root

    property string symbol
    property string text
    property real fontSize: 14
    property bool bold: false
    property real horizontalPadding: 12
    property real verticalPadding: 8

    implicitWidth: row.width + 2 * horizontalPadding
    implicitHeight: row.height + 2 * verticalPadding
    radius: height / 2
    color: Theme.surface.glass
    borderWidth: 1
    borderColor: Theme.surface.glassRim
    Accessible.role: Accessible.StaticText
    Accessible.name: text

    Row {
        id: row
        anchors.centerIn: parent
        spacing: 7
        AppIcon {
            anchors.verticalCenter: parent.verticalCenter
            visible: root.symbol
            name: root.symbol
            size: root.fontSize * 1.3
        }
        Text {
            anchors.verticalCenter: parent.verticalCenter
            text: root.text
            textFormat: Text.PlainText
            font: Typography.face(root.bold ? "bold" : "semiBold", root.fontSize + Theme.textGrowth)
            color: Theme.text.primary
            Accessible.ignored: true
        }
    }
}
