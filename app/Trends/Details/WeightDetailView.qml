import QtQuick
import TovuKoviUIKit
import Nomivo.Trends

// The weight over a range of time, with each weigh-in.
TrendDetailPage {
    id: root

    // The range that it begins with
    property int frequency: 1
    property int offset: 0

    function add() { coordinator.show("updateWeight", { date: weight.displayedDay }) }

    viewModel: WeightGraphModel { id: weight; isDetailed: true; isTall: root.isSideBySide; frequency: root.frequency; offset: root.offset }
    narrowChartHeight: 240
    emptyText: qsTrId("Trends.weight.noneOnDay")
    onEntryOpened: row => coordinator.show("updateWeight", { date: row.weighedOn })
    chart: Component { WeightChart { graph: weight; onBeginWanted: root.add() } }
    paging: Component { TrendFrequencyBar { graph: weight } }
    trailing: NavigationButton {
        objectName: "add"
        symbol: "plus"
        text: qsTrId("Trends.add.accessibilityLabel")
        onClicked: root.add()
    }
}
