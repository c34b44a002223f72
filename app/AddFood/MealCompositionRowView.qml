import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import Nomivo.Views

// A food of a meal on a card of its own: a press opens it, the button at its end has everything else.
AbstractButton {
    id: root

    required property foodRow food

    signal moreClicked(Item button)

    implicitHeight: row.implicitHeight + 20
    text: food.name
    focusPolicy: Qt.StrongFocus
    scale: down ? 0.98 : 1
    Accessible.name: text
    Accessible.description: Typography.spoken(row.description)
    Behavior on scale { EaseMotion { time: 100 } }

    background: CardSurface {
        color: Theme.background.elevatedSecondary
        shadowBlur: 8
        shadowY: 0
        FocusRing { shown: root.visualFocus; radius: 19 }
    }
    contentItem: Item {
        MealCompositionView {
            id: row
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - 32
            title: root.food.name
            description: root.food.quantityText + " • " + root.food.energyText
            imageUrl: root.food.imageUrl
            emoji: root.food.emoji
            categoryColor: root.food.categoryColor
            onMoreClicked: button => root.moreClicked(button)
        }
    }
}
