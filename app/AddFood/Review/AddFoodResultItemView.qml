import QtQuick
import DesignSystem
import Nomivo.AddFood
import Nomivo.Views

// A draft on a card: how much of it, and in which meal, can be changed here.
Item {
    id: root
    objectName: "draft"

    required property foodRow food

    signal servingClicked()
    signal mealClicked(Item button)

    implicitHeight: Math.max(picture.height, texts.height) + 32
    Accessible.role: Accessible.ListItem
    Accessible.name: food.name + ", " + food.energyText

    CardSurface {
        anchors.fill: parent
        borderWidth: 1
        borderColor: Theme.border.gray30
        shadowBlur: 4
        shadowY: 4
    }
    FoodImageView {
        id: picture
        x: 16
        anchors.verticalCenter: parent.verticalCenter
        cornerRadius: 8
        imageUrl: root.food.imageUrl
        emoji: root.food.emoji
        categoryColor: root.food.categoryColor
    }
    Column {
        id: texts
        anchors {
            left: picture.right
            leftMargin: 12
            right: parent.right
            rightMargin: 16
            verticalCenter: parent.verticalCenter
        }
        spacing: 12

        Column {
            width: parent.width
            spacing: 2
            AppText {
                width: parent.width
                text: root.food.name
                style: "calloutEmphasized"
                wrapMode: Text.Wrap
                maximumLineCount: 5
                elide: Text.ElideRight
            }
            AppText {
                text: root.food.energyText
                style: "callout"
                color: Theme.solid.neutral700
            }
        }
        Flow {
            width: parent.width
            spacing: 8
            DropdownButton {
                objectName: "quantity"
                // Large texts take a line each.
                maximumWidth: Theme.textGrowth > 0 ? texts.width : texts.width - meal.width - 8
                text: root.food.quantityText
                shortText: root.food.portionText
                Accessible.description: root.food.name
                onClicked: root.servingClicked()
            }
            DropdownButton {
                id: meal
                objectName: "mealType"
                text: MealTypes.all[root.food.mealType].name
                Accessible.description: root.food.name
                onClicked: root.mealClicked(meal)
            }
        }
    }
}
