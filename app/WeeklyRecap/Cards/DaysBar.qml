import QtQuick
import DesignSystem

// How many of the three days are logged that a recap needs.
Rectangle {
    id: root

    property int days
    property real shown: 0
    Behavior on shown { SpringMotion { response: 0.6 } }

    onDaysChanged: shown = Math.min(3, days)
    Component.onCompleted: shown = Math.min(3, days)

    implicitHeight: 8
    radius: 4
    color: Theme.solid.label5
    Rectangle {
        width: parent.width * root.shown / 3
        height: parent.height
        radius: 4
        color: Theme.semantic.goal
        visible: width > 0
    }
}
