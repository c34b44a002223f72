import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// A text of the recap: centred, and as wide as its column.
Text {
    property string face: "medium"
    property real size: 15
    property real tracking: 0
    // As for AppText
    readonly property real spareWidth: wrapMode === Text.NoWrap || fontSizeMode !== Text.FixedSize ? 0
                                       : Typography.spareWidth(text, font, width, maximumLineCount)

    Layout.fillWidth: true
    leftPadding: horizontalAlignment === Text.AlignHCenter ? spareWidth / 2 : 0
    rightPadding: horizontalAlignment === Text.AlignHCenter ? spareWidth / 2 : spareWidth
    font: Typography.face(face, size + Theme.textGrowth, tracking)
    color: Theme.text.primary
    textFormat: Text.PlainText
    Spoken.text: text
    horizontalAlignment: Text.AlignHCenter
    wrapMode: Text.Wrap
    visible: text
}
