import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Recipes
import Nomivo.Views

// Recipes to choose from: that of the day and the collections, or what a search has found.
NavPage {
    id: root
    objectName: "recipesHome"

    required property RecipesCoordinatorViewModel coordinator

    readonly property RecipesHomeViewModel viewModel: RecipesHomeViewModel { }
    readonly property RecipesFilterViewModel filters: RecipesFilterViewModel { }
    readonly property bool wide: WindowPosture.wide
    // The page's margin; rows of cards run over it to the edges.
    readonly property real margin: Math.max(16, (width - (wide ? 1168 : 640)) / 2)

    function look() {
        filters.syncDefaultSelection()
        viewModel.refresh()
    }
    function refresh() {
        if (filters.isFiltering)
            filters.refresh()
        else
            viewModel.refresh(true)
    }

    function showMealPlan() {
        StackView.view.push(Routes.find("mealPlan").address, { coordinator: coordinator })
    }

    title: qsTrId("recipes.title")
    leftInset: margin - 16
    rightInset: margin - 16
    largeTitle: true
    trailing: [
        // A mouse can't pull the page.
        NavigationButton {
            id: again
            visible: root.wide
            symbol: "arrow.clockwise"
            text: qsTrId("recipes_refresh")
            onClicked: {
                root.refresh()
                turn.restart()
            }
            // The answer is often the same, and there at once: the turn tells that something was done.
            NumberAnimation {
                id: turn
                target: again.contentItem
                property: "rotation"
                from: 0
                to: 360
                duration: Motion.reduced ? 0 : 700
                easing.type: Easing.OutCubic
            }
        },
        NavigationButton {
            objectName: "favoriteRecipes"
            symbol: "heart"
            text: qsTrId("recipes_section_favorites")
            onClicked: root.StackView.view.push(Qt.resolvedUrl("../Favorites/FavoritesRecipesView.qml"),
                                                { coordinator: root.coordinator })
        }
    ]

    onVisibleChanged: if (visible) look()
    Connections {
        target: root.filters
        function onIsFilteringChanged() { if (results.item) results.item.list.positionViewAtBeginning() }
        function onResultsChanged() {
            if (root.filters.searchText && !root.filters.isSearching && !root.filters.hasFailed)
                ScreenReader.say(qsTrId("search_results_spoken", root.filters.resultCount))
        }
    }
    Shortcut { sequence: StandardKey.Find; enabled: root.visible; onActivated: field.forceActiveFocus(Qt.ShortcutFocusReason) }
    Shortcut { sequence: StandardKey.Refresh; enabled: root.visible; onActivated: root.refresh() }

    Item {
        anchors.fill: parent

        Column {
            id: head
            z: 1
            width: parent.width
            spacing: 12
            bottomPadding: 8

            SearchField {
                id: field
                x: root.margin
                width: parent.width - 2 * root.margin
                focus: true
                placeholderText: qsTrId("search.placeholder")
                onTextChanged: root.filters.searchText = text
            }
            FilterPills {
                width: parent.width
                margin: root.margin
                groups: root.filters.groups
                onClicked: type => {
                    filterSheet.type = type
                    filterSheet.open()
                }
            }
        }
        Hairline {
            anchors { bottom: pages.top }
            z: 1
            width: parent.width
            readonly property Flickable page: root.filters.isFiltering && results.item ? results.item.list : sections
            opacity: page.contentY > page.originY + 1 ? 1 : 0
            Behavior on opacity { EaseMotion { time: 150 } }
        }
        Item {
            id: pages
            anchors { fill: parent; topMargin: head.height }
            clip: true

            CuratedSections {
                id: sections
                anchors.fill: parent
                visible: !root.filters.isFiltering && root.viewModel.state === RecipesHomeViewModel.Ready
                viewModel: root.viewModel
                margin: root.margin
                onRecipeClicked: id => root.coordinator.showRecipe(id, "home")
                onPlanClicked: root.showMealPlan()
                onPulled: root.refresh()
            }
            // Only what takes a while gets a page of its own.
            Loader {
                anchors.fill: parent
                active: !root.filters.isFiltering && root.viewModel.state === RecipesHomeViewModel.Loading && patience.isOver
                sourceComponent: LoadingSections { margin: root.margin }
            }
            Timer {
                id: patience
                property bool isOver: false
                interval: 100
                running: true
                onTriggered: isOver = true
            }
            Loader {
                id: results
                anchors.fill: parent
                active: root.filters.isFiltering || item
                visible: root.filters.isFiltering
                sourceComponent: RecipeResults {
                    margin: root.margin
                    filters: root.filters
                    onRecipeClicked: id => root.coordinator.showRecipe(id, "search")
                    onPulled: root.refresh()
                }
            }
            Loader {
                anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter }
                active: !root.filters.isFiltering && root.viewModel.state === RecipesHomeViewModel.Failed
                sourceComponent: EmptyState {
                    symbol: "wifi.slash"
                    title: qsTrId("recipes_failed_title")
                    text: qsTrId("recipes_failed_text")
                    buttonTitle: qsTrId("Try again")
                    onButtonClicked: root.viewModel.refresh(true)
                }
            }
        }
    }
    Sheet {
        id: filterSheet
        property int type: MealFilterType.All
        kind: type === MealFilterType.All ? Sheet.Large : Sheet.Fitted
        name: qsTrId("filters.title")
        RecipesFilterSheetView { viewModel: root.filters; type: filterSheet.type }
    }
}
