import QtQuick
import QtMultimedia
import Nomivo.AddFood

// What a camera sees. It fills its place, and people see themselves as in a mirror.
VideoOutput {
    id: root

    required property FoodCamera camera

    fillMode: VideoOutput.PreserveAspectCrop
    transform: Scale { origin.x: root.width / 2; xScale: root.camera.isMirror ? -1 : 1 }

    Binding { target: root.camera; property: "sink"; value: root.videoSink }
    Binding { target: root.camera; property: "viewSize"; value: Qt.size(root.width, root.height) }
}
