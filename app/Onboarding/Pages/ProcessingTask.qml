import QtQuick
import QtQuick.Layouts
import DesignSystem

// One of the things that making the plan takes: to be done, under way or done.
RowLayout {
    id: root

    property string text
    property bool isRunning: false
    property bool isDone: false

    spacing: 12
    opacity: isDone || isRunning ? 1 : 0.5

    Item {
        implicitWidth: 24
        implicitHeight: 24
        Ring {
            anchors { fill: parent; margins: 1 }
            visible: !root.isDone
            lineWidth: 2
            to: root.isRunning ? 0.75 : 0
            color: Theme.brand.brand500
            trackColor: root.isRunning ? "transparent" : Qt.alpha(Theme.text.primary, 0.2)
            RotationAnimator on rotation { running: root.isRunning && !Motion.reduced; from: 0; to: 360; duration: 1000; loops: Animation.Infinite }
        }
        Rectangle {
            anchors.fill: parent
            visible: root.isDone
            radius: 12
            color: Theme.brand.brand500
            AppIcon { anchors.centerIn: parent; name: "checkmark"; size: 16; color: Theme.text.contrast }
        }
    }
    AppText { Layout.fillWidth: true; text: root.text; style: "headline"; wrapMode: Text.Wrap }
}
