import QtQuick
import DesignSystem
import Nomivo.AddFood

// A veil with a window: round for a meal, broad for the code on a pack. It says below what belongs there.
Item {
    id: root

    property int mode: FoodCameraMode.Photo
    property real topInset: 0
    readonly property rect scanRegion: Qt.rect(window.x, window.y, window.width, window.height)

    readonly property bool isPhoto: mode === FoodCameraMode.Photo
    // Shutter and caption stay free. In a low place there is none below, and the shutter stands beside.
    readonly property real roomAbove: height - topInset - caption.height - 16 - 24 - 72 - 64
    readonly property bool isLow: roomAbove < 150
    readonly property real room: isLow ? height - topInset - 16 - 24 : roomAbove
    readonly property real side: Math.max(0, Math.min(width - (isLow ? 192 : 48), room))

    CameraVeil { anchors.fill: parent; hole: root.scanRegion; holeRadius: window.radius }
    Item {
        id: window
        property real radius: root.isPhoto ? width / 2 : 24
        property real shape: root.isPhoto ? 1 : 1 / 1.5

        anchors.horizontalCenter: parent.horizontalCenter
        width: root.side
        height: width * shape
        y: root.topInset + 16 + Math.max(0, (root.room - height) / 2)
        Behavior on shape { SpringMotion { response: 0.3; damping: 0.85 } }
        Behavior on radius { SpringMotion { response: 0.3; damping: 0.85 } }
    }
    // The old caption leaves and the new one comes, the one for a meal below, the other above.
    component Caption: AppText {
        property bool shown: false
        property real away: 12

        anchors.horizontalCenter: parent.horizontalCenter
        y: shown ? 0 : away
        width: Math.min(root.width - 64, 320)
        height: parent.height
        opacity: shown ? 1 : 0
        style: "body"
        color: "white"
        horizontalAlignment: Text.AlignHCenter
        verticalAlignment: Text.AlignVCenter
        wrapMode: Text.Wrap
        maximumLineCount: 2
        Behavior on opacity { EaseMotion { time: 250 } }
        Behavior on y { SpringMotion { response: 0.3; damping: 0.85 } }
    }
    Item {
        id: caption
        visible: !root.isLow
        anchors { bottom: parent.bottom; bottomMargin: 64 + 72 }
        width: parent.width
        height: 48
        Caption { shown: root.isPhoto; text: qsTrId("Capture a photo of your ingredients or a meal") }
        Caption { shown: !root.isPhoto; away: -12; text: qsTrId("Scan a barcode or a label") }
    }
}
