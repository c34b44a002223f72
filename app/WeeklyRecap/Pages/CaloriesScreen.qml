import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// What was eaten on each day, against the goal. When it was very little, the page asks whether that was all.
RecapPage {
    id: root

    readonly property metricFigures figures: RecapFigures.calories(store.context)

    onEntered: figures.enter()

    MetricHeader {
        page: root
        symbol: "fork.knife"
        label: qsTrId("recap.calories.average")
        value: root.figures.value
        unit: root.figures.unit
        lastWeek: root.figures.lastWeek
    }
    Spacer { minimum: 16 }
    RecapAside {
        page: root
        WeekBars { page: root; bars: root.figures.bars }
        Row {
            Layout.alignment: Qt.AlignHCenter
            Layout.topMargin: 10
            visible: root.figures.hasPartialDays
            spacing: 6
            ChartView {
                anchors.verticalCenter: parent.verticalCenter
                width: 14
                height: 14
                chart: RecapFigures.hatched()
            }
            RecapText { text: qsTrId("recap.calories.partial"); size: 12; color: Theme.text.quaternary }
        }
    }
    Spacer { minimum: 16 }
    Insight { visible: !root.figures.isLow; marked: root.figures.insight }
    RecapText {
        Layout.topMargin: 6
        Layout.leftMargin: 24
        Layout.rightMargin: 24
        visible: !root.figures.isLow
        text: root.figures.note
        size: 12
        color: Theme.text.quaternary
    }
    IntakeQuestion {
        Layout.leftMargin: 20
        Layout.rightMargin: 20
        visible: root.figures.isLow
        page: root
    }
    Item { Layout.preferredHeight: 20 }
}
