import QtQuick
import Nomivo.Onboarding

// What leads to the goal.
PlanCard {
    title: qsTrId("onboarding.plan.howToReach")

    PlanLines {
        PlanLine { emoji: "🍏"; title: qsTrId("onboarding.plan.trackFood") }
        PlanLine { emoji: "📊"; title: qsTrId("onboarding.plan.followCalorie") }
        PlanLine { emoji: "⚖️"; title: qsTrId("onboarding.plan.balanceMacros") }
        PlanLine { emoji: "💧"; title: qsTrId("onboarding.plan.stayHydrated") }
    }
}
