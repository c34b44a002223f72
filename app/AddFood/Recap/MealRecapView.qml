import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// A logged meal, as the content of a spread Sheet or as a page.
NavPage {
    id: root
    objectName: "mealRecap"

    required property int meal // a MealType
    required property date day

    readonly property MealRecapViewModel viewModel: MealRecapViewModel { mealType: root.meal; day: root.day }
    readonly property bool isEmpty: viewModel.foods.count === 0
    // The food whose menu is open
    property string chosen

    function remove(id) { return Storing.succeeded(viewModel.remove(id), MealTypes.all[meal].removedText) }

    title: viewModel.title
    subtitle: viewModel.dateTitle
    flickable: page
    leading: CloseButton { visible: root.SheetStack.presented }
    trailing: FavoriteButton {
        objectName: "favorite"
        enabled: !root.isEmpty
        onClicked: {
            root.viewModel.beginNaming()
            naming.open()
        }
    }

    component AddButton: AddFoodButton {
        origin: "meal recap"
        onChosen: method => addFood.item = { id: String(method), method: method }
    }
    component Line: Hairline {
        width: content.innerWidth
    }

    AdaptiveColumns {
        id: page
        anchors.fill: parent
        focus: true
        minimumWidth: 560
        readableWidth: width
        overlap: 16
        visible: !empty.visible

        primary: Column {
            id: content

            readonly property real innerWidth: width - 32

            padding: 16
            topPadding: 16
            bottomPadding: 16
            spacing: 16

            ProductDetailsNutritionalGraphsRow { width: content.innerWidth; graphs: root.viewModel.graphs }
            Line { }
            ProductDetailsSection {
                width: content.innerWidth
                title: qsTrId("meal_section_foods")
                accessory: AddButton { }

                AppText {
                    width: parent.width
                    visible: root.isEmpty
                    text: root.viewModel.emptyText
                    style: "body"
                    color: Theme.text.secondary
                    wrapMode: Text.Wrap
                }
                ListView {
                    id: list
                    width: parent.width
                    height: contentHeight
                    visible: !root.isEmpty
                    interactive: false
                    spacing: 8
                    keyNavigationEnabled: false
                    model: root.viewModel.foods

                    remove: Transition { NumberAnimation { property: "opacity"; to: 0; duration: Motion.reduced ? 0 : 200 } }
                    displaced: Transition {
                        NumberAnimation { property: "y"; duration: Motion.reduced ? 0 : 250; easing.type: Easing.OutCubic }
                    }
                    Behavior on height { EaseMotion { time: 250 } }

                    delegate: SwipeRow {
                        id: swipe

                        required property foodRow food

                        width: list.width
                        group: openRows
                        deleteHandler: () => root.remove(food.id)
                        onRightClicked: row.moreClicked(row)

                        MealCompositionRowView {
                            id: row
                            objectName: "foodRow"
                            width: swipe.width
                            food: swipe.food
                            onClicked: details.item = food.id
                            onMoreClicked: button => {
                                root.chosen = food.id
                                menu.openAt(button)
                            }
                        }
                    }
                }
            }
            Line { visible: !page.isSideBySide }
        }
        secondary: Column {
            leftPadding: 16
            rightPadding: 16
            topPadding: page.isSideBySide ? 16 : 0
            bottomPadding: 24
            ProductDetailsSection {
                width: parent.width - 32
                title: qsTrId("Detailed nutritional information")
                ProductDetailsNutritionCard { width: parent.width; rows: root.viewModel.nutrition }
            }
        }
    }
    // Two columns of nothing say less.
    Column {
        id: empty
        anchors.centerIn: parent
        width: parent.width
        visible: page.isSideBySide && root.isEmpty
        EmptyState { width: parent.width; symbol: "fork.knife"; title: root.viewModel.emptyText }
        AddButton { anchors.horizontalCenter: parent.horizontalCenter; size: GlassButton.Large }
    }
    QtObject {
        id: openRows
        property Item openRow: null
    }
    readonly property LazyMenu menu: LazyMenu {
        MealCompositionMenu {
            mealType: root.meal
            onQuantityClicked: root.viewModel.editQuantity(root.chosen)
            onMealTypeChosen: type => Storing.succeeded(root.viewModel.changeMealType(root.chosen, type), MealTypes.all[type].movedText)
            onRemoveClicked: root.remove(root.chosen)
            onFavoriteClicked: {
                if (Storing.succeeded(root.viewModel.addToFavorites(root.chosen)))
                    ToastQueue.showText(qsTrId("Added to Favorites"), "heart.fill", ToastStyle.Dimming)
            }
        }
    }
    QuantityEditorSheet {
        item: root.viewModel.quantityEdit
        onChange: (serving, quantity) => root.viewModel.previewQuantity(serving, quantity)
        onConfirm: (serving, quantity, spoken) => Storing.succeeded(root.viewModel.applyQuantity(serving, quantity), spoken)
        onDismissed: root.viewModel.cancelQuantity()
    }
    Sheet {
        id: details
        kind: Sheet.Spread
        name: qsTrId("Edit food")
        onDismissed: item = undefined
        EditTrackedFoodView { trackedFoodId: Number(details.presentedItem); origin: "meal recap" }
    }
    Sheet {
        id: addFood
        kind: Sheet.Page
        name: qsTrId("meal_addFood")
        onDismissed: item = undefined
        AddFoodCoordinatorView {
            behavior: AddFoodBehavior.StraightToMeal
            method: addFood.presentedItem.method
            mealType: root.meal
            day: root.day
            origin: "meal recap"
        }
    }
    AddFavoriteMealView {
        id: naming
        initialName: ""
        store: name => {
            const stored = Storing.succeeded(root.viewModel.saveAsFavorite(name))
            if (stored)
                ToastQueue.showText(qsTrId("Added to Favorites"), "heart.fill", ToastStyle.Dimming)
            return stored
        }
    }
}
