import QtQuick
import DesignSystem
import TovuKoviUIKit

// What can be done with a food of a meal. One menu serves all rows of a screen: set `mealType`, then openAt(button).
AppMenu {
    id: root

    // The meal that the food is in.
    property int mealType: -1
    property bool addsToFavorites: true

    signal mealTypeChosen(int mealType)
    signal quantityClicked()
    signal favoriteClicked()
    signal removeClicked()

    component MealItem: AppMenuItem {
        property int value
        ticked: root.mealType === value
        onTriggered: root.mealTypeChosen(value)
    }

    AppMenu {
        title: qsTrId("meal_action_change_meal_type")
        symbol: "fork.knife"
        MealItem { value: 0; text: qsTrId("meal.breakfast") }
        MealItem { value: 1; text: qsTrId("meal.lunch") }
        MealItem { value: 2; text: qsTrId("meal.dinner") }
        MealItem { value: 3; text: qsTrId("meal.snack") }
    }
    AppMenuItem {
        text: qsTrId("meal_action_set_quantity")
        symbol: "slider.vertical.3"
        height: visible ? implicitHeight : 0
        onTriggered: root.quantityClicked()
    }
    AppMenuItem {
        text: qsTrId("Save as favorite")
        symbol: "heart"
        visible: root.addsToFavorites
        height: visible ? implicitHeight : 0
        onTriggered: root.favoriteClicked()
    }
    AppMenuSeparator { }
    AppMenuItem {
        text: qsTrId("meal_action_remove")
        symbol: "trash"
        destructive: true
        onTriggered: root.removeClicked()
    }
}
