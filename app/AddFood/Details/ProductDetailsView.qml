import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// One food: what is in it, how much of it, and the button that adds it. As the content of a spread Sheet, or as a
// page of a NavStack:
//
//     ProductDetailsView {
//         viewModel: ProductDetailsViewModel { food: row.food; origin: "search" }
//         addHandler: result => coordinator.pick(result)
//     }
NavPage {
    id: root
    objectName: "foodDetails"

    required property ProductDetailsViewModel viewModel
    // Does something with the ProductDetailsResult and answers whether that worked; the page then closes.
    property var addHandler: result => true
    property string addText: viewModel.isEditing ? qsTrId("Save changes") : qsTrId("details_add_food")
    property string addSymbol: viewModel.isEditing ? "" : "plus"

    readonly property bool isPushed: StackView.index > 0
    property bool isDone: false

    function add() {
        if (isDone || !viewModel.figures.hasNutrition)
            return
        isDone = true
        if (addHandler(viewModel.result()))
            leave()
        else
            tellFailure()
    }
    function editQuantity(firstDigit) {
        quantityEditor.firstDigit = firstDigit
        viewModel.editQuantity()
    }
    function leave() {
        if (isPushed)
            StackView.view.back()
        else
            SheetStack.dismiss()
    }
    function tellFailure() {
        isDone = false
        Storing.tellFailure()
    }
    function toggleFavorite() {
        if (!viewModel.toggleFavorite())
            tellFailure()
        else if (viewModel.isFavorite)
            ToastQueue.show(Qt.resolvedUrl("FavoriteToastView.qml"),
                            { name: viewModel.figures.name, imageUrl: viewModel.figures.imageUrl }, ToastStyle.Dimming, 2000)
    }

    title: viewModel.isEditing ? qsTrId("Edit food") : qsTrId("Add food")
    spokenTitle: viewModel.isEditing ? [title, viewModel.figures.name, viewModel.figures.spokenAmount].join(", ") : title + ", " + viewModel.figures.name
    flickable: columns
    leading: CloseButton { visible: !root.isPushed; asks: true }
    trailing: FavoriteButton {
        objectName: "favorite"
        isFavorite: root.viewModel.isFavorite
        enabled: root.viewModel.canBeFavorite && root.viewModel.state === ProductDetailsViewModel.Ready
        onClicked: root.toggleFavorite()
    }
    // A figure is meant for the amount.
    Keys.onPressed: event => {
        event.accepted = viewModel.figures.hasNutrition && /^[0-9]$/.test(event.text)
        if (event.accepted)
            editQuantity(event.text)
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

            leftPadding: 16
            rightPadding: 16
            topPadding: 8
            bottomPadding: 16 + bar.columnRoom
            spacing: 16

            FoodImageView {
                anchors.horizontalCenter: parent.horizontalCenter
                // In a low wide window the amount needs the room.
                visible: (root.viewModel.figures.emoji || root.viewModel.figures.imageUrl.toString())
                         && !(columns.isSideBySide && root.Window.height < 700)
                size: FoodImageView.ExtraLarge
                cornerRadius: 80
                imageUrl: root.viewModel.figures.imageUrl
                emoji: root.viewModel.figures.emoji
                categoryColor: root.viewModel.figures.categoryColor
            }
            AppText {
                width: content.innerWidth
                text: root.viewModel.figures.name
                // A long name gives way to the figures below it.
                style: text.length > 32 ? "title2" : "title1"
                wrapMode: Text.Wrap
                Accessible.role: Accessible.Heading
            }
            Column {
                width: parent.width
                visible: root.viewModel.figures.hasNutrition
                spacing: 16

                ProductDetailsNutritionalGraphsRow {
                    width: content.innerWidth
                    graphs: root.viewModel.figures.graphs
                }
                Line { }
                ProductDetailsServingSection {
                    width: content.innerWidth
                    fieldText: root.viewModel.figures.quantityText
                    spokenAmount: root.viewModel.figures.spokenAmount
                    canDecrement: root.viewModel.figures.canDecrement
                    onFieldClicked: root.editQuantity("")
                    onDecrement: root.viewModel.stepQuantity(-1)
                    onIncrement: root.viewModel.stepQuantity(1)
                }
                Line { visible: !columns.isSideBySide }
            }
            Loader {
                width: content.innerWidth
                active: !root.viewModel.figures.hasNutrition
                visible: active
                sourceComponent: root.viewModel.state === ProductDetailsViewModel.Loading ? loading : noNutrition
            }
        }
        secondary: Column {
            leftPadding: 16
            rightPadding: 16
            topPadding: columns.isSideBySide ? 8 : 0
            bottomPadding: 16
            visible: root.viewModel.figures.hasNutrition
            ProductDetailsSection {
                width: parent.width - 32
                title: qsTrId("Detailed nutritional information")
                ProductDetailsNutritionCard { width: parent.width; rows: root.viewModel.figures.nutrition }
            }
        }
    }
    Component {
        id: loading
        Item {
            implicitHeight: 190
            ProductDetailsLoadingView { anchors.centerIn: parent }
        }
    }
    Component {
        id: noNutrition
        Column {
            readonly property bool failed: root.viewModel.state === ProductDetailsViewModel.Failed
            topPadding: 24
            spacing: 16
            AppText {
                width: parent.width
                text: parent.failed ? qsTrId("food_load_failed") : qsTrId("No nutrition data")
                style: "body"
                color: Theme.text.secondary
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
            AppButton {
                anchors.horizontalCenter: parent.horizontalCenter
                visible: parent.failed
                small: true
                horizontalPadding: 16
                text: qsTrId("Try again")
                onClicked: root.viewModel.load()
            }
        }
    }
    AddFoodBar {
        id: bar
        page: columns
        buttonName: "addFood"
        symbol: root.addSymbol
        text: root.addText
        buttonEnabled: root.viewModel.figures.hasNutrition && root.viewModel.state === ProductDetailsViewModel.Ready
        onClicked: root.add()
    }
    QuantityEditorSheet {
        id: quantityEditor
        item: root.viewModel.quantityEdit
        onChange: (serving, quantity) => root.viewModel.applyQuantityEdit(serving, quantity)
        onConfirm: root.viewModel.confirmQuantityEdit()
        onDismissed: root.viewModel.cancelQuantityEdit()
    }
}
