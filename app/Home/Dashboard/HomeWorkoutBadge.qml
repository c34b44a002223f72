import QtQuick
import DesignSystem

// A disc with an activity's symbol. Before its progress is complete it is faint, with a ring that grows around it.
Item {
    id: root

    property string icon
    property color tint
    property real progress: 1
    // Room of the card's colour around the disc, for one that lies upon another.
    property real rim: 0
    readonly property bool complete: progress >= 1

    width: 28
    height: 28

    Rectangle {
        anchors { fill: parent; margins: -root.rim }
        visible: root.rim > 0
        radius: width / 2
        color: Theme.background.secondary
    }
    Rectangle {
        anchors { fill: parent; margins: root.complete ? 0 : 3.5 }
        radius: width / 2
        color: root.complete ? root.tint : Qt.alpha(root.tint, 0.2)
    }
    Ring {
        anchors.fill: parent
        visible: !root.complete
        to: root.progress
        lineWidth: 2.5
        color: root.tint
        trackColor: Qt.alpha(root.tint, 0.15)
    }
    AppIcon {
        anchors.centerIn: parent
        name: root.icon
        size: 16
        color: root.complete ? Theme.text.onDark : root.tint
    }
}
