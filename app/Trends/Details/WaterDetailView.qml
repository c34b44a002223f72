import TovuKoviUIKit
import Nomivo.Trends

// The water of a week.
TrendDetailPage {
    id: root

    viewModel: WaterDetailViewModel { id: water }
    trailing: NavigationButton {
        objectName: "add"
        symbol: "plus"
        text: qsTrId("Trends.add.water")
        onClicked: root.coordinator.show("addWater", { date: water.displayedDay })
    }
}
