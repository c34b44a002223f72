import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// The mentor's picks for next week.
ColumnLayout {
    id: root

    required property RecapStore store
    required property var recos
    readonly property color accent: Theme.ink.protein
    readonly property var symbols: ({ why: "magnifyingglass", foods: "chart.bar.fill", swaps: "arrow.left.arrow.right", plan: "calendar" })
    readonly property var colors: ({ why: accent, foods: Theme.orange.orange900, swaps: Theme.ink.carbs, plan: Theme.brand.brand500 })

    Layout.fillWidth: true
    spacing: 8

    Row { // in a layout of its own the symbol slips onto the next row
        Layout.topMargin: 18
        Layout.leftMargin: 4
        spacing: 6
        AppIcon { anchors.verticalCenter: parent.verticalCenter; name: "sparkles"; size: 18; color: root.accent }
        RecapText { text: qsTrId("recap.summary.fromKovi"); face: "semiBold"; size: 17; horizontalAlignment: Text.AlignLeft }
    }
    RecapText {
        Layout.leftMargin: 4
        Layout.bottomMargin: 2
        text: qsTrId("recap.summary.fromKovi.detail")
        size: 13
        color: Theme.text.tertiary
        horizontalAlignment: Text.AlignLeft
    }
    Repeater {
        model: root.recos
        PickRow {
            required property int index
            required property recapPick modelData
            objectName: "recoPick"
            text: modelData.title
            detail: modelData.detail
            picked: root.store.choices.recos.includes(index)
            canPick: !root.store.choices.isReplay
            accent: root.accent
            symbol: root.symbols[modelData.kind]
            symbolColor: root.colors[modelData.kind]
            onClicked: root.store.toggleReco(index)
        }
    }
}
