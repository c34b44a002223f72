import QtQuick
import TovuKoviUIKit
import Nomivo.Recipes
import Nomivo.Views

// The recipes tab: its pages, and the recipe that lies over them.
Item {
    id: root

    readonly property RecipesCoordinatorViewModel coordinator: RecipesCoordinatorViewModel { }

    NavStack {
        anchors.fill: parent
        initialItem: RecipesHomeView { coordinator: root.coordinator }
    }
    RouteSheet { coordinator: root.coordinator }
}
