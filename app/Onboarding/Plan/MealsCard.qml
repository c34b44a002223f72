import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding

// The meals of a day, and what is planned for them.
PlanCard {
    id: root

    required property personalPlan plan
    readonly property bool isWide: width >= 560

    title: qsTrId("onboarding.plan.mealsPlanning")

    Item {
        width: parent.width
        height: root.isWide ? Math.max(meals.height, lines.height) : lines.y + lines.height
        Row {
            id: meals
            y: root.isWide ? (parent.height - height) / 2 : 0
            width: root.isWide ? Math.min(76 * root.plan.meals.length, parent.width / 2) : parent.width
            visible: root.plan.meals.length
            Repeater {
                model: root.plan.meals
                Column {
                    id: meal
                    required property planMeal modelData
                    width: meals.width / root.plan.meals.length
                    spacing: 8
                    Picture {
                        anchors.horizontalCenter: parent.horizontalCenter
                        width: Math.min(80, parent.width - 8)
                        height: width
                        name: meal.modelData.picture
                    }
                    AppText {
                        width: parent.width
                        text: meal.modelData.title
                        style: "subheadlineEmphasized"
                        horizontalAlignment: Text.AlignHCenter
                        wrapMode: Text.Wrap
                    }
                }
            }
        }
        Column {
            id: lines
            x: root.isWide && meals.visible ? meals.width + 16 : 0
            y: root.isWide ? (parent.height - height) / 2 : meals.visible ? meals.height + 16 : 0
            width: parent.width - x
            spacing: 10
            PlanLine { title: qsTrId("onboarding.plan.mealsPlanning.getYourPlan") }
            PlanLine { title: qsTrId("onboarding.plan.mealsPlanning.cook") }
            PlanLine { title: qsTrId("onboarding.plan.mealsPlanning.balancedDiet") }
            PlanLine { title: root.plan.exclusions }
        }
    }
}
