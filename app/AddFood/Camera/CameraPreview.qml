import QtQuick
import QtMultimedia
import DesignSystem
import Nomivo.AddFood

// What a camera sees. It fills its place, and people see themselves as in a mirror.
Item {
    id: root

    required property FoodCamera camera

    transform: Scale { origin.x: root.width / 2; xScale: root.camera.isMirror ? -1 : 1 }

    Loader {
        id: picture
        anchors.fill: parent
        sourceComponent: GraphicsCard.draws ? video : painted
    }
    Component { id: video; VideoOutput { fillMode: VideoOutput.PreserveAspectCrop } }
    Component { id: painted; CameraPicture { } }
    Binding { target: root.camera; property: "sink"; value: picture.item?.videoSink ?? null }
    Binding { target: root.camera; property: "viewSize"; value: Qt.size(root.width, root.height) }
}
