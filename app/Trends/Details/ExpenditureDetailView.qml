import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Trends

// The energy that was spent in a week, and on what.
TrendDetailPage {
    id: root

    function addActivity() { coordinator.show("addActivity", { day: expenditure.displayedDay }) }

    viewModel: ExpenditureDetailViewModel { id: expenditure }
    isEmpty: !expenditure.hasActivity
    journalHint: expenditure.isEmpty ? "" : beginHint
    beginHint: qsTrId("Trends.expenditure.hint")
    beginText: qsTrId("Trends.add.activity")
    onBeginWanted: addActivity()
    legend: Component {
        Row {
            spacing: 6
            PathStroke { anchors.verticalCenter: parent.verticalCenter; width: 22; height: 2; dash: 3; space: 3; color: Theme.semantic.burnedCalories }
            AppText { text: qsTrId("Trends.expenditure.trendLegend"); style: "subheadline"; color: Theme.text.secondary }
        }
    }
    trailing: NavigationButton {
        objectName: "add"
        symbol: "plus"
        text: qsTrId("Trends.add.activity")
        onClicked: root.addActivity()
    }
}
