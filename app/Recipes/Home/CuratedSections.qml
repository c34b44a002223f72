import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Recipes
import Nomivo.Views

// The recipe of the day, and below it the collections, each a row of cards.
ListView {
    id: root

    required property RecipesHomeViewModel viewModel
    required property real margin

    signal recipeClicked(int id)
    signal pulled()

    model: viewModel.curatedSections
    spacing: 28
    bottomMargin: 24
    keyNavigationEnabled: false
    boundsBehavior: Flickable.DragOverBounds
    cacheBuffer: 400
    ScrollIndicator.vertical: ScrollIndicator { }
    FocusScroll { flickable: root }
    PullToRefresh { flickable: root; isRefreshing: root.viewModel.isRefreshing; onPulled: root.pulled() }

    header: Item {
        width: root.width
        height: daily.visible ? daily.height + 4 + root.spacing : 4
        onHeightChanged: if (!root.moving) root.positionViewAtBeginning()
        BigRecipeCard {
            id: daily
            objectName: "dailyRecipe"
            x: root.margin
            y: 4
            width: root.width - 2 * root.margin
            maxHeight: root.height / 2
            visible: root.viewModel.hasDailyRecipe
            recipe: root.viewModel.dailyRecipe
            label: qsTrId("dailyPick")
            onClicked: root.recipeClicked(recipe.id)
        }
    }
    delegate: Column {
        id: row

        required property curatedRecipeSection section

        objectName: "collection"
        width: root.width
        spacing: 12

        AppText {
            x: root.margin
            width: parent.width - 2 * root.margin
            text: row.section.title
            style: "title3"
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
            Accessible.name: text
        }
        CarouselCell {
            width: parent.width
            height: 312
            margin: root.margin
            itemWidth: 240
            model: row.section.recipes
            delegate: SmallRecipeCard {
                required property recipeCard modelData
                objectName: "recipeCard"
                recipe: modelData
                onClicked: root.recipeClicked(recipe.id)
            }
        }
    }
}
