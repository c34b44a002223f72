import QtQuick
import DesignSystem
import Nomivo.Settings

// A row that opens something.
PlainButton {
    id: root

    property string symbol
    property color tint: "transparent"
    property string subtitle
    property string value
    property bool hasLine: y > 0

    width: parent ? parent.width : 0
    implicitHeight: label.implicitHeight
    Accessible.description: value || subtitle

    contentItem: SettingsRowLabel {
        id: label
        symbol: root.symbol
        tint: root.tint
        title: root.text
        subtitle: root.subtitle
        value: root.value
        hasLine: root.hasLine
        accessory: AppIcon {
            name: "chevron.right"
            size: 20 * Theme.textScale
            color: Theme.text.tertiary
        }
    }
    background: Item {
        Rectangle {
            anchors { fill: parent; margins: 4 }
            radius: 12
            color: Theme.solid.label5
            opacity: root.down ? 1 : root.hovered ? 0.5 : 0
        }
        FocusRing { anchors.margins: 4; shown: root.visualFocus; radius: 12 }
    }
}
