import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Recipes
import Nomivo.Views

// The filters of the search. Each tap searches at once, so that the button below tells what is found.
NavPage {
    id: root
    objectName: "recipeFilters"

    required property RecipesFilterViewModel viewModel
    // All of them, or a single one
    property int type: MealFilterType.All

    title: type === MealFilterType.All ? qsTrId("filters.title") : viewModel.groups[type - 1].title
    flickable: page
    leading: CloseButton { }
    trailing: NavigationTextButton {
        objectName: "clearFilters"
        visible: root.type === MealFilterType.All && root.viewModel.hasSelection
        text: qsTrId("filters.clearAll")
        onClicked: root.viewModel.clear()
    }

    component ListRow: PressScale {
        id: row
        required property mealFilter modelData
        required property int group
        required property bool isChosen

        objectName: "filter"
        width: parent ? parent.width : 0
        height: 48
        pressedScale: 0.98
        text: modelData.title
        checkable: true
        Spoken.checked: isChosen
        onClicked: root.viewModel.toggle(group, modelData.value)

        Item {
            width: row.width
            height: row.height
            Picture {
                anchors.verticalCenter: parent.verticalCenter
                width: 28
                height: 28
                name: row.modelData.image
            }
            AppText {
                x: 40
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - x - 36
                text: row.modelData.title
                style: "bodyLargeEmphasized"
                elide: Text.ElideRight
            }
            Rectangle {
                anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                width: 24
                height: 24
                radius: 12
                color: row.isChosen ? Theme.brand.brand500 : "transparent"
                border.width: row.isChosen ? 0 : 1.5
                border.color: Theme.border.gray40
                AppIcon { anchors.centerIn: parent; visible: row.isChosen; name: "checkmark"; size: 16; color: Theme.text.contrast }
            }
        }
    }
    component Tile: PressScale {
        id: tile
        required property mealFilter modelData
        required property int group
        required property bool isChosen

        objectName: "filter"
        height: 64 + 8 + Math.max(34, texts.height)
        text: modelData.title + (modelData.subtitle ? " " + modelData.subtitle : "")
        checkable: true
        Spoken.checked: isChosen
        onClicked: root.viewModel.toggle(group, modelData.value)

        Rectangle {
            x: (tile.width - width) / 2
            width: 64
            height: 64
            radius: 32
            color: tile.isChosen ? Theme.brand.brand500 : Theme.background.elevatedSecondary
            Picture {
                anchors.centerIn: parent
                width: 32
                height: 32
                name: tile.modelData.image
                tint: tile.isChosen ? Theme.text.contrast : Theme.text.primary
            }
        }
        Column {
            id: texts
            y: 72
            width: tile.width
            AppText {
                width: parent.width
                text: tile.modelData.title
                style: tile.isChosen ? "subheadlineEmphasized" : "subheadline2"
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
            AppText {
                width: parent.width
                text: tile.modelData.subtitle
                style: "subheadline"
                color: Theme.text.tertiary
                horizontalAlignment: Text.AlignHCenter
            }
        }
    }

    ScrollPage {
        id: page
        anchors.fill: parent
        focus: true
        implicitHeight: content.height + bar.height
        contentHeight: content.height
        bottomMargin: bar.height

        Column {
            id: content
            x: 16
            width: page.width - 32
            topPadding: 12
            bottomPadding: 16
            spacing: 20

            Repeater {
                model: root.viewModel.groups
                Column {
                    id: section

                    required property int index
                    required property recipeFilterGroup modelData
                    readonly property bool isList: modelData.type === MealFilterType.Category || modelData.type === MealFilterType.Diet

                    width: content.width
                    visible: root.type === MealFilterType.All || root.type === modelData.type
                    spacing: isList ? 8 : 16

                    Hairline {
                        width: parent.width
                        visible: section.index > 0 && root.type === MealFilterType.All
                    }
                    AppText {
                        width: parent.width
                        visible: root.type === MealFilterType.All
                        topPadding: section.index > 0 ? 8 : 0
                        text: section.modelData.title
                        style: "title3"
                        Accessible.role: Accessible.Heading
                    }
                    Column {
                        width: parent.width
                        visible: section.isList
                        Repeater {
                            model: section.isList ? section.modelData.filters : []
                            ListRow { group: section.modelData.type; isChosen: section.modelData.selected.includes(modelData.value) }
                        }
                    }
                    Row {
                        width: parent.width
                        visible: !section.isList
                        Repeater {
                            model: section.isList ? [] : section.modelData.filters
                            Tile {
                                width: section.width / 4
                                group: section.modelData.type
                                isChosen: section.modelData.selected.includes(modelData.value)
                            }
                        }
                    }
                }
            }
        }
    }
    Item {
        id: bar
        anchors.bottom: parent.bottom
        width: parent.width
        height: button.height + 8 + 16

        BarSurface {
            anchors.fill: parent
            flickable: page
            edge: Qt.BottomEdge
            color: Theme.background.elevatedPrimary
        }
        AppButton {
            id: button
            objectName: "showRecipes"
            x: 16
            y: 8
            width: parent.width - 32
            text: root.viewModel.buttonTitle
            onClicked: root.viewModel.hasFailed ? root.viewModel.refresh() : root.SheetStack.dismiss()
        }
    }
}
