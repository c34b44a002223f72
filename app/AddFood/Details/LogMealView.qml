import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// Several foods that are logged together, all in the same quantity: a route.
NavPage {
    id: root
    objectName: "logMeal"

    required property var foods // of Food
    property int mealType: 1
    property string origin

    readonly property ProductDetailsViewModel viewModel: ProductDetailsViewModel {
        foods: root.foods
        mealType: root.mealType
        origin: root.origin
    }
    property bool isDone: false

    function add() {
        if (isDone)
            return
        isDone = Storing.succeeded(viewModel.addToMeal())
        if (!isDone)
            return
        ToastQueue.showText(viewModel.loggedText, "checkmark")
        SheetStack.dismiss()
    }

    title: qsTrId("track_meal")
    subtitle: viewModel.totalText
    flickable: page
    leading: CloseButton { }

    ScrollPage {
        id: page
        anchors.fill: parent
        focus: true
        bottomMargin: panel.closedHeight
        contentHeight: list.height

        Column {
            id: list
            x: 16
            width: page.width - 32
            topPadding: 12
            bottomPadding: 24
            spacing: 32

            Repeater {
                model: root.viewModel.sections
                Column {
                    id: section
                    required property foodSection modelData

                    objectName: "foodSection"
                    width: list.width
                    spacing: 16

                    Row {
                        width: parent.width
                        spacing: 12
                        AppText {
                            width: parent.width - (count.visible ? count.width + 12 : 0)
                            text: section.modelData.name
                            style: "title2"
                            lineHeight: 0.86
                            wrapMode: Text.Wrap
                            Accessible.role: Accessible.Heading
                        }
                        Rectangle {
                            id: count
                            y: 4
                            visible: section.modelData.countText
                            width: number.width + 16
                            height: 24
                            radius: 12
                            color: Theme.brand.brand100
                            AppText { id: number; anchors.centerIn: parent; text: section.modelData.countText; style: "subheadlineEmphasized"; color: Theme.brand.brand500 }
                        }
                    }
                    ProductDetailsNutritionalGraphsRow {
                        width: parent.width
                        visible: section.modelData.nutrition.length > 0
                        graphs: section.modelData.graphs
                    }
                    ProductDetailsSection {
                        width: parent.width
                        visible: section.modelData.nutrition.length > 0
                        title: qsTrId("nutritional_information")
                        accessory: AppText { text: section.modelData.quantityText; style: "callout"; color: Theme.text.secondary }
                        ProductDetailsNutritionCard { width: parent.width; rows: section.modelData.nutrition }
                    }
                }
            }
        }
    }
    QuantityPanel {
        id: panel
        anchors.bottom: parent.bottom
        width: parent.width
        details: root.viewModel
        buttonText: root.viewModel.addText
        onAddClicked: root.add()
    }
}
