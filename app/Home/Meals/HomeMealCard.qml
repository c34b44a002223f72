import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Home
import Nomivo.Views

// A meal of the day: its foods and what they add up to.
HomeCard {
    id: root
    objectName: meal.id

    required property HomeTrackMealItem meal
    readonly property bool isEmpty: meal.count === 0

    signal addFood(int method)
    signal moreClicked(var food, Item button)

    readonly property string spoken: meal.name + ", " + (isEmpty ? meal.emptyText : meal.totals.calories)

    text: spoken

    Column {
        width: root.availableWidth
        spacing: 16

        Item {
            width: parent.width
            height: Math.max(32, title.height)
            Column {
                id: title
                anchors.verticalCenter: parent.verticalCenter
                spacing: 2
                AppText {
                    text: root.meal.name
                    style: "headline"
                    Accessible.role: Accessible.Heading
                    Spoken.text: root.spoken
                }
                AppText {
                    visible: root.isEmpty
                    text: root.meal.emptyText
                    style: "subheadline"
                    color: Theme.text.tertiary
                }
            }
            AddFoodButton {
                anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                origin: "home"
                Accessible.name: text + ", " + root.meal.name
                onChosen: method => root.addFood(method)
            }
        }
        Column {
            width: parent.width
            visible: !root.isEmpty
            spacing: 12

            Repeater {
                model: root.meal
                Column {
                    id: row
                    required property homeTrackedFoodItem food
                    required property int index

                    width: parent.width
                    visible: index < root.meal.count
                    spacing: 12
                    Hairline {
                        width: parent.width
                        visible: row.index > 0
                    }
                    MealCompositionView {
                        objectName: "foodRow"
                        width: parent.width
                        title: row.food.title
                        description: row.food.description
                        imageUrl: row.food.imageUrl
                        emoji: row.food.emoji
                        categoryColor: row.food.categoryColor
                        speaksByButton: true
                        onMoreClicked: button => root.moreClicked(row.food, button)
                        TapHandler { acceptedButtons: Qt.RightButton; onTapped: parent.openMenu() }
                    }
                }
            }
            Hairline { width: parent.width; color: Theme.border.gray40 }
            FoodNutritionSummaryView { width: parent.width; summary: root.meal.totals }
        }
    }
}
