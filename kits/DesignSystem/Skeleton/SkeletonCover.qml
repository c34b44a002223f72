import QtQuick
import DesignSystem

// Grey bars over its parent: one a line where letters stand, a single one over anything else.
Item {
    id: root

    readonly property bool overLetters: parent && parent.font !== undefined
    readonly property real letterSize: overLetters ? parent.font.pixelSize : 0
    readonly property int lineCount: parent && parent.lineCount ? parent.lineCount : 1
    readonly property real lineStep: lineCount > 1 ? parent.contentHeight / lineCount : 0
    readonly property real barWidth: overLetters && parent.contentWidth !== undefined ? parent.contentWidth : width
    readonly property int alignment: parent && parent.effectiveHorizontalAlignment ? parent.effectiveHorizontalAlignment : 0

    anchors.fill: parent

    Repeater {
        model: root.lineCount
        Rectangle {
            required property int index
            x: root.alignment === Text.AlignRight ? root.width - width + 2
             : root.alignment === Text.AlignHCenter ? (root.width - width) / 2 : -2
            // From the top of the tall letters to the foot of the deep ones
            y: root.overLetters ? root.parent.baselineOffset - 0.8 * root.letterSize + index * root.lineStep : 0
            width: root.barWidth + 4
            height: root.overLetters ? 1.14 * root.letterSize : root.height
            radius: Math.min(5, height / 4)
            color: Theme.solid.neutral300
        }
    }
}
