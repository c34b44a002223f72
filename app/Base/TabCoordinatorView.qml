import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Base
import Nomivo.Views

// The main screen: three tabs, each read and made when it is first shown and kept from then on.
Item {
    id: root

    readonly property TabCoordinatorViewModel viewModel: TabCoordinatorViewModel { }
    readonly property bool wide: WindowPosture.wide
    // The bar stands below the page, or before it.
    KeyboardHints.readsInOrder: true

    component TabPage: Loader {
        id: page
        property int value
        readonly property bool current: root.viewModel.selectedTab === value

        anchors { fill: parent; leftMargin: root.wide ? bar.width : 0; bottomMargin: root.wide ? 0 : bar.height }
        visible: current
        active: false
        onCurrentChanged: active = active || current
        Component.onCompleted: active = current
    }

    TabPage {
        id: home
        value: TabCoordinatorViewModel.Home
        source: "../Home/HomeCoordinatorView.qml"
    }
    TabPage {
        id: recipes
        value: TabCoordinatorViewModel.Recipes
        source: "../Recipes/RecipesCoordinatorView.qml"
        onLoaded: item.mealPlanLinks = Qt.binding(() => root.viewModel.mealPlanLinks)
    }
    TabPage {
        id: profile
        value: TabCoordinatorViewModel.Profile
        source: "../Profile/ProfileCoordinatorView.qml"
    }

    AppTabBar {
        id: bar
        viewModel: root.viewModel
        rail: root.wide
        anchors.bottom: parent.bottom
        width: root.wide ? implicitWidth : parent.width
        height: root.wide ? parent.height : implicitHeight
        onSelectedAgain: tab => {
            if (tab === TabCoordinatorViewModel.Recipes)
                recipes.item.goToBeginning()
            else if (tab === TabCoordinatorViewModel.Profile)
                profile.item.goToBeginning()
        }
    }

    // The keys that a desktop's users expect. A sheet keeps them to itself.
    Shortcut { sequences: [StandardKey.New]; onActivated: bar.offerFood() }
    Shortcut {
        sequences: [StandardKey.Find]
        enabled: root.viewModel.selectedTab !== TabCoordinatorViewModel.Recipes // which has a search of its own
        onActivated: root.viewModel.addFood(AddFoodMethod.SearchFood)
    }
    Shortcut {
        sequence: "Ctrl+,"
        onActivated: {
            root.viewModel.select(TabCoordinatorViewModel.Profile)
            profile.item.showsSettings = true
            profile.item.forceActiveFocus()
        }
    }

    component TabKey: Shortcut {
        required property TabPage page
        sequence: "Ctrl+" + (page.value + 1)
        onActivated: {
            root.viewModel.select(page.value)
            page.forceActiveFocus(Qt.ShortcutFocusReason)
        }
    }
    TabKey { page: home }
    TabKey { page: recipes }
    TabKey { page: profile }

    RouteSheet { coordinator: root.viewModel }
    Connections {
        target: Routes
        function onOpened(name, properties) { root.viewModel.show(name, properties) }
        function onFoodWanted() { bar.offerFood() }
    }
    // Foods that were picked before the program ended are asked about.
    Turn {
        wanted: root.viewModel.hasUnloggedFood
        isWelcome: true
        onCame: root.viewModel.reviewFood()
    }
    RouteView { name: "adventCalendar" }
}
