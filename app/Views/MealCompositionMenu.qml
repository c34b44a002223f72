import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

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

    MealTypeMenu {
        title: qsTrId("meal_action_change_meal_type")
        objectName: "moveToMeal"
        symbol: "fork.knife"
        mealType: root.mealType
        onChosen: mealType => root.mealTypeChosen(mealType)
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
