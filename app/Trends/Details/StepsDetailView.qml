import QtQuick
import DesignSystem
import Nomivo.Trends

// The steps of a week, or the way to let us see them.
TrendDetailPage {
    id: root

    viewModel: StepsDetailViewModel { id: steps }
    journalHint: qsTrId("Trends.steps.source")
    chart: steps.hasAccess ? bars : question

    Component {
        id: bars
        TrendChart { graph: steps; height: root.chartHeight }
    }
    Component {
        id: question
        TrendHealthAccessView { onAllowed: steps.requestAccess() }
    }
}
