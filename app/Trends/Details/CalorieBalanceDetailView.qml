import QtQuick
import DesignSystem
import Nomivo.Trends

// What was eaten less what was spent, how it went over the last months, and what it means.
TrendDetailPage {
    id: root

    viewModel: CalorieBalanceDetailViewModel { id: balance }
    isEmpty: false // What stands beside the chart is the same in every week.
    beginHint: qsTrId("Trends.balance.hint")
    beginText: qsTrId("Add food")
    onBeginWanted: button => menu.openAt(button)
    TrendFoodMenu { id: menu; page: root }
    legend: Component {
        ChartLegend {
            // Paler than the line, yet not as faint as their bars: these dots are small.
            entries: [{ text: qsTrId("Pellixscore.eaten"), color: Qt.alpha(Theme.semantic.status.success, 0.6) },
                      { text: qsTrId("Pellixscore.burned"), color: Qt.alpha(Theme.semantic.burnedCalories, 0.6) }]
        }
    }
    body: Component {
        Column {
            spacing: 24
            BalanceTrendsTable { width: parent.width; trends: balance.trends }
            BalanceExplanation { id: explanation; width: parent.width; text: balance.explanation }
            Connections {
                target: root.flickable
                function onContentYChanged() {
                    const page = root.flickable
                    const seen = page.contentY - page.originY + page.height
                    // The page also moves while it is laid out.
                    if (page.contentY > page.originY + 1)
                        balance.noteScroll(page.contentHeight > 0 ? seen / page.contentHeight : 1)
                    if (explanation.mapToItem(page, 0, explanation.height / 2).y < page.height)
                        balance.noteExplanationSeen()
                }
            }
        }
    }
}
