import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar
import Nomivo.Views

// The calendar among the recipes: a red band from edge to edge. An unlocked day opens its recipe there, any other one
// the calendar.
Rectangle {
    id: root

    property string title
    property real margin: 16

    implicitHeight: column.height + 40
    color: AdventPalette.red

    RouteSheet { id: recipe; coordinator: RecipesCoordinatorViewModel { } }
    Picture { anchors.fill: parent; name: "AdventCalendar/row-background"; fills: true }
    Column {
        id: column
        y: 20
        width: parent.width
        spacing: 24

        PressScale {
            objectName: "openAdvent"
            x: root.margin
            width: parent.width - 2 * x
            height: Math.max(48, texts.height)
            pressedScale: 0.98
            text: root.title
            onClicked: Advent.openFromRecipes()

            AdventGiftIcon { id: icon; anchors.verticalCenter: parent.verticalCenter; size: 44; badge: Advent.progress.daysLeft }
            Column {
                id: texts
                anchors.verticalCenter: icon.verticalCenter
                x: 56
                width: parent.parent.width - x - 28
                spacing: 2
                AppText { width: parent.width; text: root.title; style: "title3Emphasized"; color: "white"; wrapMode: Text.Wrap }
                AppText {
                    width: parent.width
                    text: qsTrId("AdventCalendar.recipesSubtitle")
                    style: "callout"
                    color: "#d9ffffff"
                    wrapMode: Text.Wrap
                }
            }
            AppIcon {
                x: parent.parent.width - width
                anchors.verticalCenter: icon.verticalCenter
                name: "chevron.right"
                size: 22
                color: "#d9ffffff"
            }
        }
        AdventDayRow {
            width: parent.width
            height: 240 + 70
            margin: root.margin
            itemWidth: 240
            delegate: AdventDayCard {
                size: 240
                textStyle: "headline"
                nameLines: 2
                ink: "white"
                factInk: "#d9ffffff"
                factStyle: "callout"
                opens: true
                onClicked: {
                    if (!Advent.showRecipe(day.id, Advent.FromRecipes, recipe.coordinator))
                        Advent.openFromRecipes()
                }
            }
        }
    }
}
