import QtQuick
import DesignSystem

// A switch. The owner keeps the state: it follows flipped() by setting "on". Its text is the accessible name.
PlainButton {
    id: root

    property bool on: false
    property color color: Theme.default.green2

    signal flipped(bool on)

    implicitWidth: 51
    implicitHeight: 31
    opacity: enabled ? 1 : 0.4
    checkable: true
    Spoken.checked: on
    onClicked: flipped(!on)

    contentItem: Item {
        RoundedBox {
            x: root.on ? parent.width - width - 2 : 2
            y: 2
            width: root.down && root.enabled ? 31 : 27
            height: 27
            radius: height / 2
            color: "white"
            shadowColor: "#26000000"
            shadowBlur: 3
            shadowY: 1
            Behavior on x { SpringMotion { response: 0.25; damping: 1 } }
            Behavior on width { SpringMotion { response: 0.25; damping: 1 } }
        }
    }
    background: RoundedBox {
        radius: height / 2
        color: root.on ? root.color : Theme.kit.gray4
        Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 200 } }
        FocusRing { shown: root.visualFocus }
    }
}
