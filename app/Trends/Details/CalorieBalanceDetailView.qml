import QtQuick
import DesignSystem
import Nomivo.Trends

// What was eaten less what was spent, how it went over the last months, and what it means.
TrendDetailPage {
    id: root

    viewModel: CalorieBalanceDetailViewModel { id: balance }
    isEmpty: !balance.hasFood
    journalHint: qsTrId("Trends.balance.hint")
    beginText: qsTrId("Add food")
    onBeginWanted: button => menu.openAt(button)
    TrendFoodMenu { id: menu; page: root }
    legend: Component {
        ChartLegend {
            entries: [{ text: qsTrId("Pellixscore.eaten"), color: Theme.semantic.status.success },
                      { text: qsTrId("Pellixscore.burned"), color: Theme.semantic.status.warning }]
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
