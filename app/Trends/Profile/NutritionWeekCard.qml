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
    readonly property real innerRoom: room - topPadding - bottomPadding
    readonly property real roomBelow: innerRoom - head.height - 12
    // In a low window the chart stands beside its figure.
    readonly property bool isBeside: !isEmpty && roomBelow < 160 && availableWidth >= 480
    readonly property bool isEmpty: nutrition.journal.count === 0
    readonly property NutritionDetailViewModel nutrition: NutritionDetailViewModel { }

    objectName: "nutritionWeek"
    onDayChanged: nutrition.showWeekOf(day)

    Item {
        width: root.availableWidth
        implicitHeight: root.isEmpty ? empty.y + empty.height : Math.max(head.height, chart.y + chart.height)

        TrendCardHead {
            id: head
            objectName: "openNutrition"
            width: root.isBeside ? 256 : parent.width
            graph: root.nutrition
            symbol: "fork.knife"
            figureStyle: "title2Emphasized"
            onClicked: root.coordinator.show("nutritionTrend", { day: root.nutrition.pickedPlace < 0 ? root.day : root.nutrition.displayedDay })
        }
        TrendChart {
            id: chart
            readonly property real room: root.isBeside ? root.innerRoom : root.roomBelow
            x: root.isBeside ? head.width + 16 : 0
            y: root.isBeside ? 0 : head.height + 12
            width: parent.width - x
            height: room < 100 ? 160 : Math.min(260, room)
            visible: !root.isEmpty
            graph: root.nutrition
        }
        AppText {
            id: empty
            y: head.height + 12
            width: parent.width
            visible: root.isEmpty
            text: qsTrId("Trends.journal.empty")
            style: "callout"
            color: Theme.text.secondary
            wrapMode: Text.Wrap
        }
    }
}
