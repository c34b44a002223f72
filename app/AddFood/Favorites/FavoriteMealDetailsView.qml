import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// What a favourite meal holds, and the button that adds all of it. The content of a spread Sheet.
NavPage {
    id: root
    objectName: "favoriteMeal"

    required property FavoriteMealDetailsViewModel viewModel

    signal add()

    // The food whose menu is open
    property foodRow chosen

    title: viewModel.title
    flickable: columns
    leading: CloseButton { }
    trailing: NavigationButton {
        id: more
        objectName: "more"
        symbol: "ellipsis"
        text: qsTrId("meal_action_more").arg(root.title)
        onClicked: menu.openAt(more)
    }
    Keys.onReturnPressed: event => { if (!event.isAutoRepeat) add() }
    Keys.onEnterPressed: event => { if (!event.isAutoRepeat) add() }

    component Line: Hairline {
        width: content.innerWidth
    }

    AdaptiveColumns {
        id: columns
        anchors.fill: parent
        focus: true
        minimumWidth: 560
        readableWidth: width
        overlap: 16
        bottomMargin: bar.pageRoom

        primary: Column {
            id: content

            readonly property real innerWidth: width - 32

            padding: 16
            topPadding: 16
            bottomPadding: 16 + bar.columnRoom
            spacing: 16

            ProductDetailsNutritionalGraphsRow { width: content.innerWidth; graphs: root.viewModel.graphs }
            Line { }
            ProductDetailsSection {
                width: content.innerWidth
                title: qsTrId("meal_section_foods")

                Repeater {
                    model: root.viewModel.foods
                    MealCompositionRowView {
                        objectName: "favoriteFood"
                        width: parent.width
                        onClicked: root.viewModel.editQuantity(food.id)
                        onMoreClicked: button => {
                            root.chosen = food
                            foodMenu.openAt(button)
                        }
                    }
                }
            }
            Line { visible: !columns.isSideBySide }
        }
        secondary: Column {
            leftPadding: 16
            rightPadding: 16
            topPadding: columns.isSideBySide ? 16 : 0
            bottomPadding: 16
            ProductDetailsSection {
                width: parent.width - 32
                title: qsTrId("Detailed nutritional information")
                ProductDetailsNutritionCard { width: parent.width; rows: root.viewModel.nutrition }
            }
        }
    }
    AddFoodBar {
        id: bar
        page: columns
        buttonName: "addMeal"
        symbol: "plus"
        text: qsTrId("details_add_meal")
        onClicked: root.add()
    }
    readonly property LazyMenu menu: LazyMenu {
        AppMenu {
            AppMenuItem {
                objectName: "rename"
                text: qsTrId("common_action_update")
                symbol: "pencil"
                onTriggered: naming.open()
            }
            AppMenuItem {
                objectName: "remove"
                text: qsTrId("meal_action_remove")
                symbol: "trash"
                destructive: true
                onTriggered: {
                    if (Storing.succeeded(root.viewModel.remove()))
                        root.SheetStack.dismiss()
                }
            }
        }
    }
    readonly property LazyMenu foodMenu: LazyMenu {
        AppMenu {
            AppMenuItem {
                objectName: "removeFood"
                text: qsTrId("meal_action_remove")
                symbol: "trash"
                destructive: true
                onTriggered: {
                    const isLast = root.viewModel.foods.count === 1
                    if (Storing.succeeded(root.viewModel.removeFood(root.chosen.id), qsTrId("food_removed_spoken")) && isLast)
                        root.SheetStack.dismiss()
                }
            }
            AppMenuItem {
                objectName: "setQuantity"
                text: qsTrId("meal_action_set_quantity")
                symbol: "pencil"
                onTriggered: root.viewModel.editQuantity(root.chosen.id)
            }
        }
    }
    QuantityEditorSheet {
        item: root.viewModel.quantityEdit
        onConfirm: (serving, quantity, spoken) => Storing.succeeded(root.viewModel.applyQuantity(serving, quantity), spoken)
        onDismissed: root.viewModel.cancelQuantity()
    }
    AddFavoriteMealView {
        id: naming
        name: qsTrId("common_action_update")
        confirmTitle: qsTrId("Save changes")
        initialName: root.title
        store: name => Storing.succeeded(root.viewModel.rename(name))
    }
}
