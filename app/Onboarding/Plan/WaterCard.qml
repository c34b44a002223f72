import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding

// How much to drink in a day.
PlanCard {
    id: root

    required property personalPlan plan

    title: qsTrId("onboarding.plan.dailyHydration")

    Item {
        width: parent.width
        height: 84
        AppText { id: water; anchors.verticalCenter: parent.verticalCenter; text: root.plan.water; style: "title1" }
        AppText {
            anchors { left: water.right; leftMargin: 4; baseline: water.baseline }
            text: root.plan.waterUnit
            style: "headline"
            color: Theme.solid.neutral600
        }
        Picture { anchors.right: parent.right; width: 122; height: 84; name: "Onboarding/water"; Accessible.ignored: true }
    }
}
