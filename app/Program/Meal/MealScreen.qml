import QtQuick
import TovuKoviUIKit
import Nomivo.Program
import Nomivo.Views

// A planned meal in its sheet; its recipes open above it.
NavStack {
    id: root

    required property var recipeIds
    property int mealType: 1
    property string origin: "schedule"

    initialItem: MealView {
        recipeIds: root.recipeIds
        mealType: root.mealType
        origin: root.origin
        onRecipeClicked: recipe => root.push(Routes.find("recipe").address,
                                             { recipe: recipe, mealType: root.mealType, origin: root.origin })
    }
}
