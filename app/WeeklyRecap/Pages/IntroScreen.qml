import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// The week that is told, and its days at a glance.
RecapPage {
    id: root

    readonly property introFigures figures: RecapFigures.intro(store.context)

    bottomRoom: 128
    onEntered: figures.enter()

    Spacer { Layout.preferredHeight: 60; Layout.maximumHeight: 114 }
    Arrival {
        page: root
        after: 50
        time: 500
        rise: 12
        RecapText { text: qsTrId("recap.intro.title"); face: "bold"; size: root.isWide ? 24 : 19; color: Theme.text.tertiary }
    }
    Arrival {
        page: root
        after: 150
        response: 0.6
        damping: 0.75
        rise: 16
        RecapText { text: root.figures.range; face: "title"; size: root.isLarge ? 96 : root.isWide ? 64 : 40; tracking: -0.026 * size; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 28 }
    }
    Arrival {
        Layout.topMargin: 4
        page: root
        after: 500
        time: 250
        visible: root.figures.firstDays
        RecapText { text: root.figures.firstDays; color: Theme.text.tertiary }
    }
    Row {
        Layout.alignment: Qt.AlignHCenter
        Layout.topMargin: 24
        spacing: root.isWide ? 16 : 9.5
        Repeater {
            model: root.figures.dots
            DayDot {
                required property int index
                required property recapDot modelData
                page: root
                dot: modelData
                after: 450 + 70 * index
                size: root.isLarge ? 56 : root.isWide ? 48 : 34
            }
        }
    }
    Spacer { minimum: 16 }
    Arrival {
        Layout.leftMargin: 40
        Layout.rightMargin: 40
        Layout.bottomMargin: 24
        page: root
        after: 900
        time: 500
        RecapText { text: qsTrId("recap.intro.closing"); face: "bold"; size: root.isWide ? 24 : 19; color: Theme.text.secondary }
    }
}
