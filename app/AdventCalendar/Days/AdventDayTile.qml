import QtQuick
import DesignSystem
import Nomivo.AdventCalendar

// A day as a square: the recipe that it gave, today's present, or a lock. What it says aloud belongs to the card
// around it.
Item {
    id: root

    required property adventDay day
    property real size: 160

    width: size
    height: size
    Accessible.ignored: true

    Loader {
        sourceComponent: root.day.isUnlocked ? photo : root.day.isToday ? present : locked
    }

    component Ordinal: Rectangle {
        property color plate: "transparent"

        x: root.size * 0.05
        y: root.size * 0.05
        width: words.width + root.size * 0.1
        height: words.height
        radius: height / 2
        color: plate
        Row {
            id: words
            x: root.size * 0.05
            AdventFigure {
                id: figure
                text: root.day.number
                size: root.size * 0.156
                plate: "transparent"
            }
            Text {
                y: figure.baselineOffset - baselineOffset - root.size * 0.04
                text: root.day.suffix
                textFormat: Text.PlainText
                font: Typography.face("bold", Math.max(1, root.size * 0.09), 0)
                color: "white"
            }
        }
    }
    Component {
        id: photo
        AdventDayPicture {
            width: root.size
            height: root.size
            radius: root.size * 0.1
            address: root.day.picture
            Ordinal { plate: "#99000000" }
        }
    }
    Component {
        id: present
        AdventGiftPatternTile {
            size: root.size
            number: root.day.id
            cornerRadius: root.size * 0.1
            border: Math.max(root.size / 40, 2)
        }
    }
    Component {
        id: locked
        RoundedBox {
            width: root.size
            height: root.size
            radius: root.size * 0.1
            color: AdventPalette.closed
            AppIcon { anchors.centerIn: parent; name: "lock.fill"; size: root.size * 0.19; color: "white" }
            Ordinal { }
        }
    }
}
