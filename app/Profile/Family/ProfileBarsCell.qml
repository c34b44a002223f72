import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Profile
import Nomivo.Views

// The last seven days of a measure as bars, with their average.
HomeCard {
    id: root

    required property profileSeries series
    property string symbol
    property string title
    property color barColor
    // In the place of the chart
    property Component hint

    Column {
        width: root.availableWidth
        spacing: 12

        CardTitle { symbol: root.symbol; title: root.title }
        AppText {
            objectName: "average"
            width: parent.width
            visible: !hint.active
            text: root.series.description
            style: "headline"
            wrapMode: Text.Wrap
        }
        BarChartView {
            width: parent.width
            height: 180
            visible: !hint.active && !root.series.isEmpty
            values: root.series.values
            labels: root.series.labels
            texts: root.series.texts
            goal: root.series.goal
            goalText: root.series.goalText
            barColor: root.barColor
            name: root.title + ", " + root.series.description
        }
        Loader {
            id: hint
            width: parent.width
            active: root.series.needsAccess
            visible: active
            sourceComponent: root.hint
        }
    }
}
