import QtQuick
import DesignSystem

// A remark that stands out, with its emoji.
CardSurface {
    id: root

    property string emoji
    property string text

    implicitHeight: Math.max(32, label.height) + 32
    radius: 24

    Emoji { x: 16; y: 20; text: root.emoji; size: 24 }
    EmphasizedText {
        id: label
        x: 57
        y: 16
        width: parent.width - x - 16
        markedText: root.text
        style: "bodyLarge"
        emphasisStyle: "bodyLargeEmphasized"
        emphasisColor: Theme.text.primary
        color: Theme.solid.neutral700
    }
}
