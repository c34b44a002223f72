import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// The steps of each day.
RecapPage {
    id: root

    readonly property metricFigures figures: RecapFigures.steps(store.context)

    onEntered: figures.enter()

    MetricHeader {
        page: root
        symbol: "figure.walk"
        symbolColor: Theme.semantic.steps
        label: qsTrId("recap.steps.average")
        value: root.figures.value
        lastWeek: root.figures.lastWeek
    }
    Spacer { minimum: 20 }
    RecapAside {
        page: root
        WeekBars { page: root; bars: root.figures.bars; checkColor: Theme.ink.steps }
        Recommendation { page: root; text: root.figures.note; color: Theme.semantic.steps }
    }
    Spacer { minimum: 16 }
    Insight { marked: root.figures.insight }
    Item { Layout.preferredHeight: 30 }
}
