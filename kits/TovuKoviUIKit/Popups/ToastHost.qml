import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Templates as T
import DesignSystem
import TovuKoviUIKit

// Shows the toasts of the queue over everything else in its window. Clicks go through, unless the toast has a signal
// `clicked`. One a window.
Item {
    id: root

    Component.onCompleted: ToastQueue.setHostReady(true)
    Component.onDestruction: ToastQueue.setHostReady(false)

    Item {
        id: layer

        readonly property bool dims: ToastQueue.style === ToastStyle.Dimming
        // From above the window (0) to its place (1).
        property real shown: ToastQueue.isPresented ? 1 : 0
        Behavior on shown { SpringMotion { settlesIn: 1; damping: 0.7; velocity: 0.6 } }

        parent: ToastQueue.busy ? root.T.Overlay.overlay : root
        anchors.fill: parent
        visible: ToastQueue.busy
        enabled: false
        z: 1000

        Rectangle {
            anchors.fill: parent
            visible: layer.dims
            color: "black"
            opacity: 0.05 * Math.min(1, layer.shown)
        }
        Item {
            id: capsule

            anchors.horizontalCenter: parent.horizontalCenter
            width: content.width
            height: content.height
            y: 8 - (height + 24) * (1 - layer.shown)
            opacity: Math.max(0, Math.min(1, layer.shown))
            scale: content.item && content.item.capsuleScale !== undefined ? content.item.capsuleScale : 1
            Behavior on scale { SpringMotion { response: 0.3; damping: 1 } }

            RoundedBox {
                anchors.fill: parent
                radius: Math.min(height / 2, 32) // round ends would cut into several lines
                color: layer.dims ? Theme.kit.gray1 : Theme.text.primary
                borderWidth: layer.dims ? 1 : 0
                borderColor: Theme.surface.glassRim
                shadowColor: "#26000000"
                shadowBlur: 12
                shadowY: 4
            }
            Loader {
                id: content

                function load() {
                    if (ToastQueue.busy)
                        setSource(ToastQueue.content, ToastQueue.properties)
                    else
                        source = ""
                }
                // A toast that can't be drawn must not hold up the others.
                onStatusChanged: {
                    if (status === Loader.Error)
                        ToastQueue.finish(ToastQueue.contentId)
                }
                onLoaded: {
                    ScreenReader.read(item)
                    if (item.finished)
                        item.finished.connect(ToastQueue.finish.bind(null, ToastQueue.contentId))
                }
            }
        }
    }
    // Over a sheet, only another pop-up gets a click.
    Popup {
        parent: root.T.Overlay.overlay
        x: capsule.x
        y: capsule.y
        z: 1001
        width: capsule.width
        height: capsule.height
        padding: 0
        visible: ToastQueue.isPresented && content.item?.clicked !== undefined
        closePolicy: Popup.NoAutoClose
        background: null
        contentItem: MouseArea {
            objectName: "toast"
            cursorShape: Qt.PointingHandCursor
            onClicked: {
                content.item.clicked()
                ToastQueue.finish(ToastQueue.contentId)
            }
        }
    }
    Connections {
        target: ToastQueue
        function onContentChanged() { content.load() }
    }
}
