import QtQuick
import DesignSystem
import Nomivo.WeeklyRecap

// A day of the week: complete, with one meal, empty, or before the user was there.
Item {
    id: root

    required property RecapPage page
    required property recapDot dot
    property int after: 0
    property real size: 34
    readonly property real part: size / 34 // what stands in it grows with it

    implicitWidth: size
    implicitHeight: size
    scale: 0.3 + 0.7 * coming.value
    opacity: Math.min(1, coming.value)
    Spoken.text: dot.spoken

    Entrance { id: coming; page: root.page; after: root.after; response: 0.4; damping: 0.6 }
    Entrance { id: filling; page: root.page; after: root.after + 150; time: 700 }
    Entrance { id: checking; page: root.page; after: root.after + 250; response: 0.35; damping: 0.5 }

    PathStroke {
        anchors.fill: parent
        visible: root.dot.state === "absent"
        shape: PathStroke.Circle
        lineWidth: 1.5
        dash: 3
        space: 3
        flatEnds: true
        color: Theme.border.gray40
    }
    Rectangle {
        anchors.fill: parent
        visible: root.dot.state === "complete" || root.dot.state === "empty"
        radius: width / 2
        color: root.dot.state === "complete" ? Theme.brand.brand500 : Theme.solid.label5
    }
    Ring {
        anchors.fill: parent
        visible: root.dot.state === "partial"
        lineWidth: 3.5 * root.part
        to: 0.5 * filling.value
        color: Theme.brand.brand500
        trackColor: Theme.border.gray40
    }
    AppIcon {
        anchors.centerIn: parent
        visible: root.dot.state === "complete"
        name: "checkmark"
        size: Math.round(20 * root.part)
        color: Theme.text.contrast
        scale: checking.value
    }
    Text {
        anchors.centerIn: parent
        visible: root.dot.state !== "complete"
        text: root.dot.letter
        textFormat: Text.PlainText
        font: Typography.face("semiBold", 13 * root.part + Theme.textGrowth)
        color: root.dot.state === "absent" ? Theme.text.quaternary : Theme.text.secondary
    }
}
