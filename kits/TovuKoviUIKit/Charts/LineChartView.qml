import QtQuick
import DesignSystem
import TovuKoviUIKit

// A few values as a smooth line, which may go on to a goal.
ChartView {
    property var values: []
    property var labels: []
    property var goal: undefined
    property var minValue: undefined
    property int maxLabels: 6
    property color lineColor: Theme.brand.brand500
    property color fillColor: "transparent"

    implicitHeight: 120
    chart: KitCharts.line(values, labels, goal, minValue, maxLabels, lineColor, fillColor)
}
