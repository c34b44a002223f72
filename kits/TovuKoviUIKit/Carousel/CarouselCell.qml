import QtQuick
import DesignSystem

// A row of cards that runs to the edges of its page. However it is moved, a card comes to rest at the page's margin.
// It tells where it stands, so that tabs can follow it. All cards are itemWidth wide.
ListView {
    id: root

    required property real itemWidth
    property real margin: 16
    // The card that stands first while the row rests.
    property int firstIndex: 0

    readonly property real step: itemWidth + spacing
    readonly property real place: contentX - originX + margin // 0 with the first card at rest
    readonly property real lastPlace: Math.max(0, count * step - spacing + 2 * margin - width)
    // The card that is nearest to its rest, and how far the row is on the way to the next one (up to 1) or to the
    // one before (down to -1).
    readonly property int elementIndex: count === 0 ? -1 : nearest(place)
    readonly property real offsetPercent: place <= 0 || place >= lastPlace || elementIndex < 0 ? 0
                                          : Math.max(-1, Math.min(1, place / step - elementIndex))

    function nearest(place) {
        return Math.max(0, Math.min(count - 1, Math.round(place / step)))
    }
    function show(index) {
        firstIndex = Math.max(0, Math.min(index, Math.ceil(lastPlace / step)))
        glide.stop()
        glide.from = contentX
        glide.to = originX - margin + Math.min(firstIndex * step, lastPlace)
        glide.start()
    }
    function turn(cards) {
        // At its end the row may stand between two.
        show(nearest(Math.min(firstIndex * step, lastPlace)) + cards)
    }
    // From the speed of the hand that lets go, at most one width further. A third of a card is enough for the next one.
    function land(speed) {
        const way = Math.max(-width, Math.min(width, speed * Math.abs(speed) / (2 * flickDeceleration)))
        const moved = (place + way - startPlace) / step
        const to = (place + way) / step
        const enough = Math.abs(way) > 8 ? 0.01 : 0.33
        // At its end the row stands between two cards.
        const start = startPlace >= lastPlace - 1 ? Math.ceil(lastPlace / step) : nearest(startPlace)
        if (Math.abs(moved) < enough)
            show(start)
        else
            show(moved > 0 ? Math.max(start, Math.ceil(to - enough)) : Math.floor(to + enough))
    }
    property real startPlace: 0
    // A finger that comes down meanwhile presses no card.
    readonly property bool glides: glide.running && Math.abs(glide.to - contentX) > 8

    // In a window of another width, with other margins, the same card stays at the beginning.
    Later {
        id: keeping
        onTriggered: {
            if (root.dragging)
                return
            glide.stop()
            root.contentX = root.originX - root.margin + Math.min(root.firstIndex * root.step, root.lastPlace)
        }
    }
    onWidthChanged: keeping.start()
    onMarginChanged: keeping.start()
    onStepChanged: keeping.start()
    onCountChanged: keeping.start()

    KeyboardHints.followsKeyboard: false
    orientation: ListView.Horizontal
    leftMargin: margin
    rightMargin: margin
    spacing: 12
    boundsBehavior: Flickable.DragOverBounds
    keyNavigationEnabled: false
    cacheBuffer: 0
    Keys.forwardTo: CardKeys { list: root; onReached: index => root.show(index) }
    onDragStarted: {
        glide.stop()
        startPlace = place
    }
    // A fling only begins after the drag has ended.
    onDragEnded: land(0)
    onFlickStarted: {
        const speed = horizontalVelocity
        cancelFlick()
        land(speed)
    }

    NumberAnimation {
        id: glide
        target: root
        property: "contentX"
        duration: Motion.reduced ? 0 : 350
        easing.type: Easing.OutCubic
    }

    // Sideways, or with Shift: a notch is a card, and a touchpad drags. Else the page around scrolls.
    MouseArea {
        parent: root
        anchors.fill: parent
        z: 1
        acceptedButtons: Qt.NoButton
        onWheel: wheel => {
            const sideways = Math.abs(wheel.angleDelta.x) > Math.abs(wheel.angleDelta.y)
            const angle = sideways ? wheel.angleDelta.x : wheel.modifiers & Qt.ShiftModifier ? wheel.angleDelta.y : 0
            wheel.accepted = angle !== 0 && root.lastPlace > 0
            if (!wheel.accepted)
                return
            if (Math.abs(angle) >= 120) {
                root.turn(-Math.sign(angle))
                return
            }
            glide.stop()
            root.contentX = root.originX - root.margin + Math.max(0, Math.min(root.lastPlace, root.place - angle))
            silence.restart()
        }
        Timer { id: silence; interval: 150; onTriggered: root.show(root.elementIndex) }
    }

    // For a mouse without a wheel that turns sideways; made when there is one
    component Arrow: IconButton {
        property int way
        readonly property bool leadsOn: way < 0 ? root.place > 1 : root.place < root.lastPlace - 1
        x: way < 0 ? 8 : root.width - width - 8
        y: (Math.min(root.height, root.itemWidth) - height) / 2
        visible: leadsOn || hovered // else one click too many would open the card below
        color: leadsOn ? Theme.text.primary : Theme.text.quaternary
        diameter: 40
        symbol: way < 0 ? "chevron.left" : "chevron.right"
        focusPolicy: Qt.NoFocus
        fill: Theme.surface.cardBackground
        Accessible.ignored: true
        onClicked: root.turn(way * Math.max(1, Math.floor((root.width - 2 * root.margin + root.spacing) / root.step)))
    }
    HoverHandler {
        id: hover
        parent: root
        acceptedDevices: PointerDevice.Mouse | PointerDevice.TouchPad
        onHoveredChanged: if (hovered) arrows.active = true
    }
    Loader {
        id: arrows
        parent: root
        z: 2
        active: false
        sourceComponent: Item {
            readonly property bool hovered: before.hovered || after.hovered
            opacity: 0
            Component.onCompleted: opacity = 1
            Behavior on opacity { EaseMotion { time: 150 } }
            Arrow { id: before; way: -1 }
            Arrow { id: after; way: 1 }
            // An arrow below the pointer takes the hover from the row.
            Timer { interval: 200; running: !hover.hovered && !parent.hovered; onTriggered: arrows.active = false }
        }
    }
}
