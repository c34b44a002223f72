import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// The energy that moving took, and the week's workouts.
RecapPage {
    id: root

    readonly property metricFigures figures: RecapFigures.burned(store.context)

    onEntered: figures.enter()

    MetricHeader {
        page: root
        symbol: "flame.fill"
        symbolColor: Theme.semantic.burnedCalories
        label: root.figures.title
        value: root.figures.value
        unit: root.figures.unit
        lastWeek: root.figures.lastWeek
    }
    Spacer { minimum: 16 }
    RecapAside {
        page: root
        WeekBars { page: root; bars: root.figures.bars; checkColor: Theme.ink.burnedCalories }
        Recommendation { page: root; text: root.figures.note; color: Theme.semantic.burnedCalories }
    }
    Spacer { minimum: 14 }
    RecapText { text: root.figures.workoutsTitle; face: "semiBold" }
    CenteredFlow {
        Layout.fillWidth: true
        Layout.leftMargin: 20
        Layout.rightMargin: 20
        Layout.topMargin: 8
        Layout.bottomMargin: 14
        visible: root.figures.workoutsTitle
        Repeater {
            model: root.figures.workouts
            Rectangle {
                id: chip
                required property int index
                required property string modelData
                width: label.implicitWidth + 24
                height: 32
                radius: 16
                color: Theme.orange.orange100
                scale: 0.6 + 0.4 * coming.value
                opacity: Math.min(1, coming.value)
                Entrance { id: coming; page: root; after: 900 + 100 * chip.index; response: 0.45; damping: 0.6 }
                Text {
                    id: label
                    anchors.centerIn: parent
                    text: chip.modelData
                    Spoken.text: text
                    textFormat: Text.PlainText
                    font: Typography.face("medium", 13 + Theme.textGrowth)
                    color: Theme.text.primary
                }
            }
        }
    }
    Insight { marked: root.figures.insight }
    Item { Layout.preferredHeight: 24 }
}
