import QtQuick
import DesignSystem
import Nomivo.AddFood

// Energy in a ring of its macronutrients, and a column for each of them: beside it or, with large texts, below.
Item {
    id: root

    required property macroBreakdown graphs

    component MacroColumn: Column {
        id: column

        property string title
        property string value
        property int percent
        readonly property string share: qsTrId("onboarding.plan.percent").arg(percent)
        property color ink

        spacing: 2
        Spoken.text: title + " " + value + " g, " + share

        AppText { text: column.title; style: "calloutEmphasized"; color: column.ink }
        Row {
            spacing: 2
            AppText { text: column.value; style: "headline" }
            AppText { text: "g"; style: "headline"; color: Theme.text.tertiary }
        }
        AppText {
            text: column.share
            style: "subheadline"
            color: Theme.text.tertiary
        }
    }
    component Divider: Hairline {
        height: columns.height
        color: Theme.border.gray40
    }

    readonly property real wordsWidth: protein.width + carbs.width + fat.width + 2
    readonly property bool isStacked: width > 0 && ring.width + 16 + wordsWidth + 24 > width

    implicitHeight: isStacked ? ring.height + 16 + columns.height : Math.max(ring.height, columns.height)

    MacroNutritionRing {
        id: ring
        x: root.isStacked ? (root.width - width) / 2 : 0
        width: 96
        height: 96
        lineWidth: 7
        gapFraction: root.graphs.isEmpty ? 0 : 0.04
        segments: root.graphs.isEmpty ? [{ fraction: 1, color: Theme.border.gray40 }] : [
            { fraction: root.graphs.proteinShare, color: Theme.semantic.protein },
            { fraction: root.graphs.carbsShare, color: Theme.semantic.carbs },
            { fraction: root.graphs.fatShare, color: Theme.semantic.fat }
        ].filter(segment => segment.fraction > 0)

        MacroNutritionRingCaloriesLabel {
            caloriesText: root.graphs.caloriesText
            unitText: root.graphs.energyUnit
        }
    }
    Row {
        id: columns

        readonly property real freeWidth: root.width - x - root.wordsWidth

        x: root.isStacked ? 0 : ring.width + (root.width < 340 ? 16 : 24)
        y: root.isStacked ? ring.height + 16 : (root.height - height) / 2
        spacing: Math.max(6, Math.min(root.width > 400 ? 36 : 20, freeWidth / 4))

        MacroColumn {
            id: protein
            title: qsTrId("Pellixscore.protein")
            value: root.graphs.proteinText
            percent: root.graphs.proteinPercent
            ink: Theme.ink.protein
        }
        Divider { }
        MacroColumn {
            id: carbs
            title: qsTrId("Pellixscore.carbs")
            value: root.graphs.carbsText
            percent: root.graphs.carbsPercent
            ink: Theme.ink.carbs
        }
        Divider { }
        MacroColumn {
            id: fat
            title: qsTrId("Pellixscore.fat")
            value: root.graphs.fatText
            percent: root.graphs.fatPercent
            ink: Theme.ink.fat
        }
    }
}
