import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar

// A village under glass. It leans towards the pointer or the finger, wherever that is over its field, and whoever
// taps it whirls up the snow. Around the ball it has the colour of the ground.
Item {
    id: root

    property Item field: root
    property bool moves: true

    function aim(point) {
        const place = root.mapFromItem(field, point)
        tilt.aim((place.x - ball.x - ball.width / 2) / 180, (place.y - ball.y - ball.height / 2) / 260)
    }

    implicitWidth: 393
    implicitHeight: 458
    Accessible.ignored: true

    AdventSnowGlobeTilt { id: tilt }
    AdventTime {
        id: time
        scene: root
        wanted: root.moves
        onTriggered: tilt.advance(Math.min(frameTime, 0.1))
        onRunningChanged: if (!running && Motion.reduced) tilt.level()
    }
    HoverHandler {
        parent: root.field
        enabled: time.running
        onPointChanged: root.aim(point.position)
        onHoveredChanged: if (!hovered) tilt.aim(0, 0)
    }
    PointHandler {
        parent: root.field
        enabled: time.running
        onPointChanged: if (active) root.aim(point.position)
        onActiveChanged: if (!active) tilt.aim(0, 0)
    }

    Item {
        id: globe
        width: 393
        height: 458
        transformOrigin: Item.Center

        Item {
            id: ball
            x: 58
            y: 73
            width: 278
            height: 278
            clip: true

            component Layer: Picture {
                property real depth
                x: -21 - tilt.x * depth
                y: -30 - tilt.y * depth * 0.4
                width: 320
                height: 320
            }
            Layer { name: "AdventCalendar/globe-sky"; depth: -4 }
            Layer { name: "AdventCalendar/globe-village"; depth: 7 }
            Snowfall { anchors.fill: parent; time: tilt.snowTime + 40; flakes: 40; size: 4; drift: -tilt.x * 20 }
            Layer { name: "AdventCalendar/globe-garden"; depth: 17 }
            Snowfall { anchors.fill: parent; time: tilt.snowTime; flakes: 34; size: 8; drift: -tilt.x * 60 }
        }
        Picture {
            width: 393
            height: 458
            name: "AdventCalendar/globe-glass"
        }
        TapHandler {
            onTapped: {
                tilt.shake()
                Haptics.impact()
                if (!Motion.reduced)
                    wobble.restart()
            }
        }
        SequentialAnimation {
            id: wobble
            NumberAnimation { target: globe; property: "rotation"; to: 5; duration: 70; easing.type: Easing.OutQuad }
            NumberAnimation { target: globe; property: "rotation"; to: -4; duration: 110; easing.type: Easing.InOutQuad }
            NumberAnimation { target: globe; property: "rotation"; to: 3; duration: 110; easing.type: Easing.InOutQuad }
            NumberAnimation { target: globe; property: "rotation"; to: 0; duration: 140; easing.type: Easing.InOutQuad }
        }
    }
}
