import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// A macronutrient's share of the week beside its target.
ColumnLayout {
    id: root

    required property RecapPage page
    required property macroFigures macro
    property int after: 0
    readonly property real scaleEnd: 60 // percent

    Layout.fillWidth: true
    Layout.preferredWidth: 1 // as wide as the others
    spacing: 5
    Spoken.text: macro.spoken

    Text {
        text: root.macro.name
        textFormat: Text.PlainText
        font: Typography.face("semiBold", 13.5 + Theme.textGrowth)
        color: Theme.ink[root.macro.key]
    }
    Row {
        spacing: 5
        CountText {
            page: root.page
            value: root.macro.value
            suffix: root.macro.unit
            face: "semiBold"
            size: 22
            after: root.after
            time: 800
        }
        Rectangle {
            anchors.verticalCenter: parent.verticalCenter
            width: 18
            height: 18
            radius: 9
            color: root.macro.state === 0 ? Theme.brand.brand500 : Theme.orange.orange900
            scale: badge.value
            Entrance { id: badge; page: root.page; after: root.after + 750; response: 0.35; damping: 0.5 }
            AppIcon {
                anchors.centerIn: parent
                name: ["arrow.down", "checkmark", "arrow.up"][root.macro.state + 1]
                size: 13
                color: Theme.text.contrast
            }
        }
    }
    Item {
        Layout.fillWidth: true
        Layout.rightMargin: 8
        implicitHeight: 12
        Entrance { id: filling; page: root.page; after: root.after; response: 0.8; damping: 0.85 }
        Rectangle {
            id: track
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width
            height: 8
            radius: 4
            color: Theme.solid.label5
            Rectangle {
                width: Math.max(height, parent.width * Math.min(1, root.macro.value / root.scaleEnd) * filling.value)
                height: parent.height
                radius: 4
                color: Theme.semantic[root.macro.key]
                opacity: Math.min(1, filling.value * 4)
            }
        }
        Rectangle {
            x: track.width * root.macro.target / root.scaleEnd - 1
            width: 2
            height: 12
            radius: 1
            color: Theme.text.secondary
        }
    }
    Text {
        Layout.fillWidth: true
        text: root.macro.targetText
        Accessible.ignored: true // said above
        textFormat: Text.PlainText
        font: Typography.face("medium", 11 + Theme.textGrowth)
        color: Theme.text.quaternary
        // Large texts take a second line in place of getting small again.
        wrapMode: Theme.textGrowth > 0 ? Text.Wrap : Text.NoWrap
        fontSizeMode: Theme.textGrowth > 0 ? Text.FixedSize : Text.HorizontalFit
        minimumPixelSize: 9
    }
}
