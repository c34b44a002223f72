import QtQuick
import DesignSystem
import Nomivo.Views

// A burst of coloured paper that falls once.
Item {
    id: root

    readonly property var colors: [Theme.brand.brand500, "#8ed14f", "#f5a623", "#f05a28", "#4aa3f0", "#ec4f95"]

    Accessible.ignored: true

    Repeater {
        model: 48
        Rectangle {
            id: piece
            required property int index
            // Scattered, the same each time
            readonly property real luck: scatter(index * 12.9898)
            readonly property real other: scatter(index * 78.233 + 5)
            function scatter(seed: real) : real { return Math.abs(Math.sin(seed) * 43758.5453) % 1 }
            property real way: 0

            x: luck * root.width + 60 * (other - 0.5) * way
            y: -20 + (root.height + 40) * way * (0.7 + 0.5 * other)
            width: 5 + 5 * other
            height: 4 + 3 * luck
            radius: 1.5
            color: root.colors[index % 6]
            rotation: 360 * (other + way * (1 + 3 * luck)) * (index % 2 ? 1 : -1)
            opacity: way > 0 ? Math.min(1, 4 * (1 - way)) : 0
            SequentialAnimation on way {
                PauseAnimation { duration: 1200 * piece.other }
                NumberAnimation { to: 1; duration: 2600 + 1200 * piece.luck; easing.type: Easing.InQuad }
            }
        }
    }
}
