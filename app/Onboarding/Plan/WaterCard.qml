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
        // In a small card the picture stands below the figure.
        readonly property bool isSmall: width < 240
        width: parent.width
        height: isSmall ? 112 : 84
        AppText {
            id: water
            y: parent.isSmall ? 0 : (parent.height - height) / 2
            text: root.plan.water
            style: "title1"
            Spoken.text: text + " " + root.plan.waterUnit
        }
        AppText {
            anchors { left: water.right; leftMargin: 4; baseline: water.baseline }
            text: root.plan.waterUnit
            style: "headline"
            color: Theme.solid.neutral600
            Accessible.ignored: true
        }
        Picture {
            anchors { right: parent.right; bottom: parent.bottom }
            width: height * 1.45
            height: parent.isSmall ? 60 : 84
            name: "Onboarding/water"
            Accessible.ignored: true
        }
    }
}
