import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// What the best meal is made of.
RoundedBox {
    id: root

    required property RecapPage page
    required property topMealFigures figures

    Layout.fillWidth: true
    implicitHeight: 112
    radius: 24
    color: Theme.background.secondary
    shadowColor: Theme.surface.shadow
    shadowBlur: 6
    shadowY: 2

    RowLayout {
        anchors { fill: parent; margins: 16 }
        spacing: 12
        Item {
            Layout.preferredWidth: 80
            Layout.preferredHeight: 80
            Layout.rightMargin: 8
            Ring { anchors.fill: parent; lineWidth: 7; to: 0; trackColor: Theme.solid.label5 }
            Repeater {
                model: root.figures.macros
                Ring {
                    id: part
                    required property int index
                    required property mealMacro modelData
                    readonly property real gap: 0.022 // round ends reach into it
                    readonly property real end: modelData.to - gap
                    anchors.fill: parent
                    visible: end > from && filling.value > 0
                    lineWidth: 7
                    from: modelData.from + gap
                    to: from + (end - from) * filling.value
                    color: Theme.semantic[modelData.key]
                    Entrance { id: filling; page: root.page; after: 1340 + 200 * part.index; time: 700 }
                }
            }
            Column {
                anchors.centerIn: parent
                spacing: -4
                CountText {
                    anchors.horizontalCenter: parent.horizontalCenter
                    page: root.page
                    value: root.figures.energy
                    size: 21
                    after: 1290
                }
                Text {
                    anchors.horizontalCenter: parent.horizontalCenter
                    text: root.figures.unit
                    Spoken.text: text
                    textFormat: Text.PlainText
                    font: Typography.face("medium", 11 + Theme.textGrowth)
                    color: Theme.text.tertiary
                }
            }
        }
        Repeater {
            model: root.figures.macros
            ColumnLayout {
                id: column
                required property mealMacro modelData
                Layout.fillWidth: true
                spacing: 1
                RecapText {
                    text: column.modelData.name
                    face: "semiBold"
                    size: 12.5
                    color: Theme.ink[column.modelData.key]
                    horizontalAlignment: Text.AlignLeft
                    wrapMode: Text.NoWrap
                    fontSizeMode: Text.HorizontalFit
                    minimumPixelSize: 9
                }
                RecapText {
                    text: column.modelData.grams
                    face: "semiBold"
                    size: 17
                    horizontalAlignment: Text.AlignLeft
                    wrapMode: Text.NoWrap
                    fontSizeMode: Text.HorizontalFit
                    minimumPixelSize: 12
                }
                RecapText {
                    text: column.modelData.share
                    size: 11
                    color: Theme.text.quaternary
                    horizontalAlignment: Text.AlignLeft
                }
            }
        }
    }
}
