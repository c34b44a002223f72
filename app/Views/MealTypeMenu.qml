import QtQuick
import TovuKoviUIKit
import Nomivo.Views

// Chooses a meal.
AppMenu {
    id: root

    property int mealType: -1

    signal chosen(int mealType)

    Instantiator {
        model: MealTypes.all
        delegate: AppMenuItem {
            required property int index
            required property var modelData
            objectName: "to-" + modelData.id
            text: modelData.name
            ticked: root.mealType === index
            onTriggered: root.chosen(index)
        }
        onObjectAdded: (index, object) => root.insertItem(index, object)
        onObjectRemoved: (index, object) => root.removeItem(object)
    }
}
