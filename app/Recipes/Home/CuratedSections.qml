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
    signal planClicked()
    signal pulled()

    model: viewModel.curatedSections
    spacing: 28
    bottomMargin: 24
    keyNavigationEnabled: false
    boundsBehavior: Flickable.DragOverBounds
    cacheBuffer: 400
    ScrollBar.vertical: PageScrollBar { }
    PullToRefresh { flickable: root; isRefreshing: root.viewModel.isRefreshing; onPulled: root.pulled() }

    header: ListHead {
        list: root
        height: plan.y + plan.height + root.spacing

        readonly property real innerWidth: width - 2 * root.margin
        // In a wide window the two stand side by side.
        readonly property bool sideBySide: WindowPosture.wide && daily.visible
        readonly property real cardWidth: sideBySide ? (innerWidth - 16) / 2 : innerWidth

        BigRecipeCard {
            id: daily
            objectName: "dailyRecipe"
            x: root.margin
            y: 4
            width: parent.cardWidth
            maxHeight: root.height / 2
            visible: root.viewModel.hasDailyRecipe
            recipe: root.viewModel.dailyRecipe
            label: qsTrId("dailyPick")
            onClicked: root.recipeClicked(recipe.id)
        }
        RouteView {
            id: plan
            x: root.margin + (parent.sideBySide ? parent.cardWidth + 16 : 0)
            y: parent.sideBySide || !daily.visible ? 4 : daily.y + daily.height + 16
            width: parent.cardWidth
            name: "todaysMeals"
            properties: ({ open: () => root.planClicked() })
            Binding { target: plan.item; property: "fullHeight"; value: plan.parent.sideBySide ? daily.height : 0 }
        }
    }
    delegate: Column {
        id: row

        required property curatedRecipeSection section

        objectName: "collection"
        width: root.width
        spacing: 12

        Loader {
            width: parent.width
            active: row.section.isAdventCalendar
            visible: active
            sourceComponent: RouteView {
                id: advent
                name: "adventRecipes"
                properties: ({ title: row.section.title })
                Binding { target: advent.item; property: "margin"; value: root.margin }
            }
        }
        AppText {
            visible: !row.section.isAdventCalendar
            x: root.margin
            width: parent.width - 2 * root.margin
            text: row.section.title
            style: "title3"
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
        RecipeRow {
            visible: !row.section.isAdventCalendar
            width: parent.width
            margin: root.margin
            cardName: "recipeCard"
            model: row.section.recipes
            onRecipeClicked: id => root.recipeClicked(id)
        }
    }
}
