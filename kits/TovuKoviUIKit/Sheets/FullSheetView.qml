import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Templates as T
import DesignSystem
import TovuKoviUIKit

// How a full Sheet looks and moves: it comes from below, or grows out of its origin. It exists while its sheet is
// open.
Popup {
    id: holder

    required property SheetPresenter sheet
    property alias panel: panel

    function appear() {
        holder.open()
        panel.forceActiveFocus(Qt.PopupFocusReason)
        view.findOrigin()
        leaving.stop()
        appearing.start()
    }
    function leave() {
        appearing.stop()
        // It may have folded, moved or gone meanwhile.
        view.findOrigin()
        if (view.grown <= 0)
            sheet.finishClosing()
        else
            leaving.start()
    }
    function end() {
        loader.active = false
        close()
        destroy()
    }

    parent: T.Overlay.overlay
    y: TovuKoviUIKitConfig.topInset
    width: parent ? parent.width : 0
    height: parent ? parent.height - y : 0
    padding: 0
    modal: true
    dim: false
    focus: true
    closePolicy: Popup.NoAutoClose
    background: null

    Spoken.name: sheet.name

    // What nobody sees needs no drawing.
    Binding {
        target: holder.sheet.ApplicationWindow.contentItem
        property: "opacity"
        value: 0
        when: holder.sheet.phase === SheetPresenter.Open && !panel.pulling && !returning.running
    }

    contentItem: Item {
        id: view

        // From the origin, or from below the window (0), to its place (1).
        property real grown: 0
        property rect origin
        readonly property bool zooms: origin.width > 0 && panel.offset === 0
        readonly property real part: Math.max(0, Math.min(1, grown))

        function findOrigin() {
            const item = sheet.origin
            origin = item && item.visible && item.width > 0 ? item.mapToItem(view, Qt.rect(0, 0, item.width, item.height))
                                                            : Qt.rect(0, 0, 0, 0)
        }
        function between(start: real, end: real) : real { return start + (end - start) * part }

        NumberAnimation {
            id: appearing
            readonly property springCurve curve: Motion.spring(0.45, 0.9)
            target: view
            property: "grown"
            to: 1
            duration: Motion.reduced ? 0 : curve.duration
            easing: curve.easing
            onFinished: sheet.finishOpening()
        }
        NumberAnimation {
            id: leaving
            target: view
            property: "grown"
            to: 0
            duration: Motion.reduced ? 0 : 320
            easing.type: Easing.InOutCubic
            onFinished: sheet.finishClosing()
        }
        NumberAnimation {
            id: returning
            target: panel
            property: "offset"
            to: 0
            duration: Motion.reduced ? 0 : 250
            easing.type: Easing.OutCubic
        }

        PullArea {
            id: panel

            // How far it is pulled down.
            property real offset: 0
            readonly property real shrink: view.zooms ? view.between(view.origin.width / width, 1) : 1

            width: view.width
            height: view.height
            x: view.zooms ? view.between(view.origin.x, 0) : 0
            y: offset + (view.zooms ? view.between(view.origin.y, 0) : view.height * (1 - view.part))
            scale: shrink
            transformOrigin: Item.TopLeft
            opacity: view.zooms ? Math.min(1, view.part * 4) : 1
            canPull: sheet.isDismissable

            Keys.onEscapePressed: sheet.dismiss()

            onDistanceChanged: if (pulling) offset = Math.max(0, distance)
            onReleased: (distance, speed) => {
                if (offset > height / 3 || speed > 1200)
                    sheet.dismiss()
                else
                    returning.start()
            }
            onCanceled: returning.start()

            Masked {
                anchors.fill: parent
                masks: view.zooms && view.part < 1
                upperRadius: view.between(20, 0) / panel.shrink
                shownHeight: masks ? view.between(view.origin.height, height) / panel.shrink : height

                Rectangle {
                    anchors.fill: parent
                    color: sheet.color
                }
                Loader {
                    id: loader
                    anchors.fill: parent
                    focus: true
                    sourceComponent: sheet.content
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
