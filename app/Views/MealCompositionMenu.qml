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
        objectName: "moveToMeal"
        symbol: "fork.knife"
        MealItem { objectName: "toBreakfast"; value: 0; text: qsTrId("meal.breakfast") }
        MealItem { objectName: "toLunch"; value: 1; text: qsTrId("meal.lunch") }
        MealItem { objectName: "toDinner"; value: 2; text: qsTrId("meal.dinner") }
        MealItem { objectName: "toSnack"; value: 3; text: qsTrId("meal.snack") }
    }
    AppMenuItem {
        text: qsTrId("meal_action_set_quantity")
        objectName: "setQuantity"
        symbol: "slider.vertical.3"
        onTriggered: root.quantityClicked()
    }
    AppMenuItem {
        text: qsTrId("Save as favorite")
        objectName: "saveAsFavorite"
        symbol: "heart"
        visible: root.addsToFavorites
        implicitHeight: root.addsToFavorites ? 44 : 0
        onTriggered: root.favoriteClicked()
    }
    AppMenuSeparator { }
    AppMenuItem {
        text: qsTrId("meal_action_remove")
        objectName: "remove"
        symbol: "trash"
        destructive: true
        onTriggered: root.removeClicked()
    }
}
