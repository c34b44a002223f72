import QtQuick
import DesignSystem

// The seconds of a scene that moves. They stand still while nobody sees it, and for who wants less motion.
FrameAnimation {
    required property Item scene
    property bool wanted: true
    property real seconds: 0

    running: wanted && !Motion.reduced && scene.visible && scene.WindowPosture.seen
    // After a long pause it goes on where it was.
    onTriggered: seconds += Math.min(frameTime, 0.1)
}
