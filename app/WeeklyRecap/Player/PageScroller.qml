import QtQuick
import DesignSystem
import Nomivo.WeeklyRecap

// Turns pages: a drag rests on one of them, a notch of the wheel is a page, and a touchpad drags.
Flickable {
    id: root

    required property RecapPaging paging
    required property RecapStore store
    required property int settled

    signal reached(int page)

    // Scrolls by itself: on the way nothing counts.
    property bool isGuided: false
    // A finger that comes down meanwhile presses nothing.
    readonly property bool glides: glide.running && Math.abs(glide.to - contentY) > 8
    KeyboardHints.followsKeyboard: false
    property real start: 0
    property real speed: 0 // points a second
    property real lastY: 0
    property real lastTime: 0
    property real restedAt: 0
    property real startedAt: 0

    contentWidth: width
    flickableDirection: Flickable.VerticalFlick
    boundsBehavior: Flickable.DragAndOvershootBounds
    flickDeceleration: 100000 // what rests where is decided here

    // The page stays where it is while others grow above it, until the user scrolls.
    function pin() {
        const top = paging.top(settled)
        if (isGuided && glide.running && glide.to !== top)
            glideTo(top, true)
        else if (!dragging && !glide.running && !pad.running)
            contentY = Math.max(contentY, 0) > top && paging.isLong(settled)
                       ? Math.min(contentY, paging.end(settled)) : top
    }
    function glideTo(y: real, guided: bool) {
        isGuided = guided
        glide.stop()
        if (Math.abs(contentY - y) < 0.5) {
            contentY = y
            isGuided = false
            return
        }
        glide.to = y
        glide.start()
    }
    function begin() {
        glide.stop()
        isGuided = false
        start = contentY
        startedAt = Date.now()
        speed = 0
        lastY = contentY
        lastTime = startedAt
    }
    function settle() {
        cancelFlick()
        if (Date.now() - lastTime > 80)
            speed = 0
        const carried = contentY + speed * (paging.isLong(paging.pageAbove(start + 1)) ? 0.5 : 0.1)
        glideTo(paging.target(start, contentY, carried, (startedAt - restedAt) / 1000), false)
    }

    onDragStarted: begin()
    onDragEnded: settling.start()
    onFlickStarted: cancelFlick()
    onContentYChanged: {
        const now = Date.now()
        if (now > lastTime) {
            speed = 0.3 * speed + 0.7 * (contentY - lastY) / (now - lastTime) * 1000
            lastY = contentY
            lastTime = now
        }
        if (isGuided)
            return
        const page = paging.pageAt(contentY)
        if (page !== settled && (dragging || glide.running || pad.running))
            reached(page)
    }

    Later { id: settling; onTriggered: root.settle() }
    NumberAnimation {
        id: glide
        readonly property springCurve curve: Motion.spring(0.5, 1)
        target: root
        property: "contentY"
        duration: Motion.reduced ? 0 : curve.duration
        easing: curve.easing
        onFinished: {
            root.isGuided = false
            root.restedAt = Date.now()
        }
    }

    // One notch, one page; a pause after it, so that a fast wheel skips nothing.
    Timer { id: pause; interval: 400 }
    // Silence ends what a touchpad scrolls.
    Timer { id: pad; interval: 150; onTriggered: root.settle() }

    WheelHandler {
        orientation: Qt.Vertical
        acceptedDevices: PointerDevice.Mouse | PointerDevice.TouchPad
        onWheel: event => {
            const isPad = event.pixelDelta.y !== 0 || Math.abs(event.angleDelta.y) < 60
            if (isPad)
                root.drag(event.pixelDelta.y !== 0 ? event.pixelDelta.y : event.angleDelta.y / 2)
            else if (event.angleDelta.y !== 0)
                root.notch(event.angleDelta.y > 0 ? -1 : 1)
        }
    }
    function drag(by: real) {
        if (!pad.running)
            begin()
        pad.restart()
        const last = paging.end(paging.heights.length - 1)
        const beyond = contentY < 0 || contentY > last
        contentY = Math.max(-80, Math.min(last + 80, contentY - by * (beyond ? 0.3 : 1)))
    }
    // Within a long page. False at its end.
    function scroll(way: int, by: real) : bool {
        const top = paging.top(settled)
        const end = paging.end(settled)
        const from = glide.running ? glide.to : contentY
        if (way > 0 ? from >= end - 1 : from <= top + 1)
            return false
        begin()
        glideTo(Math.max(top, Math.min(end, from + way * by)), false)
        return true
    }
    function notch(way: int) {
        if (scroll(way, 160)) {
            pause.restart()
        } else if (!pause.running && !isGuided) {
            pause.restart()
            if (way > 0)
                store.next()
            else
                store.goBy(-1)
        }
    }
    // What the keyboard reaches on a long page comes into view.
    Connections {
        target: root.Window.window
        function onActiveFocusItemChanged() {
            let item = root.Window.activeFocusItem
            if (!item || item.visualFocus !== true || !root.paging.isLong(root.settled))
                return
            const place = item.mapToItem(root, Qt.rect(0, 0, item.width, item.height))
            while (item && item !== root.contentItem)
                item = item.parent
            const covered = root.store.currentPage === "summary" ? 150 : 84 // by one button or two
            const way = place.y < 84 ? place.y - 84 : Math.max(0, place.y + place.height + covered - root.height)
            if (item && way !== 0)
                root.scroll(Math.sign(way), Math.abs(way))
        }
    }
}
