import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// Seven days as bars that rise one after the other, each over its letter or, on a day as it should be, a tick.
ColumnLayout {
    id: root

    required property RecapPage page
    required property recapBars bars
    property color checkColor: Theme.brand.brand500
    property real chartHeight: page.isWide ? 440 : 280 // at most
    // Since the bars began to rise, evenly: each has a spring of its own, and all rest after two seconds.
    readonly property real seconds: 2.2 * (1 - Math.sqrt(1 - rising.value))
    readonly property real beside: Math.max(30, goal.implicitWidth + 12)

    Layout.fillWidth: true
    Layout.leftMargin: beside
    Layout.rightMargin: beside
    spacing: 8

    Entrance { id: rising; page: root.page; time: 2200 }

    ChartView {
        id: chart
        Layout.fillWidth: true
        Layout.fillHeight: true
        Layout.minimumHeight: 104
        Layout.preferredHeight: 0.8 * root.chartHeight
        Layout.maximumHeight: root.chartHeight
        chart: root.bars.chart(root.seconds, width)

        Text {
            id: goal
            x: parent.width + 4
            y: parent.height * (1 - root.bars.goalHeight) - height / 2
            visible: root.seconds > 0.5
            text: root.bars.goalText
            textFormat: Text.PlainText
            font: Typography.face("semiBold", 11 + Theme.textGrowth)
            color: root.checkColor
            Accessible.ignored: true
        }
    }
    Row {
        Layout.fillWidth: true
        Spoken.text: root.bars.spoken
        Repeater {
            model: root.bars.labels
            Item {
                id: day
                required property int index
                required property recapDayLabel modelData
                width: chart.width / 7
                height: 24
                Text {
                    anchors.centerIn: parent
                    visible: !day.modelData.isChecked
                    text: day.modelData.letter
                    textFormat: Text.PlainText
                    font: Typography.face("semiBold", 12 + Theme.textGrowth)
                    color: Theme.text.quaternary
                }
                Rectangle {
                    anchors.centerIn: parent
                    visible: day.modelData.isChecked
                    width: 22
                    height: 22
                    radius: 11
                    color: root.checkColor
                    scale: badge.value
                    Entrance { id: badge; page: root.page; after: 750 + 70 * day.index; response: 0.35; damping: 0.5 }
                    AppIcon {
                        anchors.centerIn: parent
                        name: "checkmark"
                        size: 15
                        color: Theme.text.contrast
                    }
                }
            }
        }
    }
}
