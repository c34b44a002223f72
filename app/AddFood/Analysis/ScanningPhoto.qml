import QtQuick
import DesignSystem
import Nomivo.AddFood

// The photo of a meal in a circle, over which a line of light runs up and down while it is looked at.
Item {
    id: root

    property alias photo: picture.photo
    property bool paused: false

    // The circle draws in as the screen comes.
    property real inset: 0
    Component.onCompleted: inset = 32
    Behavior on inset { EaseMotion { time: 350 } }

    PhotoItem {
        id: picture
        anchors.fill: parent
        scale: Math.max(0, 1 - 2 * root.inset / Math.max(1, Math.min(width, height)))
    }
    Item {
        id: circle

        readonly property real radius: Math.min(root.width, root.height) / 2 - root.inset
        property real at: 0
        // Of the line at this height.
        readonly property real half: Math.sqrt(Math.max(0, 1 - at * at)) * radius

        anchors.centerIn: parent
        visible: !Motion.reduced && radius > 0
        SequentialAnimation on at {
            loops: Animation.Infinite
            running: circle.visible
            paused: running && root.paused
            NumberAnimation { from: -0.92; to: 0.92; duration: 1400; easing.type: Easing.InOutSine }
            NumberAnimation { from: 0.92; to: -0.92; duration: 1400; easing.type: Easing.InOutSine }
        }
        Masked {
            width: 2 * circle.radius
            height: width
            x: -circle.radius
            y: -circle.radius
            masks: circle.visible
            upperRadius: circle.radius
            Rectangle {
                y: (1 + circle.at) * circle.radius - height / 2
                width: parent.width
                height: 72
                opacity: 0.6
                gradient: Gradient {
                    GradientStop { position: 0; color: "transparent" }
                    GradientStop { position: 0.5; color: Theme.brand.brand500 }
                    GradientStop { position: 1; color: "transparent" }
                }
            }
        }
        Rectangle {
            x: -width / 2
            y: circle.at * circle.radius - 1.5
            width: 2 * circle.half
            height: 3
            radius: 1.5
            color: "white"
        }
    }
}
