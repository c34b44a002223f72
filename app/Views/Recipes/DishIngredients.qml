import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// What a dish needs, for as many as it is cooked for.
Column {
    id: root

    required property DishViewModel viewModel

    readonly property real tileWidth: 66 + 4 * Theme.textGrowth
    readonly property real innerWidth: width - 32
    readonly property int columns: Math.max(1, Math.floor((innerWidth + 13) / (tileWidth + 13)))
    readonly property real gap: columns > 1 ? (innerWidth - columns * tileWidth) / (columns - 1) : 0

    spacing: 12

    Item {
        width: parent.width
        height: 40
        AppText {
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            width: stepper.x - x - 8
            text: qsTrId("meal_section_ingredients")
            style: "title3"
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
        Row {
            id: stepper
            anchors { right: parent.right; rightMargin: 16; verticalCenter: parent.verticalCenter }
            spacing: 8
            StepButton {
                objectName: "lessPortions"
                symbol: "minus"
                text: qsTrId("portions_less")
                fill: Theme.background.elevatedTertiary
                isAtEnd: root.viewModel.portions <= 1
                spoken: root.viewModel.portionsText
                onStepped: root.viewModel.changePortions(-1)
            }
            AppText {
                objectName: "portions"
                anchors.verticalCenter: parent.verticalCenter
                width: 82
                text: root.viewModel.portionsText
                style: "calloutEmphasized"
                horizontalAlignment: Text.AlignHCenter
            }
            StepButton {
                objectName: "morePortions"
                symbol: "plus"
                text: qsTrId("portions_more")
                fill: Theme.background.elevatedTertiary
                isAtEnd: root.viewModel.portions >= 9
                spoken: root.viewModel.portionsText
                onStepped: root.viewModel.changePortions(1)
            }
        }
    }
    Grid {
        x: 16
        width: root.innerWidth
        columns: root.columns
        columnSpacing: root.gap
        rowSpacing: 10
        bottomPadding: 12
        Repeater {
            model: root.viewModel.ingredients
            Item {
                id: tile
                required property ingredientRow modelData

                objectName: "ingredient"
                width: root.tileWidth
                height: 66 + 6 + texts.height
                Accessible.role: Accessible.ListItem
                Accessible.name: modelData.name + ", " + modelData.quantity
                activeFocusOnTab: ScreenReader.isThere // to be gone through while one cooks

                FocusRing { shown: tile.activeFocus; radius: 12 }

                IngredientPicture { width: 66; height: 66; imageUrl: tile.modelData.imageUrl }
                Column {
                    id: texts
                    x: -6
                    y: 72
                    width: root.tileWidth + 12
                    spacing: 1
                    AppText {
                        width: parent.width
                        text: tile.modelData.name
                        style: "subheadline2"
                        horizontalAlignment: Text.AlignHCenter
                        wrapMode: Text.Wrap
                        maximumLineCount: 4
                        elide: Text.ElideRight
                    }
                    AppText {
                        width: parent.width
                        text: tile.modelData.quantity
                        style: "subheadline"
                        color: Theme.text.secondary
                        horizontalAlignment: Text.AlignHCenter
                        elide: Text.ElideRight
                    }
                }
            }
        }
    }
}
