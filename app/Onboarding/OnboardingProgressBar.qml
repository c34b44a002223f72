import QtQuick
import DesignSystem

// How much of the way is done.
Rectangle {
    id: root

    property real progress: 0

    implicitWidth: 112
    implicitHeight: 4
    radius: 2
    color: Theme.dark ? Qt.alpha("white", 0.1) : Theme.surface.neutral300
    Accessible.role: Accessible.ProgressBar
    Accessible.name: Math.round(progress * 100) + " %"

    Rectangle {
        width: parent.width * Math.max(0, Math.min(1, root.progress))
        height: parent.height
        radius: 2
        color: Theme.brand.brand500
        Behavior on width { EaseMotion { time: 250 } }
    }
}
