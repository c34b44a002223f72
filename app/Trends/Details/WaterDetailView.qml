import TovuKoviUIKit
import Nomivo.Trends

// The water of a week.
TrendDetailPage {
    id: root

    function addWater() { coordinator.show("addWater", { date: water.displayedDay }) }

    viewModel: WaterDetailViewModel { id: water }
    beginHint: qsTrId("Trends.water.empty")
    beginText: qsTrId("Trends.add.water")
    onBeginWanted: addWater()
    trailing: NavigationButton {
        objectName: "add"
        symbol: "plus"
        text: qsTrId("Trends.add.water")
        onClicked: root.addWater()
    }
}
