import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// Where the weight is going.
RecapPage {
    id: root

    readonly property weightTrendFigures figures: RecapFigures.weightTrend(store.context)

    onEntered: figures.enter()

    MetricHeader {
        page: root
        symbol: "figure.stand"
        label: qsTrId("recap.weightLog.heading")
        from: root.figures.before
        value: root.figures.now
        decimals: 1
        unit: root.figures.unit
        RoundedBox {
            anchors.verticalCenter: parent.verticalCenter
            visible: root.figures.change
            width: change.implicitWidth + 18
            height: 26
            radius: 13
            color: root.figures.isGood ? Theme.brand.brand100 : Theme.surface.neutral100
            scale: pill.value
            Entrance { id: pill; page: root; after: 1000; response: 0.4; damping: 0.55 }
            Text {
                id: change
                anchors.centerIn: parent
                text: root.figures.change
                Spoken.text: text
                textFormat: Text.PlainText
                font: Typography.face("semiBold", 13 + Theme.textGrowth)
                color: root.figures.isGood ? Theme.brand.brand500 : Theme.text.secondary
            }
        }
    }
    Spacer { minimum: 20 }
    RecapAside {
        page: root
        ColumnLayout {
            visible: !root.figures.hasTrend
            spacing: 10
            Rectangle {
                Layout.alignment: Qt.AlignHCenter
                implicitWidth: 64
                implicitHeight: 64
                radius: 32
                color: Theme.brand.brand100
                RecapShape {
                    anchors.centerIn: parent
                    width: 28
                    height: 28
                    shape: RecapShape.Sparkle
                    color: Theme.brand.brand500
                }
            }
            RecapText { text: qsTrId("recap.weightTrend.first"); face: "semiBold"; size: 17 }
            RecapText { text: qsTrId("recap.weightTrend.next"); color: Theme.text.tertiary }
        }
        Item {
            id: trend
            Layout.fillWidth: true
            Layout.leftMargin: 24
            Layout.rightMargin: 24
            Layout.preferredHeight: root.isWide ? 360 : 220
            visible: root.figures.hasTrend

            Entrance { id: drawing; page: root; time: 1600 }
            // The latest weigh-in pulses once the line has reached it.
            Rectangle {
                readonly property point at: root.figures.latest(chart.width, chart.height, chart.textSize)
                id: pulse
                x: at.x - width / 2
                y: at.y - height / 2
                width: 14
                height: 14
                radius: 7
                color: Theme.semantic.goal
                visible: drawing.value === 1
                opacity: 0.45
                SequentialAnimation {
                    running: root.isIdle && pulse.visible
                    loops: Animation.Infinite
                    ParallelAnimation {
                        NumberAnimation { target: pulse; property: "scale"; from: 1; to: 2.6; duration: 1600; easing.type: Easing.OutQuad }
                        NumberAnimation { target: pulse; property: "opacity"; from: 0.45; to: 0; duration: 1600; easing.type: Easing.OutQuad }
                    }
                }
            }
            ChartView {
                id: chart
                anchors { fill: parent; bottomMargin: 24 }
                chart: root.figures.chart(1.6 * (1 - Math.sqrt(1 - drawing.value)))
                name: qsTrId("recap.weightTrend.spoken")
            }
            RowLayout {
                anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
                Repeater {
                    model: root.figures.dates
                    Text {
                        required property int index
                        required property string modelData
                        Layout.fillWidth: true
                        Layout.preferredWidth: 1
                        text: modelData
                        Spoken.text: text
                        textFormat: Text.PlainText
                        font: Typography.face("medium", 11 + Theme.textGrowth)
                        color: Theme.text.quaternary
                        horizontalAlignment: index === 0 ? Text.AlignLeft
                                             : index === root.figures.dates.length - 1 ? Text.AlignRight : Text.AlignHCenter
                    }
                }
            }
        }
    }
    Spacer { minimum: 16 }
    Insight { marked: root.figures.hasTrend ? root.figures.insight : "" }
    Item { Layout.preferredHeight: 30 }
}
