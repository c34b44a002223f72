import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Templates as T
import DesignSystem
import TovuKoviUIKit

// How a Sheet looks and moves. It exists while its sheet is open.
Popup {
    id: holder

    required property SheetPresenter sheet
    readonly property bool floating: sheet.kind === SheetPresenter.Floating || sheet.kind === SheetPresenter.CenterFloating
    // Drops from the upper edge, where every other kind rises from the lower one.
    readonly property bool hanging: sheet.kind === SheetPresenter.Top
    readonly property bool centered: !hanging && (sheet.wide || sheet.kind === SheetPresenter.CenterFloating)
    readonly property bool spread: sheet.kind === SheetPresenter.Spread
    // Half of a small window shows too little.
    readonly property bool resizable: sheet.kind === SheetPresenter.Medium && !sheet.wide && !sheet.WindowPosture.small
    property alias panel: panel
    // One on it is wider, or narrower but higher: the two would make a cross.
    readonly property bool isCrossed: isBelow(it => it.width > panel.width || it.width < panel.width && it.height > panel.height)
    // Nor is it seen below one that covers it.
    readonly property bool isHidden: isCrossed || isBelow(it => it.width === panel.width && it.height >= panel.height)

    function isBelow(matches) {
        for (let other = sheet.above; centered && other; other = other.above) {
            if (other.panel && other.view?.centered && matches(other.panel))
                return true
        }
        return false
    }

    function appear() { view.appear() }
    function leave() { view.leave() }
    function end() {
        loader.active = false
        close()
        destroy()
    }

    parent: T.Overlay.overlay
    y: sheet.isBlocking ? 0 : panel.restY
    width: parent ? parent.width : 0
    height: sheet.isBlocking ? view.windowHeight : panel.height
    padding: 0
    modal: sheet.isBlocking
    dim: false
    focus: true
    closePolicy: Popup.NoAutoClose
    background: null

    Spoken.name: sheet.name

    contentItem: Item {
        id: view

        readonly property real windowWidth: holder.parent ? holder.parent.width : 0
        readonly property real windowHeight: holder.parent ? holder.parent.height : 0
        // What lies below is seen around it; in a low window only just.
        readonly property real margin: !sheet.wide || holder.hanging ? 10 : Math.max(20, Math.min(64, windowHeight - 436))
        readonly property real highest: windowHeight - margin
                                        - TovuKoviUIKitConfig.topInset * (holder.centered ? 2 : 1)
        readonly property real half: Math.min(highest, Math.round(windowHeight / 2))
        // Two columns side by side get no higher than they are, but don't become a strip.
        readonly property bool isSpreadFitted: holder.spread && sheet.wide && loader.item && loader.item.implicitHeight > 0
        readonly property bool isPageFitted: sheet.wide && (sheet.kind === SheetPresenter.Page || sheet.kind === SheetPresenter.Medium)
        // Where the page has no height of its own
        readonly property real pageHeight: sheet.kind === SheetPresenter.Medium ? 628 : 760
        // The height that the content asks for.
        readonly property real wished: {
            if (isSpreadFitted)
                return Math.max(400, loader.item.implicitHeight)
            if (sheet.kind === SheetPresenter.Fitted || holder.hanging)
                return loader.item && loader.item.implicitHeight > 0 ? loader.item.implicitHeight : half
            if (isPageFitted)
                return loader.item && loader.item.implicitHeight > 0 ? loader.item.implicitHeight : pageHeight
            return sheet.sheetHeight
        }
        readonly property real settled: {
            if (isSpreadFitted)
                return Math.min(wished, highest)
            if (isPageFitted)
                return Math.min(animatedWish, highest) // its pages change, and none reaches out of it
            if (holder.spread || sheet.kind === SheetPresenter.Large || sheet.kind === SheetPresenter.Page
                    || sheet.kind === SheetPresenter.Medium && !holder.resizable)
                return Math.min(highest, !sheet.wide || holder.spread ? highest : pageHeight)
            return holder.resizable ? half + (highest - half) * risen : Math.min(wished, highest)
        }
        property real animatedWish: wished
        // From half the window (0) to the whole height (1).
        property real risen: 0
        property real risenBefore: 0
        // How far the sheet is pushed from its place towards its edge.
        property real offset: 0
        readonly property real wayOut: (holder.hanging ? panel.restY + panel.height : windowHeight - panel.restY) + 12

        Behavior on animatedWish {
            enabled: sheet.phase === SheetPresenter.Open
            SpringMotion { id: growing; settlesIn: 0.4; damping: 0.85; velocity: 0.6 }
        }
        Behavior on risen {
            enabled: sheet.phase === SheetPresenter.Open && !panel.pulling
            SpringMotion { settlesIn: 0.4; damping: 1; velocity: 0.6 }
        }

        function appear() {
            holder.open()
            leaving.stop()
            returning.stop()
            risen = 0
            offset = wayOut
            panel.forceActiveFocus(Qt.PopupFocusReason)
            appearing.start()
        }
        function leave() {
            appearing.stop()
            returning.stop()
            if (offset >= wayOut)
                sheet.finishClosing()
            else
                leaving.start()
        }
        function letGo(distance, speed) {
            if (holder.resizable && settle(speed))
                return
            if (sheet.isDismissable && (offset > panel.height / 2 || speed > 1200)) {
                leaving.pulled = true
                sheet.dismiss()
            } else {
                returning.start()
                if (!sheet.isDismissable && (distance > 120 || speed > 1200))
                    sheet.dismiss()
            }
        }
        // Chooses between half and whole height; answers false when the sheet hangs below both.
        function settle(speed) {
            if (offset > 0)
                return false
            risen = speed < -600 || speed <= 600 && risen > 0.5 ? 1 : 0
            return true
        }

        NumberAnimation {
            id: appearing
            readonly property springCurve curve: Motion.springSettlingIn(0.5, sheet.kind === SheetPresenter.Floating ? 0.85 : 1, 0.6)
            target: view
            property: "offset"
            to: 0
            duration: Motion.reduced ? 0 : curve.duration
            easing: curve.easing
            onFinished: sheet.finishOpening()
        }
        NumberAnimation {
            id: leaving
            // A sheet that was pulled goes on evenly.
            property bool pulled: false
            readonly property springCurve curve: Motion.springSettlingIn(0.4, 1, 0.6)
            target: view
            property: "offset"
            to: view.wayOut
            duration: Motion.reduced ? 0 : 400
            easing: pulled ? returning.easing : curve.easing
            onStopped: pulled = false
            onFinished: sheet.finishClosing()
        }
        NumberAnimation {
            id: returning
            target: view
            property: "offset"
            to: 0
            duration: Motion.reduced ? 0 : 400
        }

        Rectangle {
            id: dimming
            anchors.fill: parent
            visible: sheet.isBlocking
            color: "black"
            opacity: (Theme.dark ? 0.7 : sheet.kind === SheetPresenter.CenterFloating ? 0.5 : 0.25)
                     * Math.max(0, Math.min(1, 1 - view.offset / Math.max(1, view.wayOut))) * share
            // Only what is seen darkens the page, which stays as dark as it is while one takes the place of another.
            property real share: holder.isHidden ? 0 : 1
            Behavior on share { EaseMotion { time: 270 } }
            MouseArea {
                anchors.fill: parent
                acceptedButtons: Qt.AllButtons
                hoverEnabled: true
                onClicked: mouse => {
                    // What was clicked while it was on its way was meant for what lies below.
                    if (mouse.button === Qt.LeftButton && sheet.phase === SheetPresenter.Open)
                        sheet.dismiss()
                }
                onWheel: wheel => wheel.accepted = true
            }
        }

        PullArea {
            id: panel

            readonly property real restY: holder.hanging ? TovuKoviUIKitConfig.topInset
                                          : holder.centered ? Math.round((view.windowHeight - height) / 2)
                                          : view.windowHeight - height - (holder.floating ? 9 : 0)
            readonly property real radius: holder.floating ? 32 : holder.hanging || sheet.kind === SheetPresenter.Fixed && !sheet.wide ? 12 : 24

            width: holder.floating ? Math.min(view.windowWidth, view.windowHeight, sheet.wide ? 540 : Infinity) - 18
                   : holder.hanging ? Math.min(600, view.windowWidth)
                   : sheet.wide ? Math.min(holder.spread ? 1080 : 540, view.windowWidth - 64) : view.windowWidth
            height: {
                if (holder.spread && !view.isSpreadFitted || sheet.kind === SheetPresenter.Large || sheet.kind === SheetPresenter.Page || sheet.kind === SheetPresenter.Medium)
                    return view.settled
                return Math.min(view.animatedWish, view.highest)
            }
            x: Math.round((view.windowWidth - width) / 2)
            y: (sheet.isBlocking ? restY : 0) + (holder.hanging ? -view.offset : view.offset)
            opacity: holder.isCrossed ? 0 : 1
            Behavior on opacity { EaseMotion { time: 200 } }
            canPull: !holder.hanging && (sheet.isDismissable || holder.resizable)
            canRise: holder.resizable && view.risen < 1

            Keys.onEscapePressed: sheet.dismiss()

            onPullingChanged: {
                if (pulling) {
                    appearing.complete()
                    returning.stop()
                    view.risenBefore = view.risen
                }
            }
            onDistanceChanged: {
                if (!pulling)
                    return
                const room = view.highest - view.half
                const risen = holder.resizable ? view.risenBefore - distance / room : 0
                if (holder.resizable)
                    view.risen = Math.max(0, Math.min(1, risen))
                // Below half the height the sheet moves instead of shrinking.
                const below = holder.resizable ? -risen * room : distance
                view.offset = Math.max(0, below) * (sheet.isDismissable ? 1 : 0.2)
            }
            onReleased: (distance, speed) => view.letGo(distance, speed)
            onCanceled: returning.start()

            RoundedBox {
                id: ground
                readonly property bool atEdge: !holder.centered && !holder.floating && !holder.hanging
                // The round corners at the upper edge lie outside of the window.
                y: holder.hanging ? -radius : 0
                width: parent.width
                // A sheet that swings above its place still reaches the window's edge.
                height: parent.height - y + (atEdge ? 40 : 0)
                radius: panel.radius
                bottomLeftRadius: atEdge ? 0 : -1
                bottomRightRadius: atEdge ? 0 : -1
                color: sheet.color
                shadowColor: "#1c000000"
                shadowBlur: 8
                shadowY: holder.hanging ? 2 : -2
            }
            Masked {
                width: panel.width
                // The content has its final height at once, the sheet follows it.
                height: view.settled
                // A page that scrolls goes on below its edge.
                masks: sheet.roundsContent || holder.centered && sheet.hasScrollingPage && view.wished > view.settled
                upperRadius: panel.radius
                lowerRadius: ground.atEdge ? 0 : panel.radius

                // Content that is higher than the window scrolls.
                Flickable {
                    anchors.fill: parent
                    contentHeight: loader.height
                    interactive: contentHeight > height + 1
                    boundsBehavior: Flickable.StopAtBounds
                    clip: growing.running || interactive

                    Loader {
                        id: loader
                        focus: true
                        sourceComponent: sheet.content
                        width: panel.width
                        height: Math.max(view.settled, (sheet.kind === SheetPresenter.Fitted || holder.hanging) && !sheet.hasScrollingPage ? view.wished : 0)
                    }
                }
            }
            SheetGrabber {
                anchors.horizontalCenter: parent.horizontalCenter
                visible: holder.resizable
                raised: view.risen > 0.5
                onClicked: view.risen = raised ? 0 : 1
            }
            IconButton {
                anchors { top: parent.top; topMargin: 16; right: parent.right; rightMargin: 16 }
                visible: sheet.showCloseButton
                diameter: 36
                symbol: "xmark"
                text: qsTrId("common_action_close")
                fill: sheet.closeButtonBackgroundColor
                onClicked: {
                    if (!sheet.closeHandler || sheet.closeHandler())
                        sheet.close()
                }
            }
            // A button that closed the sheet is not pressed again while it leaves.
            MouseArea {
                anchors.fill: parent
                enabled: sheet.phase === SheetPresenter.Closing
                hoverEnabled: enabled
                acceptedButtons: Qt.AllButtons
            }
        }
    }
}
