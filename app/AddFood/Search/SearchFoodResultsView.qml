import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// What was found, or was eaten lately while there is nothing to search for.
Item {
    id: root

    required property SearchFoodViewModel viewModel
    required property SearchField field
    readonly property int page: viewModel.page
    readonly property bool showsRecent: page === SearchFoodViewModel.RecentFoods || page === SearchFoodViewModel.NoRecentFoods
    readonly property SearchFoodList list: showsRecent ? recentFoods : searchResults

    // Each has rows of its own: one that is used again keeps its place in the list that it was made for.
    component Foods: SearchFoodList {
        anchors.fill: parent
        visible: root.list === this
        viewModel: root.viewModel
        field: root.field
        onVisibleChanged: {
            currentIndex = -1
            positionViewAtBeginning()
        }
    }
    Foods {
        id: recentFoods
        objectName: "recentFoods"
        model: root.viewModel.recentFoods
        title: qsTrId("search_recently_added_header")
    }
    Foods {
        id: searchResults
        objectName: "searchResults"
        model: root.viewModel.searchResults
        title: qsTrId("Search results")
    }
    Spinner {
        anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 72 }
        width: 32
        height: 32
        running: root.page === SearchFoodViewModel.Searching
    }
    Loader {
        anchors.fill: parent
        active: !root.list.count
        sourceComponent: {
            switch (root.page) {
            case SearchFoodViewModel.NoRecentFoods: return noRecentFoods
            case SearchFoodViewModel.NothingFound: return nothingFound
            case SearchFoodViewModel.SearchFailed: return searchFailed
            }
            return null
        }
    }
    Component {
        id: noRecentFoods
        EmptyState {
            symbol: "clock.arrow.circlepath"
            objectName: "noRecentFoods"
            title: qsTrId("No recent foods yet")
            text: qsTrId("Type an ingredient or a dish")
        }
    }
    Component {
        id: nothingFound
        EmptyState {
            symbol: "magnifyingglass"
            objectName: "nothingFound"
            title: qsTrId("search_no_results_title")
            text: qsTrId("search_no_results_message")
        }
    }
    Component {
        id: searchFailed
        EmptyState {
            symbol: "wifi.slash"
            objectName: "searchFailed"
            title: qsTrId("search_failed_title")
            text: qsTrId("search_failed_message")
            buttonTitle: qsTrId("Try again")
            onButtonClicked: root.viewModel.tryAgain()
        }
    }
}
