import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// Says what the dashed line through a week's bars is: not a goal of the user's own.
Row {
    id: root

    required property RecapPage page
    property alias text: label.text
    property color color

    Layout.alignment: Qt.AlignHCenter
    Layout.topMargin: 10
    spacing: 6
    visible: text

    Row {
        anchors.verticalCenter: parent.verticalCenter
        spacing: 3
        Repeater {
            model: 3
            Rectangle { width: 4; height: 1.5; color: root.color }
        }
    }
    RecapText {
        id: label
        width: Math.min(implicitWidth, root.page.width - 64)
        leftPadding: 0
        rightPadding: 0
        size: 12
        color: Theme.text.tertiary
    }
}
