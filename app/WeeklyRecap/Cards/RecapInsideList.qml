import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// What a recap holds.
ColumnLayout {
    id: root

    spacing: 16
    Repeater {
        model: [
            ["chart.xyaxis.line", Theme.ink.fat, qsTrId("recap.inside.numbers"), qsTrId("recap.inside.numbers.detail")],
            ["sparkle", Theme.ink.burnedCalories, qsTrId("recap.inside.kovi"), qsTrId("recap.inside.kovi.detail")],
            ["checkmark.circle.fill", Theme.semantic.goal, qsTrId("recap.inside.focus"), qsTrId("recap.inside.focus.detail")]
        ]
        RowLayout {
            id: row
            required property var modelData
            spacing: 12
            AppIcon { Layout.alignment: Qt.AlignTop; name: row.modelData[0]; size: 28; color: row.modelData[1] }
            ColumnLayout {
                spacing: 2
                RecapText { text: row.modelData[2]; face: "semiBold"; size: 16; horizontalAlignment: Text.AlignLeft }
                RecapText { text: row.modelData[3]; size: 14; color: Theme.text.tertiary; horizontalAlignment: Text.AlignLeft }
            }
        }
    }
}
