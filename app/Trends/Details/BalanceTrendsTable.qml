import QtQuick
import DesignSystem
import Nomivo.Trends

// The average balance over the last days, weeks and months.
Column {
    id: root

    property var trends: []

    spacing: 12

    component Cell: AppText {
        property real share: 0.3
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width * share
        wrapMode: Text.Wrap
        Accessible.ignored: true
    }

    Column {
        spacing: 2
        AppText {
            text: qsTrId("Trends.balance.trends.title")
            style: "title3Emphasized"
            Accessible.role: Accessible.Heading
        }
        AppText {
            text: qsTrId("Trends.balance.trends.today")
            style: "callout"
            color: Theme.text.secondary
        }
    }
    CardSurface {
        width: parent.width
        height: rows.height + 16
        Column {
            id: rows
            x: 16
            y: 8
            width: parent.width - 32
            Row {
                width: parent.width
                height: Math.max(36, average.height + 8)
                Cell { text: qsTrId("Trends.balance.trends.period"); style: "subheadline"; color: Theme.text.secondary }
                Item {
                    width: parent.width * 0.36
                    height: parent.height
                    // Apart from the next one
                    Cell { id: average; text: qsTrId("Trends.balance.trends.average"); style: "subheadline"; color: Theme.text.secondary; share: 0.92 }
                }
                Cell { text: qsTrId("Trends.balance.trends.verdict"); style: "subheadline"; color: Theme.text.secondary; share: 0.34 }
            }
            Repeater {
                model: root.trends
                Row {
                    id: row
                    required property balanceTrendRow modelData
                    width: rows.width
                    height: 44
                    Spoken.text: [modelData.period, modelData.value || qsTrId("Trends.noData"), modelData.verdict.text].filter(part => part).join(", ")
                    Item { width: 0; height: 1; Hairline { width: rows.width; color: Theme.border.separator } }
                    Cell { text: row.modelData.period; style: "callout" }
                    Cell { text: row.modelData.value || "–"; style: "calloutEmphasized"; share: 0.36 }
                    Item {
                        width: parent.width * 0.34
                        height: parent.height
                        TrendStatusLabel { anchors.verticalCenter: parent.verticalCenter; status: row.modelData.verdict }
                        AppText { anchors.verticalCenter: parent.verticalCenter; visible: !row.modelData.value; text: "–"; style: "callout"; color: Theme.text.secondary }
                    }
                }
            }
        }
    }
}
