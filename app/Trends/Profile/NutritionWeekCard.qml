import QtQuick
import DesignSystem
import Nomivo.Trends
import Nomivo.Views

// What was eaten in the week of a day, for another feature's page. Its head opens the page behind it.
HomeCard {
    id: root

    required property SheetCoordinator coordinator
    property date day
    // The height that the page has left. The chart grows into it.
    property real room: 0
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
            onClicked: root.coordinator.show("nutritionTrend")
        }
        TrendChart {
            width: parent.width
            height: Math.max(140, Math.min(260, root.room - head.height - parent.spacing - root.topPadding - root.bottomPadding))
            graph: root.nutrition
        }
    }
}
