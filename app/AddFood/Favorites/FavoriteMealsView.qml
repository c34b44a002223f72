import QtQuick
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// The saved favourite meals.
Item {
    id: root

    required property SearchFoodViewModel viewModel
    required property SearchField field
    readonly property alias list: list

    SearchFoodList {
        id: list
        objectName: "favorites"
        anchors.fill: parent
        viewModel: root.viewModel
        field: root.field
        model: root.viewModel.favorites
        title: qsTrId("Favorites")
    }
    EmptyState {
        objectName: "noFavorites"
        anchors.fill: parent
        visible: !list.count
        symbol: "heart"
        title: qsTrId("No favorites yet")
        text: qsTrId("Mark foods as favorite to find them here")
        buttonTitle: qsTrId("Search food")
        onButtonClicked: {
            root.viewModel.searchTab = 0
            root.field.forceActiveFocus(Qt.OtherFocusReason)
        }
    }
}
