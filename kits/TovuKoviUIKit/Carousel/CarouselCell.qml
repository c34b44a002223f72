import QtQuick
import DesignSystem

// A row of cards that runs to the edges of its page and comes to rest with a card at its beginning. It tells
// where it stands, so that tabs can follow it. All cards are itemWidth wide.
ListView {
    id: root

    required property real itemWidth
    KeyboardHints.followsKeyboard: false
    property bool magnetismEnabled: true
    property real margin: 16

    readonly property real step: itemWidth + spacing
    readonly property real place: contentX - originX + leftMargin // 0 with the first card at rest
    readonly property real lastPlace: Math.max(0, contentWidth + leftMargin + rightMargin - width)
    // The card that is nearest to its rest, and how far the row is on the way to the next one (up to 1) or to the
    // one before (down to -1).
    readonly property int elementIndex: count === 0 ? -1 : Math.max(0, Math.min(count - 1, Math.round(place / step)))
    readonly property real offsetPercent: place <= 0 || place >= lastPlace || elementIndex < 0 ? 0
                                          : Math.max(-1, Math.min(1, place / step - elementIndex))

    function show(index) {
        glide.stop()
        kept = -1
        glide.from = contentX
        glide.to = originX - leftMargin + Math.max(0, Math.min(Math.max(0, index) * step, lastPlace))
        glide.start()
    }

    // In a window of another width, with other margins, the same card stays at the beginning. Left alone, the list would
    // snap to the window's edge.
    property real marginBefore: -1
    property int kept: -1
    function keepCard() {
        if (marginBefore < 0 || kept >= 0)
            return
        kept = Math.max(0, Math.round((contentX - originX + marginBefore) / step))
        Qt.callLater(putBack)
    }
    function putBack() {
        // Something else may have been shown since.
        if (kept >= 0) {
            glide.stop()
            contentX = originX - leftMargin + Math.min(kept * step, lastPlace)
        }
        marginBefore = leftMargin
        kept = -1
    }
    Component.onCompleted: marginBefore = leftMargin
    onWidthChanged: keepCard()
    onLeftMarginChanged: keepCard()

    orientation: ListView.Horizontal
    leftMargin: margin
    rightMargin: margin
    spacing: 12
    boundsBehavior: Flickable.DragOverBounds
    snapMode: magnetismEnabled ? ListView.SnapToItem : ListView.NoSnap
    keyNavigationEnabled: false
    cacheBuffer: 0
    Keys.forwardTo: CardKeys { list: root; onReached: index => root.show(index) }
    onDragStarted: glide.stop()

    NumberAnimation {
        id: glide
        target: root
        property: "contentX"
        duration: Motion.reduced ? 0 : 350
        easing.type: Easing.OutCubic
    }

    // For a mouse without a wheel that turns sideways; made when there is one
    component Arrow: IconButton {
        property int way
        x: way < 0 ? 8 : root.width - width - 8
        y: (Math.min(root.height, root.itemWidth) - height) / 2
        visible: way < 0 ? !root.atXBeginning : !root.atXEnd
        diameter: 40
        symbol: way < 0 ? "chevron.left" : "chevron.right"
        focusPolicy: Qt.NoFocus
        fill: Theme.surface.cardBackground
        Accessible.ignored: true
        onClicked: root.show(root.elementIndex + way * Math.max(1, Math.floor(root.width / root.step) - 1))
    }
    HoverHandler { id: hover; parent: root; acceptedDevices: PointerDevice.Mouse | PointerDevice.TouchPad }
    Loader {
        parent: root
        z: 2
        active: hover.hovered
        sourceComponent: Item {
            opacity: 0
            Component.onCompleted: opacity = 1
            Behavior on opacity { EaseMotion { time: 150 } }
            Arrow { way: -1 }
            Arrow { way: 1 }
        }
    }
}
