import QtQuick
import DesignSystem
import Nomivo.Trends
import Nomivo.Views

// A metric at a glance: its average, how that stands to the goal, and the days. A click opens its page.
HomeCard {
    id: root

    required property trendCardRow card
    readonly property bool isStacked: Theme.textScale > 1.3
    // A single line that says how it begins
    readonly property bool isEmpty: !card.number

    clickable: true
    text: [card.title, (card.number + " " + card.unit).trim(), card.status.text || card.emptyText].filter(part => part).join(", ")
    Accessible.description: qsTrId("Trends.card.accessibilityHint")

    Item {
        width: root.availableWidth
        implicitHeight: root.isEmpty ? figures.y + figures.height : chart.y + chart.height

        CardTitle { id: title; symbol: root.card.symbol; title: root.card.title; Accessible.ignored: true }
        AppIcon {
            anchors { right: parent.right; verticalCenter: title.verticalCenter }
            name: "chevron.right"
            size: 18
            color: Theme.text.tertiary
        }
        Column {
            id: figures
            y: root.isEmpty ? title.height + 4 : root.isStacked ? title.height + 12 : parent.height - height
            width: parent.width - (root.isStacked || root.isEmpty ? 0 : chart.width + 12)
            spacing: 4
            TrendFigure {
                width: parent.width
                visible: !root.isEmpty
                number: root.card.number
                unit: root.card.unit
                emptyText: ""
                scale: Math.min(1, width / Math.max(1, implicitWidth))
                transformOrigin: Item.BottomLeft
            }
            Item {
                width: parent.width
                height: Math.max(20, status.height)
                TrendStatusLabel { id: status; status: root.card.status; room: parent.width }
                AppText {
                    anchors.verticalCenter: parent.verticalCenter
                    width: parent.width
                    visible: !root.card.status.text
                    text: root.card.emptyText
                    style: "calloutEmphasized"
                    color: Theme.text.tertiary
                    elide: Text.ElideRight
                }
            }
        }
        ChartView {
            id: chart
            x: parent.width - width
            y: title.height + 12 + (root.isStacked ? figures.height + 12 : 0)
            width: root.isStacked ? parent.width : Math.min(140, parent.width * 0.45)
            height: 84
            visible: !root.isEmpty
            chart: root.card.chart
        }
    }
}
