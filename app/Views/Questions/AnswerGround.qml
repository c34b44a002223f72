import QtQuick
import DesignSystem

// The card below an answer.
RoundedBox {
    id: root

    required property Item card

    radius: 24
    color: root.card.isSelected ? Qt.tint(root.card.color, Qt.alpha(Theme.brand.brand500, 0.08))
                           : root.card.hovered ? Qt.tint(root.card.color, Theme.surface.hover) : root.card.color
    borderWidth: root.card.isSelected ? 1.5 : 0
    borderColor: Theme.brand.brand500
    shadowColor: Theme.surface.shadow
    shadowBlur: 6
    shadowY: 2
    Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 120 } }
    FocusRing { shown: root.card.visualFocus }
}
