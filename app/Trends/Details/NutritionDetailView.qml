import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Trends
import Nomivo.Views

// What was eaten in a week. Foods can be opened and added right here.
TrendDetailPage {
    id: root

    property date day // that it begins with, unless it is today

    Component.onCompleted: if (!isNaN(day)) nutrition.showDay(day)
    viewModel: NutritionDetailViewModel { id: nutrition }
    filters: Component { MealFilterChips { nutrition: root.viewModel } }
    legend: Component {
        ChartLegend {
            entries: [{ text: qsTrId("Trends.macro.carbs"), color: Theme.semantic.carbs },
                      { text: qsTrId("Trends.macro.protein"), color: Theme.semantic.protein },
                      { text: qsTrId("Trends.macro.fat"), color: Theme.semantic.fat }]
        }
    }
    trailing: NavigationButton {
        id: add
        objectName: "add"
        symbol: "plus"
        text: qsTrId("Add food")
        onClicked: menu.openAt(add)
    }
    TrendFoodMenu { id: menu; page: root }
    beginHint: qsTrId("Trends.nutrition.empty")
    beginText: qsTrId("Add food")
    onBeginWanted: button => menu.openAt(button)
    onEntryOpened: row => coordinator.show("foodDetails", { trackedFoodId: row.foodId })
}
