import QtQuick
import DesignSystem
import Nomivo.Trends

// The figure above a chart: of which time it is, what was aimed at, and whether that was reached.
Item {
    id: root

    required property trendSummary summary
    property string emptyText: qsTrId("Trends.noData")
    property alias figureStyle: figure.style

    implicitHeight: column.height
    Spoken.text: [summary.period, summary.number ? (summary.number + " " + summary.unit).trim() : emptyText,
                      summary.goal, summary.status.text].filter(text => text).join(", ")

    Column {
        id: column
        width: parent.width
        spacing: 4
        FittingText {
            objectName: "period"
            width: parent.width
            text: root.summary.period || " "
            style: "callout"
            color: Theme.text.secondary
        }
        TrendFigure {
            id: figure
            width: parent.width
            number: root.summary.number
            unit: root.summary.unit
            emptyText: root.emptyText
        }
        Item {
            readonly property bool isNarrow: width < 280 // a word on the goal takes lines of its own

            width: parent.width
            height: 20 + Theme.textGrowth + (isNarrow && status.visible ? 4 + status.height : 0)
            FittingText {
                id: goal
                objectName: "goal"
                width: parent.width - (parent.isNarrow ? 0 : status.width + 8)
                height: 20 + Theme.textGrowth
                verticalAlignment: Text.AlignVCenter
                text: root.summary.goal
                style: "callout"
                color: Theme.text.secondary
            }
            TrendStatusLabel {
                id: status
                objectName: "status"
                // A second line stands beside the figure, so that the page below keeps its place.
                x: parent.isNarrow ? 0 : parent.width - width
                anchors.bottom: parent.bottom
                room: parent.isNarrow ? parent.width : parent.width - Math.min(goal.implicitWidth, parent.width / 2) - 8
                status: root.summary.status
            }
        }
    }
}
