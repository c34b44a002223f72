import QtQuick
import DesignSystem

// A figure whose digits roll to their new values; all else in it cross-fades. Digits keep their places from the right.
Item {
    id: root

    property string text
    property string style: "title1Emphasized"
    property font font: Typography.font(style)
    property color color: Theme.text.primary
    property int duration: Motion.reduced ? 0 : 350

    implicitWidth: row.width
    implicitHeight: metrics.height
    baselineOffset: metrics.ascent
    Accessible.role: Accessible.StaticText
    Accessible.name: text
    Skeleton.covered: true

    function follow() {
        while (places.count > text.length)
            places.remove(places.count - 1)
        while (places.count < text.length)
            places.append({})
    }
    onTextChanged: follow()
    Component.onCompleted: follow()

    FontMetrics { id: metrics; font: root.font }
    ListModel { id: places }

    Row {
        id: row
        layoutDirection: Qt.RightToLeft

        Repeater {
            model: places
            Item {
                id: place

                required property int index
                readonly property string letter: root.text.charAt(root.text.length - 1 - index)
                property string shown: letter
                property string leaving
                property real way: 1 // of the change, 0 to 1
                property int direction: 1
                property bool ready: false
                readonly property bool rolls: isDigit(shown) && isDigit(leaving)

                function isDigit(text) { return text >= "0" && text <= "9" && text.length === 1 }

                width: now.implicitWidth
                height: metrics.height
                clip: way < 1
                onLetterChanged: {
                    if (!letter || letter === shown)
                        return
                    leaving = shown
                    direction = letter > shown ? 1 : -1
                    shown = letter
                    if (ready && root.duration > 0)
                        change.restart()
                }
                Component.onCompleted: ready = true

                NumberAnimation {
                    id: change
                    target: place
                    property: "way"
                    from: 0
                    to: 1
                    duration: root.duration
                    easing.type: Easing.OutCubic
                }
                Text {
                    id: now
                    text: place.shown
                    font: root.font
                    color: root.color
                    y: place.rolls ? place.direction * (1 - place.way) * place.height : 0
                    opacity: place.way
                    Accessible.ignored: true
                }
                Text {
                    visible: place.way < 1
                    text: place.leaving
                    font: root.font
                    color: root.color
                    y: place.rolls ? -place.direction * place.way * place.height : 0
                    opacity: 1 - place.way
                    Accessible.ignored: true
                }
            }
        }
    }
}
