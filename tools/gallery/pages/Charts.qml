import QtQuick
import DesignSystem
import TovuKoviUIKit
import Gallery
import "../frame"

Column {
    id: root
    spacing: 24

    Repeater {
        model: ["water", "nutrition", "expenditure", "calorieBalance", "weight"]
        Example {
            id: example
            required property string modelData
            label: modelData + ": on its page, on a card, and with nothing to show"
            ChartView { width: parent.width; height: 220; chart: SampleCharts.chart(example.modelData, false) }
            Row {
                spacing: 24
                ChartView { width: 140; height: 72; chart: SampleCharts.chart(example.modelData, true) }
                ChartView { width: root.width - 164; height: 140; chart: SampleCharts.chart(example.modelData, false, true) }
            }
        }
    }
    Example {
        label: "Bars beside a goal; a click shows a value"
        BarChartView {
            width: parent.width
            values: [6200, 8100, 4300, 9800, 7600, 0, 5200]
            texts: ["6,200", "8,100", "4,300", "9,800", "7,600", "0", "5,200"]
            labels: ["M", "T", "W", "Th", "F", "S", "Su"]
            goal: 8000
            goalText: "8,000"
            selectedIndex: 3
        }
    }
    Example {
        label: "Lines: some values, on to a goal, and one that never changes"
        LineChartView {
            width: parent.width
            values: [74, 73.6, 73.8, 73.1, 72.9, 72.4]
            labels: ["Jan", "Feb", "Mar", "Apr", "May", "Jun"]
            fillColor: Qt.alpha(Theme.kit.orange2, 0.5)
        }
        LineChartView { width: parent.width; height: 80; values: [74, 73.6, 73.8]; goal: 70 }
        LineChartView { width: parent.width; height: 40; values: [72, 72, 72] }
    }
    Example {
        label: "Eaten and spent"
        CaloriesBalanceView { width: parent.width }
    }
}
