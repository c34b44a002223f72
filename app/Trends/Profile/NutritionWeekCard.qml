import QtQuick
import DesignSystem
import Nomivo.Trends
import Nomivo.Views

// What was eaten in the week of a day, for another feature's page. Its head opens the page behind it.
HomeCard {
    id: root

    required property SheetCoordinator coordinator
    property date day
    // The height that the page has left. The chart fills it, if that is enough for one.
    property real room: 0
    readonly property real chartRoom: room - head.height - 12 - topPadding - bottomPadding
    readonly property bool isEmpty: nutrition.journal.count === 0
    readonly property NutritionDetailViewModel nutrition: NutritionDetailViewModel { }

    objectName: "nutritionWeek"
    onDayChanged: nutrition.showWeekOf(day)

    Column {
        width: root.availableWidth
        spacing: 12

        TrendCardHead {
            id: head
            objectName: "openNutrition"
            width: parent.width
            graph: root.nutrition
            symbol: "fork.knife"
            figureStyle: "title2Emphasized"
            onClicked: root.coordinator.show("nutritionTrend", { day: root.nutrition.pickedPlace < 0 ? root.day : root.nutrition.displayedDay })
        }
        TrendChart {
            width: parent.width
            height: root.chartRoom < 100 ? 160 : Math.min(260, root.chartRoom)
            visible: !root.isEmpty
            graph: root.nutrition
        }
        AppText {
            width: parent.width
            visible: root.isEmpty
            text: qsTrId("Trends.journal.empty")
            style: "callout"
            color: Theme.text.secondary
            wrapMode: Text.Wrap
        }
    }
}
