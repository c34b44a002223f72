import QtQuick
import DesignSystem
import Nomivo.Trends
import Nomivo.Views

// The title and the figure of a card with a chart: a button to the page behind it.
PlainButton {
    id: root

    required property TrendGraph graph
    property string symbol
    property string emptyText: qsTrId("Trends.noData")
    property alias figureStyle: summary.figureStyle

    text: [graph.title, summary.Spoken.text].join(", ")
    Accessible.description: qsTrId("Trends.card.accessibilityHint")

    contentItem: Column {
        spacing: 8
        Row {
            spacing: 2
            CardTitle { symbol: root.symbol; title: root.graph.title; Accessible.ignored: true }
            AppIcon { anchors.verticalCenter: parent.verticalCenter; name: "chevron.right"; size: 18; color: Theme.text.tertiary }
        }
        TrendSummaryView { id: summary; width: root.width; summary: root.graph.summary; emptyText: root.emptyText; Accessible.ignored: true }
    }
    FocusRing { shown: root.visualFocus; radius: 14; gap: 8 }
}
