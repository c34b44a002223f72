import QtQuick
import DesignSystem

// A figure whose digits roll to their new values; all else in it cross-fades. Digits keep their places from the right.
Item {
    id: root

    property string text
    property string style: "title1Emphasized"
    property font font: Typography.font(style, 1, Theme.textGrowth)
    property color color: Theme.text.primary
    property int duration: Motion.reduced ? 0 : 350

    implicitWidth: row.width
    implicitHeight: metrics.height
    baselineOffset: metrics.ascent
    Spoken.text: text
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
    Timer { id: rolling; interval: root.duration + 50 }

    Row {
        id: row

        layoutDirection: Qt.RightToLeft
        clip: rolling.running // digits on their way are seen within the line only

        Repeater {
            model: places
            Item {
                id: place

                required property int index
                readonly property string letter: root.text.charAt(root.text.length - 1 - index)
                // One shows the letter, the other the one before it.
                property Text arriving: one
                property real way: 1 // of the change, 0 to 1
                // Up for a higher digit, down for a lower one; what is no digit stays in its place.
                property int direction: 0

                function isDigit(text) { return text >= "0" && text <= "9" && text.length === 1 }
                function show(letter) {
                    const before = place.arriving.text
                    if (!letter || letter === before)
                        return
                    if (!before) {
                        place.arriving.text = letter
                        return
                    }
                    const next = place.arriving === one ? other : one
                    next.text = letter
                    place.direction = !isDigit(letter) || !isDigit(before) ? 0 : letter > before ? 1 : -1
                    place.arriving = next
                    if (root.duration > 0) {
                        change.restart()
                        rolling.restart()
                    }
                }

                width: arriving.implicitWidth
                height: metrics.height
                onLetterChanged: show(letter)
                Component.onCompleted: show(letter)

                NumberAnimation {
                    id: change
                    target: place
                    property: "way"
                    from: 0
                    to: 1
                    duration: root.duration
                    easing.type: Easing.OutCubic
                }
                component Letter: Text {
                    readonly property real seen: place.arriving === this ? place.way : 1 - place.way
                    visible: seen > 0
                    opacity: seen
                    y: place.direction * (place.arriving === this ? 1 - seen : seen - 1) * place.height
                    textFormat: Text.PlainText
                    font: root.font
                    color: root.color
                }
                Letter { id: one }
                Letter { id: other }
            }
        }
    }
}
