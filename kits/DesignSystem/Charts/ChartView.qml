import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// A chart with its texts. With `picks` one can point at its places, with the mouse, a finger or the arrow keys:
// the owner keeps what is picked and shows its figures.
FocusScope {
    id: root

    property alias chart: drawing.chart
    property bool picks: false
    property int pickedPlace: -1
    readonly property int textSize: 11 + 0.6 * Theme.textGrowth
    // What the chart shows, and, while a place is picked, what that one shows: for a screen reader.
    property string name

    // A click, which picks a place or takes the pick back.
    signal tapped(int place)
    // A drag reached a place, or nothing is to be picked any more: -1.
    signal picked(int place)
    // The mouse rests on a place, and has left the chart: -1.
    signal pointed(int place)
    // An arrow key: to the place before or behind the picked one, also beyond the ends.
    signal moved(int by)
    // A quick swipe or the wheel: to the page before or behind.
    signal turned(int by)

    // What was picked with the mouse is let go and moved with the keyboard. Then nobody needs to see where that is.
    property bool isClicked: false
    function takeKeys() {
        if (activeFocus)
            return
        forceActiveFocus(Qt.MouseFocusReason)
        isClicked = true
    }
    onActiveFocusChanged: if (!activeFocus) isClicked = false

    function spoken(place) { return place.value ? place.name + ", " + place.value : place.name }

    activeFocusOnTab: picks
    Accessible.role: Accessible.Chart
    Accessible.ignored: !picks
    Accessible.name: name
    Accessible.description: pickedPlace >= 0 ? spoken(drawing.place(pickedPlace)) : ""
    Accessible.onDescriptionChanged: if (activeFocus) ScreenReader.say(Accessible.description)
    Keys.enabled: picks
    Keys.onLeftPressed: moved(-1)
    Keys.onRightPressed: moved(1)
    Keys.onEscapePressed: event => {
        event.accepted = pickedPlace >= 0
        if (event.accepted)
            picked(-1)
    }

    Item {
        anchors.fill: parent
        ChartCanvas {
            id: before
            anchors.fill: parent
            opacity: 1 - drawing.opacity
            visible: fade.running
            dark: Theme.dark
            textSize: root.textSize
        }
        ChartCanvas {
            id: drawing
            anchors.fill: parent
            dark: Theme.dark
            textSize: root.textSize
            onTurned: chart => {
                if (Motion.reduced || !root.picks)
                    return
                before.chart = chart
                fade.restart()
            }
            NumberAnimation on opacity { id: fade; running: false; from: 0; to: 1; duration: 200; easing.type: Easing.InOutQuad }
        }
        Repeater {
            model: drawing.textCount
            Text {
                required property int index
                readonly property chartText place: drawing.text(drawing.plot.width > 0 ? index : -1)
                x: place.x
                y: place.y
                text: place.text
                color: place.color
                textFormat: Text.PlainText
                font: Typography.face(place.isStrong ? "bold" : "medium", root.textSize)
                // Letters on a line or a bar stay readable.
                style: place.isOnMarks ? Text.Outline : Text.Normal
                styleColor: Theme.background.secondary
                Accessible.ignored: true
            }
        }
        Repeater {
            // A year has many: they are there for who listens alone.
            model: root.picks && ScreenReader.isThere ? drawing.chart.placeCount : 0
            Item {
                required property int index
                readonly property rect place: drawing.plot.width > 0 ? drawing.placeRect(index) : Qt.rect(0, 0, 0, 0)
                x: place.x
                y: place.y
                width: place.width
                height: place.height
                // A day without a weigh-in has nothing to say.
                visible: index < drawing.chart.placeCount && !drawing.place(index).isEmpty
                Accessible.role: Accessible.ListItem
                Accessible.name: index < drawing.chart.placeCount ? root.spoken(drawing.place(index)) : ""
            }
        }
        Loader {
            anchors.fill: parent
            active: root.picks
            sourceComponent: ChartPointer { canvas: drawing; view: root }
        }
    }
    FocusRing { shown: root.activeFocus && !root.isClicked; radius: 8 }
}
