pragma Singleton
import QtQuick
import QtQuick.Controls.Basic

// Says what a button with a symbol alone does, while the pointer rests on it:
//
//     onHoveredChanged: Hints.follow(root)
QtObject {
    id: root

    property AbstractButton button: null
    property QtObject bubble: null
    // Who has pressed it knows, and something else may stand in its place now.
    property bool wasPressed: false
    readonly property bool isWanted: button && button.hovered && !wasPressed
    readonly property bool isPressed: button && button.down
    // A dialog that opens leaves the button below it hovered.
    readonly property Item focusItem: button ? button.Window.activeFocusItem : null

    // The keys that do the same, if there are any.
    function follow(button, keys) {
        if (!button.hovered)
            return
        root.button = button
        wasPressed = false // after the button, whose window may have another focus
        wait.text = keys ? button.text + " (" + keys + ")" : button.text
    }

    onIsPressedChanged: wasPressed = wasPressed || isPressed
    onFocusItemChanged: wasPressed = true
    onIsWantedChanged: {
        wait.running = isWanted
        if (!isWanted && bubble)
            bubble.destroy()
    }

    readonly property Timer wait: Timer {
        property string text
        interval: 700
        onTriggered: {
            if (text && root.button)
                root.bubble = Qt.createComponent("HintBubble.qml").createObject(root.button, { text: text, visible: true })
        }
    }
}
