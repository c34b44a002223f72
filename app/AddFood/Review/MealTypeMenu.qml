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

    MealItem { objectName: "toBreakfast"; value: 0; text: qsTrId("meal.breakfast") }
    MealItem { objectName: "toLunch"; value: 1; text: qsTrId("meal.lunch") }
    MealItem { objectName: "toDinner"; value: 2; text: qsTrId("meal.dinner") }
    MealItem { objectName: "toSnack"; value: 3; text: qsTrId("meal.snack") }
}
