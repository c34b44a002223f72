import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// How the week's energy was shared between the macronutrients.
RecapPage {
    id: root

    readonly property nutritionFigures figures: RecapFigures.nutrition(store.context)

    onEntered: figures.enter()

    MetricHeader {
        page: root
        icon: Drumstick { }
        label: qsTrId("recap.nutrition.average")
        value: root.figures.value
        unit: "%"
        lastWeek: root.figures.lastWeek
    }
    RowLayout {
        Layout.topMargin: 26
        Layout.leftMargin: 24
        Layout.rightMargin: 24
        spacing: 12
        Repeater {
            model: root.figures.macros
            MacroColumn {
                required property int index
                required property macroFigures modelData
                page: root
                macro: modelData
                after: 150 + 100 * index
            }
        }
    }
    Spacer { minimum: 20 }
    RecapAside {
        page: root
        WeekBars { page: root; bars: root.figures.bars; chartHeight: root.isWide ? 440 : 200 }
    }
    Spacer { minimum: 16 }
    Insight { marked: root.figures.insight }
    Item { Layout.preferredHeight: 30 }
}
