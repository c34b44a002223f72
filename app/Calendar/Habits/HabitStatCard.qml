import QtQuick
import DesignSystem

// A number of days and what they are.
Item {
    id: root

    property int value
    property string caption
    property string symbol
    property color color

    implicitHeight: texts.height + 32
    Spoken.text: value + " " + caption

    CardSurface { anchors.fill: parent }
    AppIcon {
        id: icon
        x: 16
        y: 18
        name: root.symbol
        size: 26
        color: root.color
    }
    Column {
        id: texts
        x: icon.x + icon.width + 10
        y: 16
        width: root.width - x - 12
        spacing: 2
        RollingNumber {
            text: root.value
            style: "title2Emphasized"
        }
        AppText {
            width: parent.width
            text: root.caption
            style: "callout"
            color: Theme.text.secondary
            wrapMode: Text.Wrap
        }
    }
}
