import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Program
import Nomivo.Views

// A planned meal of several recipes, with what all of them need.
DishPage {
    id: root
    objectName: "meal"

    property var recipeIds: []
    property int mealType: 1
    property string origin

    readonly property MealViewModel details: MealViewModel {
        recipeIds: root.recipeIds
        mealType: root.mealType
        origin: root.origin
    }
    viewModel: details
    titleFactor: 0.85
    trackTitle: qsTrId("track_this_meal")

    signal recipeClicked(var recipe)

    middle: Column {
        clip: true // the dishes turn within their column
        spacing: 12
        bottomPadding: 13
        AppText {
            x: 16
            text: qsTrId("meal_section_recipes")
            style: "title3"
            Accessible.role: Accessible.Heading
        }
        RecipeRow {
            width: parent.width
            cardName: "mealRecipe"
            model: root.details.recipes
            onRecipeClicked: id => root.recipeClicked(root.details.recipe(id))
        }
    }

    Hairline { x: 16; width: parent.width - 32; visible: !root.isWide }
    AppText {
        x: 16
        topPadding: 20
        bottomPadding: 12
        text: qsTrId("nutritional_information")
        style: "title3"
        Accessible.role: Accessible.Heading
    }
    RouteView {
        id: nutrition
        x: 16
        width: parent.width - 32
        name: "nutrition"
        properties: ({ foods: [] })
        Binding { target: nutrition.item; property: "foods"; value: root.details.foods }
    }
}
