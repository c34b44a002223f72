import QtQuick
import DesignSystem
import Nomivo.Recipes
import Nomivo.Views

// What the search has found, or why there is nothing.
Item {
    id: root

    required property RecipesFilterViewModel filters
    required property real margin
    readonly property alias list: grid
    readonly property bool isEmpty: grid.count === 0

    signal recipeClicked(int id)
    signal pulled()

    RecipeGrid {
        id: grid
        margin: root.margin
        maxHeight: (root.height - topMargin - gap - bottomMargin) / 2 // Two rows are seen whole.
        cardName: "recipeResult"
        model: root.filters.results
        onRecipeClicked: id => root.recipeClicked(id)
        PullToRefresh { flickable: grid; isRefreshing: root.filters.isSearching; onPulled: root.pulled() }
    }
    Spinner {
        anchors.centerIn: parent
        visible: root.filters.isSearching && root.isEmpty
        running: visible
    }
    EmptyState {
        objectName: "noRecipes"
        anchors.centerIn: parent
        width: parent.width
        visible: !root.filters.isSearching && root.isEmpty
        symbol: root.filters.hasFailed ? "wifi.slash" : "magnifyingglass"
        title: root.filters.hasFailed ? qsTrId("recipes_search_failed") : qsTrId("recipes_nothing_found")
        text: root.filters.emptyText
        buttonTitle: root.filters.hasFailed ? qsTrId("Try again") : root.filters.hasSelection ? qsTrId("filters.clearAll") : ""
        onButtonClicked: root.filters.hasFailed ? root.filters.refresh() : root.filters.clear()
    }
}
