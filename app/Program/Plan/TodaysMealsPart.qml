import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Program
import Nomivo.Views

// The way to the meal plan, with what it has for today.
PressScale {
    id: root
    objectName: "openMealPlan"

    property var open: () => { }
    property real fullHeight: 0 // beside something higher

    readonly property TodaysMeals today: TodaysMeals { }
    readonly property real tileWidth: (width - 32 - 24) / 3
    readonly property real nameHeight: Theme.textGrowth > 0 ? 8 + 2.8 * (12 + Theme.textGrowth) : 25
    readonly property real tileHeight: fullHeight > 0 ? fullHeight - 32 - title.height - 12 - nameHeight : tileWidth

    text: qsTrId("program_tabbar_item_title")
    pressedScale: 0.98
    height: fullHeight > 0 ? fullHeight : 32 + title.height + 12 + tileHeight + nameHeight
    onClicked: open()

    // The page is drawn before the plan is read.
    Timer { interval: 0; running: true; onTriggered: root.today.load() }

    CardSurface {
        width: root.width
        height: root.height

        Item {
            id: title
            x: 16
            y: 16
            width: parent.width - 32
            height: Math.max(28, name.height)
            FittingText {
                id: name
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - 20
                text: root.text
                style: "title3"
            }
            Row {
                anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                spacing: 2
                AppText {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: name.implicitWidth + 8 + implicitWidth < name.width
                    text: qsTrId("planning_today")
                    style: "callout"
                    color: Theme.text.secondary
                }
                AppIcon { anchors.verticalCenter: parent.verticalCenter; name: "chevron.right"; size: 20; color: Theme.text.tertiary }
            }
        }
        Row {
            x: 16
            y: title.y + title.height + 12
            spacing: 12
            Repeater {
                model: 3
                Column {
                    id: tile
                    required property int index
                    readonly property plannedMeal meal: root.today.meals.length > index ? root.today.meals[index] : nothing
                    property plannedMeal nothing

                    width: root.tileWidth
                    spacing: 8
                    RecipePicture {
                        width: root.tileWidth
                        height: root.tileHeight
                        cornerRadius: 12
                        imageUrl: tile.meal.imageUrl
                        isLoading: root.today.meals.length === 0
                    }
                    AppText {
                        width: parent.width
                        wrapMode: Text.Wrap
                        text: tile.meal.name
                        style: "subheadline2"
                        color: Theme.text.secondary
                        horizontalAlignment: Text.AlignHCenter
                    }
                }
            }
        }
    }
}
