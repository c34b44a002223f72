import QtQuick
import DesignSystem

// Grows at the foot of a page by what an on-screen keyboard covers, so that what stands above it stays in view.
Item {
    property rect keyboard: Qt.inputMethod.keyboardRectangle

    implicitHeight: keyboard.height > 0 && Window.window
                    ? Math.max(0, Math.min(keyboard.height, Window.height - keyboard.y)) : 0
    Behavior on implicitHeight { NumberAnimation { duration: Motion.reduced ? 0 : 250; easing.type: Easing.OutCubic } }
}
