import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// A week of one or two days: what there is, and how to get more of it.
RecapPage {
    id: root

    readonly property introFigures figures: RecapFigures.intro(store.context)

    bottomRoom: 128
    onEntered: figures.enter()

    Spacer { }
    RecapText { text: qsTrId("recap.intro.title"); face: "bold"; size: root.isWide ? 24 : 19; color: Theme.text.tertiary }
    RecapText { text: root.figures.range; face: "title"; size: root.isWide ? 64 : 40; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 28 }
    Row {
        Layout.alignment: Qt.AlignHCenter
        Layout.topMargin: 22
        spacing: root.isWide ? 16 : 9.5
        Repeater {
            model: root.figures.dots
            DayDot {
                required property int index
                required property recapDot modelData
                page: root
                dot: modelData
                after: 200 + 70 * index
                size: root.isWide ? 48 : 34
            }
        }
    }
    Arrival {
        Layout.topMargin: 30
        page: root
        after: 750
        rise: 14
        Row {
            Layout.alignment: Qt.AlignHCenter
            spacing: 10
            Repeater {
                model: [[root.figures.meals, root.figures.mealsLabel], [root.figures.average, root.figures.averageLabel]]
                Rectangle {
                    id: card
                    required property var modelData
                    width: 136
                    height: 76
                    radius: 16
                    color: Theme.background.secondary
                    ColumnLayout {
                        anchors.centerIn: parent
                        width: parent.width - 12
                        spacing: 0
                        CountText { page: root; value: card.modelData[0]; size: 24; after: 800; time: 800 }
                        RecapText { text: card.modelData[1]; size: 13; color: Theme.text.tertiary }
                    }
                }
            }
        }
    }
    Spacer { }
    Insight { marked: root.figures.note; textFormat: Text.PlainText; text: root.figures.note }
    Item { Layout.preferredHeight: 24 }
}
