import QtQuick
import DesignSystem
import Nomivo.Recipes

// The filters of the search with how many values of each are set. Each opens its own, the first one all of them.
Flickable {
    id: root

    required property var groups // of RecipeFilterGroup
    required property real margin

    signal clicked(int type) // a MealFilterType

    implicitHeight: 40
    contentWidth: row.width + 2 * margin
    flickableDirection: Flickable.HorizontalFlick
    boundsBehavior: Flickable.DragOverBounds

    component Pill: PlainButton {
        id: pill
        default property alias content: inside.data
        property int type: MealFilterType.All
        property bool isSelected: false
        implicitWidth: inside.width + leftPadding + rightPadding
        implicitHeight: 40
        scale: down ? 0.95 : 1
        Behavior on scale { SpringMotion { response: 0.15; damping: 0.85 } }
        onClicked: root.clicked(type)
        contentItem: Item {
            Row { id: inside; anchors.verticalCenter: parent.verticalCenter; spacing: 4 }
        }
        background: RoundedBox {
            radius: 20
            color: pill.isSelected ? Theme.brand.brand500 : Theme.background.secondary
            borderWidth: pill.isSelected ? 0 : 1
            borderColor: Theme.border.gray40
            FocusRing { shown: pill.visualFocus }
        }
    }

    Row {
        id: row
        x: root.margin
        spacing: 8

        Pill {
            objectName: "openFilters"
            text: qsTrId("filters.title")
            leftPadding: 12
            rightPadding: 12
            AppIcon { name: "slider.horizontal.3"; size: 20 }
        }
        Repeater {
            model: root.groups
            Pill {
                id: filter
                required property recipeFilterGroup modelData
                readonly property int count: modelData.selected.length

                objectName: "openFilter" + type
                type: modelData.type
                text: modelData.title + (count ? ", " + count : "")
                isSelected: count > 0
                leftPadding: 16
                rightPadding: isSelected ? 12 : 16

                AppText {
                    anchors.verticalCenter: parent.verticalCenter
                    text: filter.modelData.title
                    style: "calloutEmphasized"
                    color: filter.isSelected ? Theme.text.contrast : Theme.text.primary
                }
                Rectangle {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: filter.count > 0
                    width: Math.max(18, number.width + 8)
                    height: 18
                    radius: 4
                    color: Theme.text.contrast
                    AppText { id: number; anchors.centerIn: parent; text: filter.count; style: "subheadlineEmphasized"; color: Theme.brand.brand500 }
                }
            }
        }
    }
}
