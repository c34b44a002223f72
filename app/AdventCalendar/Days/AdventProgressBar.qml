import QtQuick
import DesignSystem

// How much of something is done: a bar and its figures.
Item {
    id: root

    property int value: 0
    property int total: 0
    readonly property string figures: value + "/" + total

    implicitHeight: label.implicitHeight
    Accessible.role: Accessible.ProgressBar
    Accessible.name: figures

    Rectangle {
        anchors { left: parent.left; right: label.left; rightMargin: 8; verticalCenter: parent.verticalCenter }
        height: 12
        radius: 6
        color: Theme.solid.label10
        Rectangle {
            width: root.value < 1 || root.total < 1 ? 0 : Math.max(12, parent.width * Math.min(1, root.value / root.total))
            height: 12
            radius: 6
            color: Theme.brand.brand500
            Behavior on width { EaseMotion { time: 400 } }
        }
    }
    AppText {
        id: label
        anchors.right: parent.right
        text: root.figures
        style: "calloutEmphasized"
        color: Theme.text.secondary
    }
}
