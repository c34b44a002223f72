import QtQuick
import Qt5Compat.GraphicalEffects

// Lets what lies inside vanish softly towards both sides.
Item {
    id: root

    property real fade: 40

    layer.enabled: fade > 0 && width > 0
    layer.effect: OpacityMask {
        maskSource: Item {
            width: root.width
            height: root.height
            Rectangle {
                anchors.fill: parent
                gradient: Gradient {
                    orientation: Gradient.Horizontal
                    GradientStop { position: 0; color: "transparent" }
                    GradientStop { position: Math.min(0.5, root.fade / root.width); color: "black" }
                    GradientStop { position: Math.max(0.5, 1 - root.fade / root.width); color: "black" }
                    GradientStop { position: 1; color: "transparent" }
                }
            }
        }
    }
}
