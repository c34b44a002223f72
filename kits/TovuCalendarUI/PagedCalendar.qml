import QtQuick
import DesignSystem
import TovuCalendarUI

// The pages of a calendar in an endless row. Only three exist: the one that leaves comes back at the other end with
// new days. They move one at a time, by hand, wheel, keys or the buttons at both ends, and rest on a whole one.
FocusScope {
    id: root

    required property CalendarPager pager
    property bool vertical: false
    // Room at both ends of a page, and between two of them
    property real margin: 16
    property real gap: 16
    property real columnSpacing: 0
    property real rowSpacing: 0
    property real weekHeight: 56
    property bool showsAdjacentMonthDays: false
    // The wheel turns pages in both directions. Else only sideways, so that the page around can scroll.
    property bool takesWheel: vertical
    // Buttons at both ends, for a mouse or a keyboard
    property bool showsButtons: true
    // Makes a CalendarDayButton.
    property Component dayDelegate

    readonly property real viewLength: vertical ? height : width
    readonly property real pageLength: viewLength - 2 * margin
    readonly property real step: pageLength + gap
    // How far the pages are from their place.
    readonly property real shift: (vertical ? pages.contentY : pages.contentX) - step
    // The page on screen comes first, so that a calendar opens at once.
    property int pagesMade: 1
    readonly property bool hasKeyboard: activeFocus && Window.activeFocusItem && Window.activeFocusItem.visualFocus === true

    function place(shift) {
        if (vertical)
            pages.contentY = step + shift
        else
            pages.contentX = step + shift
    }
    function turn(by) {
        pagesMade = 3
        pager.hold()
        pager.turn(by)
    }
    // Brings the page to its place, from a speed in points a second.
    function settle(speed) {
        glide.stop()
        if (Math.abs(shift) < 0.5)
            return arrive()
        glide.from = shift
        glide.velocity = Math.max(0, Math.min(12, -speed / shift))
        glide.start()
    }
    function arrive() {
        place(0)
        pager.release()
    }

    onStepChanged: {
        glide.stop()
        arrive()
    }
    Keys.onPressed: event => {
        event.accepted = event.key === Qt.Key_PageDown || event.key === Qt.Key_PageUp
        if (event.accepted)
            turn(event.key === Qt.Key_PageDown ? 1 : -1)
    }

    HoverHandler {
        id: hover
        acceptedDevices: PointerDevice.Mouse | PointerDevice.TouchPad
    }
    Timer {
        interval: 200
        repeat: true
        running: root.pagesMade < 3
        onTriggered: ++root.pagesMade
    }
    Connections {
        target: root.pager
        // The pages have changed their places: what is on screen stays, and moves on from there.
        function onTurned(by) {
            const speed = pages.speed
            glide.stop()
            root.place(Math.max(-root.step, Math.min(root.step, root.shift - by * root.step)))
            root.settle(speed)
        }
    }
    SpringMotion {
        id: glide
        target: glideWay
        property: "shift"
        to: 0
        response: 0.35
        onFinished: root.arrive()
    }
    QtObject {
        id: glideWay
        property real shift: 0
        onShiftChanged: if (glide.running) root.place(shift)
    }

    Flickable {
        id: pages

        KeyboardHints.followsKeyboard: false
        property real start: 0
        // Of the hand that lets go
        property real speed: 0
        // A finger that comes down meanwhile presses no day.
        readonly property bool glides: glide.running && Math.abs(root.shift) > 8

        // A flick turns one page, a slow hand chooses the nearest.
        Later {
            id: dropping
            onTriggered: {
                const isFlick = Math.abs(pages.speed) > 250 && (root.shift - pages.start) * pages.speed > 0
                const by = isFlick ? Math.sign(pages.speed) : Math.round(root.shift / root.step)
                if (by !== 0)
                    root.pager.turn(by)
                else
                    root.settle(pages.speed)
                pages.speed = 0
            }
        }

        anchors.fill: parent
        contentWidth: root.vertical ? width : root.viewLength + 2 * root.step
        contentHeight: root.vertical ? root.viewLength + 2 * root.step : height
        flickableDirection: root.vertical ? Flickable.VerticalFlick : Flickable.HorizontalFlick
        boundsBehavior: Flickable.StopAtBounds
        onDragStarted: {
            root.pagesMade = 3
            start = root.shift
            speed = 0
            root.pager.hold()
        }
        onFlickStarted: {
            speed = root.vertical ? verticalVelocity : horizontalVelocity
            cancelFlick()
        }
        // A fling only begins after the drag has ended.
        onDragEnded: dropping.start()

        Repeater {
            model: 3
            DayGrid {
                required property int index
                readonly property int place: ((index - root.pager.page) % 3 + 3) % 3
                readonly property int offset: place === 2 ? -1 : place
                readonly property real start: root.margin + (1 + offset) * root.step

                pager: root.pager
                page: root.pagesMade > place ? root.pager.page + offset : -1
                isCurrent: offset === 0
                hasFocus: root.activeFocus
                hasKeyboard: root.hasKeyboard
                visible: Math.abs(offset * root.step - root.shift) < root.step
                x: root.vertical ? 0 : start
                y: root.vertical ? start : 0
                width: root.vertical ? root.width : root.pageLength
                height: root.vertical ? root.pageLength : root.height
                vertical: root.vertical
                columnSpacing: root.columnSpacing
                rowSpacing: root.rowSpacing
                weekHeight: root.weekHeight
                showsAdjacentMonthDays: root.showsAdjacentMonthDays
                dayDelegate: root.dayDelegate
            }
        }
    }

    Item {
        anchors.fill: parent

        Later { id: settling; onTriggered: if (!glide.running) root.settle(0) }
        // A hand on pages that still move holds them.
        PointHandler {
            onActiveChanged: {
                if (active)
                    glide.stop()
                else if (root.shift !== 0 && !pages.dragging)
                    settling.start()
            }
        }
        MouseArea {
            // What a touch pad has swept; one sweep turns one page.
            property real swept: 0

            anchors.fill: parent
            acceptedButtons: Qt.NoButton
            onWheel: wheel => {
                const sideways = Math.abs(wheel.angleDelta.x) > Math.abs(wheel.angleDelta.y)
                wheel.accepted = sideways || root.takesWheel
                if (!wheel.accepted)
                    return
                const angle = sideways ? wheel.angleDelta.x : wheel.angleDelta.y
                const notch = 120
                if (Math.abs(angle) < notch) {
                    const before = sweepEnd.running ? swept : 0
                    sweepEnd.restart()
                    swept = before + angle
                    if (Math.abs(before) >= notch || Math.abs(swept) < notch)
                        return
                }
                root.turn(angle < 0 ? 1 : -1)
            }
            Timer { id: sweepEnd; interval: 150 }
        }
    }

    PageButton { isEarlier: true }
    PageButton { isEarlier: false }

    component PageButton: IconButton {
        property bool isEarlier

        diameter: 20
        symbolSize: 16
        symbol: root.vertical ? (isEarlier ? "chevron.up" : "chevron.down") : (isEarlier ? "chevron.left" : "chevron.right")
        objectName: isEarlier ? "previousPage" : "nextPage"
        text: isEarlier ? qsTrId("calendar.previous") : qsTrId("calendar.next")
        focusPolicy: Qt.NoFocus
        x: root.vertical ? (root.width - width) / 2 : isEarlier ? 2 : root.width - width - 2
        y: !root.vertical ? (root.height - height) / 2 : isEarlier ? 2 : root.height - height - 2
        opacity: root.showsButtons && (hover.hovered || hovered || root.hasKeyboard) ? 1 : 0
        visible: opacity > 0
        onClicked: root.turn(isEarlier ? -1 : 1)
        Behavior on opacity { NumberAnimation { duration: Motion.reduced ? 0 : 150 } }
    }
}
