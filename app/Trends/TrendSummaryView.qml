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
            width: parent.width
            height: 20 + Theme.textGrowth
            FittingText {
                objectName: "goal"
                width: parent.width - status.width - 8
                anchors.verticalCenter: parent.verticalCenter
                text: root.summary.goal
                style: "callout"
                color: Theme.text.secondary
            }
            TrendStatusLabel {
                id: status
                objectName: "status"
                anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                status: root.summary.status
            }
        }
    }
}
