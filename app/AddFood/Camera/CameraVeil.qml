import QtQuick

// Dims all but a window.
Item {
    id: root

    required property Item hole
    property real holeRadius: 0

    clip: true

    // Its border is the veil: that leaves a smooth window of any shape.
    Rectangle {
        readonly property real veil: root.width + root.height
        x: root.hole.x - veil
        y: root.hole.y - veil
        width: root.hole.width + 2 * veil
        height: root.hole.height + 2 * veil
        radius: root.holeRadius + veil
        color: "transparent"
        border { width: veil; color: "#80000000" }
        antialiasing: true
    }
}
