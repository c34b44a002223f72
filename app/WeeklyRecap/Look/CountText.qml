import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// A figure that counts up to its value as its page comes in. All digits are equally wide, so that it stands still.
Item {
    id: root

    required property RecapPage page
    property real value
    property real from: 0
    property int decimals: 0
    property bool isChange: false
    property string suffix
    property string face: "bold"
    property real size: 36
    property color color: Theme.text.primary
    property alias after: way.after
    property alias time: way.time

    readonly property string text: RecapFigures.number(from + (value - from) * way.value, decimals, isChange) + suffix

    Layout.alignment: Qt.AlignHCenter
    implicitWidth: row.width
    implicitHeight: metrics.height
    baselineOffset: metrics.ascent
    Spoken.text: RecapFigures.number(value, decimals, isChange) + suffix

    Entrance { id: way; page: root.page; time: 900 }
    FontMetrics { id: metrics; font: Typography.face(root.face, size, -0.026 * size); readonly property real size: root.size + Theme.textGrowth }
    TextMetrics { id: digit; font: metrics.font; text: "0" } // as wide as any

    Row {
        id: row
        Repeater {
            model: root.text.length
            Text {
                required property int index
                readonly property string letter: root.text.charAt(index)
                width: letter >= "0" && letter <= "9" ? digit.advanceWidth : implicitWidth
                text: letter
                textFormat: Text.PlainText
                font: metrics.font
                color: root.color
                horizontalAlignment: Text.AlignHCenter
            }
        }
    }
}
