import QtQuick
import DesignSystem
import Nomivo.WeeklyRecap

// The pages of a recap one below the other, turned by a swipe, the wheel, the touchpad or the keys.
Item {
    id: root

    required property RecapStore store

    // The present page, and the one at which the pages stand or to which they are on their way.
    property int present: 0
    property int settled: 0
    property var reached: ({})
    // Around this page the others are built.
    property int middle: 0

    function scroll(way: int, byPage: bool) : bool { return scroller.scroll(way, byPage ? height * 0.8 : 160) }
    function mark() {
        // Before the page asks for its sounds
        RecapFeel.muteEntrance(store.wasPlayed(store.currentPage))
        reached[store.currentPage] = true
        reachedChanged()
    }
    // The count is asked for, so that a binding follows when pages come.
    function kindOf(place: int, count: int) : string { return pages.itemAt(place)?.page.kind ?? "" }
    Component.onCompleted: {
        present = settled = middle = store.index
        mark()
        scroller.pin()
    }
    Component.onDestruction: store.markPlayed(store.currentPage)

    Connections {
        target: root.store
        function onIndexChanged() {
            if (root.store.index === root.present)
                return
            root.store.markPlayed(pages.itemAt(root.present)?.page.kind ?? "")
            root.present = root.store.index
            root.mark()
            if (Math.abs(root.present - root.middle) >= 2)
                root.middle = root.present
            RecapFeel.turnPage()
            if (root.settled !== root.present) {
                root.settled = root.present
                scroller.glideTo(paging.top(root.settled), true)
            }
        }
    }
    // Quick swipes don't build pages that nobody sees.
    Timer { interval: 700; running: root.middle !== root.store.index; onTriggered: root.middle = root.store.index }

    RecapPaging {
        id: paging
        viewport: root.height
        guarded: {
            for (let i = 0; i < pages.count; ++i) {
                if (pages.itemAt(i)?.page.kind === "kovi")
                    return i
            }
            return -1
        }
        heights: {
            const list = []
            for (let i = 0; i < pages.count; ++i)
                list.push(pages.itemAt(i)?.height ?? root.height)
            return list
        }
        onChanged: scroller.pin()
    }

    // The tints of both pages while one gives way to the other
    RecapWash {
        readonly property real y0: scroller.contentY
        readonly property int place: paging.heights.length > 0 ? paging.pageAbove(Math.max(0, y0)) : 0
        id: wash
        anchors.fill: parent
        kind: root.kindOf(place, pages.count)
    }
    RecapWash {
        id: nextWash
        anchors.fill: parent
        kind: root.kindOf(wash.place + 1, pages.count)
        opacity: paging.heights.length > 0 ? paging.turned(wash.y0) : 0
        visible: opacity > 0
    }

    SwipeChrome {
        id: chrome
        anchors.fill: parent
        z: 1 // The keyboard comes to it first.
        store: root.store
        isLong: paging.heights.length > 0 && paging.isLong(root.settled)
        groundAt: y => Qt.tint(wash.colorAt(y), Qt.alpha(nextWash.colorAt(y), nextWash.opacity))
        scrolled: paging.heights.length > 0 ? scroller.contentY - paging.top(root.settled) : 0
    }
    PageScroller {
        id: scroller
        anchors.fill: parent
        contentHeight: column.height
        paging: paging
        store: root.store
        settled: root.settled
        onReached: page => {
            root.settled = page
            root.store.goTo(page)
        }

        Column {
            id: column
            width: parent.width
            Repeater {
                id: pages
                model: root.store.pages
                Item {
                    id: slot
                    required property int index
                    required property recapPage page
                    readonly property bool isNear: Math.abs(index - root.middle) <= 2
                    // What is not built keeps its height.
                    property real known: 0

                    width: column.width
                    height: Math.max(root.height, known)
                    clip: page.kind === "meals"

                    Loader {
                        anchors.fill: parent
                        active: slot.isNear
                        sourceComponent: PageLoader {
                            store: root.store
                            kind: slot.page.kind
                            isReached: root.reached[kind] ?? false
                            isCurrent: slot.index === root.store.index
                            enabled: isCurrent
                            onImplicitHeightChanged: if (implicitHeight > 0) slot.known = implicitHeight
                        }
                    }
                }
            }
        }
    }

    SwipeBottomBar {
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
        width: parent.width
        store: root.store
        covers: chrome.isLong
        // What is still below the window is read first.
        onForwarded: root.scroll(1, true) || root.store.next()
    }
}
