import QtQuick
import DesignSystem

// A symbol on a small square: white on the colour of what it stands for, grey where it stands for none.
ShadedBox {
    id: root

    property string symbol
    property color tint: "transparent"
    readonly property bool hasMeaning: tint.a > 0

    width: 28 * Theme.textScale
    height: width
    radius: width * 2 / 7
    color: hasMeaning ? Qt.lighter(tint, 1.12) : Theme.solid.neutral200
    endColor: hasMeaning ? tint : Theme.solid.neutral200
    AppIcon {
        anchors.centerIn: parent
        name: root.symbol
        size: root.width * 0.62
        color: root.hasMeaning ? "white" : Theme.text.secondary
    }
}
