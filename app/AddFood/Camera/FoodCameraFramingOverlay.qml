import QtQuick
import DesignSystem
import Nomivo.AddFood

// A veil with a window: round for a meal, broad for the code on a pack. It says below what belongs there.
Item {
    id: root

    property int mode: FoodCameraMode.Photo
    property real topInset: 0
    readonly property rect scanRegion: Qt.rect(hole.x, hole.y, hole.width, hole.height)

    readonly property bool isPhoto: mode === FoodCameraMode.Photo
    // Shutter and caption stay free.
    readonly property real room: height - topInset - caption.height - 16 - 24 - 72 - 64
    readonly property real side: Math.max(0, Math.min(width - 48, room))

    clip: true

    // Its border is the veil: that leaves a smooth window of any shape.
    Rectangle {
        readonly property real veil: root.width + root.height
        anchors { fill: hole; margins: -veil }
        radius: hole.radius + veil
        color: "transparent"
        border { width: veil; color: "#80000000" }
        antialiasing: true
    }
    Item {
        id: hole
        // Not quite half: where two corners meet, the veil would show a seam.
        property real radius: root.isPhoto ? width / 2 - 1 : 24
        property real shape: root.isPhoto ? 1 : 1 / 1.5

        anchors.horizontalCenter: parent.horizontalCenter
        width: root.side
        height: width * shape
        y: root.topInset + 16 + Math.max(0, (root.room - height) / 2)
        Behavior on shape { SpringMotion { response: 0.3; damping: 0.85 } }
        Behavior on radius { SpringMotion { response: 0.3; damping: 0.85 } }
    }
    AppText {
        id: caption
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 64 + 72 }
        width: Math.min(parent.width - 64, 320)
        height: 2 * naturalHeight * font.pixelSize
        text: root.isPhoto ? qsTrId("Capture a photo of your ingredients or a meal") : qsTrId("Scan a barcode or a label")
        style: "body"
        color: "white"
        horizontalAlignment: Text.AlignHCenter
        verticalAlignment: Text.AlignVCenter
        wrapMode: Text.Wrap
        maximumLineCount: 2
    }
}
