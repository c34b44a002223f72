import QtQuick
import DesignSystem

// Four rising bars, of which a share is lit.
Row {
    id: root

    property real value: 1
    readonly property color color: value > 0.5 ? Theme.default.green2 : value > 0.25 ? Theme.default.orange2 : Theme.default.orange

    spacing: 3
    Repeater {
        model: 4
        Rectangle {
            required property int index
            readonly property bool lit: (index + 1) / 4 <= root.value + 0.01
            anchors.bottom: parent.bottom
            width: 4
            height: 8 + index * 4
            radius: 2
            color: lit ? root.color : Theme.border.gray40
        }
    }
}
