import QtQuick
import TovuKoviUIKit

// Chooses a meal.
AppMenu {
    id: root

    property int mealType: -1

    signal chosen(int mealType)

    component MealItem: AppMenuItem {
        property int value
        ticked: root.mealType === value
        onTriggered: root.chosen(value)
    }

    MealItem { value: 0; text: qsTrId("meal.breakfast") }
    MealItem { value: 1; text: qsTrId("meal.lunch") }
    MealItem { value: 2; text: qsTrId("meal.dinner") }
    MealItem { value: 3; text: qsTrId("meal.snack") }
}
