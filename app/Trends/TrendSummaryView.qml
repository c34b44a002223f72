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
            // A word on the goal takes lines of its own where it has no room beside the goal and the figure.
            readonly property bool isNarrow: width < 280 || beside.lineCount > 2
                                             || beside.lineCount > 1 && figure.implicitWidth + 8 + status.wordX + beside.contentWidth > width
            readonly property real roomBeside: width - Math.min(goal.implicitWidth, width / 2) - 8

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
                room: parent.isNarrow ? parent.width : parent.roomBeside
                status: root.summary.status
            }
            AppText {
                id: beside
                visible: false
                width: Math.max(1, parent.roomBeside - status.wordX)
                rightPadding: 0
                wrapMode: Text.Wrap
                text: status.status.text
                style: "calloutEmphasized"
            }
        }
    }
}
