import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar

// All days over one winter picture: what is yet to come shows it, an unlocked day covers it with its recipe. A
// decorative one shows the doors alone, and nothing can be touched.
Item {
    id: root

    property real spacing: 4
    property real radius: 16
    property real numberSize: 19
    property bool decorative: false
    readonly property bool showsDoors: decorative || Advent.progress.days < 1

    signal opened(int day)

    implicitWidth: 361
    implicitHeight: layout.height

    AdventMosaicLayout {
        id: layout
        width: root.width
        spacing: root.spacing
        days: root.showsDoors ? 24 : Advent.progress.days
    }
    RoundedPicture {
        anchors.fill: parent
        name: "AdventCalendar/calendar-art"
        radius: root.radius
        places: layout.places
    }

    component Figure: AdventFigure {
        anchors.centerIn: parent
        size: root.numberSize
    }
    Repeater {
        model: root.showsDoors ? layout.days : 0
        Item {
            required property int index
            x: layout.places[index]?.x ?? 0
            y: layout.places[index]?.y ?? 0
            width: layout.places[index]?.width ?? 0
            height: layout.places[index]?.height ?? 0
            Figure { text: parent.index + 1 }
        }
    }
    Repeater {
        model: root.decorative ? null : Advent.days
        PressScale {
            id: tile
            required property int index
            required property adventDay day
            readonly property rect place: layout.places[index] ?? Qt.rect(0, 0, 0, 0)

            objectName: "day" + day.id
            x: place.x
            y: place.y
            width: place.width
            height: place.height
            radius: root.radius
            text: day.spoken
            focusPolicy: day.isUnlocked ? Qt.StrongFocus : Qt.NoFocus
            Accessible.role: day.isUnlocked ? Accessible.Button : Accessible.StaticText
            // What is still closed doesn't open, however often it is tried.
            onClicked: {
                if (day.isUnlocked)
                    root.opened(day.id)
                else if (Motion.reduced)
                    ToastQueue.showText(day.spoken, "lock.fill")
                else
                    no.restart()
            }
            Shake { id: no; target: tile; offsets: [-5, 5, -4, 4, -2, 2, 0]; duration: 350 }

            Loader {
                sourceComponent: tile.day.isUnlocked ? photo : tile.day.isToday ? present : tile.day.isMissed ? shade : null
            }
            Component {
                id: photo
                AdventDayPicture {
                    width: tile.width
                    height: tile.height
                    radius: root.radius
                    address: tile.day.picture
                }
            }
            Component {
                id: present
                RoundedPicture {
                    width: tile.width
                    height: tile.height
                    name: "AdventCalendar/gift-pattern"
                    radius: root.radius
                    RoundedBox {
                        anchors.fill: parent
                        color: "transparent"
                        radius: root.radius
                        borderWidth: 4
                        borderColor: "white"
                    }
                }
            }
            Component {
                id: shade
                RoundedBox { width: tile.width; height: tile.height; radius: root.radius; color: "#4d000000" }
            }
            Figure { text: tile.day.id }
        }
    }
}
