import QtQuick
import DesignSystem

// A figure of a recipe behind its symbol.
Row {
    property alias symbol: icon.name
    property alias text: figure.text
    property color color: Theme.text.secondary

    visible: text
    spacing: 4

    AppIcon {
        id: icon
        anchors.verticalCenter: parent.verticalCenter
        size: 15
        color: parent.color
    }
    AppText {
        id: figure
        anchors.verticalCenter: parent.verticalCenter
        style: "callout"
        color: parent.color
    }
}
