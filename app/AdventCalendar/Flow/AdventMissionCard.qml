import QtQuick
import DesignSystem
import Nomivo.AdventCalendar
import TovuKoviUIKit
import Nomivo.Views

// What there is to do today for the present, or what it was. When the calendar is over, that.
RoundedBox {
    id: root

    readonly property adventProgress progress: Advent.progress
    readonly property bool isDone: progress.isTodayUnlocked
    readonly property bool isOver: progress.days > 0 && progress.today < 1

    signal recipeWanted()
    signal foodWanted(int method)

    implicitHeight: column.height + 32
    radius: 24
    color: Theme.background.elevatedPrimary
    shadowColor: "#1f000000"
    shadowBlur: 20
    shadowY: 8

    Column {
        id: column
        x: 16
        y: 16
        width: parent.width - 32
        spacing: 12

        Column {
            width: parent.width
            spacing: 2
            AppText {
                text: root.isOver ? qsTrId("AdventCalendar.overTitle") : qsTrId("AdventCalendar.dailyMissionTitle")
                style: "calloutEmphasized"
                color: Theme.text.tertiary
            }
            AppText {
                objectName: "mission"
                width: parent.width
                text: root.isOver ? qsTrId("AdventCalendar.overText")
                      : root.isDone ? qsTrId("AdventCalendar.dailyMissionDone") : qsTrId("AdventCalendar.dailyMissionTodo")
                style: "headlineEmphasized"
                wrapMode: Text.Wrap
            }
        }
        AdventProgressBar {
            width: parent.width
            visible: !root.isOver
            value: root.isDone ? 1 : 0
            total: 1
        }
        AppButton {
            id: logMeal
            objectName: "logMeal"
            width: parent.width
            visible: root.progress.today > 0 && !root.isDone
            symbol: "plus"
            text: qsTrId("AdventCalendar.logMeal")
            onClicked: menu.openAt(logMeal)
        }
        AppButton {
            objectName: "openRecipe"
            width: parent.width
            visible: root.isDone && Advent.day(root.progress.today).name
            text: qsTrId("AdventCalendar.openRecipe")
            onClicked: root.recipeWanted()
        }
    }
    LazyMenu {
        id: menu
        AddFoodMenu {
            origin: "advent calendar"
            onChosen: method => root.foodWanted(method)
        }
    }
}
