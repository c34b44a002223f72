import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding

// Calories and macronutrients of a day.
PlanCard {
    id: root

    readonly property NutritionRecommendationsModel nutrition: NutritionRecommendationsModel { }
    readonly property var macros: [
        { name: qsTrId("onboarding.plan.macros.carbs"), grams: nutrition.carbsGrams, percent: nutrition.carbsPercent, color: Theme.semantic.carbs },
        { name: qsTrId("onboarding.plan.macros.fat"), grams: nutrition.fatGrams, percent: nutrition.fatPercent, color: Theme.semantic.fat },
        { name: qsTrId("onboarding.plan.macros.proteins"), grams: nutrition.proteinGrams, percent: nutrition.proteinPercent, color: Theme.semantic.protein }
    ]

    title: qsTrId("onboarding.plan.dailyNutritionTitle")

    Item {
        id: figures
        // With large texts the rows stand below the ring.
        readonly property bool isStacked: width < 250 + 20 * Theme.textGrowth
        width: parent.width
        height: isStacked ? ring.height + 16 + rows.height : Math.max(ring.height, rows.height)
        MacroNutritionRing {
            id: ring
            x: figures.isStacked ? (parent.width - width) / 2 : 0
            y: figures.isStacked ? 0 : (parent.height - height) / 2
            width: parent.width < 300 ? 92 : 112
            height: width
            lineWidth: 8
            segments: root.macros.filter(macro => macro.percent >= 1).map(macro => ({ fraction: macro.percent / 100, color: macro.color }))
            MacroNutritionRingCaloriesLabel {
                objectName: "planCalories"
                caloriesText: root.nutrition.caloriesText
                unitText: root.nutrition.energyUnit
            }
        }
        Column {
            id: rows
            x: figures.isStacked ? 0 : ring.width + 16
            y: figures.isStacked ? ring.height + 16 : (parent.height - height) / 2
            width: parent.width - x
            spacing: 14
            Repeater {
                model: root.macros
                Item {
                    id: row
                    required property var modelData
                    width: rows.width
                    height: 22 + Theme.textGrowth
                    Spoken.text: modelData.name + " " + grams.text + " " + share.text
                    Rectangle { id: mark; width: 8; height: 8; radius: 4; anchors.verticalCenter: parent.verticalCenter; color: row.modelData.color }
                    AppText {
                        anchors { left: mark.right; leftMargin: 6; right: grams.left; rightMargin: 4; verticalCenter: parent.verticalCenter }
                        text: row.modelData.name
                        style: "callout"
                        elide: Text.ElideRight
                    }
                    AppText {
                        id: grams
                        anchors { right: parent.right; rightMargin: 38 + 3 * Theme.textGrowth; verticalCenter: parent.verticalCenter }
                        text: qsTrId("onboarding.plan.grams").arg(row.modelData.grams)
                        style: "calloutEmphasized"
                    }
                    AppText {
                        id: share
                        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                        text: qsTrId("onboarding.plan.percent").arg(row.modelData.percent)
                        style: "subheadline"
                        color: Theme.solid.neutral700
                    }
                }
            }
        }
    }
}
