import QtQuick
import DesignSystem

// A row of cards that comes to rest with one of them in the middle; those at the ends rest at the edge.
// All items are itemWidth wide.
ListView {
    id: root

    required property real itemWidth
    KeyboardHints.followsKeyboard: false
    property bool magnetic: true
    // The card nearest to the middle
    readonly property alias gliding: glide.running
    readonly property int middleIndex: count ? Math.max(0, Math.min(count - 1,
        Math.round((contentX - originX + width / 2 - itemWidth / 2) / (itemWidth + spacing)))) : -1

    function restingPlace(index) {
        const centered = index * (itemWidth + spacing) + itemWidth / 2 - width / 2
        return originX + Math.max(-leftMargin, Math.min(centered, contentWidth - width + rightMargin))
    }
    function show(index) {
        glide.stop()
        glide.from = contentX
        glide.to = restingPlace(Math.max(0, Math.min(index, count - 1)))
        glide.start()
    }

    orientation: ListView.Horizontal
    boundsBehavior: Flickable.DragOverBounds
    activeFocusOnTab: true
    keyNavigationEnabled: false
    Keys.onLeftPressed: show(middleIndex - 1)
    Keys.onRightPressed: show(middleIndex + 1)

    // A fling goes at most one width further, and always ends on a card.
    onFlickStarted: {
        if (!magnetic)
            return
        const way = horizontalVelocity * Math.abs(horizontalVelocity) / (2 * flickDeceleration)
        const target = contentX + Math.max(-width, Math.min(width, way))
        const start = middleIndex
        cancelFlick()
        let index = Math.round((target - originX + width / 2 - itemWidth / 2) / (itemWidth + spacing))
        if (index === start)
            index += Math.sign(way)
        show(index)
    }
    onDragEnded: if (magnetic && !flicking) show(middleIndex)
    onDragStarted: glide.stop()

    NumberAnimation {
        id: glide
        target: root
        property: "contentX"
        duration: Motion.reduced ? 0 : 350
        easing.type: Easing.OutCubic
    }
    FocusRing { shown: root.activeFocus && root.activeFocusOnTab; radius: 16 }

    // For a mouse without a wheel that turns sideways
    component Arrow: IconButton {
        parent: root
        y: (root.height - height) / 2
        opacity: hover.hovered ? 1 : 0
        enabled: opacity > 0
        focusPolicy: Qt.NoFocus
        fill: Theme.surface.cardBackground
        Accessible.ignored: true
        Behavior on opacity { EaseMotion { time: 150 } }
    }
    HoverHandler { id: hover; parent: root; acceptedDevices: PointerDevice.Mouse | PointerDevice.TouchPad }
    Arrow { x: 8; visible: !root.atXBeginning; symbol: "chevron.left"; onClicked: root.show(root.middleIndex - 1) }
    Arrow { x: root.width - width - 8; visible: !root.atXEnd; symbol: "chevron.right"; onClicked: root.show(root.middleIndex + 1) }
}
