import QtQuick
import DesignSystem
import Nomivo.WeeklyRecap

// Stars beside a page's title, which keep twinkling while it is on screen.
Item {
    id: root

    required property RecapPage page
    property color color: Theme.semantic.goal
    readonly property real unit: width / 375
    // x, y, size, opacity
    readonly property var stars: [[60.5, 42.5, 23, 1], [325.3, 14.5, 23, 1], [28.2, 22, 23, 1],
                                  [8, 73.8, 31.7, 1], [302.2, 43.5, 23, 0.5], [348.5 - 12, 66, 31.7, 1]]

    Accessible.ignored: true

    Repeater {
        model: root.stars
        RecapShape {
            id: star
            required property int index
            required property var modelData
            property real glimmer: 0 // and back, for ever

            x: modelData[0] * root.unit
            y: modelData[1]
            width: modelData[2] * root.unit
            height: width
            color: root.color
            opacity: Math.min(1, coming.value) * modelData[3] * (index % 2 === 0 ? 1 - 0.45 * glimmer : 1)
            scale: (0.1 + 0.9 * coming.value) * (index % 2 === 1 ? 1 - 0.2 * glimmer : 1)
            rotation: -90 * (1 - coming.value)

            Entrance { id: coming; page: root.page; after: 150 + 60 * star.index; damping: 0.55 }
            SequentialAnimation on glimmer {
                running: root.page.isIdle
                loops: Animation.Infinite
                NumberAnimation { to: 1; duration: 1100 + 150 * star.index; easing.type: Easing.InOutQuad }
                NumberAnimation { to: 0; duration: 1100 + 150 * star.index; easing.type: Easing.InOutQuad }
            }
        }
    }
}
