import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Templates as T
import Qt5Compat.GraphicalEffects
import DesignSystem
import TovuKoviUIKit

// The one sheet of the application. Its content is made afresh each time it opens:
//
//     Sheet {
//         id: waterSheet
//         WaterView { onLogged: waterSheet.close() }
//     }
//
// Open it with open(), or bind `item` to an optional value of a view model. Anything inside may call
// SheetStack.dismiss(). In a wide window every kind stands in the middle.
SheetPresenter {
    id: sheet

    enum Kind {
        Fitted,         // as high as its content, and follows it
        Fixed,          // sheetHeight
        Floating,       // sheetHeight, a card just above the lower edge
        CenterFloating, // sheetHeight, a card in the middle
        Medium,         // half the window; can be pulled up to the whole height
        Large           // nearly the whole window
    }

    default property Component content
    property int kind: Sheet.Fitted
    property real sheetHeight: 0
    property color color: Theme.background.elevatedPrimary
    // What a screen reader calls it.
    property string name
    // For content that reaches into the corners, as a picture at the top does.
    property bool roundsContent: wide && (kind === Sheet.Large || kind === Sheet.Medium)
    // Without this, the screen behind stays in use.
    property bool isBlocking: true
    property bool showCloseButton: false
    property color closeButtonBackgroundColor: Theme.kit["dark-8"]
    // Asked by the round close button alone; false keeps the sheet open.
    property var closeHandler: null

    readonly property bool wide: WindowPosture.wide
    readonly property bool floating: kind === Sheet.Floating || kind === Sheet.CenterFloating
    readonly property bool centered: wide || kind === Sheet.CenterFloating
    readonly property bool resizable: kind === Sheet.Medium && !wide

    panel: panel
    onPhaseChanged: {
        if (phase === SheetPresenter.Opening)
            view.appear()
        else if (phase === SheetPresenter.Closing)
            view.leave()
        else if (phase === SheetPresenter.Closed)
            holder.close()
    }

    Popup {
        id: holder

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

        contentItem: Item {
            id: view

            readonly property real windowWidth: holder.parent ? holder.parent.width : 0
            readonly property real windowHeight: holder.parent ? holder.parent.height : 0
            readonly property real highest: windowHeight - (sheet.wide ? 64 : 10)
            readonly property real half: Math.min(highest, Math.round(windowHeight / 2))
            // The height that the content asks for.
            readonly property real wished: {
                if (sheet.kind === Sheet.Fitted)
                    return loader.item && loader.item.implicitHeight > 0 ? loader.item.implicitHeight : half
                return sheet.sheetHeight
            }
            readonly property real settled: {
                if (sheet.kind === Sheet.Large || sheet.kind === Sheet.Medium && sheet.wide)
                    return Math.min(highest, sheet.wide ? 760 : highest)
                return sheet.resizable ? half + (highest - half) * risen : Math.min(wished, highest)
            }
            property real animatedWish: wished
            // From half the window (0) to the whole height (1).
            property real risen: 0
            property real risenBefore: 0
            // How far the sheet is pushed down from its place.
            property real offset: 0
            readonly property real wayOut: windowHeight - panel.restY + 12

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
                if (sheet.resizable && settle(speed))
                    return
                if (sheet.isDismissable && (offset > panel.height / 2 || speed > 1200)) {
                    leaving.pulled = true
                    sheet.dismiss()
                } else {
                    returning.start()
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
                readonly property springCurve curve: Motion.springSettlingIn(0.5, sheet.kind === Sheet.Floating ? 0.85 : 1, 0.6)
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
                opacity: (Theme.dark ? 0.7 : sheet.kind === Sheet.CenterFloating ? 0.5 : 0.25)
                         * Math.max(0, Math.min(1, 1 - view.offset / Math.max(1, view.wayOut)))
                MouseArea {
                    anchors.fill: parent
                    acceptedButtons: Qt.AllButtons
                    hoverEnabled: true
                    onClicked: sheet.dismiss()
                    onWheel: wheel => wheel.accepted = true
                }
            }

            PullArea {
                id: panel

                readonly property real restY: sheet.centered ? Math.round((view.windowHeight - height) / 2)
                                              : view.windowHeight - height - (sheet.floating ? 9 : 0)
                readonly property real radius: sheet.floating ? 32 : sheet.kind === Sheet.Fixed && !sheet.wide ? 12 : 24

                width: sheet.floating ? Math.min(view.windowWidth, view.windowHeight, sheet.wide ? 540 : Infinity) - 18
                       : sheet.wide ? Math.min(540, view.windowWidth - 64) : view.windowWidth
                height: {
                    if (sheet.kind === Sheet.Large || sheet.kind === Sheet.Medium)
                        return view.settled
                    return Math.min(view.animatedWish, view.highest)
                }
                x: Math.round((view.windowWidth - width) / 2)
                y: (sheet.isBlocking ? restY : 0) + view.offset
                canPull: sheet.isDismissable || sheet.resizable
                canRise: sheet.resizable && view.risen < 1

                Accessible.role: Accessible.Dialog
                Accessible.name: sheet.name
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
                    const risen = sheet.resizable ? view.risenBefore - distance / room : 0
                    if (sheet.resizable)
                        view.risen = Math.max(0, Math.min(1, risen))
                    // Below half the height the sheet moves instead of shrinking.
                    const below = sheet.resizable ? -risen * room : distance
                    view.offset = Math.max(0, below) * (sheet.isDismissable ? 1 : 0.2)
                }
                onReleased: (distance, speed) => view.letGo(distance, speed)
                onCanceled: returning.start()

                RoundedBox {
                    id: ground
                    readonly property bool atEdge: !sheet.centered && !sheet.floating
                    width: parent.width
                    // A sheet that swings above its place still reaches the window's edge.
                    height: parent.height + (atEdge ? 40 : 0)
                    radius: panel.radius
                    bottomLeftRadius: atEdge ? 0 : -1
                    bottomRightRadius: atEdge ? 0 : -1
                    color: sheet.color
                    shadowColor: "#1c000000"
                    shadowBlur: 8
                    shadowY: -2
                }
                // Content that is higher than the window scrolls.
                Flickable {
                    id: scroller
                    width: panel.width
                    // The content has its final height at once, the sheet follows it.
                    height: view.settled
                    contentHeight: loader.height
                    interactive: contentHeight > height + 1
                    boundsBehavior: Flickable.StopAtBounds
                    clip: growing.running || interactive
                    layer.enabled: sheet.roundsContent
                    layer.effect: OpacityMask { maskSource: mask }

                    Loader {
                        id: loader
                        focus: true
                        active: sheet.phase !== SheetPresenter.Closed
                        sourceComponent: sheet.content
                        width: panel.width
                        height: Math.max(view.settled, sheet.kind === Sheet.Fitted ? view.wished : 0)
                    }
                }
                RoundedBox {
                    id: mask
                    width: scroller.width
                    height: scroller.height
                    radius: panel.radius
                    bottomLeftRadius: ground.bottomLeftRadius
                    bottomRightRadius: ground.bottomRightRadius
                    layer.enabled: sheet.roundsContent
                    visible: false
                }
                SheetGrabber {
                    anchors.horizontalCenter: parent.horizontalCenter
                    visible: sheet.resizable
                    raised: view.risen > 0.5
                    onClicked: view.risen = raised ? 0 : 1
                }
                IconButton {
                    anchors { top: parent.top; topMargin: 16; right: parent.right; rightMargin: 20 }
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
}
