import QtQuick
import DesignSystem

// A white symbol on a small square of a colour of its own.
ShadedBox {
    id: root

    property string symbol
    property color tint

    width: 28 * Theme.textScale
    height: width
    radius: width * 2 / 7
    color: Qt.lighter(root.tint, 1.12)
    endColor: root.tint
    AppIcon {
        anchors.centerIn: parent
        name: root.symbol
        size: root.width * 0.62
        color: "white"
    }
}
