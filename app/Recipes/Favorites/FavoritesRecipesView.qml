import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Recipes
import Nomivo.Views

// The recipes that the user likes.
NavPage {
    id: root
    objectName: "favoritesPage"

    required property SheetCoordinator coordinator

    readonly property FavoritesRecipesViewModel viewModel: FavoritesRecipesViewModel { }

    title: qsTrId("recipes_section_favorites")
    flickable: list

    Item {
        anchors.fill: parent
        RecipeGrid {
            id: list
            focus: true
            margin: Math.max(16, (root.width - (WindowPosture.wide ? 1168 : 640)) / 2)
            gap: 16
            ratio: 0.75
            topMargin: 12
            bottomMargin: 4
            cardName: "favoriteRecipe"
            model: root.viewModel.recipes
            onRecipeClicked: id => root.coordinator.show("recipe", { recipe: root.viewModel.recipe(id), origin: "favorites" })
        }
        EmptyState {
            anchors.centerIn: parent
            width: parent.width
            visible: list.count === 0
            symbol: "heart"
            title: qsTrId("favorites_empty_title")
            text: qsTrId("favorites_empty_subtitle")
            buttonTitle: qsTrId("recipes.title")
            onButtonClicked: root.StackView.view.pop()
        }
    }
}
