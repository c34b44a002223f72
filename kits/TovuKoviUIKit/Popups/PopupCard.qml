import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Templates as T
import DesignSystem
import TovuKoviUIKit

// Asks a question over the whole window, with up to three answers. The first answer closes it and
// counts alone; a click outside and Escape close it without one.
Popup {
    id: root

    property string title
    property string subtitle
    // A button without a text isn't there.
    property string confirmButton
    property string dismissButton
    property string cancelButton
    // The confirm button deletes something.
    property bool destructive: false
    // A picture or control between text and buttons.
    property Component content

    signal confirmed()
    signal dismissed()
    signal canceled()

    // Side by side while both titles fit into their halves.
    readonly property bool sideBySide: !cancelButton && confirmButton && dismissButton
                                       && Math.max(confirm.implicitWidth, dismiss.implicitWidth) <= (card.width - 56) / 2
    property bool answered: false

    function answer(signal) {
        if (answered)
            return
        answered = true
        close()
        signal()
    }

    parent: T.Overlay.overlay
    width: parent ? parent.width : 0
    height: parent ? parent.height : 0
    padding: 0
    modal: true
    dim: false
    focus: true
    closePolicy: Popup.CloseOnEscape
    onAboutToShow: {
        answered = false
        // Return takes the coloured answer, unless that deletes something. Then a ring shows which one it takes.
        if (destructive && dismissButton)
            dismiss.forceActiveFocus(Qt.TabFocusReason)
        else
            confirm.forceActiveFocus(Qt.PopupFocusReason)
    }
    onAboutToHide: answered = true
    Spoken.name: root.title

    background: Rectangle {
        color: Theme.dark ? "#b3000000" : "#80000000"
    }
    contentItem: Item {
        MouseArea {
            anchors.fill: parent
            onClicked: root.close()
        }
        Rectangle {
            id: card

            property real rise: 0

            anchors.horizontalCenter: parent.horizontalCenter
            width: Math.min(parent.width - 48, 340)
            height: column.height + (root.cancelButton ? 32 : 48)
            y: (parent.height - height) / 2 + rise
            radius: 18
            color: Theme.background.elevatedSecondary
            Accessible.role: Accessible.AlertMessage
            Accessible.name: root.title
            Accessible.description: root.subtitle

            // Clicks on the card itself stay here.
            MouseArea { anchors.fill: parent }

            Column {
                id: column
                x: 24
                y: 24
                width: parent.width - 48
                spacing: 8
                AppText {
                    width: parent.width
                    text: root.title
                    style: "title3"
                    horizontalAlignment: Text.AlignHCenter
                    wrapMode: Text.Wrap
                }
                AppText {
                    width: parent.width
                    visible: text
                    text: root.subtitle
                    style: "body"
                    color: Theme.text.secondary
                    lineHeight: 1.25
                    horizontalAlignment: Text.AlignHCenter
                    wrapMode: Text.Wrap
                }
                Loader {
                    width: parent.width
                    visible: active
                    active: root.content
                    sourceComponent: root.content
                }
                Item { width: 1; height: 8 }
                Grid {
                    width: parent.width
                    columns: root.sideBySide ? 2 : 1
                    // The confirming answer stands at the right, or on top.
                    layoutDirection: Qt.RightToLeft
                    horizontalItemAlignment: Grid.AlignHCenter
                    spacing: 8
                    PopupButton {
                        id: confirm
                        objectName: "popupConfirm"
                        width: root.sideBySide ? (column.width - 8) / 2 : column.width
                        visible: text
                        text: root.confirmButton
                        fill: root.destructive ? Theme.semantic.status.critical : Theme.brand.brand500
                        ink: Theme.text.contrast
                        onClicked: root.answer(root.confirmed)
                    }
                    PopupButton {
                        id: dismiss
                        objectName: "popupDismiss"
                        width: confirm.width
                        visible: text
                        text: root.dismissButton
                        fill: Theme.surface.neutral100
                        onClicked: root.answer(root.dismissed)
                    }
                    PopupButton {
                        width: column.width
                        visible: text
                        text: root.cancelButton
                        ink: Theme.text.secondary
                        onClicked: root.answer(root.canceled)
                    }
                }
            }
        }
    }

    enter: Transition {
        NumberAnimation { property: "opacity"; from: 0; to: 1; duration: Motion.reduced ? 0 : 400 }
        SequentialAnimation {
            PropertyAction { target: card; property: "opacity"; value: 0 }
            PropertyAction { target: card; property: "rise"; value: 80 }
            PauseAnimation { duration: Motion.reduced ? 0 : 300 }
            ParallelAnimation {
                SpringMotion { target: card; property: "opacity"; to: 1; settlesIn: 0.56; damping: 1 }
                SpringMotion { target: card; property: "rise"; to: 0; settlesIn: 0.56; damping: 0.65; velocity: 0.6 }
            }
        }
    }
    exit: Transition {
        SequentialAnimation {
            NumberAnimation { target: card; property: "rise"; to: -25; duration: Motion.reduced ? 0 : 100 }
            ParallelAnimation {
                NumberAnimation { target: card; property: "rise"; to: 150; duration: Motion.reduced ? 0 : 240; easing.type: Easing.InQuad }
                NumberAnimation { target: card; property: "opacity"; to: 0; duration: Motion.reduced ? 0 : 240 }
            }
        }
        SequentialAnimation {
            PauseAnimation { duration: Motion.reduced ? 0 : 200 }
            NumberAnimation { property: "opacity"; to: 0; duration: Motion.reduced ? 0 : 400 }
        }
    }
}
