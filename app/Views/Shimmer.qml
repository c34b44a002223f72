import QtQuick
import Qt5Compat.GraphicalEffects
import DesignSystem

// A place that waits for its picture: a light band runs over it from corner to corner.
Item {
    id: root

    property real radius: 12

    layer.enabled: true
    layer.effect: OpacityMask {
        maskSource: Rectangle { width: root.width; height: root.height; radius: root.radius }
    }
    Rectangle { anchors.fill: parent; color: Theme.solid.neutral300 }

    Rectangle {
        id: band

        property real way: 0

        // Long enough to cover the place while it lies across it.
        width: (root.width + root.height) * 0.5
        height: (root.width + root.height) * 1.5
        rotation: -45
        x: -width + (root.width + width) * way - (height - width) / 4
        y: (root.height - height) / 2
        gradient: Gradient {
            orientation: Gradient.Horizontal
            GradientStop { position: 0; color: "#00ffffff" }
            GradientStop { position: 0.5; color: Theme.dark ? "#1fffffff" : "#8cffffff" }
            GradientStop { position: 1; color: "#00ffffff" }
        }
        NumberAnimation on way {
            from: 0
            to: 1
            duration: 1250
            loops: Animation.Infinite
            running: root.visible && !Motion.reduced
        }
    }
}
