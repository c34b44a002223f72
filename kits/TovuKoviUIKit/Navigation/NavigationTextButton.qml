import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A button of a bar that is a word.
AbstractButton {
    id: root

    padding: 5
    focusPolicy: Qt.StrongFocus
    opacity: enabled ? 1 : 0.4
    Accessible.name: text
    scale: down ? 0.95 : 1
    Behavior on scale { SpringMotion { settlesIn: 0.4; damping: 0.6; velocity: 0.6 } }

    contentItem: AppText {
        text: root.text
        style: "headline"
        color: TovuKoviUIKitConfig.primaryColor
    }
    background: Item { FocusRing { shown: root.visualFocus; radius: 8 } }
}
